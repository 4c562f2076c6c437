/** The buildings of the guild map's two upper terraces. Each stands on 0,0. */
import { type Colour, dark, light } from '../draw/colour';
import { gem, highlight, line, shade, shape, stroke } from '../draw/ink';
import { at, ellipse, group, linear, linearXY, path, radialXY, type Svg } from '../draw/svg';
import { nibOrnament } from '../kit/plate';
import { gate, tower, wall } from '../scenery/castle';
import { glow } from '../scenery/sky';
import { runeStone } from '../scenery/town/props';
import { CRYSTAL, clothBanner, GOLD, litWindow, pennant, STONE, tiles, VIOLET } from './ornaments';

/** The long hall under violet roofs: heart of the guild. */
export const guildHall = (colour = VIOLET) =>
  group([
    at(-118, -4, tower(52, 122, { roof: colour, wall: STONE, roofHeight: 82, seed: 3, flag: GOLD })),
    at(118, -4, tower(52, 122, { roof: colour, wall: STONE, roofHeight: 82, seed: 4, flag: GOLD })),
    shape('M-104 0V-84H104V0Z', STONE, 3.2, 40),
    shade('M58 -84H104V0H58Z', 0.18),
    shape('M-122 -78L-92 -146H92L122 -78Z', colour, 3.2, 70),
    tiles(92, -146, 122, -78, 3, colour),
    shade('M40 -146H92L122 -78H52Z', 0.2),
    litWindow(-78, -24, 20, 40),
    litWindow(80, -24, 20, 40),
    // gable in front
    shape('M-50 0V-92L0 -168L50 -92V0Z', '#f4e2c2', 3.2, 50),
    shade('M18 -140L50 -92V0H18Z', 0.14),
    stroke('M-48 -92H48', '#7a4a2c', 6),
    clothBanner(0, -142, 34, 52, colour),
    stroke('M-64 -76L0 -180L64 -76', dark(colour, 0.78), 19),
    stroke('M-64 -76L0 -180L64 -76', colour, 12.5),
    group(stroke('M-64 -76L0 -180', light(colour, 0.6), 3), { transform: 'translate(-1 -4)' }),
    at(0, -190, nibOrnament(1.1)),
    path('M-25 0V-42A25 25 0 0 1 25 -42V0Z', {
      fill: linearXY(0, -66, 0, 0, ['#fff0a0', [0.5, '#ffb03a'], '#a8431c']),
      ...line(4, '#4a2a1c'),
    }),
    stroke('M-25 0V-42A25 25 0 0 1 25 -42V0', GOLD, 3),
    shape('M-44 0H44L52 10H-52Z', '#d9c2b4', 2.6),
    shape('M-54 10H54L62 20H-62Z', '#cbb2a6', 2.6),
  ]);

/** Skills: a ring of rune stones. `crystal` hovers over it. */
export const runeCircle = (colour = CRYSTAL): Svg =>
  group([
    ellipse(0, -4, 88, 24, { fill: '#b9a6bc', ...line(3, '#4d3f63') }),
    ellipse(0, -9, 88, 24, { fill: linear(['#efe2dc', '#b9a4b4'], 20), ...line(3, '#4d3f63') }),
    ellipse(0, -9, 64, 15, { fill: 'none', stroke: colour, strokeWidth: 4, opacity: 0.75 }),
    at(-36, -22, runeStone(colour), 0.7),
    at(38, -22, runeStone(colour), 0.7),
    at(-66, -4, runeStone(colour), 0.9),
    at(68, -4, runeStone(colour), 0.9),
  ]);

/** Centred. */
export function crystal(colour = CRYSTAL): Svg {
  const ring = (d: string) =>
    at(0, -108, stroke(d, '#8a5a1c', 8) + stroke(d, GOLD, 5) + stroke(d, '#fff3c0', 1.6), 1, -14);
  return at(0, 114, [
    ring('M-64 0A64 16 0 0 1 64 0'),
    shape('M-6 -182L30 -136L26 -80L2 -48L-28 -78L-32 -132Z', colour, 3.6, 30),
    highlight('M-6 -182L4 -124L2 -48L-28 -78L-32 -132Z', 0.4),
    shade('M30 -136L4 -124L2 -48L26 -80Z', 0.16),
    stroke('M-32 -132L4 -124L30 -136M4 -124L2 -48', '#ffffff', 2.2, 0.7),
    ring('M-64 0A64 16 0 0 0 64 0'),
  ]);
}

/** What turns inside the gate. Centred. */
export const whirl = (): Svg =>
  group(
    [0, 120, 240].map(turn =>
      at(0, 0, stroke('M0 0C10 -26 40 -22 42 4C44 30 14 44 -8 36', '#ffffff', 6, 0.55), 0.9, turn),
    ),
  );

/** Adventure: a swirling gate between horned pillars. */
export const riftGate = (colour = '#8a4be0') => {
  return group([
    glow(0, -82, 108, colour, 0.7),
    shape('M-84 0L-78 -18H78L84 0Z', '#a79bb8', 3.2),
    ellipse(0, -84, 52, 66, { fill: radialXY(0, -84, 64, ['#fff4ff', [0.25, '#e7a8ff'], [0.6, colour], '#2b1a6a']) }),
    // horseshoe of stone
    stroke('M-58 -18C-74 -90 -50 -156 0 -156C50 -156 74 -90 58 -18', '#3a2f55', 34),
    stroke('M-58 -18C-74 -90 -50 -156 0 -156C50 -156 74 -90 58 -18', '#8f84ac', 27),
    group(stroke('M-58 -18C-74 -90 -50 -156 0 -156C24 -156 42 -140 52 -116', '#cfc4dd', 9, 0.9), {
      transform: 'translate(-7 -4)',
    }),
    stroke(
      'M-76 -62L-50 -58M-70 -112L-46 -98M-40 -150L-28 -126M40 -150L28 -126M70 -112L46 -98M76 -62L50 -58',
      '#3a2f55',
      3.4,
      0.7,
    ),
    ...[-1, 1].map(d =>
      at(
        d * 50,
        -146,
        shape('M-8 10C-4 -14 10 -34 40 -44C32 -24 28 -2 12 18Z', '#f2e4c4', 3) +
          stroke('M10 -14L22 -6M18 -26L28 -16', '#7a5a3a', 2.4, 0.8),
        [d, 1],
      ),
    ),
    shape('M-15 -176L0 -190L15 -176L10 -150H-10Z', GOLD, 3),
    gem(0, -167, 7, '#e2503a'),
    ...[-76, 76].map(
      x =>
        glow(x, -34, 34, '#ffb04a', 0.9) +
        at(
          x,
          -2,
          shape('M-13 -22H13L7 0H-7Z', '#6a5a80', 2.8) +
            path('M-9 -22C-12 -34 -2 -36 0 -48C4 -38 12 -34 9 -22Z', {
              fill: linearXY(0, -48, 0, -22, ['#ff8a2a', '#fff0a0']),
              ...line(2.4, '#7a2a10'),
            }),
        ),
    ),
    shape('M-64 0L-56 -10H56L64 0Z', '#c9bdd0', 2.8),
  ]);
};

const roundKeep = (w: number, h: number, colour: Colour): Svg => {
  let top = `M${-w / 2 - 5} ${-h + 12}V${-h - 14}`;
  for (let x = -w / 2 - 5; x < w / 2 - 4; x += (w + 10) / 3.5)
    top += `h${((w + 10) / 7).toFixed(1)}v9h${((w + 10) / 7).toFixed(1)}v-9`;
  return (
    shape(`M${-w / 2} 0L${-w / 2 + 3} ${-h}H${w / 2 - 3}L${w / 2} 0Z`, colour, 3.2, 10) +
    shade(`M${w * 0.16} ${-h}H${w / 2 - 3}L${w / 2} 0H${w * 0.2}Z`, 0.2) +
    shape(`${top}H${w / 2 + 5}V${-h + 12}Z`, light(colour, 0.08), 3.2, 30) +
    path(`M-4 ${-h * 0.66}h8v20h-8Z`, { fill: '#3a2442' })
  );
};
/** Guild war: a fort under red banners, crossed swords over its gate. */
export const warFort = () => {
  const colour = '#d9b9a6';
  return group([
    at(52, -30, roundKeep(50, 98, dark(colour, 0.12))),
    pennant(52, -136, '#e2503a'),
    at(0, 0, wall(176, 70, colour)),
    at(-78, 2, roundKeep(54, 100, colour)),
    at(82, 2, roundKeep(54, 88, colour)),
    pennant(-78, -110, '#e2503a'),
    pennant(82, -98, '#f0b12c'),
    at(0, 2, gate(50, 52)),
    clothBanner(-38, -56, 22, 42, '#cf2f34'),
    clothBanner(40, -56, 22, 42, '#cf2f34'),
    ...[-1, 1].map(d =>
      at(
        0,
        -78,
        path('M-4 22V-30L0 -42L4 -30V22Z', {
          fill: linear(['#fff', '#b9c6e2', '#7d8cb4'], 0),
          ...line(2.6, '#232a4a'),
        }) +
          shape('M-14 22H14V28H-14Z', GOLD, 2.4) +
          shape('M-3.4 28H3.4V42H-3.4Z', '#7a3a24', 2.2),
        1,
        d * 42,
      ),
    ),
  ]);
};
