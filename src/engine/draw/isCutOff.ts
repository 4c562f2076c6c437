/** How the files of a PNG and a JPEG begin and end. */
const FORMATS = [
  { start: 0x89, end: [0x49, 0x45, 0x4e, 0x44] },
  { start: 0xff, end: [0xff, 0xd9] },
];

/** Whether the end of a picture file is missing. Firefox and Safari decode what is left, without an error. */
export function isCutOff(file: ArrayBuffer): boolean {
  const bytes = new Uint8Array(file);
  const format = FORMATS.find(({ start }) => start === bytes[0]);
  if (!format) return false;
  // Some programs write notes behind it.
  for (let at = bytes.length - format.end.length; at > 0; at--)
    if (format.end.every((byte, i) => bytes[at + i] === byte)) return false;
  return true;
}
