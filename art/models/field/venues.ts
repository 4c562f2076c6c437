import { Color } from 'three';
import type { Venue } from '#formats/battlefields';
import type { Colour } from '../../draw/colour';
import { bake } from '../mesh/bake';
import type { MeshBuilder, Paint } from '../mesh/MeshBuilder';
import { type Point, parseRows, plate, stack, vec3 } from '../mesh/piece';
import type { FieldTheme, LampGlow } from './biomes';
import { FieldBuilder } from './FieldBuilder';
import { CIRCLE_LENGTH, stoneCircle } from './ground';

// Battlefields of single game modes. They share the landscapes' stone circle, but have no vegetation.

export interface VenueLook extends FieldTheme {
  /** Flames of the braziers. */
  lamps: LampGlow;
  build(field: FieldBuilder<FieldTheme>): void;
}

const HARD = { crease: 25 };
const PLAIN = { crease: 25, ink: 0 };
const FLAT: Point = [-90, 0, 0];
const GOLD = '#e0b458';
/** Positions of the two flames beside the circle. */
const FIRES: Point[] = [
  [-3.4, 1.2, -1.6],
  [3.45, 1.2, -1.9],
];

/** Outline of a pointed arch. Its origin is the middle of the base. */
const arch = (half: number, height: number): number[][] => [
  [-half, 0],
  [half, 0],
  [half, height - half * 1.2],
  [half * 0.6, height - half * 0.4],
  [0, height],
  [-half * 0.6, height - half * 0.4],
  [-half, height - half * 1.2],
];

const box = (half: number, height: number, halfDepth: number) =>
  plate(`${-half} 0, ${half} 0, ${half} ${height}, ${-half} ${height}`, halfDepth, 0.08);

/** Adds a horizontal plane that reaches beyond the camera's view. */
function sheet(field: FieldBuilder<FieldTheme>, y: number, paint: Paint): void {
  field.add(plate('-30 -14, 30 -14, 30 34, -30 34', 0.01, 0), paint, { turn: FLAT, at: [0, y, 0] }, { ink: 0 });
}

function light(field: FieldBuilder<FieldTheme>, [x, y, z]: Point, colour: Colour, reach: number): void {
  field.mesh.lamps.push({ at: vec3(x, y, z), colour: new Color(colour).multiplyScalar(2.4), reach });
}

function brazier(field: FieldBuilder<FieldTheme>, [x, y, z]: Point, flame: Colour): void {
  const at: Point = [x, 0, z];
  field.add(stack('-.1 .26, .1 .2, .16 .08, .7 .08, .82 .3, .95 .34, .9 .2', 7), { colour: '#4a3a4c' }, { at }, HARD);
  field.add(stack('.88 .14, 1.08 .24, 1.6 0', 6), { colour: ['#fff0dc', flame], glow: 0.9 }, { at }, { ink: 0 });
  light(field, [x, y, z], flame, 2.6);
}

/**
 * Adds one row of blocks behind the circle. A positive `curve` bends its ends away from the camera, a negative one
 * towards it.
 */
function course(
  field: FieldBuilder<FieldTheme>,
  at: { y: number; z: number },
  count: number,
  curve: number,
  block: Block,
): void {
  for (let x = -count / 2; x <= count / 2; x++) {
    const place: Point = [x, at.y, at.z - curve * x * x];
    const turn: Point = [0, (Math.atan(2 * curve * x) * 180) / Math.PI, 0];
    const stone = box(0.53 + Math.abs(curve * x), block.height, block.halfDepth);
    field.add(stone, { colour: field.pick(block.colours) }, { at: place, turn }, PLAIN);
  }
}
interface Block {
  height: number;
  halfDepth: number;
  colours: readonly Colour[];
}

/** Courses of masonry behind the circle. */
function wall(
  field: FieldBuilder<FieldTheme>,
  z: number,
  bricks: number,
  curve: number,
  colours: readonly Colour[],
  courses = 12,
): void {
  for (let i = 0; i < courses; i++)
    course(field, { y: i * 0.55 - 0.1, z }, bricks - (i % 2), curve, { height: 0.54, halfDepth: 0.3, colours });
}

// --- The towers ----------------------------------------------------------------------------------

function cloud(field: FieldBuilder<FieldTheme>, x: number, z: number): void {
  for (let i = -1; i <= 1; i++) {
    const at: Point = [x + i * 0.7, -2.6, z + field.random(-0.4, 0.4)];
    const puff = stack('-.2 .5, .1 .72, .42 .56, .62 .2, .65 0', 9, 2, field.random());
    const paint = { colour: field.pick(['#f4e4ff', '#ffe4ec', '#d8d0fc']), glow: 0.6 };
    field.add(puff, paint, { at, size: field.random(0.9, 1.5) * (i ? 0.8 : 1.1) }, { crease: 70, ink: 0 });
  }
}

/** A terrace with battlements above the clouds, before the door to the next floor. */
function tower(field: FieldBuilder<FieldTheme>): void {
  sheet(field, -2.7, { colour: '#7c74d0', glow: 0.7 });
  for (let i = 0; i < 46; i++) cloud(field, field.random(-10, 10), field.random(-20, 7));
  const terrace = stack('-2.6 3.9, -.9 4.6, -.6 5.25, -.04 5.25, -.03 0', 28);
  field.add(terrace, { colour: '#6c6898' }, { size: [1, 1, CIRCLE_LENGTH] }, PLAIN);
  // Battlements at the sides: in front they would hide fighters.
  for (const side of [-1, 1])
    for (let angle = 75; angle <= 150; angle += 15) {
      const radians = (angle * Math.PI) / 180;
      const at: Point = [side * Math.sin(radians) * 5, -0.05, Math.cos(radians) * 5 * CIRCLE_LENGTH];
      const stone = box(0.6, angle % 30 ? 0.32 : 0.66, 0.2);
      field.add(stone, { colour: field.pick(field.biome.stones) }, { at, turn: [0, side * angle, 0] }, HARD);
    }
  field.add(stack('-2.7 2.9, 6.5 2.9', 14), { colour: '#6c6898' }, { at: [0, 0, -9.2] }, PLAIN);
  wall(field, -6.3, 5, 0.17, field.biome.stones);
  field.add(box(2.3, 0.5, 0.9), { colour: '#8884b0' }, { at: [0, -0.5, -5.6] }, HARD);
  field.add(plate(arch(0.95, 2.3), 0.12, 0.1), { colour: GOLD }, { at: [0, 0, -5.95] }, HARD);
  field.add(
    plate(arch(0.75, 2.05), 0.03, 0.4),
    { colour: ['#e4f8ff', '#58b0ff'], glow: 0.9 },
    { at: [0, 0, -5.8] },
    PLAIN,
  );
  light(field, [0, 0.9, -5], '#58b0ff', 3);
  for (const side of [-1, 1]) {
    const banner = plate('-.3 .7, .3 .7, .3 -.5, 0 -.8, -.3 -.5', 0.02, 0.1);
    field.add(banner, { colour: ['#6a3fb0', GOLD] }, { at: [side * 1.6, 1.6, -6.25], turn: [0, side * 25, 0] }, HARD);
  }
}

// --- The blood temple ----------------------------------------------------------------------------

const BLOOD: [Colour, Colour] = ['#ffb0a0', '#f0304c'];

/** A tiled hall with columns; a carpet leads to the altar under the windows. */
function temple(field: FieldBuilder<FieldTheme>): void {
  sheet(field, -0.09, { colour: '#2c1424' });
  for (let x = -7; x <= 7; x++)
    for (let z = -8; z <= 11; z++) {
      const tile = plate('-.48 -.48, .48 -.48, .48 .48, -.48 .48', 0.02, 0.06);
      field.add(tile, { colour: (x + z) % 2 ? '#54344c' : '#68405c' }, { turn: FLAT, at: [x, -0.06, z] }, PLAIN);
    }
  for (const z of [-6.8, 7.4]) {
    const carpet = plate('-.9 -2.6, .9 -2.6, .9 2.6, -.9 2.6', 0.01, 0.1);
    field.add(carpet, { colour: ['#a81c38', GOLD] }, { turn: FLAT, at: [0, -0.025, z] }, PLAIN);
  }
  wall(field, -8.4, 16, 0, ['#5c3450', '#68405c', '#502c48']);
  for (const x of [-4.2, -2.1, 2.1, 4.2]) {
    field.add(plate(arch(0.56, 2.2), 0.06, 0.1), { colour: '#2c1424' }, { at: [x, 0.5, -8.05] }, HARD);
    field.add(plate(arch(0.42, 1.95), 0.02, 0.5), { colour: BLOOD, glow: 0.85 }, { at: [x, 0.6, -7.96] }, PLAIN);
  }
  for (const side of [-1, 1])
    for (const [x, z] of parseRows('3.15 -6.6, 3.9 -3.8, 4.5 -.2, 4.3 3.4')) {
      const column = stack('-.1 .56, .25 .56, .3 .42, .45 .36, 2.6 .32, 2.7 .48, 2.95 .5, 2.96 0', 8);
      const colour = ['#54344c', '#54344c', GOLD, '#9c7c90', GOLD, '#54344c'];
      field.add(column, { colour }, { at: [side * x, 0, z] }, HARD);
    }
  const at: Point = [0, 0, -6.9];
  field.add(stack('-.1 1.25, .18 1.25, .19 .9, .4 .9, .41 .45, .8 .6, .81 0', 8), { colour: '#8c6c80' }, { at }, HARD);
  field.add(stack('.95 0, 1.55 .4, 2.4 0', 5), { colour: ['#d01838', '#ff7080'], glow: 0.85 }, { at }, HARD);
  light(field, [0, 1.4, -6], BLOOD[1], 3.6);
}

// --- The world boss ------------------------------------------------------------------------------

const BASALT = ['#4d4062', '#403454', '#5a4a6c'];

/** An island of basalt in a lake of lava, under the crater's crags. */
function crater(field: FieldBuilder<FieldTheme>): void {
  sheet(field, -0.45, { colour: '#ff6a22', glow: 0.9 });
  field.add(
    stack('-.5 4.2, -.04 4.1, -.03 0', 24),
    { colour: '#f0501c', glow: 0.7 },
    { size: [1, 1, CIRCLE_LENGTH] },
    PLAIN,
  );
  for (let row = -13; row <= 13; row++)
    for (let column = -8; column <= 8; column++) {
      const x = column + (row % 2 ? 0.5 : 0);
      const z = row * 0.87;
      const beyond = field.distance(x, z) - 4;
      if (beyond < 0) continue;
      const isShore = beyond < 1;
      if (isShore || field.noise(x, z) > 0.15) {
        const top = isShore ? field.random(-0.08, 0.06) : field.random(-0.38, -0.15);
        const prism = stack(`-.6 .56, ${top - 0.05} .55, ${top} .48, ${top + 0.01} 0`, 6);
        field.add(prism, { colour: field.pick(BASALT) }, { at: [x, 0, z], size: [isShore ? 1.1 : 0.9, 1, 1] }, HARD);
      } else {
        const glint = stack(`-.45 ${field.random(0.12, 0.36)}, -.42 0`, 6, 2, field.random());
        field.add(glint, { colour: '#ffd860', glow: 1 }, { at: [x + field.random(-0.3, 0.3), 0, z] }, { ink: 0 });
      }
    }
  const crags =
    '-4.1 -3.2 .8, 4.2 -3.6 .9, -4.7 .4 .7, 4.7 .9 .6, -2.9 -7.2 1.2, 3 -7.6 1.3, -5.6 -7 1.6, 5.8 -8 1.7,' +
    '-1.3 -10 1.8, 1.6 -10.6 2.1, -4.4 -11 2.2, 4.8 -11.6 2.2';
  for (const [x, z, size] of parseRows(crags)) {
    const crag = stack('-.5 .75, 0 .66, .9 .5, 1.7 .24, 2.4 0', 5, 2, field.random());
    const turn: Point = [0, field.random(0, 360), field.random(-8, 8)];
    field.add(crag, { colour: ['#c04428', ...BASALT] }, { at: [x, -0.2, z], turn, size }, { crease: 20 });
    light(field, [x * 0.85, 0.1, z + size], '#ff6a22', 2.2);
  }
}

// --- The mines -----------------------------------------------------------------------------------

const ROCK = ['#6a5488', '#5a4678', '#786094'];
const TIMBER = { colour: '#b8783c' };
const LANTERN = '#ffb040';

function crystals(field: FieldBuilder<FieldTheme>, x: number, z: number, size: number, colour: Colour): void {
  for (const lean of [-1, 0, 1]) {
    const shard = stack('-.2 .16, .8 .22, 1.25 0', 5, 2, field.random());
    const place = { at: [x - lean * 0.22 * size, 0, z] as Point, turn: [0, 0, lean * 26] as Point };
    field.add(shard, { colour: [colour, '#f0e4ff'], glow: 0.6 }, { ...place, size: size * (lean ? 0.7 : 1) }, HARD);
  }
  light(field, [x, 0.6, z + 0.5], colour, 2);
}

/** A cave with crystals; rails lead into a timbered shaft. */
function cavern(field: FieldBuilder<FieldTheme>): void {
  sheet(field, -0.06, { colour: '#6c5080' });
  const boulder = (x: number, z: number, size: number): void => {
    const rock = stack('-.3 .8, .5 .85, 1.2 .6, 1.7 .25, 1.8 0', 6, 2, field.random());
    field.add(rock, { colour: field.pick(ROCK) }, { at: [x, 0, z], turn: [0, field.random(0, 360), 0], size }, HARD);
  };
  for (const side of [-1, 1]) {
    for (const [x, z, size] of parseRows(
      '2.3 -8.2 1.6, 4.2 -7.4 1.9, 5.2 -5 1.5, 5.3 -2.4 1.1, 5.2 .6 .8, 4.2 -10.6 3.2',
    ))
      boulder(side * x, z, size);
    for (const [x, z, size] of parseRows('2.5 -6 1.3, 3.7 -4 1, 2.7 6.4 .7, 4 2.2 .8'))
      crystals(field, side * x, z, size, side * z > 0 ? '#62d8f2' : '#b070ff');
    field.add(box(0.14, 2, 0.14), TIMBER, { at: [side * 0.95, 0, -7.2] }, HARD);
    for (const z of [-6.2, 6.6, 9.6])
      field.add(box(0.04, 0.1, 2), { colour: '#c4c8e0' }, { at: [side * 0.4, -0.04, z] }, PLAIN);
    for (let z = 4.8; z < 11.4; z += 0.5)
      field.add(box(0.6, 0.06, 0.1), { colour: '#6a4428' }, { at: [0, -0.05, side * z] }, PLAIN);
  }
  boulder(0, -11.2, 3.8);
  field.add(box(1.25, 0.3, 0.18), TIMBER, { at: [0, 1.9, -7.2] }, HARD);
  field.add(box(0.95, 1.95, 0.05), { colour: '#24142c', glow: 0.9 }, { at: [0, 0, -7.4] }, PLAIN);
  light(field, [0, 1.2, -6.4], LANTERN, 2.4);
}

// --- The arenas ----------------------------------------------------------------------------------

const SANDSTONE = ['#d8ac80', '#cca074', '#e2b88c', '#c09468'];
const CLOTHES = ['#e2503a', '#3c7fd6', '#f0b12c', '#8a4be0', '#4aa83a', '#e8e0f0'];
const SKINS = ['#f0c8a0', '#d9a184', '#a87858'];
/** Curve of the stands, which bend around the circle: see `course`. */
const BOWL = -0.05;

function spectator(field: FieldBuilder<FieldTheme>, at: Point): void {
  const body = stack('0 .2, .3 .2, .46 .07, .47 0', 6);
  const head = stack('.42 .06, .5 .15, .64 .15, .74 .06, .75 0', 6);
  field.add(body, { colour: field.pick(CLOTHES) }, { at }, { ink: 0 });
  field.add(head, { colour: field.pick(SKINS) }, { at }, { ink: 0 });
}

/** Weapons that earlier fighters left in the sand: x, z, and the turn and tilt in degrees. */
const SWORDS = parseRows('-2.7 5.2 20 20, 1.5 6.3 -50 -24');
const SHIELDS = parseRows('-2.1 6 100 7, 2.9 5.2 40 -6');

function relics(field: FieldBuilder<FieldTheme>): void {
  for (const [x, z, yaw, tilt] of SWORDS) {
    const place = { at: [x, 0, z] as Point, turn: [0, yaw, tilt] as Point, size: 1.3 };
    field.add(stack('-.1 .07 .02, .72 .09 .025, .74 .03', 4), { colour: '#dfe4f0' }, place, HARD);
    field.add(
      stack('.72 .26 .05, .8 .26 .05, .81 .05, 1.06 .05, 1.08 .09, 1.16 .06', 5),
      { colour: GOLD },
      place,
      HARD,
    );
  }
  for (const [i, [x, z, yaw, tilt]] of SHIELDS.entries()) {
    const place = { at: [x, 0, z] as Point, turn: [tilt, yaw, 0] as Point };
    field.add(stack('-.04 .5, .06 .52, .09 .46', 9), { colour: GOLD }, place, HARD);
    field.add(stack('.08 .44, .17 .3, .2 .12, .27 .08', 9), { colour: i % 2 ? '#3c5fc0' : '#c03a3a' }, place, HARD);
  }
}

/** Lines that a rake has drawn around the circle. */
function rakedSand(field: FieldBuilder<FieldTheme>): void {
  for (let radius = 5; radius < 9; radius += 0.55)
    for (let angle = 4; angle < 180; angle += 8) {
      const [x, z] = [Math.cos((angle * Math.PI) / 180), Math.sin((angle * Math.PI) / 180)];
      const line = plate('-.5 -.05, .5 -.05, .5 .05, -.5 .05', 0.005, 0);
      const at: Point = [x * radius, -0.04, z * radius * CIRCLE_LENGTH];
      field.add(line, { colour: '#ddb885' }, { at, turn: [-90, angle - 90, 0], size: radius / 7 }, { ink: 0 });
    }
}

/** Sand before the gate of a stadium whose stands are full. */
function arena(field: FieldBuilder<FieldTheme>): void {
  sheet(field, -0.06, { colour: '#e6c48e' });
  rakedSand(field);
  relics(field);
  wall(field, -6.5, 14, BOWL, SANDSTONE, 4);
  course(field, { y: 2.1, z: -6.45 }, 14, BOWL, { height: 0.16, halfDepth: 0.4, colours: ['#f0d0a0'] });
  for (let tier = 0; tier < 6; tier++) {
    const y = 1.5 + tier * 0.55;
    const z = -7.2 - tier * 0.8;
    course(field, { y, z }, 14, BOWL, { height: 0.5, halfDepth: 0.42, colours: ['#a8746c', '#9c6864'] });
    for (let x = -6.2 + (tier % 2) * 0.3; x < 6.4; x += 0.62)
      if (field.random() < 0.86)
        spectator(field, [x + field.random(-0.08, 0.08), y + 0.5, z - BOWL * x * x + field.random(-0.1, 0.1)]);
  }
  field.add(plate(arch(1.05, 2), 0.14, 0.1), { colour: GOLD }, { at: [0, 0, -6.2] }, HARD);
  field.add(plate(arch(0.85, 1.75), 0.03, 0), { colour: '#3c2438' }, { at: [0, 0, -6.02] }, PLAIN);
  for (const x of [-0.5, -0.17, 0.17, 0.5])
    field.add(box(0.035, 1.3, 0.03), { colour: '#a89cb8' }, { at: [x, 0, -5.96] }, PLAIN);
  for (const [i, x] of [-3.9, -2.2, 2.2, 3.9].entries()) {
    const at: Point = [x, 1.35, -6.12 - BOWL * x * x];
    const turn: Point = [0, (Math.atan(2 * BOWL * x) * 180) / Math.PI, 0];
    const banner = plate('-.36 .75, .36 .75, .36 -.6, 0 -.95, -.36 -.6', 0.02, 0.1);
    field.add(banner, { colour: [i % 2 ? '#3c5fc0' : '#c03a3a', GOLD] }, { at, turn }, HARD);
  }
}

export const VENUE_LOOKS: Record<Venue, VenueLook> = {
  tower: {
    fog: '#c8b8f4',
    stones: ['#b0acd4', '#a09cc8', '#bcb8dc', '#9894c0'],
    inlay: ['#5c60b8', '#f0dca0'],
    lamps: { places: FIRES, colour: '#58b0ff' },
    build: tower,
  },
  temple: {
    fog: '#501830',
    stones: ['#9c7c90', '#8c6c84', '#a88898', '#846078'],
    inlay: ['#a81c38', GOLD],
    lamps: { places: FIRES, colour: BLOOD[1] },
    build: temple,
  },
  crater: {
    fog: '#a03c30',
    stones: ['#74648c', '#685880', '#807094', '#605074'],
    inlay: ['#403454', '#ff8a32'],
    lamps: { places: FIRES, colour: '#ff7a30' },
    build: crater,
  },
  cavern: {
    fog: '#3c2860',
    stones: ['#a088b0', '#9078a4', '#ac94b8', '#88709c'],
    inlay: ['#5a4678', '#62d8f2'],
    lamps: { places: FIRES, colour: LANTERN },
    build: cavern,
  },
  arena: {
    fog: '#ffdcae',
    stones: ['#d8c0a4', '#ccb498', '#e0ccb0', '#c4a88c'],
    inlay: ['#c0503c', '#f0dca0'],
    lamps: { places: FIRES, colour: '#ff9a3c' },
    build: arena,
  },
};

export function venueMesh(look: VenueLook): MeshBuilder {
  const field = new FieldBuilder<FieldTheme>(look);
  stoneCircle(field);
  look.build(field);
  for (const place of look.lamps.places) brazier(field, place, look.lamps.colour);
  return bake(field.mesh, { strength: 0.8, reach: 0.9, tone: '#4a4478' });
}
