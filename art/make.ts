import { atlasAddress, type PictureTable } from '#formats/atlas';
import { drawAtlases } from './atlases';
import { bakeAtlas } from './bake/atlas';
import { checkLetters } from './bake/fonts';
import { bakePicture } from './bake/picture';
import type { Sprites } from './draw/sprite';
import { MODELS, makeModel, makeOneModel } from './figures/make';
import { Workshop } from './figures/Workshop';
import { type Picture, pictures } from './pictures/pictures';
import { makeTiles } from './scenery/town/tiles';
import { makeSkeletons } from './skeletons/make';
import { makeSounds } from './sounds/make';

/** A resource under the plain address by which the game asks for it. */
export interface Made {
  address: string;
  bytes: Uint8Array;
  /** Pixels for each unit of the stage, for loose pictures. */
  scale?: number;
}

/** Interface pictures are a little finer than the stage: phones have more pixels than that, and memory has an end. */
const SHARP = 1.5;

export interface Drawings {
  atlases: [name: string, sprites: Sprites][];
  loose: Picture[];
}
/** The text of every picture; nothing is rendered yet. */
export const drawAll = (): Drawings => ({
  atlases: drawAtlases(),
  loose: pictures(),
});

/** Pictures baked at the same time. Started all at once, they would all finish at the very end. */
const AT_ONCE = 16;

/** Returns a function that runs each job after the one that came `lanes` jobs before it. */
function takeTurns(lanes: number): <T>(job: () => Promise<T>) => Promise<T> {
  const tails: Promise<unknown>[] = Array(lanes).fill(Promise.resolve());
  return job => {
    const result = tails.shift()!.then(job);
    tails.push(result);
    return result;
  };
}

/** Everything that `art` gives to the game. `onProgress` hears of each finished piece. */
export async function makeResources(onProgress?: (done: number, all: number) => void): Promise<Made[]> {
  const { atlases, loose } = drawAll();
  checkLetters();
  const workshop = await Workshop.open();
  const inTurn = takeTurns(AT_ONCE);
  const jobs: Promise<Made | Made[]>[] = [
    ...atlases.map(([name, sprites]) => inTurn(() => bakeAtlas(name, sprites, SHARP))),
    ...loose.map(picture => inTurn(() => bakePicture(picture))),
    ...MODELS.map(async address => ({ address, bytes: await makeModel(address, workshop) })),
    makeSounds(),
    makeTiles(),
  ];
  let done = 0;
  try {
    const made = await Promise.all(jobs.map(job => job.finally(() => onProgress?.(++done, jobs.length))));
    return [...made.flat(), ...makeSkeletons()];
  } finally {
    await workshop.close();
  }
}

export interface Studio {
  table: PictureTable;
  /** What stands at an address, or null where there is no picture, skeleton or 3D file. */
  draw(address: string): Promise<Uint8Array | null>;
}

/** Draws each picture when it is asked for: for looking at single screens. */
export function openStudio(): Studio {
  const { atlases, loose } = drawAll();
  const table: PictureTable = {
    atlases: Object.fromEntries(
      atlases.map(([name, sprites]) => [name, Object.keys(sprites).map(each => `${each}.png`)]),
    ),
    scales: Object.fromEntries(loose.map(({ address, scale }) => [address, scale])),
  };
  const draw = async (address: string): Promise<Uint8Array | null> => {
    if (MODELS.includes(address)) return makeOneModel(address);
    const packed = atlases.find(([name]) => address.replace(/\.\w+$/, '.atlas') === atlasAddress(name));
    const picture = loose.find(each => each.address === address);
    const made = packed ? await bakeAtlas(...packed, SHARP) : picture ? [await bakePicture(picture)] : makeSkeletons();
    return made.find(each => each.address === address)?.bytes ?? null;
  };
  return { table, draw };
}
