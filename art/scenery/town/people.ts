/** Heroes who live in the city. */
import { stroke } from '../../draw/ink';
import { at, clip, group, rect, type Svg } from '../../draw/svg';
import { figure, type Pose, type Posture } from '../../heroes/figure';
import { hero } from '../../heroes/hero';
import { icon } from '../../icons/icon';
import { miner } from '../../mine/miners';
import { SHOPKEEPER } from '../../shop/shopkeeper';

const SIZE = 0.42;

const someone = (name: string, pose: Pose, turn: number, posture?: Posture): Svg =>
  hero(name, SIZE, pose, { turn, ...posture });

/** Held at 0,0 by one who looks to the left. The hook is in the water. */
const rod = (): Svg =>
  stroke('M22 26L-128 -96', '#4a2f24', 9) +
  stroke('M22 26L-128 -96', '#c29056', 5) +
  stroke('M-128 -96C-138 -60 -140 -20 -140 16', '#ffffff', 2.6, 0.8);

type Spot = readonly [x: number, y: number, art: Svg];
const placed = (spots: readonly Spot[]): Svg => spots.map(([x, y, art]) => at(x, y, art)).join('');

/** Between the arena and the tower. */
export const guard = (): Svg => at(1358, 914, someone('铁翎', 'guard', -24));

/** Before the mine and the cave. */
export const workers = (): Svg =>
  placed([
    [524, 1096, miner('磐心', SIZE, -28)],
    [2350, 1096, someone('烬羽', 'guard', -28)],
  ]);

/** On the squares round the fountain. */
export const strollers = (): Svg =>
  placed([
    [624, 1290, someone('星杖翁', 'cast', 28)],
    [1120, 1262, someone('紫菀', 'sit', 24)],
    [1204, 1276, someone('潮音', 'offer', 28, { holds: at(0, -24, icon('coin', 56)) })],
    [1490, 1276, someone('琴歌', 'stand', -24)],
    [1794, 1268, someone('渡船人', 'sit', -28, { holds: rod() })],
    [2250, 1292, someone('曦冠', 'greet', 24)],
  ]);

/** From the waist up, behind a counter whose top is at 0,0. */
export const merchant = (): Svg =>
  group(at(0, 36, figure({ look: SHOPKEEPER }, 'greet', { scale: 0.38, turn: 20, holds: '' })), {
    clipPath: clip(rect(-70, -120, 140, 124, 0)),
  });

/** The frames of those who move, with their feet at x, y. */
export const FRAME = { width: 160, height: 140, x: 68, y: 134 };
export const FRAMES: Record<string, () => Svg> = {
  smith1: () => someone('炉心', 'forge', 32),
  smith2: () => someone('炉心', 'hammer', 32),
  walker1: () => someone('石楠', 'walk', -30),
  walker2: () => someone('石楠', 'stride', -30),
};
