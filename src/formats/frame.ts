/**
 * The frames of the game connection: one in each WebSocket message, all numbers big-endian.
 *
 *     to the server, checked   head 1 · CRC 2 · sequence 2 · length 2 · message id 4 · body
 *     to the server, plain     head 1 · length 2 · message id 4 · body
 *     to the client            head 1 · length 2 · message id 4 · body
 *
 * The length counts message id and body. The CRC covers everything behind it.
 */
export const JSON_HEAD = 1;
export const PROTO_HEAD = 124;
export const CHECKED_BODY = 11;
export const PLAIN_BODY = 7;
/** The longest body that the length field can express. */
export const LONGEST_BODY = 0xffff - 4;
/** Sequence numbers run from 1 to this, then from 1 again. */
export const LAST_SEQUENCE = 0x7fff;

const CRC = Uint16Array.from({ length: 256 }, (_, n) => {
  let crc = n;
  for (let bit = 0; bit < 8; bit++) crc = crc & 1 ? (crc >>> 1) ^ 0xa001 : crc >>> 1;
  return crc;
});

/** CRC-16/MODBUS of a part of the bytes. */
function crc16(bytes: Uint8Array, from: number, to: number): number {
  let crc = 0xffff;
  for (let i = from; i < to; i++) crc = (crc >>> 8) ^ CRC[(crc ^ bytes[i]) & 0xff];
  return crc;
}

const write16 = (bytes: Uint8Array, at: number, value: number): void => {
  bytes[at] = value >>> 8;
  bytes[at + 1] = value;
};
const write32 = (bytes: Uint8Array, at: number, value: number): void => {
  write16(bytes, at, value >>> 16);
  write16(bytes, at + 2, value);
};
const read16 = (bytes: Uint8Array, at: number): number => (bytes[at] << 8) | bytes[at + 1];
const read32 = (bytes: Uint8Array, at: number): number => (read16(bytes, at) << 16) | read16(bytes, at + 2);

/** Writes the header of a checked frame. The body must already be at `CHECKED_BODY`. */
export function headChecked(frame: Uint8Array, head: number, id: number, bodyLength: number, sequence: number): void {
  const end = CHECKED_BODY + bodyLength;
  frame[0] = head;
  write16(frame, 3, sequence);
  write16(frame, 5, bodyLength + 4);
  write32(frame, 7, id);
  write16(frame, 1, crc16(frame, 3, end));
}

/** Writes the header of a plain frame. The body must already be at `PLAIN_BODY`. */
export function headPlain(frame: Uint8Array, head: number, id: number, bodyLength: number): void {
  frame[0] = head;
  write16(frame, 1, bodyLength + 4);
  write32(frame, 3, id);
}

export interface Frame {
  id: number;
  body: Uint8Array;
}

/** Reads a frame from the server, ignoring its first three bytes. Null if it is too short. */
export function readPlain(frame: Uint8Array): Frame | null {
  return frame.length < PLAIN_BODY ? null : { id: read32(frame, 3), body: frame.subarray(PLAIN_BODY) };
}

/** Reads a frame from the client. Null if the CRC or the length is wrong. */
export function readChecked(frame: Uint8Array): (Frame & { sequence: number }) | null {
  if (frame.length < CHECKED_BODY) return null;
  if (read16(frame, 1) !== crc16(frame, 3, frame.length)) return null;
  if (read16(frame, 5) !== frame.length - CHECKED_BODY + 4) return null;
  return { id: read32(frame, 7), sequence: read16(frame, 3), body: frame.subarray(CHECKED_BODY) };
}
