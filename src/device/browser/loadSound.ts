/** By sample rate. Making an `OfflineAudioContext` takes as long as decoding a sound, and one decodes any number. */
const decoders = new Map<number, OfflineAudioContext>();

function decoderFor(sampleRate: number) {
  const decoder = decoders.get(sampleRate) ?? new OfflineAudioContext(2, 1, sampleRate);
  decoders.set(sampleRate, decoder);
  return decoder;
}

/** In a first session no service worker looks for it among what is kept for playing offline. */
async function fetchFile(address: string) {
  try {
    const kept = await window.caches?.match(address);
    if (kept) return kept;
  } catch {
    // This page may keep nothing.
  }
  return fetch(address);
}

/** The decoded file, or nothing when it can't be had. Works before the page is allowed to sound. */
export async function loadSound(file: string, sampleRate: number) {
  try {
    const response = await fetchFile(`${import.meta.env.BASE_URL}assets/${file}`);
    if (!response.ok) return undefined;
    return await decoderFor(sampleRate).decodeAudioData(await response.arrayBuffer());
  } catch {
    return undefined;
  }
}
