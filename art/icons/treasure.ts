import { dark, light } from '../draw/colour';
import { band, gem, highlight, line, shade, shape, stroke } from '../draw/ink';
import { at, circle, linearXY, path, radialXY } from '../draw/svg';
import { type Icons, nibMark, QUILL } from './signs';

/** Currencies and things to own. Centred, 88 x 88. */
export const TREASURE = {
  coin: () =>
    circle(0, 0, 41, { fill: '#7a3f0c' }) +
    circle(0, 0, 38, { fill: linearXY(-30, -30, 30, 34, ['#fff6b8', [0.45, '#f8bf3a'], '#d37a14']) }) +
    circle(0, 0, 29, {
      fill: linearXY(-24, -24, 24, 26, ['#d9860f', '#ffcf52']),
      stroke: '#b0650e',
      strokeWidth: 2.5,
    }) +
    path(QUILL, { fill: '#fff0a4', stroke: '#9a560c', strokeWidth: 3, strokeLinejoin: 'round' }) +
    stroke('M-10 18C-6 4 0 -8 11 -19', '#c07a18', 2.2) +
    stroke('M-30 -16A34 34 0 0 1 -8 -33', '#fff', 4.5, 0.9),
  guildCoin: () =>
    circle(0, 0, 41, { fill: '#7a3f0c' }) +
    circle(0, 0, 38, { fill: linearXY(-30, -30, 30, 34, ['#fff6b8', [0.45, '#f8bf3a'], '#d37a14']) }) +
    circle(0, 0, 30, {
      fill: linearXY(-24, -24, 24, 26, ['#a872f0', '#5b2aa8']),
      stroke: '#b0650e',
      strokeWidth: 2.5,
    }) +
    path('M-14 -17H14V22L0 12L-14 22Z', { fill: '#fff8e8', stroke: '#3d1a78', strokeWidth: 2.5 }) +
    path('M0 -10L6 -2L0 6L-6 -2Z', { fill: '#7d47d6' }) +
    stroke('M-18 -18H18', '#ffd873', 4.5) +
    stroke('M-30 -16A34 34 0 0 1 -8 -33', '#fff', 4.5, 0.9),
  gem: () =>
    shape('M-24 -36H24L42 -10L0 40L-42 -10Z', '#a45cf5', 5) +
    path('M-24 -36L-14 -10H-42Z', { fill: '#e7c4ff' }) +
    path('M-24 -36H24L14 -10H-14Z', { fill: '#cf97ff' }) +
    path('M24 -36L42 -10H14Z', { fill: '#9247ea' }) +
    path('M-42 -10H-14L0 40Z', { fill: '#b673fb' }) +
    path('M-14 -10H14L0 40Z', { fill: '#8c3fe6' }) +
    path('M14 -10H42L0 40Z', { fill: '#5c22b4' }) +
    highlight('M-20 -32H2L-8 -14H-16Z', 0.55) +
    path('M28 -34l3 7 7 3 -7 3 -3 7 -3 -7 -7 -3 7 -3Z', { fill: '#fff' }),
  spark: () =>
    circle(0, 2, 40, {
      fill: radialXY(0, 2, 42, [
        [0, '#ffe98a', 0.7],
        [1, '#ff9a20', 0],
      ]),
    }) +
    shape(
      'M4 -42C10 -22 34 -14 30 12C28 32 12 40 0 40C-16 40 -30 30 -30 10C-30 -4 -20 -10 -18 -24' +
        'C-8 -20 -4 -14 -4 -8C4 -16 6 -28 4 -42Z',
      '#ff7a1e',
      4.5,
    ) +
    path('M2 -8C6 4 18 8 16 20C14 32 6 35 0 35C-10 35 -17 29 -16 18C-15 10 -8 8 -7 0C-3 3 -2 6 -2 9C1 4 3 -2 2 -8Z', {
      fill: linearXY(0, -8, 0, 34, ['#ffc23a', '#fffbd0']),
    }),
  potion: (colour = '#e83d5a') =>
    shape(
      'M-10 -28H10V-14C28 -8 38 6 34 22C30 36 14 40 0 40C-14 40 -30 36 -34 22C-38 6 -28 -8 -10 -14Z',
      '#b8d6ee',
      4.5,
    ) +
    path('M-31 10C-16 4 12 16 31 8C34 22 26 36 0 36C-26 36 -34 24 -31 10Z', {
      fill: linearXY(0, 6, 0, 38, [light(colour, 0.4), colour, dark(colour, 0.4)]),
    }) +
    circle(8, 22, 4, { fill: light(colour, 0.6) }) +
    circle(-6, 28, 2.5, { fill: light(colour, 0.6) }) +
    stroke('M-24 6C-22 -2 -16 -6 -10 -8', '#fff', 5, 0.9) +
    shape('M-11 -40H11V-27H-11Z', '#a0683c', 4) +
    band('M-13 -26H13', '#f0bd55', 4),
  chest: () =>
    shape('M-40 -4V34H40V-4Z', '#a5663a', 4.5) +
    shape('M-40 -4C-40 -30 -26 -34 0 -34C26 -34 40 -30 40 -4Z', '#bd7a44', 4.5) +
    shade('M14 -33C32 -31 40 -24 40 -4V34H14Z', 0.22) +
    band('M-24 -31V33M24 -31V33', '#f0bd55', 6.5) +
    band('M-40 -3H40', '#f0bd55', 6) +
    shape('M-10 -12H10V8L0 15L-10 8Z', '#ffd56a', 3.4) +
    circle(0, -1, 3.6, { fill: '#4a2410' }) +
    path('M-2 0H2L3 8H-3Z', { fill: '#4a2410' }),
  scroll: (colour = '#c8334a') =>
    shape('M-30 -30C-40 -30 -40 -14 -30 -14H-22V30H30C40 30 40 14 30 14H24V-30Z', '#f3dfb4', 4.5) +
    stroke('M-12 -16H14M-12 -6H14M-12 4H8', '#a57c48', 3.6) +
    shape('M-22 14H32C40 16 40 30 30 30H-20C-32 30 -32 16 -22 14Z', '#ecd09a', 4) +
    circle(6, 22, 10, {
      fill: radialXY(3, 18, 12, [light(colour, 0.4), colour, dark(colour, 0.4)]),
      ...line(2.8, dark(colour, 0.8)),
    }),
  book: (colour = '#3a6fd0') =>
    shape('M-30 -36H26C32 -36 34 -32 34 -28V30H-24C-34 30 -34 40 -24 40H34V34', '#f1e2c0', 4) +
    shape('M-34 30V-28C-34 -34 -30 -38 -24 -38H30V28H-24C-30 28 -34 30 -34 36Z', colour, 4.5) +
    band('M-20 -36V27', '#f0bd55', 4) +
    at(7, -5, nibMark('#ffd873'), 0.9),
  shard: (colour = '#3fb8f0') =>
    shape('M-6 -42L14 -22L20 14L0 42L-18 20L-22 -12Z', colour, 4.5) +
    highlight('M-6 -42L-2 -8L0 42L-18 20L-22 -12Z', 0.42) +
    shade('M14 -22L-2 -8L0 42L20 14Z', 0.18) +
    shape('M24 2L36 14L32 34L20 38L16 22Z', colour, 3.6) +
    shape('M-30 10L-22 22L-26 38L-36 32L-38 20Z', colour, 3.6),
  key: () =>
    band('M-6 6L30 40', '#f0b648', 8) +
    band('M16 28L26 18M26 37L36 27', '#f0b648', 7) +
    circle(-16, -8, 24, { fill: '#6d3f10' }) +
    circle(-16, -8, 21, { fill: linearXY(-34, -28, 4, 14, ['#fff3b4', '#f2b23c', '#b56a18']) }) +
    gem(-16, -8, 9.5, '#4a9af2'),
  egg: (colour = '#8a5fe0') =>
    shape('M0 -42C20 -42 34 -8 34 10C34 30 18 40 0 40C-18 40 -34 30 -34 10C-34 -8 -20 -42 0 -42Z', colour, 4.5) +
    stroke('M-31 2L-18 -8L-6 4L8 -8L20 4L32 -4', '#ffe08a', 5) +
    circle(-10, 20, 5, { fill: '#ffe08a' }) +
    circle(10, 24, 4, { fill: '#ffe08a' }) +
    highlight('M-18 -20C-14 -32 -6 -37 0 -37C-8 -28 -12 -20 -14 -12Z', 0.6),
  crown: () =>
    shape('M-38 26L-42 -20L-20 -2L0 -36L20 -2L42 -20L38 26Z', '#f8c044', 4.5) +
    highlight('M-34 22L-37 -10L-20 6L0 -26L0 22Z', 0.3) +
    band('M-36 27H36', '#f0bd55', 7) +
    gem(0, 8, 7, '#e2503a') +
    gem(-22, 11, 5, '#4a9af2') +
    gem(22, 11, 5, '#4a9af2') +
    gem(0, -36, 5, '#fff0a8') +
    gem(-42, -20, 4.5, '#fff0a8') +
    gem(42, -20, 4.5, '#fff0a8'),
} satisfies Icons;
