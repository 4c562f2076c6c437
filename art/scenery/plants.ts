import { type Colour, dark, light, mix } from '../draw/colour';
import { shape, stroke } from '../draw/ink';
import { oneDecimal, rng } from '../draw/random';
import { at, circle, group, type Svg } from '../draw/svg';

/** Purple heather from x = 0 to `w`, used at the edges of many scenes. */
export function heather(w: number, seed = 1, colour: Colour = '#a462c8', leaf: Colour = '#4f7a4a'): Svg {
  const random = rng(seed);
  let flowers = '';
  for (let x = 0; x < w; x += 7 + random() * 7) {
    const height = 26 + random() * 34;
    const lean = (random() - 0.5) * 22;
    const bloom = mix(colour, random() > 0.5 ? '#e88ad0' : '#6a48b0', random() * 0.6);
    const stem = `M${oneDecimal(x)} 4Q${oneDecimal(x)} ${oneDecimal(-height * 0.5)} ${oneDecimal(x + lean)} ${oneDecimal(-height)}`;
    flowers += stroke(stem, dark(leaf, 0.15 + random() * 0.3), 3.4);
    for (let i = 0; i < 6; i++) {
      const up = 0.42 + i * 0.115;
      const side = (i % 2 ? 4 : -4) * (1.15 - up);
      flowers += circle(oneDecimal(x + lean * up * up + side), oneDecimal(-height * up), oneDecimal(5.4 - up * 2.8), {
        fill: i % 2 ? bloom : light(bloom, 0.3),
      });
    }
  }
  return flowers;
}

export const pine = (scale = 1, colour: Colour = '#3f7a5a'): Svg =>
  at(
    0,
    0,
    shape('M-5 0V-16H5V0Z', '#6a4632', 2.6) +
      [0, 1, 2]
        .map(i => {
          const foot = -12 - i * 26;
          const top = -54 - i * 26;
          const left = `M${-30 + i * 7} ${foot}C${-14 + i * 3} ${foot - 12} -6 ${top + 14} 0 ${top}`;
          const right = `C6 ${top + 14} ${14 - i * 3} ${foot - 12} ${30 - i * 7} ${foot}`;
          return shape(`${left}${right}C10 ${foot + 7} -10 ${foot + 7} ${-30 + i * 7} ${foot}Z`, colour, 2.8);
        })
        .join(''),
    scale,
  );

export function tree(scale = 1, colour: Colour = '#5f9a44', seed = 1): Svg {
  const random = rng(seed);
  const crown = [
    [-24, -62, 24],
    [20, -64, 26],
    [0, -88, 27],
    [-6, -58, 24],
  ].map(([x, y, r]) => ({ x: x + random() * 6, y: y + random() * 6, r }));
  /** One tone of the crown: all its circles, resized by `grow` and moved towards the light. */
  const coat = (fill: Colour, grow: (r: number) => number, left: number, up: number): Svg =>
    group(
      crown.map(({ x, y, r }) => circle(oneDecimal(x - r * left), oneDecimal(y - r * up), oneDecimal(grow(r)))),
      { fill },
    );
  return at(
    0,
    0,
    [
      shape('M-6 0C-4 -20 -6 -34 -10 -46H10C6 -34 5 -20 8 0Z', '#7a5238', 3),
      coat(dark(colour, 0.72), r => r + 2.6, 0, 0),
      coat(dark(colour, 0.18), r => r, 0, 0),
      coat(colour, r => r * 0.74, 0.2, 0.24),
      coat(light(colour, 0.42), r => r * 0.34, 0.36, 0.42),
    ],
    scale,
  );
}
