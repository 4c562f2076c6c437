import { PLOTS } from '#formats/city';
import type { SkeletonFile } from '#formats/skeleton';
import { buildingAddress, heightBelow } from '../../pictures/city';
import { type Piece, type Shown, skeleton } from '../skeleton';
import { LIVING } from './living';
import { fish, leaves, mist, openSign } from './ornaments';
import { LOOP } from './parts';

/** Scale at which the game shows these buildings. Their skeletons are scaled down by the same factor. */
const ENLARGED: Readonly<Record<number, number>> = { 1140: 1.44, 1160: 1.44, 1170: 1.44 };

/** Skeleton of a building with its animated parts. The origin is the middle of its plot. */
function building(id: number): SkeletonFile {
  const { height } = PLOTS[id];
  const { pieces, moves } = LIVING[id]();
  const scale = 1 / (ENLARGED[id] ?? 1);
  const below = heightBelow(id);
  const all: Record<string, Piece> = {
    foot: { at: [0, (height / 2) * scale], scale },
    body: { picture: buildingAddress(id) as Shown, on: 'foot', anchor: [0.5, height / (height + below)] },
  };
  for (const [name, piece] of Object.entries(pieces)) all[name] = { ...piece, on: piece.on ?? 'foot' };
  return skeleton(all, { idle: { length: LOOP, moves } });
}

const alive = Object.keys(PLOTS)
  .map(Number)
  .filter(id => PLOTS[id].isAlive);

/** By path below the folder of the skeletons. */
const citySkeletons = (): Record<string, () => SkeletonFile> => ({
  ...Object.fromEntries(alive.map(id => [`builds/build_${id}`, () => building(id)])),
  'builds/build_open': openSign,
  'builds/fish': fish,
  'builds/wu': mist,
  'builds/LuoYe': leaves,
});

export default citySkeletons();
