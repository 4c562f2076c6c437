import { band, gem, highlight, line, shade, shape, stroke } from '../draw/ink';
import { at, circle, linear, path } from '../draw/svg';
import { WEAPONS } from '../heroes/weapons';
import { type Icons, nibMark } from './signs';

/** Signs of pages and places. Centred, 88 x 88. */
export const PLACES = {
  castle: () =>
    shape('M-34 36V-2H34V36Z', '#e2c79c', 4) +
    shape('M-42 38V-14H-18V38ZM18 38V-14H42V38Z', '#ecd4ac', 4) +
    shape('M-13 16V-26H13V16Z', '#f2dfbb', 4) +
    shade('M30 -14H42V38H30ZM5 -26H13V10H5Z', 0.2) +
    shape('M-46 -12L-30 -38L-14 -12Z', '#3c7fd6', 4) +
    shape('M14 -12L30 -38L46 -12Z', '#3c7fd6', 4) +
    shape('M-18 -24L0 -48L18 -24Z', '#e2503a', 4) +
    path('M-10 38V20C-10 8 10 8 10 20V38Z', { fill: '#5a3420', ...line(3, '#2f1a14') }) +
    path('M-33 4h6v10h-6ZM27 4h6v10h-6ZM-3 -14h6v10h-6Z', { fill: '#ffce4f', stroke: '#7a4a1c', strokeWidth: 2 }),
  helm: () =>
    shape('M2 -34C10 -50 36 -48 46 -22C40 -24 36 -22 36 -18C42 -10 44 0 40 8C34 -6 24 -12 12 -12Z', '#e2503a', 4) +
    shape(
      'M-34 10C-38 -26 -16 -36 0 -36C20 -36 38 -22 34 10L30 34C24 34 18 28 18 18V10H-18V18' + 'C-18 28 -24 34 -30 34Z',
      '#b9c6e2',
      4.5,
    ) +
    shade('M16 -32C34 -24 38 -8 34 10L30 34C24 34 20 28 20 18Z', 0.22) +
    path('M-18 8H18V22L6 38H-6L-18 22Z', { fill: '#1c1738', ...line(3, '#141028') }) +
    band('M-22 6C-8 -2 8 -2 22 6', '#f0bd55', 6) +
    shape('M-5 -38H5L4 26L0 32L-4 26Z', '#f0bd55', 3),
  swords: () =>
    at(-22, 24, WEAPONS.sword('#e2503a', '#f0bd55'), 0.62, 42) +
    at(22, 24, WEAPONS.sword('#e2503a', '#f0bd55'), 0.62, -42),
  bag: () =>
    shape('M-14 -28C-14 -46 14 -46 14 -28', '#8a5a3a', 5) +
    shape('M-30 -24C-18 -34 18 -34 30 -24C42 -2 40 38 30 38H-30C-40 38 -42 -2 -30 -24Z', '#b0713f', 4.5) +
    shade('M14 -31C24 -30 28 -28 30 -24C42 -2 40 38 30 38H14C24 14 24 -10 14 -31Z', 0.22) +
    shape('M-34 -12C-20 -2 20 -2 34 -12C34 4 18 14 0 14C-18 14 -34 4 -34 -12Z', '#d1915a', 4) +
    shape('M-22 18H22V34H-22Z', '#97602f', 3.4) +
    shape('M-8 4H8V20L0 26L-8 20Z', '#ffd56a', 3.2),
  banner: () =>
    band('M-30 -38H30', '#f0bd55', 6) +
    shape('M-24 -36H24V34L0 22L-24 34Z', '#7d47d6', 4.5) +
    shade('M8 -36H24V34L8 26Z', 0.22) +
    stroke('M-17 -30V24M17 -30V24', '#ffd873', 3) +
    at(0, -4, nibMark('#ffd873'), 1.15) +
    gem(-32, -38, 5.5, '#f0bd55') +
    gem(32, -38, 5.5, '#f0bd55'),
  shop: () =>
    shape('M-32 -6H32V36H-32Z', '#b98354', 4) +
    path('M-20 36V10H2V36Z', { fill: '#4a2a1c', ...line(3, '#2f1a14') }) +
    path('M10 8H26V24H10Z', { fill: '#ffce5a', ...line(3, '#6a3c18') }) +
    [0, 1, 2, 3, 4]
      .map(i =>
        shape(
          `M${-40 + i * 16} -30H${-24 + i * 16}V-6C${-24 + i * 16} 4 ${-40 + i * 16} 4 ${-40 + i * 16} -6Z`,
          i % 2 ? '#fff2da' : '#e2503a',
          3,
        ),
      )
      .join('') +
    band('M-40 -31H40', '#f0bd55', 5),
  wheel: () =>
    circle(0, 0, 40, { fill: '#6d3f10' }) +
    circle(0, 0, 37, { fill: linear(['#fff0b0', '#c98a34']) }) +
    [0, 1, 2, 3, 4, 5]
      .map(i =>
        path('M0 0L-15.5 -26.8A31 31 0 0 1 15.5 -26.8Z', {
          fill: ['#e2503a', '#fff0d2', '#3f8fea', '#fff0d2', '#4caf3c', '#fff0d2'][i],
          transform: `rotate(${i * 60})`,
          stroke: '#5a3018',
          strokeWidth: 1.6,
        }),
      )
      .join('') +
    gem(0, 0, 9, '#ffc84a') +
    shape('M-8 -46H8L0 -28Z', '#e2503a', 3),
  cup: () =>
    stroke('M-24 -24C-44 -24 -42 2 -18 4M24 -24C44 -24 42 2 18 4', '#7a430e', 10) +
    stroke('M-24 -24C-44 -24 -42 2 -18 4M24 -24C44 -24 42 2 18 4', '#f6bd40', 5) +
    shape('M-26 -36H26C26 -6 20 12 0 14C-20 12 -26 -6 -26 -36Z', '#f8c044', 4.5) +
    highlight('M-18 -31H-8C-8 -14 -6 0 -2 8C-14 4 -18 -14 -18 -31Z', 0.55) +
    shape('M-5 13H5L8 26H-8Z', '#e0982a', 3.4) +
    shape('M-20 26H20V38H-20Z', '#8a4a2a', 4) +
    path('M4 -26l4 8 8 1 -6 6 2 8 -8 -4 -8 4 2 -8 -6 -6 8 -1Z', { fill: '#fff2b0', transform: 'translate(0 0)' }),
} satisfies Icons;
