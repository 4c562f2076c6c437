import type { MoodExtras, ParticleSystem } from '#formats/show';
import { BIOMES, type Biome, type FieldTheme, type LampGlow } from './field/biomes';
import { LAMP_POSTS, landscapeMesh } from './field/landscape';
import { lampPosition } from './field/props';
import { type VenueLook, venueMesh } from './field/venues';
import type { Model, SceneNode } from './gltf/write';
import { type Point, parseRows } from './mesh/piece';

/**
 * Scenes contain marker nodes, which the game looks up by name to place fighters and effects. The player's side stands
 * at -z and faces +z, with the camera behind it. Rotations are in degrees.
 */
const MINE: Point = [0, 0, 0];
const THEIRS: Point = [0, 180, 0];
/** Height of the flagstones, and the models' scale: a little smaller than on the hero's own screen. */
const FLOOR = 0.05;
const SIZE = 0.94;

/** Slots as x and z: the player's six, front row first, then the totem's. The enemy's are mirrored. */
const SLOTS = parseRows('1.15 -1.5, -.2 -1.3, -1.55 -1.5, .6 -3.5, -.75 -3.35, -2.1 -3.5');
const TOTEM = [2.3, -2.9];

/** Scale of the enemies that are larger than usual: layout, then slot, then scale. */
const BOSSES: Record<number, Record<number, number>> = {
  2: { 2: 1.5 },
  3: { 5: 1.7 },
  4: { 1: 1.25, 2: 1.25, 3: 1.25 },
  5: { 2: 1.9 },
};

const place = (name: string, [x, z]: number[], mine: boolean, size = 1): SceneNode => ({
  name,
  at: mine ? [x, FLOOR, z] : [-x, FLOOR, -z],
  turn: mine ? MINE : THEIRS,
  size: SIZE * size,
});

const slots = (): SceneNode[] => [
  ...SLOTS.map((slot, i) => place(`hero_1_${i + 1}`, slot, true)),
  ...SLOTS.map((slot, i) => place(`hero_2_${i + 1}`, slot, false)),
  place('effect_monster2', TOTEM, true),
  place('effect_monster1', TOTEM, false),
  place('dilaohero_1_1', [0, -2.2], true, 1.1),
  ...Object.entries(BOSSES).flatMap(([layout, sizes]) =>
    SLOTS.map((slot, i) => place(`type${layout}_${i + 1}`, slot, false, sizes[i + 1])),
  ),
];

const spot = (name: string, x: number, z: number, children?: SceneNode[]): SceneNode => ({
  name,
  at: [x, FLOOR, z],
  children,
});
/** Marker nodes for effects: the centre of the field and of each side, and the slots that area attacks hit. */
const middles = (): SceneNode[] => [
  spot('effect_mid', 0, 0),
  spot('effect_act', 0, 2.4),
  spot('effect_def', 0, -2.4),
  spot(
    'effect_act_aoe',
    0,
    0,
    SLOTS.map(([x, z], i) => spot(`aoe_1_${i + 1}`, x, z)),
  ),
  spot(
    'effect_def_aoe',
    0,
    0,
    SLOTS.map(([x, z], i) => spot(`aoe_2_${i + 1}`, -x, -z)),
  ),
];

const POST_LAMPS: LampGlow = { places: LAMP_POSTS.map(([x, z]) => lampPosition(x, z)), colour: '#ffb84d' };

/** Ambient particles: light shafts, dust and the glow of the lamps. */
const air = ({ lamps = POST_LAMPS }: FieldTheme): ParticleSystem => ({
  duration: 12,
  lifetime: 30,
  loop: true,
  layers: [
    ...lamps.places.map(at => ({
      shape: 'glow' as const,
      at,
      colour: lamps.colour,
      size: 0.86,
      alpha: 0.75,
    })),
    {
      shape: 'beam',
      count: 5,
      colour: '#ffdb99',
      at: [-0.4, 3.6, -4.5],
      box: [8.4, 0, 6],
      face: { across: [1, 0, 0], along: [0.53, -0.84, -0.08] },
      size: 0.9,
      long: 8.5,
      alpha: 0.17,
    },
    {
      shape: 'glow',
      count: 46,
      colour: '#ffdb99',
      stream: true,
      at: [0, 0.2, -0.6],
      box: [8, 0, 13],
      rise: 3.2,
      size: 0.075,
      alpha: [
        [0, 0],
        [0.5, 0.9],
        [1, 0],
      ],
    },
  ],
});

const moodOf = ({ fog }: FieldTheme): MoodExtras => ({
  fog: [fog, 28.8, 48.8, 0.8],
  corners: 0.75,
  ink: 0.006,
  ground: FLOOR,
});

/** A battle scene without its ground mesh: camera, marker nodes and ambient particles. */
export const battleMarkers = (site: FieldTheme = BIOMES.moor): Model => ({
  extras: moodOf(site),
  nodes: [
    { name: 'Camera', at: [0, 16.36, -22.88], turn: [-33.53, 180, 0], fieldOfView: 26.5 },
    ...slots(),
    ...middles(),
    { name: 'air', turn: THEIRS, extras: { particles: air(site) } },
  ],
});

/** Battle scene in a landscape. */
export const battle = (biome: Biome): Model => ({
  mesh: landscapeMesh(biome),
  body: { name: 'bj', turn: THEIRS },
  ...battleMarkers(biome),
});

/** Battle scene of a single game mode. */
export const venue = (look: VenueLook): Model => ({
  mesh: venueMesh(look),
  body: { name: 'bj', turn: THEIRS },
  ...battleMarkers(look),
});

const onFloor = (name: string, [x, z]: number[], more: Partial<SceneNode> = {}): SceneNode => ({
  name,
  at: [x, 0, z],
  ...more,
});

/**
 * The idle battle at the bottom of the campaign screen, seen from the side. It has no ground mesh: the screen's picture
 * is the background. Fighters stop at a fixed distance from their enemy, so the models are scaled up to close the gap.
 */
export const idleFight = (): Model => ({
  extras: { ink: 0.006, ground: 0 },
  nodes: [
    { name: 'Camera', at: [-22.6, 7.6, 0], turn: [-5.5, -90, 0], fieldOfView: 54.2 },
    ...parseRows('-.2 -1.7, 1 -3.2, -.6 -4.7').map((at, i) =>
      onFloor(`guajihero_1_${i + 1}`, at, { turn: [0, -24, 0], size: 1.46 }),
    ),
    onFloor('guajiboss', [0, 3.6], { turn: [0, 204, 0], size: 2.2 }),
  ],
});

/** The world boss and the players who dealt it the most damage. No ground mesh: a picture is the background. */
export const worldBoss = (): Model => ({
  extras: { ink: 0.006, ground: 0 },
  nodes: [
    { name: 'Camera', at: [0, 9, -22], turn: [-18, 180, 0], fieldOfView: 30 },
    {
      name: 'GameObject',
      children: [
        onFloor('boss', [0, 2.6], { turn: THEIRS, size: 3.1 }),
        // The outer two stand close to the camera, so that their names pass below the floating chat button.
        ...parseRows('0 -3.7, 1.75 -2.6, -1.75 -2.6, 3.35 -3.3, -3.35 -3.3').map((at, i) =>
          onFloor(`hero_1_${i + 1}`, at),
        ),
      ],
    },
  ],
});
