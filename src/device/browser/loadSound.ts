/** The decoded file, or nothing when it can't be had. Works before the page is allowed to sound. */
export async function loadSound(file: string, sampleRate: number) {
  try {
    const response = await fetch(`${import.meta.env.BASE_URL}assets/${file}`);
    if (!response.ok) return undefined;
    const decoder = new OfflineAudioContext(2, 1, sampleRate);
    return await decoder.decodeAudioData(await response.arrayBuffer());
  } catch {
    return undefined;
  }
}
