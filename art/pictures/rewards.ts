import { at, linearXY, rect, type Stop, sheet } from '../draw/svg';
import { figure, type Pose, type Posture } from '../heroes/figure';
import { inHand } from '../heroes/hero';
import { heroNamed } from '../heroes/roster';
import { star } from '../kit/point';
import { ribbon } from '../kit/ribbon';
import type { Picture } from './pictures';

const RIBBON = { width: 710, height: 170 };
/** Who brings the things. The ribbon hides the legs. */
const BRINGER = { width: 250, height: 304 };
/** Dark band behind rewards. Stretches between its lines. */
const BAND = { width: 750, height: 48 };

const faded = (colour: string, opacity: number, edge: number): string =>
  linearXY(0, 0, BAND.width, 0, [
    [0, colour, 0],
    [edge, colour, opacity],
    [1 - edge, colour, opacity],
    [1, colour, 0],
  ] satisfies Stop[]);

const bringer = (news: string, name: string, ...[pose, posture]: [Pose, Posture]): Picture => ({
  address: `res/assets/aimages/reward/${news}.png`,
  svg: sheet(BRINGER.width, BRINGER.height, at(BRINGER.width / 2, 334, figure(heroNamed(name), pose, posture))),
  scale: 1.5,
});

const rewardPictures = (): Picture[] => [
  {
    address: 'res/assets/aimages/reward/ribbon.png',
    svg: sheet(RIBBON.width, RIBBON.height, at(RIBBON.width / 2, 100, ribbon(520))),
    scale: 1.5,
  },
  bringer('gift', '狐灯', 'cheer', { turn: -20, holds: inHand('gift', 96) }),
  bringer('level', '凌峰', 'cheer', { turn: -20, holds: at(0, -40, star('gold', 3)) }),
  bringer('function', '浅汐', 'cheer', { scale: 1.2, turn: -20, holds: inHand('key', 92) }),
  {
    address: 'res/assets/aimages/reward/band.png',
    svg: sheet(BAND.width, BAND.height, [
      rect(0, 2, BAND.width, BAND.height - 4, 0, { fill: faded('#141d42', 0.94, 0.14) }),
      ...[1, BAND.height - 4].map(y => rect(0, y, BAND.width, 3, 0, { fill: faded('#f0bd55', 1, 0.2) })),
    ]),
    scale: 1,
  },
];

export default rewardPictures;
