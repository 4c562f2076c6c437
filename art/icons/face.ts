import { type Colour, dark, light } from '../draw/colour';
import { line, stroke } from '../draw/ink';
import { circle, ellipse, path, radialXY, type Svg } from '../draw/svg';

const INK = '#4a210c';
const eye = (x: number, rx: number, ry: number): Svg => ellipse(x, -4, rx, ry, { fill: INK });
const brows = (d: string): Svg => stroke(d, INK, 3);
const lines = (d: string): Svg => stroke(d, INK, 3.4);
const heart = (x: number): Svg =>
  path(`M${x} 3C${x - 9} -3 ${x - 7} -10 ${x} -6C${x + 7} -10 ${x + 9} -3 ${x} 3Z`, { fill: '#e03c3a' });
const glow = (x: number): Svg =>
  path(
    `M${x} -12L${x + 2.6} -6.4L${x + 8} -5L${x + 3} -1.6L${x + 3.6} 4L${x} 0.6L${x - 3.6} 4L${x - 3} -1.6L${x - 8} -5L${x - 2.6} -6.4Z`,
    {
      fill: '#fffdf2',
      ...line(1.6, INK),
    },
  );
const tear = (x: number): Svg =>
  path(`M${x} 0C${x - 5} 8 ${x - 4} 14 ${x} 14C${x + 4} 14 ${x + 5} 8 ${x} 0Z`, {
    fill: '#6ec4ff',
    ...line(1.6, '#1a4a86'),
  });

const EYES: readonly Svg[] = [
  lines('M-14 -4Q-9 -12 -4 -4M5 -4Q10 -12 15 -4'),
  eye(-8, 3.4, 4.8) + eye(9, 3.4, 4.8),
  eye(-8, 3.4, 4.8) + lines('M4 -5H15'),
  eye(-8, 3, 4) + eye(9, 3, 4) + brows('M-16 -13L-5 -9M6 -9L17 -13'),
  eye(-8, 3, 4) + eye(9, 3, 4) + brows('M-15 -8L-5 -13M6 -13L16 -8'),
  lines('M-14 -8L-5 -4L-14 0M15 -8L6 -4L15 0'),
  heart(-9) + heart(10),
  glow(-9) + glow(10),
  lines('M-14 -5H-4M5 -5H15') + tear(-14),
];
const MOUTHS: readonly Svg[] = [
  lines('M-11 7Q0 18 12 7'),
  path('M-12 6C-8 19 9 19 13 6C5 9 -4 9 -12 6Z', { fill: '#a8301c', ...line(2.4, INK) }),
  lines('M-8 11H9'),
  lines('M-10 14Q0 5 11 14'),
  ellipse(0, 11, 5, 6, { fill: '#8c2438', ...line(2, INK) }),
  lines('M-10 8Q0 13 11 8') + path('M-1 11H8V15C8 20 -1 20 -1 15Z', { fill: '#ff7a8a', ...line(1.8, INK) }),
  lines('M-12 11L-6 8L0 12L6 8L12 11'),
];

export const FACES = EYES.length * MOUTHS.length;

/** A small face for messages, 50 across, by its number from 1 on. */
export function face(number: number, colour: Colour = '#ffcf3e'): Svg {
  const eyes = (number - 1) % EYES.length;
  const mouth = Math.floor((number - 1) / EYES.length) % MOUTHS.length;
  const skin = radialXY(-7, -9, 36, [light(colour, 0.75), colour, dark(colour, 0.18)]);
  return circle(0, 0, 23, { fill: skin, ...line(3, '#6a3410') }) + EYES[eyes] + MOUTHS[mouth];
}
