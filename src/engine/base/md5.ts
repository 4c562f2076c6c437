import { toUtf8 } from './Bytes';

const SHIFTS = [7, 12, 17, 22, 5, 9, 14, 20, 4, 11, 16, 23, 6, 10, 15, 21];
const SINES = Array.from({ length: 64 }, (_, i) => Math.floor(Math.abs(Math.sin(i + 1)) * 2 ** 32) | 0);

/** MD5 padding: the bytes, a one bit, zeros, and the length in bits in the last 8 bytes. */
function blocks(text: string): DataView {
  const bytes = toUtf8(text);
  const filled = new Uint8Array((((bytes.length + 8) >> 6) + 1) << 6);
  filled.set(bytes);
  filled[bytes.length] = 0x80;
  const view = new DataView(filled.buffer);
  view.setUint32(filled.length - 8, bytes.length << 3, true);
  view.setUint32(filled.length - 4, Math.floor(bytes.length / 2 ** 29), true);
  return view;
}

/** The mixing function of one of the four rounds, and the index of the word that the step uses. */
function mix(step: number, b: number, c: number, d: number): [value: number, word: number] {
  if (step < 16) return [(b & c) | (~b & d), step];
  if (step < 32) return [(d & b) | (~d & c), (5 * step + 1) & 15];
  if (step < 48) return [b ^ c ^ d, (3 * step + 5) & 15];
  return [c ^ (b | ~d), (7 * step) & 15];
}

/** The MD5 digest of a string's UTF-8, in lowercase hex. For names only, not for security. */
export function md5(text: string): string {
  const data = blocks(text);
  const sum = new Int32Array([0x67452301, 0xefcdab89, 0x98badcfe, 0x10325476]);
  for (let at = 0; at < data.byteLength; at += 64) {
    let [a, b, c, d] = sum;
    for (let step = 0; step < 64; step++) {
      const [mixed, word] = mix(step, b, c, d);
      const turned = (a + mixed + SINES[step] + data.getInt32(at + word * 4, true)) | 0;
      const shift = SHIFTS[((step >> 4) << 2) | (step & 3)];
      [a, d, c, b] = [d, c, b, (b + ((turned << shift) | (turned >>> (32 - shift)))) | 0];
    }
    sum[0] += a;
    sum[1] += b;
    sum[2] += c;
    sum[3] += d;
  }
  return Array.from(new Uint8Array(sum.buffer), byte => byte.toString(16).padStart(2, '0')).join('');
}
