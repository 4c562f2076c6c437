import type { BonePlace, SkeletonClip, SkeletonFile } from '#formats/skeleton';
import { type Keys, valueAt } from '../scene/timelineKeys';
import { type Matrix, ORIGIN, onto } from './matrix';
import { Slot } from './Slot';

const REST: BonePlace = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };

interface Bone {
  name: string;
  parent?: string;
  rest: BonePlace;
}

/** The animated values at a time; properties without a track keep their rest values. */
function moved<T extends object>(rest: T, tracks: Partial<Record<keyof T, Keys>> | undefined, ms: number): T {
  if (!tracks) return rest;
  const values = { ...rest } as Record<string, unknown>;
  for (const property in tracks) values[property] = valueAt(tracks[property] as Keys, ms);
  return values as T;
}

/** The addresses of all pictures that a skeleton shows at some time. */
export function picturesOf({ slots, clips }: SkeletonFile): string[] {
  const keyed = clips.flatMap(clip => Object.values(clip.slots ?? {}).flatMap(({ picture = [] }) => picture));
  return [...slots.map(({ picture = '' }) => picture), ...keyed.map(([, picture]) => String(picture))];
}

/** A skeleton's slots, posed for one moment of a clip. */
export class SkeletonPose {
  readonly slots: readonly Slot[];
  private readonly bones: readonly Bone[];
  /** The transform of each bone. The key `undefined` is the skeleton's origin. */
  private readonly places = new Map<string | undefined, Matrix>([[undefined, ORIGIN]]);

  constructor({ bones, slots }: SkeletonFile) {
    this.bones = bones.map(({ name, parent, ...place }) => ({ name, parent, rest: { ...REST, ...place } }));
    this.slots = slots.map(data => new Slot(data));
  }

  pose(clip: SkeletonClip, ms: number): void {
    const { places } = this;
    for (const { name, parent, rest } of this.bones) {
      places.set(name, onto(places.get(parent) ?? ORIGIN, moved(rest, clip.bones?.[name], ms)));
    }
    for (const slot of this.slots) {
      slot.look(moved(slot.rest, clip.slots?.[slot.name], ms));
      slot.place(places.get(slot.bone) ?? ORIGIN);
    }
  }
}
