/** The buildings of the guild map's lowest terrace and its lake. Each stands on 0,0. */
import { type Colour, dark, light } from '../draw/colour';
import { band, gem, highlight, INK, line, shade, shape, stroke } from '../draw/ink';
import { at, circle, ellipse, group, linear, linearXY, path } from '../draw/svg';
import { nibOrnament } from '../kit/plate';
import { glow } from '../scenery/sky';
import { lamp } from '../scenery/square';
import { GOLD, pennant, tiles } from './ornaments';

/** Shop: a striped pavilion with its wares in front. */
export const marketTent = (colour = '#2f86c8') => {
  const seg = 7;
  const x = (i: number, r: number) => -r + (2 * r * i) / seg;
  return group([
    shape('M-70 0L-62 -66H62L70 0Z', '#f3e2c2', 3.2, 20),
    ...[1, 3, 5].map(i =>
      path(`M${x(i, 70)} 0L${x(i, 62)} -66H${x(i + 1, 62)}L${x(i + 1, 70)} 0Z`, { fill: colour, opacity: 0.85 }),
    ),
    shade('M30 -66H62L70 0H34Z', 0.2),
    path('M-24 0L-14 -58H14L24 0Z', {
      fill: linearXY(0, -58, 0, 0, ['#5a2f24', '#c9702c', '#ffd27a']),
      ...line(3, '#4a2a1c'),
    }),
    shape('M-24 0L-14 -58C-8 -40 -16 -18 -34 0Z', '#fff2da', 2.6),
    shape('M24 0L14 -58C8 -40 16 -18 34 0Z', dark('#fff2da', 0.12), 2.6),
    // roof
    shape('M-88 -58C-50 -76 -20 -104 0 -136C20 -104 50 -76 88 -58Z', '#fff2da', 3.2, 30),
    ...[0, 2, 4, 6].map(i =>
      path(
        `M0 -136C${x(i, 20)} -104 ${x(i, 50)} -78 ${x(i, 88)} -58H${x(i + 1, 88)}C${x(i + 1, 50)} -78 ${x(i + 1, 20)} -104 0 -136Z`,
        { fill: colour },
      ),
    ),
    path('M0 -136C20 -104 50 -76 88 -58H30C26 -84 14 -112 0 -136Z', { fill: INK, opacity: 0.16 }),
    path('M-88 -58C-50 -76 -20 -104 0 -136C20 -104 50 -76 88 -58', { fill: 'none', ...line(3.2, dark(colour, 0.75)) }),
    ...Array.from({ length: seg }, (_, i) =>
      shape(
        `M${x(i, 88)} -60H${x(i + 1, 88)}V-50C${x(i + 1, 88)} -38 ${x(i, 88)} -38 ${x(i, 88)} -50Z`,
        i % 2 ? '#fff2da' : colour,
        2.6,
      ),
    ),
    gem(0, -138, 6.5, GOLD),
    pennant(0, -140, '#e2503a'),
    // wares
    at(
      -78,
      8,
      shape('M-20 0V-22H20V0Z', '#b07a48', 2.8) +
        [-11, 0, 11]
          .map((a, i) =>
            circle(a, -26, 8, {
              fill: linear([light(['#e8503a', '#f0b12c', '#6cb547'][i], 0.4), ['#e8503a', '#f0b12c', '#6cb547'][i]]),
              ...line(2, '#4a2a1c'),
            }),
          )
          .join(''),
    ),
    at(
      74,
      8,
      shape('M-17 0C-22 -14 -20 -26 -15 -34H15C20 -26 22 -14 17 0Z', '#a5663a', 2.8) +
        band('M-19 -10H19M-18 -24H18', '#8b96b4', 3.6),
    ),
  ]);
};

/** Donations: gold heaped in a bowl under a small dome. */
export const offeringShrine = () => {
  const post = (x: number, colour: Colour) =>
    shape(`M${x - 8} -14V-90H${x + 8}V-14Z`, colour, 3, 0) +
    shape(`M${x - 12} -84V-96H${x + 12}V-84Z`, light(colour, 0.2), 2.6);
  return group([
    ellipse(0, -4, 88, 16, { fill: '#b89aa2', ...line(3, '#5a4256') }),
    ellipse(0, -9, 88, 16, { fill: linear(['#f6e6d6', '#cdb3b0'], 20), ...line(3, '#5a4256') }),
    post(-40, '#c9b4b8'),
    post(40, '#b39ea6'),
    glow(0, -46, 62, '#ffd65a', 0.8),
    shape('M-30 -46C-24 -74 -8 -82 0 -82C10 -80 24 -72 30 -46Z', '#ffc93c', 3),
    ...[
      [-14, -56],
      [6, -62],
      [18, -52],
      [-4, -72],
      [-2, -50],
    ].map(([x, y]) => ellipse(x, y, 8, 5, { fill: linear(['#fff6b8', '#f2a92a']), ...line(2, '#8a4a10') })),
    gem(14, -68, 5.5, '#e2503a'),
    gem(-18, -62, 4.5, '#4a9af2'),
    shape('M-40 -48H40C38 -24 20 -16 0 -16C-20 -16 -38 -24 -40 -48Z', GOLD, 3.2, 40),
    shade('M12 -48H40C38 -24 22 -17 8 -16Z', 0.2),
    highlight('M-32 -43H-22C-20 -32 -16 -26 -10 -22C-22 -24 -30 -32 -32 -43Z', 0.5),
    post(-70, '#e6d3cc'),
    post(70, '#bfa8ac'),
    shape('M-88 -92H88L78 -104H-78Z', '#f0ddd0', 3),
    shape('M-74 -104C-70 -146 -32 -164 0 -164C32 -164 70 -146 74 -104Z', '#e8a63a', 3.4, 50),
    shade('M20 -162C52 -156 71 -138 74 -104H34C36 -126 32 -146 20 -162Z', 0.22),
    stroke('M-34 -104C-34 -132 -22 -152 0 -163C22 -152 34 -132 34 -104', '#8a4a16', 2.6, 0.6),
    highlight('M-58 -112C-54 -134 -40 -146 -26 -152C-36 -138 -42 -126 -44 -112Z', 0.5),
    band('M-76 -104H76', '#ffe08a', 5),
    at(0, -176, nibOrnament(0.85)),
  ]);
};

/** Missions: a roofed board full of notices, a beast's skull on its ridge. */
export const questBoard = () => {
  const note = (x: number, y: number, w: number, h: number, a: number, colour = '#fff2d2') =>
    at(
      x,
      y,
      shape(`M${-w / 2} ${-h / 2}H${w / 2}V${h / 2}H${-w / 2}Z`, colour, 2.2) +
        stroke(`M${-w / 2 + 6} ${-h * 0.12}H${w / 2 - 6}M${-w / 2 + 6} ${h * 0.14}H${w / 2 - 12}`, '#a57c48', 2.4) +
        gem(0, -h / 2 + 4, 3.4, '#e2503a'),
      1,
      a,
    );
  return group([
    ...[-62, 62].map(x => shape(`M${x - 8} 4V-104H${x + 8}V4Z`, '#8a5a36', 3, 0)),
    shape('M-64 -28V-98H64V-28Z', '#c08a54', 3.2, 30),
    stroke('M-62 -51H62M-62 -75H62', '#7a4a2c', 2.2, 0.6),
    note(-38, -62, 32, 42, -5),
    note(0, -66, 34, 34, 4, '#ffe2b0'),
    note(39, -60, 32, 44, -2),
    shape('M-86 -94L-60 -128H60L86 -94Z', '#c8452f', 3.2, 70),
    tiles(60, -128, 86, -94, 2, '#c8452f'),
    shade('M24 -128H60L86 -94H34Z', 0.2),
    // skull of a horned beast
    at(
      0,
      -128,
      [-1, 1]
        .map(d => at(d * 12, -8, shape('M-4 4C10 8 30 4 36 -22C22 -16 10 -18 -2 -10Z', '#f2e4c4', 2.6), [d, 1]))
        .join('') +
        shape('M-18 -14C-18 -28 18 -28 18 -14C18 -4 12 0 10 12L0 18L-10 12C-12 0 -18 -4 -18 -14Z', '#fff6e4', 2.8) +
        path('M-12 -12L-3 -7L-8 -1ZM12 -12L3 -7L8 -1Z', { fill: '#4a2440' }),
    ),
    at(-94, 6, lamp(66)),
    at(
      88,
      8,
      shape('M-15 0C-19 -12 -18 -22 -13 -30H13C18 -22 19 -12 15 0Z', '#a5663a', 2.8) +
        band('M-17 -9H17M-16 -21H16', '#8b96b4', 3.4),
    ),
  ]);
};

/** Treasure hunt: a ship riding at anchor; 0,0 is the waterline. */
export const treasureShip = (colour = '#e2503a') =>
  group([
    stroke('M-8 -20V-176M48 -24V-136', '#6a4228', 7),
    shape(
      'M-66 -150C-42 -140 22 -140 44 -152C54 -120 52 -92 40 -70C18 -60 -40 -60 -60 -70C-50 -96 -52 -126 -66 -150Z',
      '#fff3da',
      3.2,
      40,
    ),
    path('M12 -144C28 -145 38 -148 44 -152C54 -120 52 -92 40 -70C32 -66 20 -64 8 -63C22 -90 24 -118 12 -144Z', {
      fill: INK,
      opacity: 0.14,
    }),
    stroke('M-62 -138C-38 -128 24 -128 48 -140M-58 -84C-36 -74 22 -74 44 -82', colour, 7),
    at(-7, -104, nibOrnament(1.35, '#f0b12c')),
    shape(
      'M32 -128C44 -124 66 -124 76 -130C82 -110 80 -90 72 -76C62 -70 46 -70 34 -74C42 -92 42 -112 32 -128Z',
      '#fff3da',
      2.8,
      40,
    ),
    pennant(-8, -172, colour),
    pennant(48, -132, '#f0b12c'),
    shape('M-104 -52C-70 -34 50 -34 92 -62L100 -44C94 -16 76 4 56 10H-50C-76 0 -96 -26 -104 -52Z', '#a5663a', 3.4, 60),
    path('M40 -42C62 -46 80 -54 92 -62L100 -44C94 -16 76 4 56 10H20C34 -4 42 -22 40 -42Z', { fill: INK, opacity: 0.2 }),
    band('M-103 -50C-70 -32 50 -32 93 -60', GOLD, 5),
    stroke('M-88 -24C-60 -8 52 -8 86 -28', '#6a3a22', 3, 0.7),
    ...[-44, -10, 24].map(x => circle(x, -14, 7.5, { fill: '#3a2030', ...line(3.4, GOLD) })),
    path('M-118 6C-92 -4 -66 12 -38 4S18 -2 46 6S92 -2 118 6V16H-118Z', { fill: '#e9fbff', opacity: 0.8 }),
  ]);
