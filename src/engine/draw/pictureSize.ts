import type { Size } from '../base/geometry';

const PNG = 0x89504e47;
const JPEG = 0xffd8;

/** The size in pixels that the head of a picture file tells. What is no PNG or JPEG throws. */
export function pictureSize(file: ArrayBuffer): Size {
  const view = new DataView(file);
  if (view.getUint32(0) === PNG) return { width: view.getUint32(16), height: view.getUint32(20) };
  if (view.getUint16(0) === JPEG) return jpegSize(view);
  throw new Error('no picture');
}

/** A JPEG is a row of parts, each with its length; the size stands in the one that begins the picture itself. */
function jpegSize(view: DataView): Size {
  for (let at = 2; ; at += 2 + view.getUint16(at + 2)) {
    const kind = view.getUint16(at);
    const isFrame = kind >= 0xffc0 && kind <= 0xffcf && kind !== 0xffc4 && kind !== 0xffc8 && kind !== 0xffcc;
    if (isFrame) return { width: view.getUint16(at + 7), height: view.getUint16(at + 5) };
  }
}
