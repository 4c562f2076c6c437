import { packedAddress } from '#formats/atlas';
import type { BonePlace, SkeletonClip, SkeletonFile, SlotLook } from '#formats/skeleton';
import type { Colour } from '../draw/colour';
import type { SpriteName } from './sprites';

/** The atlas in which all pictures of the effects lie. */
export const EFFECTS = 'a__effects';
/** Any other picture is named by its whole address. */
export type Shown = SpriteName | `${string}/${string}`;
export const spriteAddress = (shown: string): string =>
  shown.includes('/') ? shown : packedAddress(EFFECTS, `${shown}.png`);

/** One moving thing: a bone and, where it shows something, the slot upon it. Lights have "add" in their name. */
export interface Piece {
  picture?: Shown;
  /** The piece that carries it. */
  on?: string;
  at?: [x: number, y: number];
  turn?: number;
  scale?: number;
  alpha?: number;
  colour?: Colour;
  /** The point of the picture that lies on the place, 0 to 1 of its size. */
  anchor?: [x: number, y: number];
}

export type Key = [ms: number, value: number | string, ease?: string];
type Moved = 'x' | 'y' | 'turn' | 'scale' | 'scaleX' | 'scaleY' | 'alpha' | 'colour' | 'picture';

export interface Motion {
  length: number;
  moves: Record<string, Partial<Record<Moved, Key[]>>>;
  labels?: [ms: number, name: string][];
}

/** The pieces in drawing order, and how they move in each clip. */
export function skeleton(pieces: Record<string, Piece>, clips: Record<string, Motion>): SkeletonFile {
  const all = Object.entries(pieces);
  return {
    bones: all.map(([name, { on: parent, at: [x, y] = [0, 0], turn: rotation = 0, scale = 1 }]) => ({
      name,
      ...(parent && { parent }),
      ...(x && { x }),
      ...(y && { y }),
      ...(rotation && { rotation }),
      ...(scale !== 1 && { scaleX: scale, scaleY: scale }),
    })),
    slots: all
      .filter(([, { picture }]) => picture !== undefined)
      .map(([name, { picture, alpha, colour, anchor }]) => ({
        name,
        bone: name,
        picture: spriteAddress(picture!),
        ...(alpha !== undefined && { alpha }),
        ...(colour && { colour }),
        ...(anchor && { anchor }),
      })),
    clips: Object.entries(clips).map(([name, motion]) => clip(name, motion)),
  };
}

function clip(name: string, { length, moves, labels }: Motion): SkeletonClip {
  const bones: NonNullable<SkeletonClip['bones']> = {};
  const slots: NonNullable<SkeletonClip['slots']> = {};
  for (const [piece, { scale, turn, alpha, colour, picture, ...place }] of Object.entries(moves)) {
    const bone: Partial<Record<keyof BonePlace, Key[]>> = { ...place };
    if (turn) bone.rotation = turn;
    if (scale) bone.scaleX = bone.scaleY = scale;
    if (Object.keys(bone).length) bones[piece] = bone;
    const slot: Partial<Record<keyof SlotLook, Key[]>> = {};
    if (alpha) slot.alpha = alpha;
    if (colour) slot.colour = colour;
    if (picture) slot.picture = picture.map(([ms, sprite]) => [ms, spriteAddress(String(sprite))]);
    if (Object.keys(slot).length) slots[piece] = slot;
  }
  return { name, length, bones, slots, ...(labels && { labels }) };
}
