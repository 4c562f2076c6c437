import { type Colour, dark, light, mix } from '../../draw/colour';
import { band, gem, line, shape, stroke } from '../../draw/ink';
import { oneDecimal, rng } from '../../draw/random';
import { at, circle, ellipse, linear, path, radialXY, rect, type Svg } from '../../draw/svg';
import { furnace } from '../../gear/scenery';
import { glow, rays } from '../sky';
import { behind, FRAME, ground, lights, repeated } from './frame';

/** Places with walls. `colour` is the colour of cloth and light. */

function bricks(colour: Colour): Svg {
  const random = rng(7);
  const rows = Array.from({ length: 9 }, (_, row) =>
    repeated(92, x =>
      rect(x + (row % 2) * 46, FRAME.top + row * 44, 88, 40, 5, {
        fill: light(colour, 0.3),
        opacity: oneDecimal(random() * 0.3),
      }),
    ),
  );
  return behind([dark(colour, 0.45), [0.7, colour], colour]) + rows.join('');
}

/** Boards or slabs that run towards the viewer. */
const joints = (colour: Colour, opacity: number): Svg =>
  repeated(86, x => stroke(`M${x + 40} 0L${oneDecimal((x + 40) * 1.6 + 80)} 110`, colour, 3, opacity));

const pointed = (half: number, height: number): Svg =>
  `M${-half} 0V${half * 1.4 - height}Q${-half} ${half * 0.4 - height} 0 ${-height}Q${half} ${half * 0.4 - height} ${half} ${half * 1.4 - height}V0`;

const cloth = (colour: Colour): Svg =>
  shape('M-24 0H24V112L0 134L-24 112Z', colour, 3) +
  stroke('M-17 4V108L0 124L17 108V4', '#ffd873', 2.4) +
  gem(0, 58, 9, '#ffd873') +
  band('M-30 0H30', '#f0bd55', 6);

const column = (stone: Colour): Svg =>
  shape('M-22 0V-400H22V0Z', stone, 3, 0) +
  stroke('M-8 -20V-400M6 -20V-400', dark(stone, 0.4), 3, 0.5) +
  shape('M-34 6V-20L-24 -34H24L34 -20V6Z', light(stone, 0.2), 3, 0);

/** A royal hall with tall windows. */
export const hall = (colour: Colour): Svg =>
  [
    bricks('#5a5294'),
    ...[-590, -400, -210, -20, 170].map(
      x =>
        at(
          x,
          -30,
          path(`${pointed(48, 226)}Z`, { fill: linear(['#5a8ae0', [0.5, '#ffd9a8'], '#fff4cc']) }) +
            stroke('M0 0V-220M-48 -80H48', '#5a4a84', 4) +
            band(pointed(48, 226), '#d9a552', 6),
        ) + path(`M${x - 44} -30L${x - 130} 110H${x + 20}L${x + 44} -30Z`, { fill: '#fff0c0', opacity: 0.14 }),
    ),
    ...[-685, -495, -305, -115, 75, 265].map(x => at(x, 6, column('#8c84c4')) + at(x, -214, cloth(colour))),
    ground(2, ['#a89ad0', [0.3, '#5c5298'], '#221c4c']),
    joints('#2a2258', 0.5),
    path('M-130 2H110L250 110H-290Z', { fill: linear([dark(colour, 0.15), dark(colour, 0.5)]) }),
    stroke('M-124 2L-272 110M104 2L232 110', '#ffd873', 4),
    glow(-20, -90, 260, '#fff0c8', 0.5),
  ].join('');

const mound = (width: number, height: number, seed: number): Svg => {
  const random = rng(seed);
  const coins = Array.from({ length: Math.round(width / 5) }, () => {
    const x = (random() - 0.5) * width * 0.9;
    const y = -random() * height * (1 - (2 * Math.abs(x)) / width);
    return ellipse(oneDecimal(x), oneDecimal(y), 9, 5, {
      fill: random() > 0.5 ? '#ffe88a' : '#f8c444',
      ...line(1.8, '#9a5a14'),
    });
  });
  return (
    path(
      `M${-width / 2} 6Q${-width * 0.2} ${-height * 0.9} 0 ${-height}Q${width * 0.24} ${-height * 0.86} ${width / 2} 6Z`,
      { fill: linear(['#ffdc6a', '#c87c1c']), ...line(3, '#6a3a14') },
    ) + coins.join('')
  );
};

/** A treasury full of gold. */
export const vault = (colour: Colour): Svg =>
  [
    bricks(mix('#4a3c6c', colour, 0.12)),
    ...[-600, -330, 190].map(x =>
      at(
        x,
        -10,
        path('M-92 0V-110A92 92 0 0 1 92 -110V0Z', {
          fill: radialXY(0, -70, 170, ['#ffe08a', [0.5, '#b8641c'], '#3a1c34']),
        }) +
          stroke('M-46 0V-186M0 0V-200M46 0V-186M-92 -100H92', '#2a1c34', 7) +
          band('M-92 0V-110A92 92 0 0 1 92 -110V0', '#c8924a', 9),
      ),
    ),
    glow(-20, -100, 300, '#ffd060', 0.7),
    ground(-4, ['#a87844', [0.3, '#5c3c4c'], '#241834']),
    at(-640, 14, mound(300, 96, 3)) +
      at(-330, 10, mound(250, 76, 5)) +
      at(220, 14, mound(330, 120, 8)) +
      at(-40, 4, mound(300, 54, 4)),
    ...[
      [-370, -50, '#e2503a'],
      [-300, -36, '#5cd0f0'],
      [-620, -70, '#a45cf0'],
      [246, -86, '#5cd0f0'],
    ].map(([x, y, gemColour]) => gem(+x, +y, 10, String(gemColour))),
    lights(40, -200, 20, '#fff6c0', 2.2),
  ].join('');

/** The dwarves' smithy. */
export const forge = (colour: Colour): Svg =>
  [
    bricks('#4c3454'),
    glow(-300, -70, 420, '#ff7a2a', 0.7),
    at(-300, 0, furnace(), 0.65),
    ...[-640, -560, 60, 130, 250].map(
      (x, i) =>
        stroke(`M${x} -400V${-210 + (i % 3) * 26}`, '#241a34', 6) +
        stroke(`M${x} ${-204 + (i % 3) * 26}a14 14 0 1 0 14 14`, '#a89cb0', 6),
    ),
    shape('M110 -120H330V-106H110Z', '#7a4c34', 3),
    ...[130, 172, 214, 256, 298].map((x, i) =>
      shape(
        `M${x} -120l-9 -14V${-170 - (i % 2) * 16}L${x} ${-186 - (i % 2) * 16}L${x + 9} ${-170 - (i % 2) * 16}V-134Z`,
        i % 2 ? '#c8d0e0' : colour,
        2.6,
      ),
    ),
    ground(0, ['#b8683c', [0.3, '#5a3440'], '#1e142c']),
    joints('#241428', 0.5),
    lights(70, -230, 40, '#ffc860', 2.4),
  ].join('');

const CLOTHES = ['#d8685a', '#7a6ac0', '#e0a850', '#5a8ac8', '#c06a9c', '#6aa878'];
const SKINS = ['#f0c0a0', '#d9a184', '#b87a60'];

function crowd(): Svg {
  const random = rng(12);
  return [-118, -96, -73, -49]
    .map((y, row) =>
      repeated(27, (x, i) => {
        const jump = random() > 0.8 ? 8 : 0;
        return at(
          x + (row % 2) * 13,
          y - jump,
          path('M-12 26C-12 2 -7 -2 0 -2C7 -2 12 2 12 26Z', { fill: CLOTHES[(i * 5 + row * 3) % CLOTHES.length] }) +
            circle(0, -8, 7, { fill: SKINS[(i + row) % SKINS.length] }),
        );
      }),
    )
    .join('');
}

/** The fighting ring before full stands, at sundown. */
export const ring = (colour: Colour): Svg =>
  [
    behind(['#3c4094', [0.3, '#a86aa8'], [0.52, '#ffc08c'], '#ffc08c']),
    rays(-20, -180, 560, '#fff0c8', 14, 0.16),
    ground(-196, ['#f0d0a0', '#b88870']),
    repeated(66, x =>
      path(`M${x - 18} -140V-164A18 18 0 0 1 ${x + 18} -164V-140Z`, { fill: '#6a4468', ...line(3, '#8a5a54') }),
    ),
    stroke(`M${FRAME.left} -196H${FRAME.right}`, '#ffe8c0', 9),
    repeated(132, (x, i) => {
      const flag = i % 2 ? colour : '#ffd24a';
      return stroke(`M${x} -196V-250`, '#5a3a44', 4) + shape(`M${x + 2} -250L${x + 42} -238L${x + 2} -224Z`, flag, 2.6);
    }),
    ground(-138, ['#7a4c68', '#5a3858']),
    crowd(),
    ground(-40, ['#f4dcb0', [0.3, '#c89a78'], '#8a6058']),
    stroke(`M${FRAME.left} -40H${FRAME.right}`, '#6a4434', 9) +
      stroke(`M${FRAME.left} -41H${FRAME.right}`, '#fff0d0', 4),
    repeated(150, (x, i) => at(x, -36, cloth(i % 2 ? colour : dark(colour, 0.35)), 0.36)),
    ground(12, ['#f8dca4', [0.4, '#d8a870'], '#8a5c58']),
    stroke(`M${FRAME.left} 12H${FRAME.right}`, '#8a5c40', 4),
  ].join('');
