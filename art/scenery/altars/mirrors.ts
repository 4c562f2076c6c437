import { type Colour, dark, light } from '../../draw/colour';
import { band, gem, highlight, line, shade, shape, stroke } from '../../draw/ink';
import { at, circle, clipped, linear, path, type Svg, times } from '../../draw/svg';
import { ALTAR, FLOOR_Y, slabs, specks } from '../altar';
import { glow, rays, sky } from '../sky';

/** A crystal that stands on 0,0. */
const crystal = (half: number, height: number, colour: Colour): Svg =>
  shape(
    `M${-half} 0L${-half * 0.9} ${half * 1.3 - height}L${-half * 0.1} ${-height}L${half} ${half * 1.6 - height}V0Z`,
    colour,
    4,
  ) +
  highlight(`M${-half * 0.9} ${half * 1.3 - height}L${-half * 0.1} ${-height}L${-half * 0.2} 0H${-half}Z`, 0.22) +
  shade(`M${half * 0.45} ${half * 1.1 - height}L${half} ${half * 1.6 - height}V0H${half * 0.5}Z`, 0.2);

const cluster = (colour: Colour): Svg =>
  at(-64, 0, crystal(34, 210, dark(colour, 0.2)), 1, -14) +
  at(70, 4, crystal(30, 180, dark(colour, 0.1)), 1, 16) +
  crystal(44, 330, colour) +
  at(-34, 10, crystal(24, 130, light(colour, 0.25)), 1, -8) +
  at(40, 12, crystal(22, 110, light(colour, 0.25)), 1, 10);

const FRAME = 'M-112 0V-290C-112 -390 -60 -420 0 -436C60 -420 112 -390 112 -290V0Z';

/** A mirror taller than a hero, standing on 0,0. `crown` is drawn on its top. */
const mirror = (glass: Colour, crown: Svg): Svg =>
  [
    glow(0, -230, 250, glass, 0.6),
    path(FRAME, { fill: linear([light(glass, 0.75), glass, dark(glass, 0.5)], 64) }),
    clipped(
      [-210, -150, -40].map((x, i) =>
        path(`M${x} 0L${x + 220} -440H${x + 250 + 20 * i}L${x + 40 + 20 * i} 0Z`, { fill: '#fff', opacity: 0.2 }),
      ),
      FRAME,
    ),
    band(FRAME, '#e0ac50', 17),
    stroke(FRAME, '#8a5420', 3, 0.6),
    ...[-110, 110].flatMap(x => [-290, -150].map(y => gem(x, y, 11, glass))),
    shape('M-140 12V-20H140V12Z', '#c88f3c', 4),
    at(0, -448, crown),
  ].join('');

const sun = (): Svg =>
  times(10, i => at(0, 0, shape('M-9 -32L0 -56L9 -32Z', '#ffc040', 3), 1, i * 36)) +
  circle(0, 0, 32, { fill: linear(['#fff4b0', '#f2a030'], 58), ...line(4) });
const moon = (): Svg => shape('M16 -46A48 48 0 1 0 46 18A38 38 0 0 1 16 -46Z', '#d8e8ff', 4);

/** Two mirrors in a crystal cave: who steps into one comes out of the other. */
export const mirrors = (): Svg =>
  [
    sky(ALTAR.width, FLOOR_Y, ['#061638', [0.4, '#0f3a78'], '#2a86b8']),
    glow(375, 560, 460, '#7ae0ff', 0.55),
    rays(375, 120, 760, '#c8f4ff', 13, 0.12),
    ...[-10, 150, 330, 470, 620, 760].map((x, i) =>
      at(x, -10, crystal(50 + (i % 3) * 12, 250 + (i % 3) * 90, '#1c4a8c'), [1, -1]),
    ),
    ...[60, 375, 690].map((x, i) => at(x, FLOOR_Y + 6, cluster(i === 1 ? '#3c8ad0' : '#2a6ab8'), i === 1 ? 1.1 : 0.9)),
    slabs(['#5aa0d8', [0.35, '#245a9c'], '#0c1c48'], '#0c2450'),
    at(205, 800, mirror('#ffb85c', sun())),
    at(545, 800, mirror('#6ac8ff', moon())),
    at(-16, 900, cluster('#4ab8f0'), 0.9) + at(766, 900, cluster('#4ab8f0'), 0.9),
    specks(70, 60, 860, '#d8faff', 2.4),
  ].join('');
