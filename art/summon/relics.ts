/** The summon's platforms and what stands on them. */
import { type Colour, light, mix } from '../draw/colour';
import { band, gem, highlight, INK, line, shade, shape, stroke } from '../draw/ink';
import { oneDecimal } from '../draw/random';
import { at, ellipse, group, linearXY, path, radialXY, type Svg } from '../draw/svg';
import { bronze } from '../kit/outline';
import { nibOrnament } from '../kit/plate';
import { heather } from '../scenery/plants';
import { glow } from '../scenery/sky';

export const twinkle = (x: number, y: number, scale = 1, colour: Colour = '#fff6cf'): Svg =>
  at(x, y, path('M0 -16L3.5 -3.5L16 0L3.5 3.5L0 16L-3.5 3.5L-16 0L-3.5 -3.5Z', { fill: colour }), scale);

/** Round stone with a bronze rim, 300 wide, its top at 0, 0. */
export const dais = (c: Colour): Svg =>
  ellipse(4, 34, 162, 44, { fill: '#0c0a20', opacity: 0.5 }) +
  path('M-150 0V28C-150 80 150 80 150 28V0Z', {
    fill: linearXY(-150, 0, 150, 0, ['#a99ccb', [0.4, '#7c70a8'], '#3f3768']),
    ...line(4, '#1d1738'),
  }) +
  [-96, -34, 34, 96]
    .map(x => stroke(`M${x} ${oneDecimal(40 - x * x * 0.0011)}V${oneDecimal(62 - x * x * 0.0014)}`, '#2c2450', 3, 0.6))
    .join('') +
  stroke('M-150 12C-150 64 150 64 150 12', '#5a371d', 11) +
  stroke('M-150 12C-150 64 150 64 150 12', '#d9a552', 6.5) +
  stroke('M-149 10C-149 61 149 61 149 10', '#fff0b8', 1.8) +
  ellipse(0, 0, 150, 42, { fill: '#2a2348', stroke: '#1d1738', strokeWidth: 4 }) +
  ellipse(0, 0, 145, 39, { fill: bronze() }) +
  ellipse(0, 0, 134, 34, {
    fill: radialXY(0, 0, 134, [light(c, 0.85), [0.35, light(c, 0.3)], [0.75, mix(c, '#2a2260', 0.5)], '#241d4c']),
  }) +
  ellipse(0, 0, 100, 24, {
    fill: 'none',
    stroke: light(c, 0.75),
    strokeWidth: 2.4,
    opacity: 0.8,
    strokeDasharray: '14 7',
  });

/** Great feather pen, its tip at 0, 0, 206 high. */
function quill(): Svg {
  const c = ['#ffffff', '#fff1cf', '#f7c25a', '#e08a2a'];
  const right = 'C48 -180 48 -158 43 -138L29 -132L40 -122C38 -100 32 -82 23 -66L11 -62L16 -50C12 -42 6 -34 0 -30';
  const vane = `M0 -30C-14 -38 -26 -52 -31 -72L-17 -72L-37 -86C-42 -106 -40 -126 -32 -142L-20 -134L-28 -154C-18 -180 6 -198 40 -208${right}Z`;
  return group([
    path(vane, { fill: linearXY(-20, -200, 20, -30, c), ...line(4.4, '#5a2c10') }),
    path(`M40 -208${right}C4 -90 14 -150 40 -208Z`, { fill: '#8a4ad0', opacity: 0.22 }),
    stroke(
      'M-20 -146L6 -128M-34 -116L0 -96M-30 -92L-2 -74M-20 -56L-2 -46M40 -166L18 -146M40 -150L14 -128M34 -110L8 -90M26 -86L4 -66',
      '#b8762c',
      2.4,
      0.5,
    ),
    stroke('M37 -202C16 -150 4 -96 0 -26', '#8a4a18', 6),
    stroke('M36 -200C15 -150 3 -96 -1 -26', '#fffbe6', 2.4),
    at(0, -16, nibOrnament(0.82, '#f0bd55'), 1, 180),
  ]);
}
/** Open book in gold and violet that throws light upwards: the great summons. */
export const bookOfStars = (): Svg => {
  const leaf = (d: number) =>
    group(
      shape('M0 -2C26 -24 70 -24 104 -8L90 -58C62 -72 24 -68 0 -46Z', '#fbeecb', 3.6, 70) +
        stroke(
          'M16 -22C40 -34 66 -34 88 -26M14 -34C38 -46 62 -46 84 -39M13 -46C34 -57 58 -58 79 -51',
          '#b98a52',
          2.6,
          0.55,
        ),
      { transform: `scale(${d} 1)` },
    );
  return group([
    shape(
      'M0 20C28 0 76 0 114 16L104 -10C70 -26 26 -22 0 0C-26 -22 -70 -26 -104 -10L-114 16C-76 0 -28 0 0 20Z',
      '#7d47d6',
      4,
    ),
    stroke('M-106 8C-70 -8 -28 -8 0 11C28 -8 70 -8 106 8', '#f0bd55', 4),
    leaf(1),
    leaf(-1),
    path('M0 -2C26 -24 70 -24 104 -8L90 -58C62 -72 24 -68 0 -46Z', { fill: INK, opacity: 0.12 }),
    path('M-58 -50L-120 -250H120L58 -50C30 -60 10 -52 0 -44C-10 -52 -30 -60 -58 -50Z', {
      fill: linearXY(0, -250, 0, -40, [
        [0, '#ffe9a0', 0],
        [0.6, '#ffe9a0', 0.28],
        [1, '#fff8dc', 0.85],
      ]),
    }),
    at(0, -62, quill(), 1.02, 4),
    ...[
      [-74, -120, 0.9],
      [78, -150, 1.1],
      [-52, -190, 0.7],
      [66, -92, 0.7],
      [-88, -74, 0.6],
    ].map(([x, y, scale]) => twinkle(x, y, scale)),
  ]);
};
/** Storm lantern with a blue spark: the common summons. */
export const moorLantern = (): Svg =>
  group([
    glow(0, -92, 130, '#8fd0ff', 0.8),
    stroke('M-34 -150C-34 -206 34 -206 34 -150', '#2a1f3c', 13),
    stroke('M-34 -150C-34 -206 34 -206 34 -150', '#d9a552', 7),
    shape('M-52 -2L-60 -22H60L52 -2C30 10 -30 10 -52 -2Z', '#b5803f', 4),
    path('M-46 -24C-66 -60 -60 -110 -38 -136H38C60 -110 66 -60 46 -24Z', {
      fill: radialXY(-8, -84, 84, ['#ffffff', [0.35, '#bfe8ff'], [0.8, '#4a9af2'], '#2358b8']),
      ...line(4.4, '#14224e'),
    }),
    path('M0 -124C14 -96 30 -84 26 -58C22 -36 10 -30 0 -30C-12 -30 -26 -38 -26 -58C-26 -76 -10 -84 0 -124Z', {
      fill: linearXY(0, -124, 0, -30, ['#ffffff', '#fff2a8', '#ffb23e']),
    }),
    highlight('M-46 -100C-50 -72 -46 -48 -38 -32L-30 -34C-38 -56 -38 -84 -30 -116Z', 0.6),
    band('M-24 -136C-36 -100 -36 -60 -26 -24M24 -136C36 -100 36 -60 26 -24', '#d9a552', 5),
    shape('M-48 -134L-30 -158H30L48 -134C24 -126 -24 -126 -48 -134Z', '#c58b44', 4),
    shade('M8 -158H30L48 -134C36 -130 22 -129 12 -128Z', 0.22),
    band('M-56 -22C-30 -14 30 -14 56 -22', '#f0bd55', 5),
    gem(0, -162, 9, '#4a9af2'),
  ]);
/** Heart-shaped locket among heather: the summons of friendship. */
export const heartLocket = (): Svg =>
  group([
    glow(0, -96, 130, '#ff9ac8', 0.75),
    at(-104, 0, heather(72, 3, '#b06ad2')),
    at(36, 0, heather(72, 6, '#b06ad2')),
    shape(
      'M0 -8C-66 -54 -88 -92 -76 -130C-64 -164 -20 -166 0 -132C20 -166 64 -164 76 -130C88 -92 66 -54 0 -8Z',
      '#e8b048',
      4.4,
    ),
    shape(
      'M0 -26C-50 -64 -70 -94 -60 -124C-50 -148 -18 -148 0 -116C18 -148 50 -148 60 -124C70 -94 50 -64 0 -26Z',
      '#ee5f94',
      3.4,
    ),
    shade('M20 -134C40 -146 56 -138 60 -124C70 -94 50 -64 0 -26C34 -62 44 -100 20 -134Z', 0.22),
    highlight('M-50 -118C-46 -134 -28 -138 -16 -128C-34 -128 -42 -112 -42 -96C-48 -102 -52 -110 -50 -118Z', 0.65),
    at(0, -84, nibOrnament(1.2, '#ffe08a')),
    stroke('M0 -140C-6 -168 6 -176 0 -190', '#a87028', 5),
    gem(0, -148, 8, '#fff0a8'),
  ]);
