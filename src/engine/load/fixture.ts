/** A PNG header, which is all that the headless renderer reads. */
export function pngHead(width: number, height: number): ArrayBuffer {
  const head = new DataView(new ArrayBuffer(24));
  head.setUint32(0, 0x89504e47);
  head.setUint32(16, width);
  head.setUint32(20, height);
  return head.buffer;
}
