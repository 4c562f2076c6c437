import type { LivingFunction } from '#formats/city';
import { frameAddress } from '../../pictures/city';
import { CHIMNEY, WHEEL } from '../../scenery/town/buildings/centre';
import { FLAGPOLES } from '../../scenery/town/buildings/far';
import { FRAME } from '../../scenery/town/people';
import type { Shown } from '../skeleton';
import { course, flag, flight, join, LOOP, own, type Part, rising, rounds, shine, sway } from './parts';

const AMBER = '#ffb04a';
/** A quarter of the loop, in ms. */
const Q = LOOP / 4;

/** Flickering light of a fire or lamp. */
const flicker = (name: string, x: number, y: number, colour: string = AMBER, scale = 0.55): Part =>
  shine(name, [x, y], colour, scale, 0.45, 11);

/** A sprite that floats up and down by `by` units. */
const floating = (name: string, picture: string, x: number, y: number, by: number, times = 2): Part => ({
  pieces: { [name]: { picture: own(picture), at: [x, y] } },
  moves: { [name]: { y: sway(y, y - by, times) } },
});

/** Rotating rays on the ground, squeezed vertically for the perspective. */
const flatRays = (x: number, y: number, colour: string): Part => ({
  pieces: {
    ground: { at: [x, y] },
    add_rays: { picture: 'smallRays', on: 'ground', colour, alpha: 0.6 },
  },
  moves: {
    ground: { scaleY: '0 0.26' },
    add_rays: {
      turn: `0 0, ${LOOP} 60`,
      alpha: sway(0.45, 0.8, 2),
    },
  },
});

const circling = (name: string, x: number, y: number, wide: number, from: number): Part =>
  flight(
    name,
    'bat',
    {
      x: [0, 0.25, 0.5, 0.75, 1].map(t => [t, x + wide * Math.sin(t * 2 * Math.PI)] as const),
      y: [0, 0.125, 0.375, 0.625, 0.875, 1].map(t => [t, y + 14 * Math.sin(t * 4 * Math.PI)] as const),
    },
    from,
    0.8,
  );

const FEET: [number, number] = [FRAME.x / FRAME.width, FRAME.y / FRAME.height];
const frame = (name: string): Shown => frameAddress(name) as Shown;

/** The smith beats the iron once a second. */
const smith = (x: number, y: number): Part => ({
  pieces: { smith: { picture: frame('smith1'), at: [x, y], anchor: FEET } },
  moves: {
    smith: {
      picture: Array.from({ length: 12 }, (_, i) => [(i >> 1) * 1000 + (i % 2) * 640, frame(`smith${(i % 2) + 1}`)]),
    },
  },
});
const blows = (x: number, y: number): Part => ({
  pieces: { add_blow: { picture: 'spark', at: [x, y], colour: '#ffe27a', scale: 0.9 } },
  moves: { add_blow: { alpha: rounds(6, '0 0, 0.63 0, 0.65 1, 0.9 0, 1 0') } },
});

/** Walks to the left by `way` and back. */
const walker = (x: number, y: number, way: number): Part => ({
  pieces: { walker: { picture: frame('walker1'), at: [x, y], anchor: FEET } },
  moves: {
    walker: {
      picture: Array.from({ length: 24 }, (_, i) => [i * 250, frame(`walker${(i % 2) + 1}`)]),
      x: `0 ${x}, ${LOOP / 2} ${x - way}, ${LOOP} ${x}`,
      scaleX: `0 1, ${LOOP / 2 - 1} 1, ${LOOP / 2} -1, ${LOOP - 1} -1, ${LOOP} 1`,
    },
  },
});

/** Animated parts by function id of the building. Positions are relative to the foot of the building. */
export const LIVING: Readonly<Record<number, () => Part>> = {
  /** Summoning circle: rotating rays, and sparks that rise. */
  1020: () =>
    join(
      flatRays(0, -43, '#8fe6ff'),
      shine('beam', [0, -58], '#7fdcff', 1.3, 0.3, 2),
      rising('add_mote', 'spark', 5, [0, -48], 96, { colour: '#c9f6ff', scale: 0.5, alpha: 1 }),
      floating('stone', 'stone', 0, -104, 10),
    ),
  /** Void ring: a rotating whirl, and a ring of light that shrinks into it. */
  1030: () =>
    join(shine('middle', [0, -108], '#c08aff', 0.9, 0.4, 2), {
      pieces: {
        add_whirl: { picture: 'smallRays', at: [0, -108], colour: '#b48aff', scale: 0.475 },
        add_ring: { picture: 'ring', at: [0, -108], colour: '#e0c0ff' },
      },
      moves: {
        add_whirl: {
          turn: `0 0, ${LOOP} -120`,
        },
        add_ring: {
          scale: course('0 0.78, 1 0.1'),
          alpha: course('0 0, 0.3 0.9, 1 0.2'),
        },
      },
    }),
  /** Market: a flag, a customer, a lamp and glittering wares. */
  1040: () =>
    join(
      flag('flag', [0, -156], '#f0b12c', 0.9),
      walker(244, 18, 116),
      flicker('lamp', 0, -88, AMBER, 0.5),
      rising('add_glint', 'spark', 2, [-44, -20], 12, { colour: '#ffffff', scale: 0.34, alpha: 1 }),
    ),
  /** Smithy: water wheel, the smith, and chimney smoke. */
  1060: () =>
    join(
      {
        pieces: { wheel: { picture: own('wheel'), at: [...WHEEL] } },
        moves: {
          wheel: {
            turn: `0 0, ${LOOP} 90`,
          },
        },
      },
      smith(-134, 12),
      rising('smoke', own('puff'), 3, [...CHIMNEY], 72, { alpha: 0.8 }),
      flicker('forge', -61, -26, '#ff9a3a', 0.9),
      blows(-82, -18),
    ),
  /** Observatory: the rings above its dome. */
  1070: () => ({
    pieces: {
      outer: { picture: own('orrery'), at: [0, -212], turn: 24 },
      inner: { picture: own('orrery'), at: [0, -212], turn: -38, scale: 0.7 },
      add_star: { picture: 'glow', at: [0, -212], colour: '#9fe8ff' },
    },
    moves: {
      outer: { scaleX: sway(1, 0.4) },
      inner: { scaleX: sway(0.25, 0.7), scaleY: '0 0.7' },
      add_star: { scale: sway(0.5, 0.8, 2) },
    },
  }),
  /** Endless tower: a flag, and a light that circles the tower. */
  1080: () =>
    join(flag('flag', [0, -322], '#f0b12c'), {
      pieces: { add_guard: { picture: 'spark', at: [0, -160], colour: '#d8b0ff' } },
      moves: {
        add_guard: {
          x: `0 -58, ${LOOP / 2} 58 sine.inOut, ${LOOP} -58 sine.inOut`,
          y: `0 -176, ${Q} -166 sine.out, ${2 * Q} -176 sine.in, ${3 * Q} -186 sine.out, ${LOOP} -176 sine.in`,
          // Hidden in the second half of the loop, when the light is behind the tower.
          alpha: `0 1, ${LOOP / 2} 1, ${LOOP / 2 + 300} 0, ${LOOP - 300} 0, ${LOOP} 1`,
        },
      },
    }),
  /** Citadel: flags, birds and the airship. */
  1100: () =>
    join(
      ...FLAGPOLES.map(([x, y], i) => flag(`flag${i}`, [x, y], i ? '#e2503a' : '#f0b12c')),
      floating('ship', 'ship', 150, -262, 12, 1),
      ...[0, 0.08, 0.2].map((from, i) =>
        flight(
          `bird${i}`,
          'bird',
          {
            x: `0 ${190 - i * 12}, 1 ${-196 - i * 9}`,
            y: `0 ${-300 + i * 15}, 0.5 ${-322 + i * 13}, 1 ${-286 + i * 11}`,
            alpha: '0 0, 0.12 1, 0.88 1, 1 0',
          },
          from,
          0.7 + i * 0.1,
        ),
      ),
    ),
  /** The fountain. */
  1130: () =>
    join(
      {
        pieces: {
          ripple: { picture: own('ripple'), at: [0, -53], alpha: 0.6 },
          jets: { picture: own('jets'), at: [0, -80], anchor: [0.5, 0.5] },
        },
        moves: {
          ripple: {
            scale: rounds(3, '0 .3, 1 1.5'),
            alpha: rounds(3, '0 .9, 1 0'),
          },
          jets: { scaleY: sway(1, 1.07, 12), scaleX: sway(1, 0.97, 9), alpha: sway(1, 0.8, 8) },
        },
      },
      floating('stone', 'stone', 0, -144, 8),
      shine('light', [0, -144], '#7fe6ff', 1.2, 0.4, 2),
    ),
  /** Cave: two glowing eyes, mist and a bat. */
  1140: () =>
    join(
      shine('left', [-48, -100], '#7af0b0', 0.55, 0.2, 2),
      shine('right', [48, -100], '#7af0b0', 0.55, 0.2, 2),
      rising('breath', own('puff'), 3, [0, -18], 26, { colour: '#9a7ac8', scale: 1.2, alpha: 0.5 }),
      circling('bat0', 0, -176, 84, 0),
    ),
  1160: () =>
    join(flicker('fire0', -86, -44), flicker('fire1', 86, -44), shine('sun', [0, -116], '#ffe08a', 1, 0.3, 2)),
  /** Temple: two fires, two bats and the glowing window. */
  1170: () =>
    join(
      shine('rose', [0, -132], '#ff6a4a', 0.95, 0.3, 2),
      rising('fire0', 'spark', 2, [-58, -38], 22, { colour: '#ff7a3a', scale: 0.5, alpha: 1 }),
      flicker('add0', -58, -44, '#ff7a4a', 0.6),
      flicker('add1', 58, -44, '#ff7a4a', 0.6),
      circling('bat0', 10, -236, 96, 0),
      circling('bat1', -10, -206, 110, 0.4),
    ),
} satisfies Record<LivingFunction, () => Part>;
