import sharp from 'sharp';
import { cached } from '../../bake/cache';
import { smallJpeg, smallPng } from '../../bake/png';
import { type Pixels, render } from '../../bake/render';
import { type Svg, sheet } from '../../draw/svg';
import type { Made } from '../../make';
import { FAR, farPicture } from './far';
import { HILLS, hills } from './hills';
import { TERRACES, terraces } from './terraces';

/** One layer of the city: a drawing too wide for a single picture, and into how many it is cut. */
interface Layer {
  svg: Svg;
  across: number;
  down: number;
  /** The sky has no clear parts. */
  ending: 'jpg' | 'png';
}

/** From the farthest to the nearest. */
const layers = (): Layer[] => [
  { svg: sheet(FAR.width, FAR.height, farPicture()), across: 2, down: 2, ending: 'jpg' },
  { svg: sheet(HILLS.width, HILLS.height, hills()), across: 2, down: 1, ending: 'png' },
  { svg: sheet(TERRACES.width, TERRACES.height, terraces(), 0, -TERRACES.top), across: 5, down: 2, ending: 'png' },
];

/** The landscape of the city. It is painted as a whole first, so that no seam shows. */
export async function makeTiles(): Promise<Made[]> {
  const made = await Promise.all(layers().map(cut));
  return made.flatMap((tiles, type) =>
    tiles.map(({ bytes, ending }, i) => ({
      address: `res/assets/a__scene/main/city_${type}_${i}.${ending}`,
      bytes,
      scale: 1,
    })),
  );
}

const cut = ({ svg, across, down, ending }: Layer) =>
  cached(JSON.stringify([svg, across, down, ending]), async () => {
    const whole = await render(svg, 1);
    const [width, height] = [whole.width / across, whole.height / down];
    return Promise.all(
      Array.from({ length: across * down }, async (_, i) => {
        const tile = await part(whole, (i % across) * width, Math.floor(i / across) * height, width, height);
        return { ending, bytes: await (ending === 'jpg' ? smallJpeg(tile, 76) : smallPng(tile)) };
      }),
    );
  });

async function part(
  { data, ...size }: Pixels,
  left: number,
  top: number,
  width: number,
  height: number,
): Promise<Pixels> {
  const whole = sharp(data, { raw: { ...size, channels: 4 } });
  return { width, height, data: await whole.extract({ left, top, width, height }).raw().toBuffer() };
}
