import type { SceneTrack } from './scene';

/**
 * A skeleton: pictures on bones that clips move. It is JSON under the ending `.sk`. Places are in units of
 * the stage, y grows downwards, turns are in degrees clockwise; the root's origin is the node's.
 */
export interface SkeletonFile {
  /** Parents before their children. */
  bones: SkeletonBone[];
  /** The pictures, the lowest first. One with "add" in its name adds its light to what is below. */
  slots: SkeletonSlot[];
  clips: SkeletonClip[];
}

interface SkeletonBone extends Partial<BonePlace> {
  name: string;
  parent?: string;
}

/** A bone's transform, relative to its parent. */
export interface BonePlace {
  x: number;
  y: number;
  rotation: number;
  scaleX: number;
  scaleY: number;
}

export interface SkeletonSlot extends Partial<SlotLook> {
  name: string;
  /** The bone on which it lies; without one, the skeleton's origin. */
  bone?: string;
  /** The point of the picture that lies on the bone, 0 to 1 of its size; the middle if left out. */
  anchor?: [x: number, y: number];
}

export interface SlotLook {
  /** The address of a picture; the empty text shows none. */
  picture: string;
  alpha: number;
  /** Multiplied with the picture: "#rrggbb". */
  colour: string;
}

type Keys = SceneTrack['keys'];

export interface SkeletonClip {
  name: string;
  /** Milliseconds of one pass. */
  length: number;
  /** By bone or slot: what changes, with its values over time. What is not keyed has the values above. */
  bones?: Record<string, Partial<Record<keyof BonePlace, Keys>>>;
  slots?: Record<string, Partial<Record<keyof SlotLook, Keys>>>;
  /** Named events, which the game waits for. */
  labels?: [ms: number, name: string][];
}
