import sharp from 'sharp';
import { packedAddress } from '#formats/atlas';
import { drawAtlases } from './atlases';
import { atlasDrawing, spriteSheet } from './bake/atlas';
import { checkLetters } from './bake/fonts';
import { pictureDrawing } from './bake/picture';
import { render } from './bake/render';
import type { Order } from './jobs';
import { makeEffects, modelDrawings } from './models/make';
import { bossDrawings } from './pictures/heroes';
import { pictures } from './pictures/pictures';
import { type Replacements, replaceSprites } from './replace';
import { tileDrawings } from './scenery/town/tiles';
import { makeSkeletons } from './skeletons/make';
import { soundDrawings } from './sounds/make';

/** A file of the game's art, with the plain address by which the game requests it. */
export interface ArtFile {
  address: string;
  /** Pixels per stage unit, for pictures outside of atlases. */
  scale?: number;
  /** The names of an atlas's pictures. */
  pictures?: string[];
}

export interface Made extends ArtFile {
  bytes: Uint8Array;
}

export interface Undrawn extends ArtFile {
  /** Changes with all that the file depends on. Files of one drawing have the same. */
  key: string;
}

/** Files that one long job makes. */
export type Drawing = Order & {
  files: ArtFile[];
  /** The code that draws them, as files relative to this folder, where the arguments don't tell all. */
  sources?: string[];
};

export interface Listing {
  /** What takes no time. */
  made: Made[];
  drawings: Drawing[];
}

/** Pixels per stage unit of the atlases. Phone screens are finer still, but more would cost too much memory. */
const SHARP = 1.5;

/** Every picture as SVG; nothing is rendered yet. */
export const drawAllSvg = () => ({ atlases: drawAtlases(), loose: pictures() });

/** All art of the game. Replacements take the place of pictures in atlases. */
export async function listArt(replacements: Replacements): Promise<Listing> {
  const { atlases, loose } = drawAllSvg();
  checkLetters();
  await replaceSprites(atlases, replacements, SHARP);
  return {
    made: [...makeSkeletons(), ...makeEffects()],
    drawings: [
      // The music takes longest.
      ...soundDrawings(),
      ...tileDrawings(),
      ...atlases.map(([name, sprites]) => atlasDrawing(name, sprites, SHARP)),
      ...modelDrawings(),
      ...bossDrawings(),
      ...loose.map(pictureDrawing),
    ],
  };
}

/** Limit of parallel drawings, whose pixels stay in memory until they are packed. */
const AT_ONCE = 16;

/** Returns a function that runs at most `lanes` jobs at the same time. */
function limitParallel(lanes: number): <T>(job: () => Promise<T>) => Promise<T> {
  const tails: Promise<unknown>[] = Array(lanes).fill(Promise.resolve());
  return job => {
    const result = tails.shift()!.then(job);
    tails.push(result);
    return result;
  };
}

/** Every packed picture as a file of its own, with its margins. */
export function drawPacked(): Promise<Made[]> {
  const limited = limitParallel(AT_ONCE);
  const jobs = drawAllSvg().atlases.flatMap(([atlas, sprites]) =>
    Object.entries(sprites).map(([name, sprite]) =>
      limited(async () => {
        const { data, ...size } = await render(spriteSheet(sprite), SHARP);
        const bytes = await sharp(data, { raw: { ...size, channels: 4 } })
          .png()
          .toBuffer();
        return { address: packedAddress(atlas, `${name}.png`), bytes };
      }),
    ),
  );
  return Promise.all(jobs);
}
