/**
 * The 3D files are binary glTF, whatever their ending: models and effects (`.lh`), scenes (`.ls`). What the
 * game needs beyond the standard stands in the `extras` of nodes and clips. Models face +z, feet at 0.
 */

/** Of a model's root. */
export interface ModelExtras {
  /** So many of the first indices are its body; what follows are ink lines, which throw no shadow. */
  solid?: number;
}

/** Of a clip. */
export interface ClipExtras {
  loop?: boolean;
  /** Seconds until the blow lands. */
  hit?: number;
}

/** Of a scene's root: air and light between the camera and what it sees. */
export interface MoodExtras {
  /** Colour of the mist, where it begins and is thickest, and how much it then hides. */
  fog?: [colour: string, from: number, to: number, share: number];
  /** How dark the corners of the picture are, 0 to 1. */
  corners?: number;
  /** Ink lines are so much wider, in units, where the camera stands far away. */
  ink?: number;
  /** The height of the ground on which shadows fall. Without it they lie at each model's own feet. */
  ground?: number;
}

/** Of a node that gives off particles. It runs by itself once it is in a scene. */
export interface ParticleExtras {
  particles?: ParticleSystem;
}

export interface ParticleSystem {
  /** Seconds before it begins. */
  delay?: number;
  /** Seconds for which it gives off pieces. */
  duration: number;
  /** Seconds for which a piece of a stream lives. */
  lifetime?: number;
  loop?: boolean;
  layers: ParticleLayer[];
}

export type ParticleShape =
  'glow' | 'spark' | 'ring' | 'rune' | 'slash' | 'beam' | 'ray' | 'feather' | 'puff' | 'shard' | 'plus';

/** A value, or places on a line from 0 to 1: [share of the time, value]. */
export type Curve = number | [share: number, value: number][];
/** A value, or the least and the most that pieces have. */
export type Spread = number | [least: number, most: number];

/** Pieces of one shape. What is measured lies in units of the node, what is timed in shares of the piece's life. */
export interface ParticleLayer {
  shape: ParticleShape;
  count?: number;
  /** "#rrggbb", and perhaps what it turns into. */
  colour?: string | [from: string, to: string];
  /** Pieces come anew all the time, each for the system's `lifetime`; else all live as long as it lasts. */
  stream?: boolean;
  /** The part of the system's time in which they live, if not all of it. */
  time?: [from: number, to: number];
  /** How much of the layer is to be seen over the system's time, whatever its pieces do. */
  show?: Curve;

  /**
   * How they lie: turned to the camera, flat on the floor, upright, swung at the viewer like a blade, along the
   * whole unit of the node's z axis; or spanned by two half axes.
   */
  face?: 'camera' | 'floor' | 'upright' | 'blade' | 'ray' | { across: Point; along: Point };
  size: Curve;
  /** Sizes differ by this factor. */
  vary?: Spread;
  /** Height over width. */
  long?: Spread;
  alpha?: Curve;
  /** How much it hides what is behind it, 0 to 1: pure light drowns on bright ground. */
  cover?: number;
  /** The shape's own value: how far a slash has run, how wide a ring is, how a rune is turned. */
  form?: Curve;
  /** Degrees, at first and gained until the end; "out" points away from the middle. */
  turn?: [start: number, gain: number] | 'out';

  /** Their middle, and how far from it they may begin in each direction. */
  at?: Point;
  box?: Point;
  /** They stand around the middle, in the plane of the floor or of the picture. */
  plane?: 'floor' | 'screen';
  radius?: Spread;
  arc?: [from: number, to: number];
  /** Degrees around the middle until the end. */
  swirl?: number;
  /** Way outwards until the end, fast at first. */
  fly?: Spread;
  /** Way along the axes until the end. */
  drift?: Point;
  /** Way upwards until the end, and how far they fall back. */
  rise?: Spread;
  fall?: number;
}

type Point = [x: number, y: number, z: number];

/** A look that a model can wear for a while, in a file of its own (`.lmat`, JSON). */
export interface MaterialFile {
  state?: 'plain' | 'ice' | 'stone';
  /** Multiplied with everything: "#rrggbb". */
  colour?: string;
  alpha?: number;
  additive?: boolean;
}
