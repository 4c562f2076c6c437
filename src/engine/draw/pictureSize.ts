import type { Size } from '../base/geometry';

const PNG = 0x89504e47;
const JPEG = 0xffd8;

/** Reads the size in pixels from a picture file's header. Throws unless it is a PNG or JPEG. */
export function pictureSize(file: ArrayBuffer): Size {
  const view = new DataView(file);
  if (view.getUint32(0) === PNG) return { width: view.getUint32(16), height: view.getUint32(20) };
  if (view.getUint16(0) === JPEG) return jpegSize(view);
  throw new Error('no picture');
}

/** Walks the JPEG's segments to the start-of-frame marker, which holds the size. */
function jpegSize(view: DataView): Size {
  for (let at = 2; ; at += 2 + view.getUint16(at + 2)) {
    const kind = view.getUint16(at);
    const isFrame = kind >= 0xffc0 && kind <= 0xffcf && kind !== 0xffc4 && kind !== 0xffc8 && kind !== 0xffcc;
    if (isFrame) return { width: view.getUint16(at + 7), height: view.getUint16(at + 5) };
  }
}
