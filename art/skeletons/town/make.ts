import { PLOTS } from '#formats/city';
import type { SkeletonFile } from '#formats/skeleton';
import { BELOW, buildingAddress } from '../../pictures/city';
import { type Piece, type Shown, skeleton } from '../skeleton';
import { LIVING } from './living';
import { fish, leaves, mist, openSign } from './ornaments';
import { LOOP } from './parts';

/** The game shows these larger than they are. */
const ENLARGED: Readonly<Record<number, number>> = { 1140: 1.44, 1160: 1.44, 1170: 1.44 };

/** A building with what lives in it. Its origin is the building's middle. */
function building(id: number): SkeletonFile {
  const { height } = PLOTS[id];
  const { pieces, moves } = LIVING[id]();
  const scale = 1 / (ENLARGED[id] ?? 1);
  const below = BELOW(id);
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

/** Below the folder of skeletons. */
export const citySkeletons = (): Record<string, () => SkeletonFile> => ({
  ...Object.fromEntries(alive.map(id => [`builds/build_${id}`, () => building(id)])),
  'builds/build_open': openSign,
  'builds/fish': fish,
  'builds/wu': mist,
  'builds/LuoYe': leaves,
});

export default citySkeletons();
