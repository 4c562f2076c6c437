import { band, line, shape, stroke } from '../draw/ink';
import { at, circle, linear, path, radialXY } from '../draw/svg';
import { type Icons, QUILL } from './signs';

/** A wheel with eight teeth. */
const COG = `M${Array.from({ length: 8 }, (_, i) => {
  const point = (r: number, turn: number): string => {
    const angle = (i * Math.PI) / 4 + turn;
    return `${(Math.cos(angle) * r).toFixed(1)} ${(Math.sin(angle) * r).toFixed(1)}`;
  };
  return [point(28, -0.3), point(40, -0.2), point(40, 0.2), point(28, 0.3)].join('L');
}).join('L')}Z`;

/** Icons of daily functions. Centred, 88 x 88. */
export const DAILY = {
  mail: () =>
    shape('M-40 -26H40V28H-40Z', '#f6e6c2', 4.5) +
    shape('M-40 -26L0 8L40 -26Z', '#fff6de', 4) +
    stroke('M-38 26L-10 2M38 26L10 2', '#b48a52', 3) +
    circle(0, 6, 12, { fill: radialXY(-4, 2, 14, ['#ff9a80', '#e03c3a', '#8a1420']), ...line(3, '#5a0c18') }) +
    path('M0 -1L4 6L0 13L-4 6Z', { fill: '#ffd0b8' }),
  quest: () =>
    shape('M-26 -34H26V36H-26Z', '#f6e6c2', 4.5) +
    stroke('M-14 -14H4M-14 0H2M-14 14H-2', '#a57c48', 4) +
    shape('M-14 -42H14V-28H-14Z', '#f0bd55', 3.6) +
    at(
      18,
      12,
      path(QUILL, { fill: '#5fa4f2', ...line(4.5, '#14305e') }) + stroke('M-10 18C-6 4 0 -8 10 -18', '#d9ecff', 2.4),
      1.15,
    ),
  gift: () =>
    shape('M-32 -8H32V36H-32Z', '#e2503a', 4.5) +
    shape('M-38 -20H38V-4H-38Z', '#f06a4c', 4.5) +
    shape('M-8 -20H8V36H-8Z', '#ffd056', 3.4) +
    shape('M0 -20C-30 -18 -28 -44 -14 -42C-6 -40 -2 -30 0 -20C2 -30 6 -40 14 -42C28 -44 30 -18 0 -20Z', '#ffd056', 4),
  calendar: () =>
    shape('M-34 -28H34V36H-34Z', '#fff6e0', 4.5) +
    shape('M-34 -30H34V-10H-34Z', '#3f8fea', 4.5) +
    band('M-18 -40V-24M18 -40V-24', '#f0bd55', 5) +
    path('M-16 12L-5 23L18 -1', {
      fill: 'none',
      stroke: '#3f9c36',
      strokeWidth: 9,
      strokeLinecap: 'round',
      strokeLinejoin: 'round',
    }),
  gear: () =>
    path(COG, { fill: linear(['#eef3ff', '#9fb0d6', '#64769f'], 58), ...line(4.5, '#232a4a') }) +
    circle(0, 0, 12, { fill: '#1c2547', ...line(4, '#232a4a') }),
  chat: () =>
    shape('M-38 -30H38V16H4L-14 36V16H-38Z', '#fff3d6', 4.5) +
    [-18, 0, 18].map(x => circle(x, -7, 5, { fill: '#8a5a3a' })).join(''),
  friends: () =>
    circle(16, -14, 13, { fill: linear(['#cfe4ff', '#5d94dd']), ...line(4, '#14305e') }) +
    shape('M-4 34C-4 8 38 4 40 34Z', '#5d9df0', 4) +
    circle(-12, -10, 16, { fill: linear(['#ffe9c8', '#eab27c']), ...line(4.5, '#5a2e18') }) +
    shape('M-40 38C-38 4 14 4 16 38Z', '#f0a83a', 4.5),
  lock: () =>
    stroke('M-16 -6V-18C-16 -40 16 -40 16 -18V-6', '#2b3152', 13) +
    stroke('M-16 -6V-18C-16 -40 16 -40 16 -18V-6', '#c3cde4', 6.5) +
    shape('M-28 -8H28V34H-28Z', '#f2b440', 4.5) +
    circle(0, 9, 6, { fill: '#5a300c' }) +
    path('M-3 10H3L5 24H-5Z', { fill: '#5a300c' }),
} satisfies Icons;
