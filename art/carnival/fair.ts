import { type Colour, dark, light } from '../draw/colour';
import { band, gem, shape, stroke } from '../draw/ink';
import { at, circle, group, linear, path, rect, type Svg } from '../draw/svg';
import { hero } from '../heroes/hero';
import { landscape, lantern, moon } from '../offers/scenery';
import { glow } from '../scenery/sky';

export const PLUM = '#5a2470';
const FESTIVE: Colour[] = ['#ff5a6a', '#ffd24a', '#5fd0ff', '#8df04e', '#d48aff'];

/** A string of pennants that sags between two points at one height. */
export function bunting(width: number, y: number, sag: number): Svg {
  const count = Math.round(width / 44);
  const pennants = Array.from({ length: count }, (_, i) => {
    const share = (i + 0.5) / count;
    const pennant = shape('M-15 0H15L0 32Z', FESTIVE[i % FESTIVE.length], 1.8);
    return at(share * width, y + 4 * sag * share * (1 - share), pennant, 1, (0.5 - share) * 24);
  });
  return stroke(`M0 ${y}Q${width / 2} ${y + 2 * sag} ${width} ${y}`, '#ffe9b0', 2.4) + pennants.join('');
}

function firework(x: number, y: number, r: number, colour: Colour): Svg {
  const spark = stroke(`M${r * 0.35} 0H${r * 0.8}`, colour, 3) + circle(r, 0, 3, { fill: light(colour, 0.6) });
  return (
    glow(x, y, r * 1.5, colour, 0.4) + group(Array.from({ length: 14 }, (_, i) => at(x, y, spark, 1, (i * 360) / 14)))
  );
}

/** A striped big top, standing on 0,0; 340 wide and 260 high. */
function bigTop(): Svg {
  const stripes = Array.from({ length: 7 }, (_, i) => {
    const cloth = i % 2 ? '#fbeccb' : '#e0403c';
    const x = -168 + i * 48;
    return (
      shape(`M${x * 0.9} -118h43V0h-43Z`, dark(cloth, 0.15), 2) +
      shape(`M0 -222Q${x * 0.3} -160 ${x} -118a24 16 0 0 0 48 0Q${(x + 48) * 0.3} -160 0 -222Z`, cloth, 2.2)
    );
  });
  return (
    stripes.join('') +
    shape('M-40 0Q-30 -60 0 -92Q30 -60 40 0Z', '#ffd98a', 2.4) +
    band('M0 -222V-258', '#f0bd55', 3) +
    shape('M2 -258L38 -248L2 -236Z', '#ffd24a', 2)
  );
}

/** The fair at night. The tent and its guests stand at `x`, `y`; `apart` moves the guests away from the tent's middle. */
export const fair = (width: number, height: number, x: number, y: number, scale: number, apart = 0): Svg =>
  [
    landscape(width, height, { sky: PLUM, light: '#ff9a6a' }, x),
    firework(width * 0.52, y - 270 * scale, 44, '#5fd0ff'),
    firework(width * 0.08, y - 300 * scale, 54, '#ffd24a'),
    at(x + 140 * scale, y - 225 * scale, glow(0, 0, 90, '#fff0b0', 0.7) + moon(40, '#ffe9a0')),
    at(
      x,
      y,
      [
        bigTop(),
        at(-105 - apart, 12, hero('琴歌', 0.66, 'greet', { turn: 10 })),
        at(110 + apart, 12, hero('狐灯', 0.62, 'cheer', { turn: -10 })),
      ],
      scale,
    ),
  ].join('');

/** Striped canvas, behind the lists. */
export const tentWall = (width: number, height: number): Svg =>
  rect(0, 0, width, height, 0, { fill: linear([dark(PLUM, 0.3), dark(PLUM, 0.75)]) }) +
  Array.from({ length: 5 }, (_, i) => rect(i * 150 + 37, 0, 75, height, 0, { fill: '#ff8ab0', opacity: 0.07 })).join(
    '',
  );

/** A pleated rosette, centred; 116 wide. */
export function rosette(cloth: Colour = '#d8385a'): Svg {
  const pleats = Array.from({ length: 14 }, (_, i) =>
    at(0, 0, shape('M36 -12Q72 0 36 12Z', cloth, 2), 1, (i * 360) / 14),
  );
  return (
    pleats.join('') +
    circle(0, 0, 41, { fill: linear(['#fff0a8', '#d08a28']), stroke: '#4a210c', strokeWidth: 2 }) +
    circle(0, 0, 35, { fill: linear([light(PLUM, 0.15), dark(PLUM, 0.4)]) })
  );
}

/** A feathered mask, centred; 88 wide. */
export const festiveMask = (colour: Colour = '#9a55ea'): Svg =>
  [
    shape('M-4 -6Q-34 -20 -24 -38Q-4 -30 -4 -6Z', '#5fd0ff', 2.4),
    shape('M4 -6Q34 -20 24 -38Q4 -30 4 -6Z', '#ff5a6a', 2.4),
    shape('M0 -4Q-14 -26 0 -42Q14 -26 0 -4Z', '#ffd24a', 2.4),
    shape('M-41 -10Q-20 -12 0 -4Q20 -12 41 -10Q42 32 16 30Q6 28 0 20Q-6 28 -16 30Q-42 32 -41 -10Z', colour),
    path('M-31 4Q-16 0 -8 14Q-26 20 -31 4ZM31 4Q16 0 8 14Q26 20 31 4Z', {
      fill: '#1f1536',
      stroke: '#ffd24a',
      strokeWidth: 2.4,
    }),
    gem(0, 0, 6, '#e03c3a'),
  ].join('');

export const lanterns = (width: number, y: number): Svg => at(50, y, lantern(60)) + at(width - 50, y, lantern(90));
