import { line } from '../draw/ink';
import { at, clipped, path, sheet } from '../draw/svg';
import { hero } from '../heroes/hero';
import { glyphIcon } from '../icons/glyphIcon';
import { icon } from '../icons/icon';
import { bronze, cutCorners } from '../kit/outline';
import { glow, peak, rays, sky } from '../scenery/sky';
import type { Picture } from './pictures';

const WIDTH = 570;
const HEIGHT = 280;
const OUTLINE = cutCorners(4, 4, WIDTH - 8, HEIGHT - 8, 18);

/** An hourglass over the hills, between what the heroes bring home. */
const road = () => [
  sky(WIDTH, HEIGHT, ['#2c3f88', [0.5, '#b07ab8'], '#ffd9a8']),
  at(100, 220, peak(280, 150, '#6a5aa0', 2)),
  at(480, 220, peak(300, 130, '#6a5aa0', 5)),
  rays(285, 120, 320, '#fff0d0', 12, 0.2),
  glow(285, 120, 150, '#ffe6a0'),
  path('M0 200Q140 170 285 200T570 190V280H0Z', { fill: '#3f6a4a' }),
  at(285, 116, glyphIcon('hourglass', 'gold', { size: 150 })),
  at(68, 184, icon('chest', 84)),
  at(164, 222, hero('凌峰', 0.6, 'run', { turn: 32 })),
  at(420, 222, hero('狐灯', 0.6, 'run', { turn: 32 })),
  at(510, 184, icon('coin', 64)),
];

export default (): Picture[] => [
  {
    address: 'res/assets/fastExp/road.png',
    scale: 1,
    svg: sheet(WIDTH, HEIGHT, [clipped(road(), OUTLINE), path(OUTLINE, { fill: 'none', ...line(5, bronze()) })]),
  },
];
