import { type Colour, dark, light } from '../../draw/colour';
import { gem, line, shade, shape, stroke } from '../../draw/ink';
import { at, circle, linear, path, radialXY, type Svg } from '../../draw/svg';
import { ALTAR, FLOOR_Y, slabs, specks } from '../altar';
import { cloud, glow, rays, sky } from '../sky';

const GOLD = '#f0a83c';

/** A table mountain of the canyon, standing on 0,0. */
const mesa = (half: number, height: number, colour: Colour): Svg =>
  shape(
    `M${-half} 0L${-half * 0.8} ${-height * 0.4}L${-half * 0.66} ${-height * 0.46}L${-half * 0.58} ${-height}H${half * 0.5}L${half * 0.6} ${-height * 0.5}L${half * 0.78} ${-height * 0.42}L${half} 0Z`,
    colour,
    4,
  ) +
  shade(
    `M${half * 0.16} ${-height}H${half * 0.5}L${half * 0.6} ${-height * 0.5}L${half * 0.78} ${-height * 0.42}L${half} 0H${half * 0.3}Z`,
    0.22,
  ) +
  stroke(
    `M${-half * 0.5} ${-height * 0.8}H${half * 0.1}M${-half * 0.6} ${-height * 0.6}H${half * 0.3}M${-half * 0.76} ${-height * 0.28}H${half * 0.5}`,
    dark(colour, 0.4),
    4,
    0.5,
  );

/** The golden sun around 0,0, with r 250 to its tips. */
const disc = (): Svg =>
  [
    glow(0, 0, 420, '#fff0a0', 0.8),
    ...Array.from({ length: 16 }, (_, i) =>
      at(
        0,
        0,
        shape(i % 2 ? 'M-20 -168L0 -222L20 -168Z' : 'M-30 -166L0 -262L30 -166Z', i % 2 ? '#e8703c' : GOLD, 4),
        1,
        i * 22.5,
      ),
    ),
    circle(0, 0, 176, { fill: linear(['#fff0a8', GOLD, '#b05a1c'], 58), ...line(5) }),
    circle(0, 0, 146, { fill: radialXY(0, 0, 146, ['#fff8d0', [0.5, '#ffc050'], '#d8642c']), ...line(4, '#7a3414') }),
    ...Array.from({ length: 12 }, (_, i) => at(0, 0, gem(0, -161, 7, i % 3 ? '#ffe8a0' : '#e2503a'), 1, i * 30)),
    circle(0, 0, 104, { fill: 'none', stroke: '#b8541c', strokeWidth: 4, opacity: 0.6 }),
  ].join('');

/** A fire on a pillar that stands on 0,0. */
const beacon = (): Svg =>
  glow(0, -270, 170, '#ffb04a', 0.8) +
  shape('M-40 0L-28 -200H28L40 0Z', '#c87850', 4) +
  stroke('M-32 -60H32M-30 -130H30', '#7a3c34', 5, 0.6) +
  shape('M-40 -232C-62 -290 -18 -306 -14 -366C12 -340 12 -318 26 -330C60 -290 54 -262 40 -232Z', '#ff7a2a', 4) +
  path('M-20 -232C-32 -266 -4 -276 0 -312C24 -284 28 -262 20 -232Z', { fill: '#fff0a0' }) +
  shape('M-58 -236H58Q50 -196 0 -192Q-50 -196 -58 -236Z', GOLD, 4);

/** The shrine in the red canyon where heroes are joined into one. */
export const sunShrine = (): Svg =>
  [
    sky(ALTAR.width, FLOOR_Y, ['#3c1c5c', [0.35, '#a83c6c'], [0.68, '#f88a5c'], '#ffd890']),
    specks(50, 0, 330, '#fff0d0'),
    at(-100, 300, cloud(300, 4, { colour: '#ffc0a0', under: '#a84c78' })) +
      at(500, 240, cloud(320, 7, { colour: '#ffc0a0', under: '#a84c78' })),
    rays(375, 560, 760, '#fff0c0', 16, 0.16),
    at(40, FLOOR_Y + 4, mesa(190, 330, '#b8584c')) +
      at(700, FLOOR_Y + 4, mesa(200, 400, '#a84c50')) +
      at(230, FLOOR_Y + 4, mesa(110, 150, '#d8785c')) +
      at(540, FLOOR_Y + 4, mesa(120, 180, '#d8785c')),
    slabs(['#f8b87c', [0.35, '#a85a54'], '#3a1c3c'], '#5a2840'),
    path('M210 730H540L590 790H160Z', { fill: linear([light('#d88a5c', 0.3), '#a8583c']), ...line(4) }),
    at(375, 560, disc()),
    at(84, 860, beacon()) + at(666, 860, beacon()),
    specks(60, 300, 900, '#ffe08a', 2.4),
  ].join('');
