import { type Point, plate, stack, tube } from '../mesh/piece';
import type { FieldBuilder } from './FieldBuilder';

// Scenery around and behind the stone circle, for all biomes but the moor.

const WOOD = '#7a5238';
const HARD = { crease: 25 };

const onGround = (field: FieldBuilder, x: number, z: number, up = 0): Point => [x, field.height(x, z) + up, z];

export function haystack(field: FieldBuilder, x: number, z: number, size: number): void {
  const hay = stack('-.1 .62, .35 .66, .4 .58, .8 .46, 1.15 .1', 9, 2, field.random());
  const at = onGround(field, x, z);
  field.add(hay, { colour: ['#d8a83c', '#a8742c', '#f0c858', '#f8dc7c'] }, { at, size });
  field.add(stack('1 .03, 1.45 .025', 5), { colour: WOOD }, { at, size });
}

export function reeds(field: FieldBuilder, x: number, z: number): void {
  for (let i = 0; i < 7; i++) {
    const at = onGround(field, x + field.random(-0.45, 0.45), z + field.random(-0.4, 0.4));
    const turn: Point = [field.random(-8, 8), 0, field.random(-12, 12)];
    const stalk = stack('-.3 .03, .9 .02, .92 .06, 1.2 .06, 1.24 .01', 5);
    const colour = ['#6cb468', '#8a5a38', '#8a5a38', '#8a5a38'];
    field.add(stalk, { colour }, { at, turn, size: field.random(0.8, 1.3) }, { ink: 0.8 });
  }
}

export function windmill(field: FieldBuilder): void {
  const at = onGround(field, 0, -7.4);
  field.add(stack('-.4 1, 1.9 .68', 8, 2), { colour: '#f4e8d0' }, { at }, HARD);
  field.add(stack('1.88 .86, 2.8 0', 8), { colour: '#c8503a' }, { at }, HARD);
  const door = plate('-.22 0, .22 0, .22 .5, 0 .68, -.22 .5', 0.04, 0.1);
  field.add(door, { colour: WOOD }, { at: onGround(field, 0, -7.4 + 0.94), turn: [-8, 0, 0] }, HARD);
  for (const angle of [35, 125, 215, 305]) {
    const hub = { at: [0, at[1] + 1.75, -6.4] as Point, turn: [0, 0, angle] as Point };
    field.add(plate('-.04 0, .04 0, .04 1.6, -.04 1.6', 0.04, 0), { colour: WOOD }, hub, HARD);
    field.add(plate('.04 .35, .42 .4, .46 1.55, .04 1.55', 0.015, 0.1), { colour: '#fffaf0' }, hub, HARD);
  }
}

/** Pairs of standing stones with a third across them; a crystal glows in the middle one. */
export function trilithons(field: FieldBuilder): void {
  for (const [x, z] of [
    [0, -7],
    [-3.2, -8],
    [3.2, -8],
  ]) {
    const paint = { colour: field.pick(field.biome.stones) };
    for (const side of [-0.85, 0.85])
      field.add(stack('-.5 .4 .3, 1.9 .32 .26', 6, 4), paint, { at: [x + side, field.height(x, z), z] }, HARD);
    const lintel = plate('-1.35 0, 1.35 0, 1.28 .45, -1.3 .48', 0.3, 0.12);
    field.add(lintel, paint, { at: onGround(field, x, z, 1.85) }, HARD);
  }
  const crystal = stack('.3 0, .85 .3, 1.55 0', 5);
  field.add(crystal, { colour: ['#4fd0e0', '#b8fff8'], glow: 0.85 }, { at: onGround(field, 0, -7) }, HARD);
}

/** A camp around a fire. */
export function tents(field: FieldBuilder): void {
  for (const [x, z, colour] of [
    [-1.5, -7, '#c8503a'],
    [1.6, -7.3, '#e0a03a'],
    [0, -9.4, '#8a2f2c'],
  ] as const) {
    const at = onGround(field, x, z);
    field.add(stack('-.2 1.1, .5 1, .56 1.12, 1.8 0', 8), { colour: ['#f0e0c0', colour, colour] }, { at }, HARD);
    field.add(stack('1.7 .03, 2.3 .02', 5), { colour: WOOD }, { at });
    const door = plate('-.3 0, .3 0, 0 .62', 0.02, 0);
    field.add(door, { colour: '#3c2028' }, { at: [x, at[1], z + 1.1] }, { ink: 0 });
  }
  const at = onGround(field, 0, -5.9);
  field.add(stack('-.1 .4, .1 .34, .12 0', 7), { colour: '#5c4848' }, { at }, HARD);
  field.add(stack('.05 .14, .25 .24, .75 0', 6), { colour: ['#ffd860', '#ff7a30'], glow: 0.9 }, { at }, { ink: 0 });
}

/** The water's level. `FieldBuilder.height` lowers the ground of the lake below it. */
const WATER = -0.2;

/** Water all around the circle, a jetty and a sailing boat. */
export function lake(field: FieldBuilder): void {
  const flat = { turn: [-90, 0, 0] as Point };
  const water = plate('-30 -12, 30 -12, 30 34, -30 34', 0.01, 0);
  field.add(water, { colour: '#48b4dc', glow: 0.45 }, { ...flat, at: [0, WATER, 0] }, { ink: 0 });
  for (let i = 0; i < 70; i++) {
    const at: Point = [field.random(-7, 7), WATER + 0.03, field.random(-13, 8)];
    const ripple = plate('-.3 0, 0 -.035, .3 0, 0 .035', 0.005, 0);
    field.add(ripple, { colour: '#e4fbff', glow: 0.6 }, { ...flat, at, size: field.random(0.6, 1.5) }, { ink: 0 });
  }
  for (let i = 0; i < 9; i++) {
    const plank = plate('-.6 -.15, .6 -.15, .6 .15, -.6 .15', 0.04, 0.1);
    field.add(plank, { colour: field.pick(['#b98a5c', '#a87c50']) }, { ...flat, at: [0, 0.05, -5.2 - i * 0.35] }, HARD);
  }
  for (const x of [-0.62, 0.62])
    for (const z of [-6.2, -8]) field.add(stack('-.4 .08, .45 .08, .48 0', 6), { colour: WOOD }, { at: [x, 0, z] });
  const at: Point = [2, WATER, -7.8];
  field.add(tube('-1.1 .3 0, -.6 .1 0, .6 .1 0, 1.1 .3 0', '.05, .34, .34, .05', 6), { colour: WOOD }, { at }, HARD);
  field.add(stack('0 .04, 2.1 .03', 5), { colour: WOOD }, { at });
  field.add(plate('.06 .6, .95 .65, .06 2', 0.015, 0.1), { colour: '#fff6e4' }, { at }, HARD);
}
