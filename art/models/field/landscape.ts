import { bake } from '../mesh/bake';
import type { MeshBuilder } from '../mesh/MeshBuilder';
import { parseRows } from '../mesh/piece';
import type { Biome } from './biomes';
import { FieldBuilder } from './FieldBuilder';
import { gate, mountains } from './gate';
import { flowers, tufts } from './grass';
import { stoneCircle, terrain } from './ground';
import { haystack, lake, reeds, tents, trilithons, windmill } from './landmarks';
import { bush, lamp, menhir, pine, rock } from './props';

/** Where the lamp posts stand: x and z. */
export const LAMP_POSTS = parseRows('-3.1 -4.7, 3.3 -5.7');
/** x, z, height and tilt in degrees. */
const RING_PLACES = parseRows(
  '-3.75 -3.2 2.1 5, 3.7 -3.5 2.4 -4, -4.3 -.4 1.7 -7, 4.25 -.6 1.5 8, -2.4 -5.9 2 3, 2.3 -6 2.2 -3',
);
/** x, z and size. */
const ROCKS = parseRows('-3.4 1.9 .75, 3.55 2.3 .9, -3.1 4.9 .8, 3.2 5.4 .9, -4.6 -2 1, 4.7 -2.4 .8');
const PINES = parseRows(
  '-5.7 -5.4 1.2, 5.9 -5.8 1.3, -6.6 -8.5 1.5, 6.8 -9 1.6, -4.4 -10.5 1.4, 4.9 -11.5 1.5, -8 -12 1.9, 8.4 -13 2,' +
    '-5.6 -15 1.9, 6.2 -16 2',
);
/** x, z, size, and 1 for the biome's main bloom. */
const BUSHES = parseRows(
  '-3.5 3.2 .9 1, 3.6 3.6 .9 1, -3.9 .8 1 1, 3.9 .9 1 0, -4.6 -4.4 1.2 1, 4.7 -4.6 1.2 1, -3.3 -5.1 .9 0,' +
    '3.4 -5.2 .9 1, -1.9 5.9 .9 1, 2.2 6 .8 0, -5.4 -7 1.4 1, 5.2 -7.4 1.4 1, -2.6 -8.2 1.1 1, 2.9 -8.8 1.2 1',
);

const RINGS: Record<Biome['ring'], (field: FieldBuilder, index: number, place: number[]) => void> = {
  menhirs: menhir,
  haystacks: (field, _, [x, z, height]) => haystack(field, x, z, height * 0.55),
  trees: (field, _, [x, z, height]) => pine(field, x * 1.06, z, height * 0.5),
  reeds: (field, _, [x, z]) => reeds(field, x, z),
};
const LANDMARKS: Record<Biome['landmark'], (field: FieldBuilder) => void> = { gate, windmill, trilithons, tents, lake };

/** Mesh of a battlefield: a circle of flagstones in a landscape. The camera looks along -z. */
export function landscapeMesh(biome: Biome): MeshBuilder {
  const field = new FieldBuilder(biome);
  const dry = (places: number[][]) => places.filter(([x, z]) => field.isDry(x, z));
  terrain(field);
  stoneCircle(field);
  for (const [index, place] of RING_PLACES.entries()) RINGS[biome.ring](field, index, place);
  for (const [x, z, size] of ROCKS) rock(field, x, z, size);
  for (const [x, z, size, isMain] of dry(BUSHES)) bush(field, x, z, size, biome.blooms[isMain ? 0 : 1]);
  for (const [x, z, size] of dry(PINES)) pine(field, x, z, size);
  for (const [x, z] of LAMP_POSTS) lamp(field, x, z);
  LANDMARKS[biome.landmark](field);
  mountains(field);
  tufts(field);
  flowers(field);
  return bake(field.mesh, { strength: 0.8, reach: 0.9, tone: '#4a4478' });
}
