/** The places through which the three roads of the trials lead. */
import { type Colour, dark, light, mix } from '../draw/colour';
import { band, gem, highlight, line, shade, shape, stroke } from '../draw/ink';
import { at, circle, clipped, linear, path, radialXY, rect, type Size, type Svg, times } from '../draw/svg';
import { glyphIcon, type Materials } from '../icons/glyphIcon';
import { cloud, glow, mist, peak, ridge, sky } from '../scenery/sky';
import { column } from './scenery';

export const FLOOR: Size = { width: 750, height: 406 };
const { width: W, height: H } = FLOOR;
/** Where the ground begins, and where its front edge does. */
const GROUND = 228;
const EDGE = 362;

/** Draws what reaches over an edge at the other one as well: copies of a road scroll by, side by side. */
const wrapped = (art: Svg): Svg => at(-W, 0, art) + art + at(W, 0, art);

/** The front edge, on which the next road rests. */
const edge = (stone: Colour, jewel: Colour): Svg =>
  rect(0, EDGE, W, H - EDGE, 0, { fill: linear([dark(stone, 0.5), dark(stone, 0.85)]) }) +
  band(`M-10 ${EDGE}H760M-10 5H760`, '#e0ac50', 6) +
  times(6, i => gem(62 + i * 125, 386, 7, jewel));

// --- The hall of light ---------------------------------------------------------------------------

const ARCH = 'M-62 206V84C-62 34 -24 14 0 -4C24 14 62 34 62 84V206Z';

/** A stained-glass window, 124 wide. */
function pane(colours: readonly [Colour, Colour], emblem: Svg): Svg {
  const panes = times(10, i =>
    at(0, 92, path('M0 0L300 -48V48Z', { fill: colours[i % 2], opacity: 0.55 }), 1, 18 + i * 36),
  );
  return [
    path(ARCH, { fill: radialXY(0, 92, 150, ['#fffbe0', '#ffe6a0', '#e8a860']) }),
    clipped(panes, ARCH),
    clipped(
      times(10, i => at(0, 92, stroke('M34 0H300', '#5a4a78', 3), 1, i * 36)) + stroke('M-62 150H62', '#5a4a78', 3),
      ARCH,
    ),
    circle(0, 92, 36, { fill: radialXY(0, 84, 44, ['#fffef0', '#ffd978']), ...line(3, '#5a4a78') }),
    at(0, 92, emblem),
    band(ARCH, '#f0c468', 6),
  ].join('');
}

const BEAM = 'M-50 60H50L-20 330H-190Z';

function hallOfLight(): Svg {
  const marble = '#efe2cf';
  const windows: [number, readonly [Colour, Colour], string][] = [
    [125, ['#5fa8f0', '#f08a9a'], 'angel-wings'],
    [375, ['#f0a84a', '#7ac8b0'], 'sun'],
    [625, ['#b48af0', '#6ab8f0'], 'angel-wings'],
  ];
  return [
    rect(0, 0, W, GROUND, 0, { fill: linear(['#7a6aa8', '#b9a0c8', '#e8cdb8']) }),
    times(6, row => stroke(`M0 ${20 + row * 38}H${W}`, '#6a5a98', 2, 0.35)),
    ...windows.map(([x, colours, emblem]) => at(x, 18, pane(colours, glyphIcon(emblem, 'gold', { size: 50 })))),
    rect(0, GROUND, W, EDGE - GROUND, 0, { fill: linear([light(marble, 0.2), mix(marble, '#8a70a8', 0.45)]) }),
    // The carpet, and the joints of the slabs before and behind it.
    rect(0, 276, W, 54, 0, { fill: linear(['#d8485a', '#9a2448']) }),
    band(`M-10 277H760M-10 330H760`, '#f0c468', 4),
    wrapped(times(6, i => stroke(`M${i * 125} ${GROUND}l-24 47M${i * 125 - 52} 333l-18 29`, '#9a84a8', 2.5, 0.6))),
    wrapped(
      times(3, i =>
        at(
          125 + i * 250,
          0,
          path(BEAM, {
            fill: linear([
              [0, '#fff6c8', 0.5],
              [1, '#fff6c8', 0.04],
            ]),
          }),
        ),
      ),
    ),
    wrapped(times(3, i => at(i * 250, GROUND + 10, column(222, marble)))),
    edge('#c8b49a', '#ffd98a'),
  ].join('');
}

// --- The pier in the sea ---------------------------------------------------------------------------

const sail = (d: string): Svg => shape(d, '#f4ecd8', 2.5) + shade(d, 0.08);

const ship = (): Svg =>
  [
    stroke('M0 0V-118M44 0V-84', '#5a3a2c', 5),
    sail('M-46 -20C-38 -56 -30 -84 -4 -108V-22Z') + sail('M6 -26V-110C34 -92 40 -54 36 -26Z'),
    sail('M48 -20V-80C70 -66 76 -44 74 -20Z'),
    shape('M0 -118h30l-8 8l8 8H0Z', '#e0483c', 2),
    shape('M-70 -14H96C90 10 76 24 62 28H-36C-54 22 -66 8 -70 -14Z', '#8a5638', 3),
    stroke('M-62 -2H90', '#f0bd55', 4),
  ].join('');

const lighthouse = (): Svg =>
  [
    shape('M-78 6C-60 -30 -34 -26 -22 -44H26C40 -22 66 -26 84 6Z', '#5a6a94', 3),
    glow(0, -162, 90, '#fff2a0', 0.9),
    path('M0 -162L-330 -204V-128Z', {
      fill: linear(
        [
          [0, '#fff6c0', 0],
          [1, '#fff6c0', 0.5],
        ],
        0,
      ),
    }),
    shape('M-20 -40L-14 -140H14L20 -40Z', '#fdf0e0', 3),
    shape('M-18 -66L-16 -92H16L18 -66ZM-15 -116L-14 -140H14L15 -116Z', '#e0483c', 2),
    shape('M-11 -146V-176H11V-146Z', '#ffe88a', 2.5),
    shape('M-18 -174L0 -196L18 -174Z', '#3a4a84', 2.5) + shape('M-20 -138V-148H20V-138Z', '#3a4a84', 2.5),
  ].join('');

const wave = (y: number, step: number, height: number, colour: Colour): Svg =>
  path(`M0 ${y}${times(W / step, () => `q${step / 4} ${-height} ${step / 2} 0t${step / 2} 0`)}V${GROUND + 20}H0Z`, {
    fill: colour,
  });

function pier(): Svg {
  const wood = '#b98a5c';
  const post = shape('M-13 20V-34H13V20Z', '#8a5a3c', 3) + shape('M-16 -32V-42H16V-32Z', '#a5703f', 3);
  return [
    sky(W, 150, ['#1f6ab8', '#4aa8dc', '#c8f0e8']),
    glow(430, 140, 230, '#fffbd8', 0.9),
    wrapped(at(250, 78, cloud(210, 4)) + at(620, 60, cloud(170, 7))),
    at(40, 152, peak(240, 54, '#6aa8c8', 5, '#e8fbff')),
    rect(0, 146, W, 100, 0, { fill: linear(['#8fe0e0', '#2f94c0', '#1a5a9a']) }),
    at(650, 172, lighthouse(), 0.78),
    at(388, 172, ship()),
    wave(178, 125, 9, '#4ab8cc') + wave(194, 150, 10, '#2a8ab8') + wave(212, 125, 10, '#1a649c'),
    wrapped(times(5, i => stroke(`M${30 + i * 150} ${186 + (i % 2) * 18}q14 -8 28 0q14 8 28 0`, '#e8ffff', 3, 0.8))),
    rect(0, GROUND, W, EDGE - GROUND, 0, { fill: linear([light(wood, 0.25), dark(wood, 0.3)]) }),
    stroke(`M0 ${GROUND}H${W}`, '#4a2c2c', 4),
    // Long planks, which run across.
    wrapped(times(10, i => stroke(`M${i * 75} ${GROUND}L${i * 75 - 36} ${EDGE}`, '#5a3a34', 3, 0.65))),
    wrapped(times(10, i => circle(i * 75 + 26, GROUND + 14, 2.4, { fill: '#5a3a34', opacity: 0.7 }))),
    wrapped(
      times(3, i =>
        at(
          i * 250,
          GROUND,
          stroke('M0 -20Q125 22 250 -20', '#5a4030', 8) + stroke('M0 -20Q125 22 250 -20', '#e8cf9a', 5),
        ),
      ),
    ),
    wrapped(times(3, i => at(i * 250, GROUND, post))),
    edge('#4a7a9c', '#7fe6e0'),
  ].join('');
}

// --- The gorge of fire ---------------------------------------------------------------------------

/** Half of a giant's rib cage, which rises from the ground at 0,0 and bends to the right. */
const rib = (): Svg => {
  const d = 'M-20 14C-56 -70 -46 -160 46 -206C4 -150 -6 -70 18 14Z';
  return (
    shape(d, '#e8d8c0', 4) +
    shade('M18 14C-6 -70 4 -150 46 -206C-8 -166 -14 -70 0 14Z', 0.24) +
    highlight('M-14 0C-42 -70 -34 -130 4 -168C-22 -120 -28 -70 -6 0Z', 0.4)
  );
};

const spear = (): Svg =>
  stroke('M0 10L-12 -112', '#4a2c34', 6) +
  shape('M-22 -108L-16 -146L-2 -112Z', '#c8ccdc', 2.5) +
  shape('M-10 -96L34 -92L24 -76L36 -62L20 -52L26 -36L-4 -42Z', '#b0283c', 2.5);

function gorge(): Svg {
  const rock = '#5a3a4c';
  const cracks = times(3, i => {
    const d = `M${30 + i * 250} ${GROUND + 4}l26 22l-14 20l40 26l-12 24l28 36M${56 + i * 250} ${GROUND + 26}l70 14l34 -10l44 20l42 -8`;
    return stroke(d, '#c8381c', 8) + stroke(d, '#ffc04a', 3.5);
  });
  return [
    sky(W, GROUND, ['#2a0c24', [0.5, '#8a2430'], '#ff9a4a']),
    glow(375, 150, 300, '#ffb04a', 0.8),
    // The volcano, with a stream of lava.
    shape(`M190 ${GROUND}L318 66L346 74L376 60L410 72L436 64L570 ${GROUND}Z`, '#4a2038', 4),
    path('M322 70L346 76L376 62L410 74L434 68L412 96L398 90L392 150L408 228H352L366 160L352 104L336 98Z', {
      fill: linear(['#fff0a0', '#ff9a2a', '#e0481c']),
      ...line(3, '#6a1420'),
    }),
    at(376, 62, cloud(260, 3, { colour: '#8a4050', under: '#4a1830', opacity: 0.9 })),
    wrapped(at(-150, GROUND, peak(300, 120, '#5a2038', 5, '#ff9a5a'))),
    mist(W, GROUND - 70, 80, '#ff8a3a', 0.5),
    ridge(W, GROUND - 6, 16, 4, '#3a1428', GROUND + 10),
    rect(0, GROUND, W, EDGE - GROUND, 0, { fill: linear([light(rock, 0.12), dark(rock, 0.55)]) }),
    wrapped(cracks),
    wrapped(
      at(0, GROUND + 6, [at(-52, 0, rib(), 0.94), at(52, 0, rib(), [-0.94, 0.94])]) +
        at(250, GROUND + 4, spear()) +
        at(520, GROUND + 6, spear(), [-0.9, 0.9]),
    ),
    wrapped(
      at(196, GROUND + 4, glyphIcon('skull-crossed-bones', 'bone', { size: 52 })) +
        at(600, GROUND + 2, glyphIcon('crowned-skull', 'bone', { size: 50 })),
    ),
    edge(rock, '#ff8a4a'),
  ].join('');
}

export interface Road {
  /** The colours and the emblem of its sign. */
  colour: Colour;
  sky: Colour;
  emblem: readonly [glyph: string, matter: Materials];
  /** One stretch of it. The left and right edges match, so that copies can scroll by. */
  floor: () => Svg;
}

export const ROADS: readonly Road[] = [
  { colour: '#ffd98a', sky: '#6f8fd8', emblem: ['angel-wings', 'gold'], floor: hallOfLight },
  { colour: '#7fe6e0', sky: '#16508e', emblem: ['trident', 'sea'], floor: pier },
  { colour: '#ff8a4a', sky: '#4a1638', emblem: ['daemon-skull', 'ruby'], floor: gorge },
];
