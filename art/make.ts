import sharp from 'sharp';
import { atlasAddress, type PictureTable, packedAddress } from '#formats/atlas';
import { drawAtlases } from './atlases';
import { bakeAtlas, spriteSheet } from './bake/atlas';
import { checkLetters } from './bake/fonts';
import { bakePicture } from './bake/picture';
import { render } from './bake/render';
import type { Sprites } from './draw/sprite';
import { GROUND_PICTURES, makeGroundPicture } from './models/groundPicture';
import { MODEL_ADDRESSES, makeModel, makeOneModel } from './models/make';
import { type Picture, pictures } from './pictures/pictures';
import { type Replacements, replaceSprites } from './replace';
import { makeTiles } from './scenery/town/tiles';
import { makeSkeletons } from './skeletons/make';
import { makeSounds } from './sounds/make';
import { Workers } from './Workers';
import { writtenPictures } from './writtenPictures';

/** A resource file, with the plain address by which the game requests it. */
export interface Made {
  address: string;
  bytes: Uint8Array;
  /** Pixels per stage unit, for pictures outside of atlases. */
  scale?: number;
}

/** Pixels per stage unit of the atlases. Phone screens are finer still, but more would cost too much memory. */
const SHARP = 1.5;

export interface Drawings {
  atlases: [name: string, sprites: Sprites][];
  loose: Picture[];
}
/** The SVG of every picture; nothing is rendered yet. */
export const drawAll = (): Drawings => ({
  atlases: drawAtlases(),
  loose: pictures(),
});

/** Models have their own few workers: each takes seconds until their code runs fast. */
const MODEL_WORKERS = 3;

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

/** Makes every resource of the game. `onProgress` runs after each one. */
export async function makeResources(
  onProgress?: (done: number, all: number) => void,
  replacements: Replacements = new Map(),
): Promise<Made[]> {
  const workers = await Workers.open();
  const modelWorkers = workers.more(MODEL_WORKERS);
  try {
    const { drawAtlas, drawPicture, paintGround, cutTiles, recordSound } = workers.jobs;
    const writing = writtenPictures(workers);
    // The ground pictures need some of them too.
    const models = new Map(MODEL_ADDRESSES.map(address => [address, makeModel(address, modelWorkers)]));
    const sounds = makeSounds(recordSound);
    const drawings = drawAtlases();
    checkLetters();
    await replaceSprites(drawings, replacements, SHARP);
    const others: Promise<Made | Made[]>[] = [
      ...[...models].map(async ([address, bytes]) => ({ address, bytes: await bytes })),
      sounds,
      ...drawings.map(([name, sprites]) => bakeAtlas(name, sprites, SHARP, drawAtlas)),
      makeTiles(cutTiles),
      ...Object.entries(GROUND_PICTURES).map(async ([address, scene]) =>
        makeGroundPicture(address, await models.get(scene)!, paintGround),
      ),
    ];
    // A failure of theirs ends the build now. Without a process left, the writing would wait for ever.
    const loose = await Promise.race([writing, Promise.all(others).then(() => writing)]);
    const jobs = [...others, ...loose.map(picture => bakePicture(picture, drawPicture))];
    let done = 0;
    const made = await Promise.all(jobs.map(job => job.finally(() => onProgress?.(++done, jobs.length))));
    return [...made.flat(), ...makeSkeletons()];
  } finally {
    workers.close();
    modelWorkers.close();
  }
}

/** Every packed picture as a file of its own, with its margins. */
export function drawPacked(): Promise<Made[]> {
  const limited = limitParallel(AT_ONCE);
  const jobs = drawAll().atlases.flatMap(([atlas, sprites]) =>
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

export interface OnDemandArt {
  table: PictureTable;
  /** The file of a picture, skeleton or 3D model, or null for any other address. */
  draw(address: string): Promise<Uint8Array | null>;
}

/** Draws each picture at its first request, for previews of single screens. */
export function drawOnDemand(): OnDemandArt {
  const { atlases, loose } = drawAll();
  const table: PictureTable = {
    atlases: Object.fromEntries(
      atlases.map(([name, sprites]) => [name, Object.keys(sprites).map(each => `${each}.png`)]),
    ),
    scales: Object.fromEntries(loose.map(({ address, scale }) => [address, scale])),
  };
  const draw = async (address: string): Promise<Uint8Array | null> => {
    if (MODEL_ADDRESSES.includes(address)) return makeOneModel(address);
    if (address in GROUND_PICTURES)
      return (await makeGroundPicture(address, await makeOneModel(GROUND_PICTURES[address]))).bytes;
    const packed = atlases.find(([name]) => address.replace(/\.\w+$/, '.atlas') === atlasAddress(name));
    const picture = loose.find(each => each.address === address);
    const made = packed ? await bakeAtlas(...packed, SHARP) : picture ? [await bakePicture(picture)] : makeSkeletons();
    return made.find(each => each.address === address)?.bytes ?? null;
  };
  return { table, draw };
}
