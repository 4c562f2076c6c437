import { type Colour, dark, light } from '../draw/colour';
import { gem, highlight, line, shade, shape, stroke } from '../draw/ink';
import { rimLight } from '../draw/relief';
import { at, circle, clip, ellipse, group, linear, path, radialXY, rect, type Svg } from '../draw/svg';
import { bronze } from '../kit/outline';

const both = (draw: (side: number) => Svg): Svg => draw(-1) + draw(1);
const mirrored = (body: Svg): Svg => at(0, 0, body, [-1, 1]);

const eye = (x: number, y: number, colour: Colour, size = 1): Svg =>
  at(
    x,
    y,
    ellipse(0, 0, 7.5, 9, { fill: '#fffdf4', ...line(2.6, '#241338') }) +
      ellipse(0, 1, 5.4, 7, { fill: linear([dark(colour, 0.5), colour, light(colour, 0.5)]) }) +
      ellipse(0, 1, 2.6, 4.2, { fill: '#1a1030' }) +
      circle(-2, -3, 2.2, { fill: '#fff' }),
    size,
  );

const crystal = (x: number, y: number, turn: number, length: number, colour: Colour): Svg =>
  at(
    x,
    y,
    shape(`M-5 0L-6 ${-length * 0.6}L0 ${-length}L6 ${-length * 0.6}L5 0Z`, colour, 2.4) +
      highlight(`M-4 -1L-5 ${-length * 0.58}L0 ${-length}L0 -1Z`, 0.4),
    1,
    turn,
  );

const ANTLER = 'M9 -16C14 -30 26 -32 32 -44M15 -27C14 -34 13 -38 16 -44M24 -34C32 -34 36 -34 41 -30';

function hart(): Svg {
  const tips = [
    [33, -43, 8],
    [16, -43, 0],
    [42, -29, 50],
  ].map(([x, y, turn]) => crystal(x, y, turn, 11, '#e69ae0'));
  const antler = stroke(ANTLER, '#3a2014', 8.5) + stroke(ANTLER, '#c08a58', 4.6) + tips.join('');
  const ear =
    shape('M16 -8C26 -18 38 -18 44 -12C38 0 28 4 18 2Z', '#b87444', 3) +
    path('M22 -6C28 -12 35 -13 39 -11C34 -4 28 -1 22 -2Z', { fill: '#f0bda0' });
  return [
    antler + mirrored(antler) + ear + mirrored(ear),
    shape('M-22 42C-30 30 -20 20 0 20C20 20 30 30 22 42L0 50Z', '#5aa04a', 3),
    shape('M0 -20C16 -20 24 -10 22 4C20 18 14 34 0 36C-14 34 -20 18 -22 4C-24 -10 -16 -20 0 -20Z', '#b87444', 3.4),
    path('M0 -18C5 -8 6 4 4 14H-4C-6 4 -5 -8 0 -18Z', { fill: '#f0cf9c', opacity: 0.8 }),
    shade('M10 -18C20 -14 23 -6 22 4C20 18 14 34 2 36C12 22 14 0 10 -18Z', 0.2),
    shape('M0 14C8 14 12 20 10 27C7 34 -7 34 -10 27C-12 20 -8 14 0 14Z', '#f7dcb0', 2.6),
    shape('M-5 19C-3 16 3 16 5 19L0 25Z', '#4a2a34', 2),
    both(side => eye(side * 12, 3, '#b050c8', 0.9)),
  ].join('');
}

const QUILLS = ['#8a78c0', '#f0bd55', '#efe6ff', '#7fe6dc'];

function quillback(): Svg {
  const quills = [-78, -56, -34, -12, 12, 34, 56, 78].map((turn, i) =>
    at(0, 8, shape('M-7 -18L-8 -40L0 -56L8 -40L7 -18Z', QUILLS[i % 4], 2.8), 1, turn),
  );
  const ear = circle(24, -14, 10, { fill: '#7a6a98', ...line(3, '#2a1c44') }) + circle(24, -13, 5, { fill: '#e0b0c8' });
  return [
    ...quills,
    ear + mirrored(ear),
    shape('M0 -26C22 -26 34 -10 32 8C30 26 18 38 0 38C-18 38 -30 26 -32 8C-34 -10 -22 -26 0 -26Z', '#8f7fae', 3.4),
    shade('M14 -24C28 -18 34 -6 32 8C30 26 18 38 4 38C18 26 22 -4 14 -24Z', 0.2),
    shape('M-22 10C-20 0 -8 4 0 4C8 4 20 0 22 10C22 26 12 35 0 35C-12 35 -22 26 -22 10Z', '#fbf1e6', 2.6),
    shape('M-8 9C-5 5 5 5 8 9C7 15 -7 15 -8 9Z', '#3a2444', 2.2),
    stroke('M-7 22C-3 26 3 26 7 22', '#5a3a54', 2.8),
    both(side => eye(side * 14, -4, '#2fc0b0')),
    crystal(0, -20, 0, 14, '#7fe6dc'),
  ].join('');
}

function owl(): Svg {
  const tuft = shape('M8 -20C14 -34 26 -42 38 -46C36 -30 34 -20 26 -8Z', '#3f56a8', 3);
  const disc =
    circle(15, 0, 19, { fill: '#f0b040', ...line(3, '#5a300c') }) +
    circle(15, 0, 13.5, { fill: '#fff4d8' }) +
    eye(14, 0, '#e08a1c', 1.25);
  return [
    tuft + mirrored(tuft),
    shape('M0 -30C24 -30 38 -14 36 10C34 32 20 42 0 42C-20 42 -34 32 -36 10C-38 -14 -24 -30 0 -30Z', '#5a74cc', 3.4),
    shade('M16 -28C32 -20 38 -6 36 10C34 32 20 42 4 42C20 28 26 -4 16 -28Z', 0.22),
    shape('M0 12C14 12 22 20 20 30C16 39 8 42 0 42C-8 42 -16 39 -20 30C-22 20 -14 12 0 12Z', '#dfe6ff', 2.4),
    stroke('M-8 26l4 5l4 -5l4 5l4 -5M-4 35l4 4l4 -4', '#7d92d8', 2.6),
    disc + mirrored(disc),
    shape('M-6 4L0 0L6 4L0 17Z', '#ffcf56', 2.4),
    crystal(0, -16, 0, 18, '#8fe6ff'),
  ].join('');
}

/** By the number of the totem, from 1. */
const BEASTS = [
  { ground: '#b06aa8', draw: hart, size: 0.66 },
  { ground: '#3fa08c', draw: quillback, size: 0.72 },
  { ground: '#4a64c0', draw: owl, size: 0.76 },
];
export const TOTEMS = BEASTS.length;

/** The head of a totem. Centred, 100 wide. */
export const beastHead = (totem: number): Svg => {
  const { ground, draw } = BEASTS[totem - 1];
  return group(draw(), { filter: rimLight(light(ground, 0.6), '#1b1233', 1.2) });
};

const groundOf = (totem: number, size: number): Svg => {
  const { ground } = BEASTS[totem - 1];
  const glow = [light(ground, 0.6), ground, dark(ground, 0.6)];
  return rect(-size / 2, -size / 2, size, size, 0, { fill: radialXY(-size * 0.1, -size * 0.2, size * 0.85, glow) });
};

/** What a totem's medal shows. Centred, r 33. */
export const medalPicture = (totem: number): Svg =>
  group(groundOf(totem, 66) + at(0, 4, beastHead(totem), BEASTS[totem - 1].size), { clipPath: clip(circle(0, 0, 33)) });

/** The ring around it. Centred, r 42. */
export const medalRing = (): Svg =>
  circle(0, 3, 42, { fill: '#05070f', opacity: 0.5 }) +
  path('M0 -42A42 42 0 1 1 0 42A42 42 0 1 1 0 -42ZM0 -33A33 33 0 1 0 0 33A33 33 0 1 0 0 -33Z', { fill: '#120c1c' }) +
  path('M0 -40A40 40 0 1 1 0 40A40 40 0 1 1 0 -40ZM0 -34.5A34.5 34.5 0 1 0 0 34.5A34.5 34.5 0 1 0 0 -34.5Z', {
    fill: bronze(),
  }) +
  both(side => gem(side * 37, 0, 4.6, '#e9bb5c'));
