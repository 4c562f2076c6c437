import type { BonePlace, SkeletonClip, SkeletonFile, SlotLook } from '#formats/skeleton';
import { type Keys, valueAt } from '../scene/timelineKeys';
import { type Matrix, ORIGIN, onto } from './matrix';
import { Slot } from './Slot';

const REST: BonePlace = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1 };

/** The values of a clip's tracks at a time. */
function read<T>(tracks: Partial<Record<keyof T, Keys>> | undefined, ms: number): Partial<T> {
  const values: Record<string, unknown> = {};
  for (const property in tracks) values[property] = valueAt(tracks[property] as Keys, ms);
  return values as Partial<T>;
}

/** The addresses of all pictures that a skeleton shows at some time. */
export function picturesOf({ slots, clips }: SkeletonFile): string[] {
  const keyed = clips.flatMap(clip => Object.values(clip.slots ?? {}).flatMap(({ picture = [] }) => picture));
  return [...slots.map(({ picture = '' }) => picture), ...keyed.map(([, picture]) => String(picture))];
}

/** The slots of a skeleton, put where a clip has them at a moment. */
export class Puppet {
  readonly slots: readonly Slot[];

  constructor(private readonly file: SkeletonFile) {
    this.slots = file.slots.map(data => new Slot(data));
  }

  pose(clip: SkeletonClip, ms: number): void {
    const at = new Map<string | undefined, Matrix>([[undefined, ORIGIN]]);
    for (const bone of this.file.bones) {
      const moved = read<BonePlace>(clip.bones?.[bone.name], ms);
      at.set(bone.name, onto(at.get(bone.parent) ?? ORIGIN, { ...REST, ...bone, ...moved }));
    }
    for (const slot of this.slots) {
      slot.look(read<SlotLook>(clip.slots?.[slot.name], ms));
      slot.place(at.get(slot.bone) ?? ORIGIN);
    }
  }
}
