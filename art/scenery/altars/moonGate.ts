import { light } from '../../draw/colour';
import { gem, INK, line, shade, shape, stroke } from '../../draw/ink';
import { at, circle, linear, path, radialXY, type Svg } from '../../draw/svg';
import { ALTAR, FLOOR_Y, slabs, specks } from '../altar';
import { heather } from '../plants';
import { glow, mist, peak, rays, ridge, sky } from '../sky';

const STONE = '#8478c0';
const LIGHT = '#c48aff';
const RADIUS = { inner: 206, outer: 270 };

/** A ring of stone around another world. Its middle is 0,0. */
export function gate(): Svg {
  const { inner, outer } = RADIUS;
  const middle = (inner + outer) / 2;
  const arm = `M0 0C60 -30 150 -40 ${inner - 8} 40`;
  return [
    circle(0, 0, inner, { fill: radialXY(0, 0, inner, ['#fff0ff', [0.25, '#d89aff'], [0.7, '#6a34b8'], '#2c1664']) }),
    ...Array.from({ length: 9 }, (_, i) => at(0, 0, stroke(arm, '#f4d8ff', 9 - (i % 3) * 3, 0.28), 1, i * 40)),
    circle(0, 0, middle, {
      fill: 'none',
      stroke: linear([light(STONE, 0.45), STONE, '#3c3478'], 58),
      strokeWidth: outer - inner,
    }),
    ...[inner, outer].map(r => circle(0, 0, r, { fill: 'none', ...line(5) })),
    circle(0, 0, inner + 9, { fill: 'none', stroke: '#e8c070', strokeWidth: 5 }),
    ...Array.from({ length: 16 }, (_, i) =>
      at(
        0,
        0,
        stroke(`M0 ${-inner - 14}V${-outer}`, INK, 3, 0.55) +
          at(
            0,
            0,
            stroke(
              `M-7 ${-middle - 14}L0 ${-middle + 4}L7 ${-middle - 14}M0 ${-middle + 4}V${-middle + 16}`,
              '#f0c8ff',
              4,
            ),
            1,
            11.25,
          ),
        1,
        i * 22.5,
      ),
    ),
  ].join('');
}

const plinth = (): Svg =>
  shape('M-64 0V-150L-44 -176H44L64 -150V0Z', STONE, 4) +
  shade('M20 -176H44L64 -150V0H30Z', 0.25) +
  shape('M-76 6V-26H76V6Z', light(STONE, 0.15), 4) +
  gem(0, -96, 15, LIGHT);

/** The gate through which dismissed heroes leave, on a moonlit terrace. */
export const moonGate = (): Svg => {
  const { width } = ALTAR;
  return [
    sky(width, FLOOR_Y, ['#0c0a30', [0.4, '#2a1f68'], [0.8, '#7a4ab8'], '#d08ad0']),
    specks(120, 0, 620, '#ffffff'),
    glow(375, 520, 460, LIGHT, 0.7),
    rays(375, 520, 720, '#f0d8ff', 15, 0.12),
    at(-150, FLOOR_Y, peak(420, 290, '#4a3a8c', 3, '#d8c4f0')) +
      at(470, FLOOR_Y, peak(430, 340, '#4a3a8c', 6, '#d8c4f0')),
    ridge(width, FLOOR_Y - 10, 44, 8, '#33276c', FLOOR_Y + 20),
    mist(width, FLOOR_Y - 110, 130, '#d8a8f0', 0.4),
    slabs(['#7a68b8', [0.4, '#3c3274'], '#171438'], '#171438'),
    path('M150 730H600L660 790H90Z', { fill: linear(['#a898dc', '#6a5cac']), ...line(4) }) +
      path('M90 790H660V812H90Z', { fill: '#4a3f8c', ...line(4) }),
    at(375, 510, gate()),
    at(160, 792, plinth()) + at(590, 792, plinth()),
    at(-24, 880, heather(150, 5, '#b070f0', '#4a4a94'), 1.5) + at(610, 880, heather(130, 9, '#b070f0', '#4a4a94'), 1.5),
  ].join('');
};
