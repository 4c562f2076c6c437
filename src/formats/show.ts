/**
 * The 3D files are binary glTF, whatever their ending: models and effects (`.lh`), scenes (`.ls`). What the
 * game needs beyond the standard stands in the `extras` of nodes and clips. Models face +z, feet at 0.
 */

/** Of a model's root. */
export interface ModelExtras {
  /** The number of indices that form the body. The rest are outlines, which cast no shadow. */
  solid?: number;
}

/** Of a clip. */
export interface ClipExtras {
  loop?: boolean;
  /** Seconds until the hit. */
  hit?: number;
}

/** Of a scene's root: fog, vignette, outlines and ground. */
export interface MoodExtras {
  /** The fog's colour, its start, its end, and its density at the end. */
  fog?: [colour: string, from: number, to: number, share: number];
  /** The vignette's strength, 0 to 1. */
  corners?: number;
  /** Extra outline width in world units, for a distant camera. */
  ink?: number;
  /** The height of the ground on which shadows fall. Without it they lie at each model's own feet. */
  ground?: number;
}

/** Of a particle system's node. It runs once it is in a scene. */
export interface ParticleExtras {
  particles?: ParticleSystem;
}

export interface ParticleSystem {
  /** Seconds before it begins. */
  delay?: number;
  /** Seconds for which it emits particles. */
  duration: number;
  /** The lifetime of a streamed particle, in seconds. */
  lifetime?: number;
  loop?: boolean;
  /** How much it darkens everything but the figures, over its time. */
  darkness?: Curve;
  /**
   * The silhouette that the shape "sign" draws: distances to its edge in `SIGN_SIZE` rows of as many characters. "#" is
   * far outside, the character `SIGN_LEVELS` - 1 later deep inside.
   */
  sign?: string;
  layers: ParticleLayer[];
}

export const SIGN_SIZE = 64;
export const SIGN_LEVELS = 90;

export type ParticleShape =
  | 'glow'
  | 'spark'
  | 'ring'
  | 'rune'
  | 'slash'
  | 'beam'
  | 'ray'
  | 'feather'
  | 'puff'
  | 'shard'
  | 'plus'
  | 'sign'
  | 'flame'
  | 'crack';

/** A constant, or keyframes: [share of the time from 0 to 1, value]. */
export type Curve = number | [share: number, value: number][];
/** A constant, or a range for the particles' random values. */
export type Spread = number | [least: number, most: number];

/** Particles of one shape. Lengths are in the node's units, times in shares of a particle's life. */
export interface ParticleLayer {
  shape: ParticleShape;
  count?: number;
  /** "#rrggbb", or a start and an end colour. */
  colour?: string | [from: string, to: string];
  /** Particles are emitted continuously, each for the system's `lifetime`. Otherwise all last as long as the system. */
  stream?: boolean;
  /** The part of the system's time in which they live, if not all of it. */
  time?: [from: number, to: number];
  /** The layer's opacity over the system's time. */
  show?: Curve;

  /**
   * Orientation: facing the camera, flat on the floor, upright, tilted towards the viewer like a blade, stretched along
   * the node's z axis, or spanned by two half axes.
   */
  face?: 'camera' | 'floor' | 'upright' | 'blade' | 'ray' | { across: Point; along: Point };
  size: Curve;
  /** Sizes differ by this factor. */
  vary?: Spread;
  /** Height over width. */
  long?: Spread;
  alpha?: Curve;
  /** How much it hides what is behind it, 0 to 1. Purely additive light is lost on bright ground. */
  cover?: number;
  /** The shape's parameter: a slash's progress, a ring's width, a rune's rotation, how far a sign has dissolved. */
  form?: Curve;
  /** The start angle and the total rotation, in degrees. "out" points away from the centre. */
  turn?: [start: number, gain: number] | 'out';

  /** The emitter's centre, and its extent in each direction. */
  at?: Point;
  box?: Point;
  /** The plane in which particles are arranged around the centre. */
  plane?: 'floor' | 'screen';
  radius?: Spread;
  arc?: [from: number, to: number];
  /** Total rotation around the centre, in degrees. */
  swirl?: number;
  /** Total outward distance, eased out. */
  fly?: Spread;
  /** Total movement along the axes. */
  drift?: Point;
  /** Total rise, and how far they fall back. */
  rise?: Spread;
  fall?: number;
}

type Point = [x: number, y: number, z: number];

/** A material override in a file of its own (`.lmat`, JSON). */
export interface MaterialFile {
  state?: 'plain' | 'ice' | 'stone';
  /** Multiplied with everything: "#rrggbb". */
  colour?: string;
  alpha?: number;
  additive?: boolean;
}
