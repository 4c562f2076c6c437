/** Objects for squares and roads. The origin is the middle of the foot. */
import { type Colour, dark, light } from '../draw/colour';
import { band, line, shade, shape, softGradient, stroke } from '../draw/ink';
import { oneDecimal } from '../draw/random';
import { at, circle, ellipse, group, linear, linearXY, path, type Svg } from '../draw/svg';
import { flag } from './castle';
import { glow } from './sky';

/** Fighting ring: arcades under banners. */
export function arena(stone: Colour = '#e8cfa2'): Svg {
  const arch = (x: number, y: number, w: number, h: number): Svg =>
    path(`M${x - w / 2} ${y}v${-h + w / 2}a${w / 2} ${w / 2} 0 0 1 ${w} 0V${y}Z`, {
      fill: linear(['#5a3550', '#2b1a3a']),
      ...line(2.8, '#4a2f2c'),
    });
  const arcades = [-92, -61, 61, 92].map(x => {
    const bend = Math.cos(x / 60);
    return arch(x, oneDecimal(-40 + 10 * bend), 19, 28) + arch(x, oneDecimal(4 + 6 * bend), 21, 33);
  });
  return group([
    shape('M-120 -96C-120 -132 120 -132 120 -96V-60H-120Z', dark(stone, 0.3), 3.2),
    ellipse(0, -97, 104, 22, { fill: '#e6b36a', ...line(3, '#6a4426') }),
    shape('M-126 -92C-100 -62 100 -62 126 -92L118 0C80 20 -80 20 -118 0Z', stone, 3.4, 20),
    shade('M60 -71C90 -76 112 -80 126 -92L118 0C104 8 84 12 64 13Z', 0.24),
    stroke('M-122 -48C-90 -22 90 -22 122 -48', dark(stone, 0.5), 4),
    stroke('M-122 -52C-90 -26 90 -26 122 -52', light(stone, 0.6), 3),
    ...arcades,
    arch(0, 14, 46, 50),
    arch(-30, -33, 18, 27),
    arch(30, -33, 18, 27),
    shape('M-9 -44L0 -58L9 -44L0 -32Z', '#e2503a', 2.4),
    flag(-118, -90, '#e2503a'),
    flag(104, -88, '#3c7fd6'),
    flag(-70, -74, '#f0b12c'),
    flag(70, -74, '#8a4be0'),
  ]);
}

const FRUIT = ['#e8503a', '#f0b12c', '#6cb547', '#e8853a'];
export const stall = (cloth: Colour = '#e2503a'): Svg =>
  group([
    stroke('M-42 0V-56M42 0V-56', '#6a4228', 6),
    shape('M-40 0V-24H40V0Z', '#b07a48', 3),
    ...[-26, -8, 10, 27].map((x, i) => circle(x, -28, 8, { fill: softGradient(FRUIT[i]), ...line(2, '#4a2a1c') })),
    ...[0, 1, 2, 3, 4].map(i => {
      const top = oneDecimal(-38 + i * 15.2);
      const foot = -50 + i * 20;
      const d = `M${top} -76h15.2L${foot + 20} -50C${foot + 18} -42 ${foot + 2} -42 ${foot} -50Z`;
      return shape(d, i % 2 ? '#fff2da' : cloth, 2.6);
    }),
  ]);

export const lamp = (h = 74): Svg =>
  group([
    glow(0, -h, 34, '#ffd27a', 0.8),
    band(`M0 0V${-h + 12}`, '#4a4468', 4),
    shape(`M-9 ${-h + 12}L-11 ${-h - 6}L0 ${-h - 17}L11 ${-h - 6}L9 ${-h + 12}Z`, '#5a5478', 2.6),
    path(`M-6 ${-h + 9}L-7.5 ${-h - 4}H7.5L6 ${-h + 9}Z`, { fill: '#fff0a0' }),
  ]);

/** Stairs in a rock face, from one terrace down to the next. */
export function steps(w: number, h: number, count = 7, stone: Colour = '#d9c2b4'): Svg {
  const treads = Array.from({ length: count }, (_, i) => {
    const width = w * (1 + i * 0.035);
    const top = oneDecimal((h / count) * i);
    const foot = oneDecimal((h / count) * (i + 1));
    return path(`M${oneDecimal(-width / 2)} ${top}H${oneDecimal(width / 2)}V${foot}H${oneDecimal(-width / 2)}Z`, {
      fill: linearXY(0, top, 0, foot, [
        [0, light(stone, 0.55)],
        [0.42, stone],
        [0.46, dark(stone, 0.34)],
        [1, dark(stone, 0.46)],
      ]),
    });
  });
  const rails = `M${oneDecimal(-w / 2)} 0L${oneDecimal(-w * 0.62)} ${h}M${oneDecimal(w / 2)} 0L${oneDecimal(w * 0.62)} ${h}`;
  return treads.join('') + stroke(rails, dark(stone, 0.7), 9) + stroke(rails, light(stone, 0.15), 4.5);
}

/** A shop sign on an iron arm that reaches left from 0,0. `inner` is drawn in its middle. */
export const sign = (inner: Svg, wood: Colour = '#9a6238'): Svg =>
  stroke('M0 -4H-30', '#3a3150', 5) +
  stroke('M-6 -4V4M-26 -4V4', '#3a3150', 3) +
  shape('M-32 4H0V30L-16 36L-32 30Z', wood, 3) +
  at(-16, 18, inner);
