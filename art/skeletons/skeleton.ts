import { packedAddress } from '#formats/atlas';
import type { BonePlace, SkeletonClip, SkeletonFile, SlotLook } from '#formats/skeleton';
import type { Colour } from '../draw/colour';
import { SPRITES, type SpriteName } from './sprites';

/** The atlas with the shared sprites of the main screen. Every player waits for it, so it holds nothing else. */
export const EFFECTS = 'a__effects';
/** The atlas with all other shared sprites, and the letters of headings. */
export const SHOWS = 'a__shows';
/** A shared sprite, a letter of a heading such as "gold_胜", or a full address. */
export type Shown = SpriteName | `${'gold' | 'steel'}_${string}` | `${string}/${string}`;

const spriteAddress = (shown: string): string =>
  shown.includes('/') ? shown : packedAddress(shown in SPRITES ? EFFECTS : SHOWS, `${shown}.png`);

/** A bone and, if `picture` is set, its slot. Slots with "add" in their name are blended additively. */
export interface Piece {
  /** An empty string makes an empty slot, to which the game assigns a picture. */
  picture?: Shown | '';
  /** Name of the parent bone. */
  on?: string;
  at?: [x: number, y: number];
  turn?: number;
  scale?: number;
  alpha?: number;
  colour?: Colour;
  /** Point of the picture that lies on the bone, as fractions of its size. */
  anchor?: [x: number, y: number];
}

export type Key = [ms: number, value: number | string, ease?: string];
/** Keyframes, or the same as text: "0 1, 300 1.5 quad.out" (time in ms, value, easing). */
type Keys = string | Key[];
/** Keyframes that go from one value to another and back in `length` ms. */
export const swing = (from: number, to: number, length: number): string =>
  `0 ${from}, ${length / 2} ${to} sine.inOut, ${length} ${from} sine.inOut`;

type Moved = 'x' | 'y' | 'turn' | 'scale' | 'scaleX' | 'scaleY' | 'alpha' | 'colour' | 'picture';

export interface Motion {
  length: number;
  moves: Record<string, Partial<Record<Moved, Keys>>>;
  labels?: [ms: number, name: string][];
}

/** Builds a skeleton file from its pieces, in drawing order, and its clips. */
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
        ...(picture && { picture: spriteAddress(picture) }),
        ...(alpha !== undefined && { alpha }),
        ...(colour && { colour }),
        ...(anchor && { anchor }),
      })),
    clips: Object.entries(clips).map(([name, motion]) => clip(name, motion)),
  };
}

function read(keys: Keys): Key[] {
  if (typeof keys !== 'string') return keys;
  return keys.split(',').map(key => {
    const [ms, text, ease] = key.trim().split(' ');
    // Two decimals: finer steps are not visible, and the files stay small.
    const value = Number.isNaN(Number(text)) ? text : Math.round(Number(text) * 100) / 100;
    return ease ? [Number(ms), value, ease] : [Number(ms), value];
  });
}

const SHOWN = new Set(['alpha', 'colour', 'picture']);

function clip(name: string, { length, moves, labels }: Motion): SkeletonClip {
  const bones: NonNullable<SkeletonClip['bones']> = {};
  const slots: NonNullable<SkeletonClip['slots']> = {};
  for (const [piece, moved] of Object.entries(moves)) {
    const bone: Partial<Record<keyof BonePlace, Key[]>> = {};
    const slot: Partial<Record<keyof SlotLook, Key[]>> = {};
    for (const [what, text] of Object.entries(moved)) {
      const keys = read(text);
      if (what === 'scale') bone.scaleX = bone.scaleY = keys;
      else if (what === 'turn') bone.rotation = keys;
      else if (what === 'picture') slot.picture = keys.map(([ms, sprite]) => [ms, spriteAddress(String(sprite))]);
      else if (SHOWN.has(what)) slot[what as keyof SlotLook] = keys;
      else bone[what as keyof BonePlace] = keys;
    }
    if (Object.keys(bone).length) bones[piece] = bone;
    if (Object.keys(slot).length) slots[piece] = slot;
  }
  return { name, length, bones, slots, ...(labels && { labels }) };
}
