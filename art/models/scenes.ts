import type { MoodExtras, ParticleSystem } from '#formats/show';
import { BIOMES, type Biome, type FieldTheme, type LampGlow } from './field/biomes';
import { LAMP_POSTS, landscapeMesh } from './field/landscape';
import { lampPosition } from './field/props';
import { type VenueLook, venueMesh } from './field/venues';
import type { Model, SceneNode } from './gltf/write';
import { type Point, parseRows } from './mesh/piece';

/**
 * Scenes contain marker nodes, which the game looks up by name to place fighters and effects. The player's side faces
 * +z and the enemies -z: whoever attacks lands before the target on that axis. Rotations are in degrees.
 */
const AHEAD: Point = [0, 180, 0];
/** Height of the flagstones. */
const FLOOR = 0.05;

/**
 * The battle's camera looks across the line between the sides, so that both show their faces: the player's stand on the
 * left, their enemies on the right. This is the angle between its view and that line.
 */
const VIEW_ANGLE = 60;
/** Ground and air are made for a camera that looks along -z. */
const GROUND_TURN: Point = [0, 180 + VIEW_ANGLE, 0];
/** Fighters turn a little towards the camera. */
const MINE: Point = [0, -55, 0];
const THEIRS: Point = [0, 190, 0];
const MY_TOTEM: Point = [0, -80, 0];

/** Converts a place as the camera sees it, to the right of the field's centre and away, to x and z. */
function fromView([right, away]: number[]): [x: number, z: number] {
  const angle = (VIEW_ANGLE * Math.PI) / 180;
  return [away * Math.sin(angle) - right * Math.cos(angle), away * Math.cos(angle) + right * Math.sin(angle)];
}

/** The player's slots, front row first, then the totem's, as the camera sees them. The enemy's are mirrored. */
const SLOTS = parseRows('-1.1 1.7, -1.1 -1.35, -1.1 -4.25, -2.6 2.4, -2.5 -.6, -2.4 -3.5');
const TOTEM = [1, -5.1];
/** Middle of the player's side. */
const SIDE = [-1.7, -0.9];

/** Slots of the enemies where some are larger, by layout: as the camera sees them, and their scale. */
const BOSS_LAYOUTS: Record<number, number[][]> = {
  2: parseRows('1.2 -2.6 1, .95 .7 1.5, 1.05 4.9 1, 2.6 -1.7 1, 2.75 1.6 1, 2.5 3.9 1'),
  3: parseRows('.8 -1.9 1, .65 1.1 1, .8 4.1 1, 2.5 -2.9 1, 2.25 .5 1.7, 2.5 5.1 1'),
  4: parseRows('1.1 -2.8 1.25, 1.1 .9 1.25, 1.1 4.6 1.25, 2.65 -1.7 1, 2.8 1.5 1, 2.7 4.6 1'),
  5: parseRows('1.35 -1.7 1, 1.55 1.35 2.35, 2.4 -2.5 1, 2.85 -.35 1, 1.05 -.4 1, 1.1 -3.05 1'),
};

const mirrored = ([right, away]: number[]): number[] => [-right, -away];

const mine = (name: string, at: number[], size = 1): SceneNode => ({ ...spot(name, at), turn: MINE, size });
const theirs = (name: string, at: number[], size = 1): SceneNode => ({ ...spot(name, at), turn: THEIRS, size });

const slots = (): SceneNode[] => [
  ...SLOTS.map((slot, i) => mine(`hero_1_${i + 1}`, slot)),
  ...SLOTS.map((slot, i) => theirs(`hero_2_${i + 1}`, mirrored(slot))),
  { ...mine('effect_monster2', TOTEM), turn: MY_TOTEM },
  theirs('effect_monster1', mirrored(TOTEM)),
  mine('dilaohero_1_1', SLOTS[1], 1.1),
  ...Object.entries(BOSS_LAYOUTS).flatMap(([layout, places]) =>
    places.map(([right, away, size], i) => theirs(`type${layout}_${i + 1}`, [right, away], size)),
  ),
];

function spot(name: string, at: number[], children?: SceneNode[]): SceneNode {
  const [x, z] = fromView(at);
  return { name, at: [x, FLOOR, z], children };
}

/** Marker nodes for effects: the centre of the field and of each side, and the slots that area attacks hit. */
const middles = (): SceneNode[] => [
  spot('effect_mid', [0, 0]),
  spot('effect_act', mirrored(SIDE)),
  spot('effect_def', SIDE),
  spot(
    'effect_act_aoe',
    [0, 0],
    SLOTS.map((slot, i) => spot(`aoe_1_${i + 1}`, slot)),
  ),
  spot(
    'effect_def_aoe',
    [0, 0],
    SLOTS.map((slot, i) => spot(`aoe_2_${i + 1}`, mirrored(slot))),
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

const [eyeX, eyeZ] = fromView([0, -22.56]);

/** A battle scene without its ground mesh: camera, marker nodes and ambient particles. */
export const battleMarkers = (site: FieldTheme = BIOMES.moor): Model => ({
  extras: moodOf(site),
  nodes: [
    { name: 'Camera', at: [eyeX, 17.3, eyeZ], turn: [-38, 180 + VIEW_ANGLE, 0], fieldOfView: 26.5 },
    ...slots(),
    ...middles(),
    { name: 'air', turn: GROUND_TURN, extras: { particles: air(site) } },
  ],
});

/** Battle scene in a landscape. */
export const battle = (biome: Biome): Model => ({
  mesh: landscapeMesh(biome),
  body: { name: 'bj', turn: GROUND_TURN },
  ...battleMarkers(biome),
});

/** Battle scene of a single game mode. */
export const venue = (look: VenueLook): Model => ({
  mesh: venueMesh(look),
  body: { name: 'bj', turn: GROUND_TURN },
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
        onFloor('boss', [0, 3.4], { turn: AHEAD, size: 3.4 }),
        // The outer two stand close to the camera, so that their names pass below the floating chat button.
        ...parseRows('0 -3.7, 1.75 -2.6, -1.75 -2.6, 3.35 -3.3, -3.35 -3.3').map((at, i) =>
          onFloor(`hero_1_${i + 1}`, at),
        ),
      ],
    },
  ],
});
