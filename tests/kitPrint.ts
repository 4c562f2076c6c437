import sharp, { type Sharp } from 'sharp';

/** The reference picture of the kit's sheet. */
const PRINT = 'tests/kit.png';

/** Pixels of the sheet for each of the print. */
const STEP = 16;
/** Other graphics cards change a pixel by less. */
const TOLERANCE = 12;

async function shrink(picture: Buffer): Promise<Sharp> {
  const { width, height } = await sharp(picture).metadata();
  const small = [width, height].map(size => Math.round(size / STEP));
  return sharp(picture).removeAlpha().resize(small[0], small[1], { fit: 'fill' });
}

/** Stores the sheet as a small reference picture with few colours. */
export async function keepPrint(picture: Buffer): Promise<void> {
  await (await shrink(picture)).png({ compressionLevel: 9 }).toFile(PRINT);
}

export interface Point {
  x: number;
  y: number;
}

/** The points at which the sheet differs from the reference. */
export async function changes(picture: Buffer): Promise<Point[]> {
  const read = (image: Sharp) => image.removeAlpha().raw().toBuffer({ resolveWithObject: true });
  const [now, before] = await Promise.all([read(await shrink(picture)), read(sharp(PRINT))]);
  const { width, height } = now.info;
  const isSameSize = width === before.info.width && height === before.info.height;
  const found: Point[] = [];
  for (let i = 0; i < width * height; i++) {
    const differs = [0, 1, 2].some(c => Math.abs(now.data[3 * i + c] - before.data[3 * i + c]) > TOLERANCE);
    if (!isSameSize || differs) found.push({ x: (i % width) * STEP, y: Math.floor(i / width) * STEP });
  }
  return found;
}
