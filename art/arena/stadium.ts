import { type Colour, dark, light } from '../draw/colour';
import { band, line, shade, shape, stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, circle, ellipse, linear, linearXY, path, rect, type Stop, type Svg } from '../draw/svg';
import { nibOrnament } from '../kit/plate';
import { cloud, glow, rays, sky } from '../scenery/sky';

export const STADIUM = { width: 750, height: 1624 };

const STONE = '#dcb98e';
const JOINT = '#6a4434';
const FLAGS = ['#e2503a', '#3c7fd6', '#f0b12c', '#8a4be0', '#4aa83a'];
const CLOTHES = ['#a8624e', '#7d5f92', '#b08850', '#6a78a6', '#985266'];
const SKINS = ['#d9a184', '#c98d74', '#e0b090'];

/** The height of a ring of the bowl at `x`: it is `y` in the middle, and `rise` higher at both sides. */
export const edge = (x: number, y: number, rise: number): number => oneDecimal(y - rise * ((x - 375) / 375) ** 2);
export const ring = (y: number, rise: number): string =>
  `M-10 ${edge(-10, y, rise)}Q375 ${y + rise} 760 ${edge(760, y, rise)}`;

function arcade(y: number): Svg {
  const top = ring(y - 250, 96);
  const arches = Array.from({ length: 11 }, (_, i) => {
    const x = 5 + i * 74;
    const arch = path('M-23 62V18A23 23 0 0 1 23 18V62Z', {
      fill: linear(['#8a5a6a', '#4a2f50']),
      ...line(3, '#5a3a3a'),
    });
    return at(x, edge(x, y - 226, 96), arch + stroke('M-37 -4V66', dark(STONE, 0.35), 5, 0.55));
  });
  const wall = linearXY(0, y - 340, 0, y - 100, [light(STONE, 0.4), STONE, dark(STONE, 0.3)]);
  return (
    path(`${top}V${y}H-10Z`, { fill: wall }) +
    arches.join('') +
    stroke(top, JOINT, 18) +
    stroke(top, light(STONE, 0.25), 12)
  );
}

export function stands(y: number): Svg {
  const random = rng(12);
  const pick = (colours: readonly Colour[]) => colours[Math.floor(random() * colours.length)];
  const crowd = Array.from({ length: 120 }, (_, i) => {
    const tier = Math.floor(i / 30);
    const x = oneDecimal((i % 30) * 26 + (tier % 2) * 13 + random() * 6);
    const body = path('M-10 12C-10 0 -6 -3 0 -3C6 -3 10 0 10 12Z', { fill: pick(CLOTHES) });
    return at(x, edge(x, y - 124 + tier * 23, 88 - tier * 7), body + circle(-0.5, -7, 5.6, { fill: pick(SKINS) }));
  });
  const top = ring(y - 152, 92);
  return (
    path(`${top}V${y}H-10Z`, { fill: linear(['#9a6a6a', '#6a4868']) }) + stroke(top, '#5a3a44', 6) + crowd.join('')
  );
}

function ringWall(y: number): Svg {
  const top = ring(y - 36, 62);
  const flags = FLAGS.map((colour, i) => {
    const x = 78 + i * 148.5;
    const cloth = shape('M-24 0H24V58L0 46L-24 58Z', colour, 2.8) + shade('M8 0H24V58L8 50Z', 0.2);
    return at(x, edge(x, y - 30, 60), cloth + at(0, 24, nibOrnament(0.8, '#ffd873')) + band('M-28 0H28', '#f0bd55', 4));
  });
  const wall = path(`${top}V${y + 60}H-10Z`, { fill: linear([light(STONE, 0.3), dark(STONE, 0.25)]) });
  return wall + stroke(top, JOINT, 12) + stroke(top, light(STONE, 0.45), 7) + flags.join('');
}

function sand(y: number): Svg {
  const fill = linear(['#f6dca4', [0.25, '#c8986a'], [0.6, '#5a3c54'], '#2a2040']);
  const mark = { fill: 'none', stroke: '#b98a58', opacity: 0.6 };
  return (
    path(`${ring(y + 44, 34)}V${STADIUM.height}H-10Z`, { fill, ...line(4, '#7a5238') }) +
    ellipse(375, y + 164, 330, 70, { ...mark, strokeWidth: 6 }) +
    ellipse(375, y + 164, 296, 58, { ...mark, strokeWidth: 2.5 })
  );
}

const SUNDOWN: Stop[] = ['#232a62', [0.4, '#6a54a4'], [0.62, '#e09090'], [0.8, '#ffe0ac']];

/** The inside of the arena. `y` is the far edge of the sand; `dusk` darkens the picture, from 0 to 1. */
export function stadium(y: number, dusk = 0, heaven = SUNDOWN): Svg {
  const { width, height } = STADIUM;
  return [
    sky(width, y, heaven),
    glow(70, y - 250, 380, '#fff0c0', 0.7),
    rays(70, y - 250, 800, '#fff0d0', 12, 0.1),
    at(440, y - 290, cloud(300, 5, { colour: '#ffe6dc', under: '#b084b8' })),
    at(-100, y - 320, cloud(260, 8, { colour: '#ffe6dc', under: '#b084b8' })),
    arcade(y),
    stands(y),
    ringWall(y),
    sand(y),
    rect(0, 0, width, height, 0, { fill: '#1c1440', opacity: dusk }),
  ].join('');
}
