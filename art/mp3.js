import { createMp3Encoder } from "wasm-media-encoders";

/** @param {Float32Array[]} channels at 44,100 samples a second @param {number} kilobits a second */
export async function mp3(channels, kilobits) {
  const encoder = await createMp3Encoder();
  const bitrate = /** @type {96} */ (kilobits);
  encoder.configure({ sampleRate: 44_100, channels: channels.length === 2 ? 2 : 1, bitrate });
  const block = 44_100 * 10;
  const parts = [];
  const length = /** @type {Float32Array} */ (channels[0]).length;
  for (let start = 0; start < length; start += block) {
    parts.push(encoder.encode(channels.map((channel) => channel.subarray(start, start + block))).slice());
  }
  parts.push(encoder.finalize().slice());
  return Buffer.concat(parts);
}
