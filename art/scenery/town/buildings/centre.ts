/** The buildings round the fountain. */
import { type Colour, dark, light } from '../../../draw/colour';
import { gem, line, shade, shape, stroke } from '../../../draw/ink';
import { at, circle, ellipse, linearXY, path, type Svg, times } from '../../../draw/svg';
import { icon } from '../../../icons/icon';
import { gate, pane, tower } from '../../castle';
import { house } from '../../house';
import { glow } from '../../sky';
import { arena as ring, stall } from '../../square';
import { merchant } from '../people';
import { barrel, crate, sack } from '../props';
import { drum, footing } from './masonry';

const STONE = '#e6d0d8';

/** 无尽之塔 (endless tower) */
export const endlessTower = (): Svg =>
  [
    footing(96),
    at(62, -2, tower(46, 70, { roof: '#8a4be0', wall: STONE, windows: 1 })),
    at(-60, 0, tower(40, 44, { roof: '#6a4ae0', wall: STONE, windows: 1, seed: 9 })),
    drum(104, 86, 118, STONE, 5),
    pane(-20, -96, 17, 26),
    pane(18, -62, 17, 26),
    at(0, 1, gate(36, 46)),
    at(0, -118, drum(78, 66, 74, STONE, 8)),
    pane(-4, -178, 17, 28),
    at(0, -192, tower(58, 42, { roof: '#8a4be0', wall: STONE, roofHeight: 84, windows: 1 })),
    stroke('M-50 -126C-30 -114 30 -114 50 -126', '#f0bd55', 5),
  ].join('');

/** 竞技场 (arena) */
export const arena = (): Svg => footing(140) + at(0, -12, ring(), 1.1);

/** A striped awning, `w` wide, with its lower edge at y = 0. */
function awning(w: number, h: number, colour: Colour, stripes = 7): Svg {
  const step = w / stripes;
  return times(stripes, i => {
    const foot = -w / 2 + i * step;
    const next = -w / 2 + (i + 1) * step;
    const top = foot * 0.16;
    const topNext = next * 0.16;
    const d =
      `M${top} ${-h}H${topNext}C${next * 0.3} ${-h * 0.6} ${next * 0.7} ${-h * 0.2} ${next} 0` +
      `Q${foot + step / 2} 13 ${foot} 0C${foot * 0.7} ${-h * 0.2} ${foot * 0.3} ${-h * 0.6} ${top} ${-h}Z`;
    return shape(d, i % 2 ? '#fff2da' : colour, 2.8);
  });
}
/** 集市 (market): a large tent with smaller stalls. */
export const market = (): Svg =>
  [
    footing(136),
    at(-96, -6, stall('#3f8fea'), 0.98),
    at(98, -6, stall('#5aa84a'), 0.98),
    stroke('M-66 0V-84M66 0V-84', '#4a2f24', 10),
    stroke('M-66 0V-84M66 0V-84', '#c29056', 5.5),
    path('M-62 -2V-80H62V-2Z', { fill: linearXY(0, -80, 0, 0, ['#3a2450', '#7a4a52']) }),
    glow(0, -52, 60, '#ffcf7a', 0.75),
    at(0, -14, merchant()),
    at(-44, -27, icon('gem', 28)),
    at(44, -27, icon('chest', 30)),
    shape('M-72 0V-16H72V0Z', '#b07a48', 3),
    stroke('M-48 -8H48', dark('#b07a48', 0.4), 3, 0.7),
    at(0, -82, awning(164, 66, '#d9486a')),
    gem(0, -150, 6, '#f0bd55'),
    at(-120, 2, crate(), 0.8),
    at(70, 4, sack(), 0.85),
  ].join('');

/** Positions of the animated water wheel and smoke, relative to the smithy's foot. */
export const WHEEL = [112, -34] as const;
export const CHIMNEY = [2, -142] as const;
/** 铁匠铺 (smithy): an open forge. The water wheel is a sprite of its own. */
export const smithy = (): Svg =>
  [
    footing(130),
    at(
      -24,
      0,
      house(124, 92, 70, 58, {
        roof: '#4a72b8',
        wall: '#e3cdb0',
        chimney: true,
        front: path('M-62 0V-34A25 25 0 0 1 -12 -34V0Z', {
          fill: linearXY(0, -60, 0, 0, ['#7a2a18', '#ff8a2a', '#ffe27a']),
          ...line(4, '#4a2a1c'),
        }),
      }),
    ),
    shape('M-92 0L-88 -14H-58L-62 0Z', '#6a5478', 2.6),
    shape('M-98 -14H-54L-48 -24H-92C-96 -22 -100 -18 -98 -14Z', '#8f96b0', 2.6),
    stroke('M88 0V-40H136V0', '#4a2f24', 9),
    stroke('M88 0V-40H136V0', '#b07a48', 5),
    at(60, 3, barrel(), 0.85),
  ].join('');

export const waterWheel = (): Svg =>
  [
    circle(0, 0, 32, { fill: 'none', ...line(11, '#4a2f24') }),
    circle(0, 0, 32, { fill: 'none', ...line(6, '#c29056') }),
    ...[0, 45, 90, 135].map(turn =>
      at(0, 0, stroke('M0 -38V38', '#4a2f24', 7) + stroke('M0 -38V38', '#b07a48', 3.6), 1, turn),
    ),
    ...[0, 45, 90, 135, 180, 225, 270, 315].map(turn => at(0, 0, shape('M-7 -44H7V-34H-7Z', '#d8a868', 2.4), 1, turn)),
    gem(0, 0, 7, '#8f96b0'),
  ].join('');

/** 许愿池 (wishing well): a fountain. The water jets and the stone above it are animated by the skeleton. */
export const fountain = (water: Colour = '#7fe6ff'): Svg =>
  [
    at(0, -8, footing(96)),
    at(0, -26, [
      shape('M-88 -22C-88 -50 88 -50 88 -22L78 12C44 28 -44 28 -78 12Z', '#d9c6c0', 3.4, 20),
      shade('M36 -41C68 -36 88 -32 88 -22L78 12C64 19 48 23 32 24Z', 0.2),
      ...[-56, -19, 19, 56].map(x => at(x, -2 + Math.abs(x) * -0.09, shape('M-7 0L0 -10L7 0L0 10Z', '#6fb8ff', 2.2))),
      ellipse(0, -27, 76, 16, { fill: linearXY(-76, 0, 76, 0, ['#e4fbff', water, '#3a9ad6']), ...line(3, '#4a5a80') }),
      shape('M-12 -26C-8 -46 -16 -60 -18 -72H18C16 -60 8 -46 12 -26Z', '#c9b4b4', 3),
      shape('M-44 -78C-44 -92 44 -92 44 -78C34 -60 -34 -60 -44 -78Z', '#d9c6c0', 3, 20),
      ellipse(0, -80, 34, 6, { fill: light(water, 0.4), ...line(2.4, '#4a5a80') }),
    ]),
  ].join('');
export const wishingStone = (water: Colour = '#7fe6ff'): Svg =>
  shape('M0 -31L17 -3L0 28L-17 -3Z', water, 3) +
  path('M0 -31V28L-17 -3Z', { fill: '#fff', opacity: 0.45 }) +
  stroke('M-17 -3H17', '#ffffff', 2, 0.7);
