/** Background of the hero screens: a hall in the camp's colour with a window and a round platform. */
import { type Colour, light, mix } from '../draw/colour';
import { glyph } from '../draw/glyph';
import { band, shape, stroke } from '../draw/ink';
import { CAMPS } from '../draw/palette';
import { at, clipped, ellipse, linear, linearXY, path, radialXY, type Svg } from '../draw/svg';
import { glow, mist, peak, rays, ridge, sky } from './sky';

/** Aligned with the lower edge: lower stages cut off only the vault, higher ones enlarge the picture. */
export const SHRINE = { width: 750, height: 1624 };
/** Distance of the hero's feet from the lower edge. */
const FEET = 658;

const STONE = '#6a6fae';
const GOLD = '#cf9f4e';

const LEFT = 'M170 620V330C170 170 280 96 375 74';
const WINDOW = `${LEFT}C470 96 580 170 580 330V620`;

const pillar = (x: number, camp: Colour): Svg =>
  shape(`M${x - 22} 640V150H${x + 22}V640Z`, mix(STONE, camp, 0.25), 3, 0) +
  shape(`M${x - 34} 660V630H${x + 34}V660Z`, '#5a5f9c') +
  shape(`M${x - 34} 150V120H${x + 34}V150Z`, '#6a70b0') +
  stroke(`M${x - 8} 160V624M${x + 8} 160V624`, '#20224e', 3, 0.5) +
  band(`M${x - 24} 168H${x + 24}M${x - 24} 612H${x + 24}`, GOLD, 5);

function window(camp: Colour): Svg {
  const sky = radialXY(375, 330, 360, [
    '#fff3cf',
    [0.35, light(camp, 0.45)],
    [0.8, mix(camp, '#4a3a88', 0.5)],
    '#39306e',
  ]);
  const view = [
    rays(375, 300, 460, '#ffffff', 12, 0.16),
    at(-10, 600, peak(420, 190, '#8f90d0', 4)),
    at(330, 610, peak(340, 150, '#9c97d4', 6)),
    ridge(750, 600, 50, 8, '#6f6ab0', 640, 60),
  ];
  return (
    path(`${WINDOW}Z`, { fill: sky, stroke: '#171a3c', strokeWidth: 8 }) +
    clipped(view, `${WINDOW}Z`) +
    stroke(WINDOW, GOLD, 9) +
    stroke(WINDOW, '#ffe9a8', 2.5) +
    stroke('M375 74V620M170 340H580', GOLD, 5, 0.35)
  );
}

const floor = (): Svg =>
  path('M-10 628H760V1400H-10Z', { fill: linearXY(0, 628, 0, 790, ['#4d5596', '#1e2450']) }) +
  Array.from({ length: 9 }, (_, i) =>
    stroke(`M${375 + (i - 4) * 70} 628L${375 + (i - 4) * 190} 780`, '#171b40', 2.5, 0.6),
  ).join('');

function stage(camp: Colour): Svg {
  const cloth = radialXY(375, 645, 190, [light(camp, 0.7), camp, mix(camp, '#20245a', 0.7)]);
  return [
    ellipse(375, 668, 214, 52, { fill: '#14163a' }),
    ellipse(375, 654, 214, 52, { fill: linear(['#ffe3a0', '#a8702c'], 0), stroke: '#2a1710', strokeWidth: 4 }),
    ellipse(375, 650, 198, 45, { fill: '#2a2f62', stroke: '#5a371d', strokeWidth: 3 }),
    ellipse(375, 650, 190, 42, { fill: cloth }),
    ellipse(375, 650, 140, 29, { fill: 'none', stroke: '#fff6d8', strokeWidth: 3, opacity: 0.65 }),
  ].join('');
}

/** The vaulted ceiling, with a faint camp emblem. */
function vault(camp: Colour, sign: string): Svg {
  const ribs = [
    'M118 120C118 -80 240 -190 375 -250C510 -190 632 -80 632 120',
    'M20 120C20 -40 -20 -160 -60 -220M730 120C730 -40 770 -160 810 -220',
  ].join('');
  return [
    stroke(ribs, '#171a3c', 30, 0.8),
    stroke(ribs, mix(STONE, camp, 0.25), 22),
    stroke(ribs, '#ffffff', 3, 0.16),
    at(375 - 130, -190, path(glyph(sign), { fill: light(camp, 0.4), opacity: 0.13 }), 260 / 512),
    glow(375, -60, 300, light(camp, 0.4), 0.22),
  ].join('');
}

export function shrine(camp: number): Svg {
  const { colour, glyph: sign } = CAMPS[camp];
  const { width, height } = SHRINE;
  return (
    sky(width, height, ['#161c44', [0.25, '#232b5c'], [0.5, '#39427e'], '#2a2f62']) +
    at(0, height - FEET - 646, [
      vault(colour, sign),
      window(colour),
      ...[118, 632, 20, 730].map(x => pillar(x, colour)),
      floor(),
      glow(375, 640, 330, light(colour, 0.5), 0.75),
      stage(colour),
      mist(width, 560, 120, light(colour, 0.4), 0.16),
    ])
  );
}
