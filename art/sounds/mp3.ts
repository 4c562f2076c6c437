import { Mp3Encoder } from '@breezystack/lamejs';
import { RATE, type Samples } from './Track';

const KILOBITS = 64;
/** Samples in one MP3 frame at this sample rate. */
const FRAME = 576;
const FRAME_BYTES = (72_000 * KILOBITS) / RATE;
/** Encoder delay: silent samples before the sound. */
const DELAY = 576;

export function encode(samples: Samples): Uint8Array {
  const encoder = new Mp3Encoder(1, RATE, KILOBITS);
  const whole = Int16Array.from(samples, value => Math.round(value * 32767));
  // The encoder returns signed bytes, although its types say `Uint8Array`.
  const bytes = (part: Uint8Array) => Buffer.from(part.buffer, part.byteOffset, part.length);
  const frames = Buffer.concat([bytes(encoder.encodeBuffer(whole)), bytes(encoder.flush())]);
  return Buffer.concat([lengthFrame(frames, samples.length), frames]);
}

/**
 * Info header: a silent first frame with the exact length. Without it players also play the encoder delay, and each
 * click would sound 50 ms late.
 */
function lengthFrame(frames: Buffer, length: number): Buffer {
  const count = frames.length / FRAME_BYTES;
  const frame = Buffer.alloc(FRAME_BYTES);
  frames.copy(frame, 0, 0, 4);
  frame.write('Info', 13);
  // Flags: frame count, byte count, seek table and quality are present.
  frame.writeUInt32BE(15, 17);
  frame.writeUInt32BE(count, 21);
  frame.writeUInt32BE(frames.length + FRAME_BYTES, 25);
  for (let i = 0; i < 100; i++) frame[29 + i] = Math.floor((i * 256) / 100);
  frame.write('LAME3.100', 133);
  frame.writeUIntBE(DELAY * 4096 + (count * FRAME - DELAY - length), 154, 3);
  return frame;
}
