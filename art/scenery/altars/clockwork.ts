import { type Colour, dark, light } from '../../draw/colour';
import { band, gem, line, shape, stroke } from '../../draw/ink';
import { oneDecimal } from '../../draw/random';
import { at, circle, ellipse, linear, path, radialXY, rect, type Svg } from '../../draw/svg';
import { ALTAR, FLOOR_Y, slabs, specks } from '../altar';
import { glow, rays } from '../sky';

const BRONZE = '#c08a48';

/** A toothed wheel around 0,0. */
function gear(r: number, teeth: number, colour: Colour): Svg {
  const step = (2 * Math.PI) / teeth;
  const corner = (angle: number, radius: number) =>
    `${oneDecimal(radius * Math.cos(angle))} ${oneDecimal(radius * Math.sin(angle))}`;
  const outline = Array.from({ length: teeth }, (_, i) =>
    [
      [0.1, r],
      [0.2, r * 1.14],
      [0.45, r * 1.14],
      [0.55, r],
    ]
      .map(([share, radius]) => corner((i + share) * step, radius))
      .join('L'),
  );
  return [
    shape(`M${outline.join('L')}Z`, colour, 4),
    ...[0, 60, 120].map(turn => at(0, 0, stroke(`M0 ${-r * 0.8}V${r * 0.8}`, dark(colour, 0.35), r * 0.13), 1, turn)),
    circle(0, 0, r * 0.76, { fill: 'none', ...line(r * 0.07, dark(colour, 0.35)) }),
    circle(0, 0, r * 0.24, { fill: linear([light(colour, 0.5), dark(colour, 0.2)], 58), ...line(4) }),
  ].join('');
}

/** The face of the great clock around 0,0, with r 250. Its hands run backwards. */
function dial(): Svg {
  const marks = Array.from({ length: 12 }, (_, i) =>
    at(
      0,
      0,
      i % 3 ? stroke('M0 -206V-178', '#1c5a5c', 7) : shape('M0 -214L13 -190L0 -160L-13 -190Z', '#1f8a80', 3),
      1,
      i * 30,
    ),
  );
  return [
    glow(0, 0, 400, '#8affe0', 0.6),
    circle(0, 0, 250, { fill: linear(['#ffe6a8', BRONZE, '#7a4c20'], 58), ...line(6) }),
    circle(0, 0, 224, { fill: radialXY(0, 0, 224, ['#f6fff2', [0.6, '#a8ecd8'], '#3c9c94']), ...line(5) }),
    ...marks,
    circle(0, 0, 140, { fill: 'none', stroke: '#1f8a80', strokeWidth: 3, opacity: 0.6 }),
    stroke('M-70 -121A140 140 0 0 1 96 -102', '#1f8a80', 13),
    shape('M-59 -102L-118 -93L-81 -140Z', '#1f8a80', 3),
    at(0, 0, shape('M-9 16L-5 -150L0 -176L5 -150L9 16Z', '#5a3a8c', 3), 1, -62),
    at(0, 0, shape('M-11 16L-9 -96L0 -122L9 -96L11 16Z', '#5a3a8c', 3), 1, 56),
    gem(0, 0, 19, '#ffd24a'),
  ].join('');
}

const beam = (x: number): Svg =>
  shape(`M${x - 26} ${FLOOR_Y + 10}V0H${x + 26}V${FLOOR_Y + 10}Z`, '#4c6a74', 4, 0) +
  band(`M${x - 28} 300H${x + 28}M${x - 28} 640H${x + 28}`, BRONZE, 8);

/** The works of the clock that turns heroes back to what they were. */
export const clockwork = (): Svg =>
  [
    rect(0, 0, ALTAR.width, FLOOR_Y + 10, 0, { fill: linear(['#0c2030', [0.6, '#1f5058'], '#3c8078']) }),
    ...Array.from({ length: 14 }, (_, i) =>
      stroke(
        `M0 ${i * 56}H750M${(i % 2) * 60 + 30} ${i * 56}v56M${(i % 2) * 60 + 270} ${i * 56}v56M${(i % 2) * 60 + 510} ${i * 56}v56`,
        '#0c2030',
        3,
        0.4,
      ),
    ),
    at(60, 300, gear(120, 14, '#6c7a70')) +
      at(690, 330, gear(140, 16, '#6c7a70')) +
      at(240, 130, gear(90, 12, '#5a6c68')) +
      at(520, 110, gear(110, 14, '#5a6c68')),
    rays(375, 520, 700, '#d8fff0', 14, 0.12),
    beam(20) + beam(730),
    at(90, 660, gear(96, 12, BRONZE)) + at(664, 670, gear(104, 13, BRONZE)),
    slabs(['#7ab0a0', [0.35, '#2f6068'], '#0f1c34'], '#0f2434'),
    at(375, 500, dial()),
    ellipse(375, 770, 250, 30, { fill: '#0f1c34', opacity: 0.5 }),
    path('M180 730H570L610 776H140Z', { fill: linear(['#8ab8a8', '#4a7c7c']), ...line(4) }),
    specks(50, 100, 900, '#d8fff0', 2.2),
  ].join('');
