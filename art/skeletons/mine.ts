import type { SkeletonFile } from '#formats/skeleton';
import { skeleton } from './skeleton';

const LOOP_MS = 14_000;
/** Patches of fog: position from the middle of the map, and how far each drifts to either side. */
const PUFFS = [
  { at: [-125, 20], drift: 70 },
  { at: [145, 160], drift: -80 },
  { at: [-145, 360], drift: 60 },
  { at: [200, -250], drift: -60 },
] as const;

const drifting = (way: number): string => `0 ${-way}, ${LOOP_MS / 2} ${way} sine.inOut, ${LOOP_MS} ${-way} sine.inOut`;

const fog = (): SkeletonFile =>
  skeleton(
    Object.fromEntries(
      PUFFS.map(({ at: [x, y] }, i) => [`puff${i}`, { picture: 'pack/mine/fog.png', at: [x, y], scale: 4 }]),
    ),
    {
      '1': {
        length: LOOP_MS,
        moves: Object.fromEntries(PUFFS.map(({ drift }, i) => [`puff${i}`, { x: drifting(drift) }])),
      },
    },
  );

export default { 'MineFog/MineFog': fog };
