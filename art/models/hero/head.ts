import { type Colour, dark, mix } from '../../draw/colour';
import type { Ears } from '../../heroes/ears';
import { expressionOf, type Mood } from '../../heroes/expression';
import type { FaceMark } from '../../heroes/look';
import type { MeshBuilder } from '../mesh/MeshBuilder';
import {
  onSide,
  type Piece,
  parseRows,
  plate,
  type Rows,
  stack,
  type Transform,
  transformed,
  tube,
} from '../mesh/piece';
import { decalOn, oval } from './decal';
import { eyes } from './eyes';
import { boneFace, foxFace, stoneFace } from './faces';

/** Height of the centre of a hero's head. */
export const HEAD_Y = 1.3;
/** Rings for `stack`. There is none from y -.2 to .02, which leaves the face flat where the eyes lie. */
const SKULL = parseRows(
  '-.345 .09 .08 .06, -.29 .205 .185 .045, -.205 .3 .275 .02, .025 .365 .34 -.005, .15 .35 .335 -.015,' +
    '.27 .26 .26 -.02, .355 .08 .08 -.02',
);
const JAW = { soft: 1, round: 1.1, long: 0.9, firm: 1.08, wide: 1.2 };
/** Size of the eyes, how much lower they are, and thickness of the eyebrows. */
const AGES = {
  young: { eyes: 1.14, lower: 0.02, brows: 0.8 },
  grown: { eyes: 1, lower: 0, brows: 1 },
  old: { eyes: 0.8, lower: 0, brows: 2 },
};

export interface Face {
  race: 'human' | 'fox' | 'bone' | 'stone';
  face: keyof typeof JAW;
  age: keyof typeof AGES;
  mood: Mood;
  ears: Ears;
  skin: Colour;
  iris: Colour;
  brow: Colour;
  marks: readonly FaceMark[];
  camp: Colour;
  /** Colour of a mask over the eyes. */
  mask?: Colour;
}

export interface HeadBuilder {
  face: Face;
  has: (mark: FaceMark) => boolean;
  /** Adds a piece at a position relative to the centre of the head. */
  add: (
    piece: Piece,
    colour: Colour | Colour[],
    place?: Transform,
    more?: { to?: Colour; ink?: number; glow?: number },
  ) => void;
  /** Adds a flat shape to the surface of the face. */
  spot: (outline: Rows, colour: Colour, glow?: number) => void;
}

export function head(mesh: MeshBuilder, face: Face): void {
  const has = (mark: FaceMark) => face.marks.includes(mark);
  const skull = transformed(skullOf(face), { at: [0, HEAD_Y, 0] });
  const skin = has('glow') ? dark(face.skin, 0.55) : face.skin;
  const stubble = mix(skin, '#5a3a50', 0.28);
  const paint = {
    colour: (at: { y: number }, normal: { z: number }) => {
      if (face.mask && Math.abs(at.y - HEAD_Y + 0.09) < 0.1 && normal.z > -0.2) return face.mask;
      return has('stubble') && at.y < HEAD_Y - 0.2 && normal.z > 0 ? stubble : skin;
    },
    shine: 0.12,
    glow: 0.28,
  };
  mesh.add(skull, 'Head', paint, { crease: face.race === 'stone' ? 12 : 180 });

  const tools: HeadBuilder = {
    face,
    has,
    add: (piece, colour, place = {}, { to, ink, glow = 0.2 } = {}) => {
      const [x, y, z] = place.at ?? [0, 0, 0];
      mesh.add(transformed(piece, { ...place, at: [x, y + HEAD_Y, z] }), 'Head', { colour, to, glow }, { ink });
    },
    spot: (outline, colour, glow = 0.4) => {
      const line = parseRows(outline).map(([x, y]) => [x, y + HEAD_Y]);
      mesh.add(decalOn(skull, line, 0.006), 'Head', { colour, glow }, { decal: true });
    },
  };
  if (face.race === 'bone') {
    boneFace(tools);
    return;
  }
  const isStone = face.race === 'stone';
  const { slant = 0, open, merry } = expressionOf(face.mood);
  const { eyes: size, lower, brows } = AGES[face.age];
  const high = (face.face === 'firm' || face.face === 'wide' ? 0.08 : 0.1) * size;
  const look = { high, open, merry, brows, glow: has('glow') || isStone, patch: has('patch') };
  const tilt = isStone ? 0.25 : slant * 0.05;
  eyes(mesh, skull, { iris: face.iris, brow: face.brow, tilt, ...look }, { x: 0.158, y: HEAD_Y - 0.088 - lower });
  if (isStone) stoneFace(tools);
  else if (face.race === 'fox') foxFace(tools);
  else human(tools);
}

function skullOf({ race, face }: Face): Piece {
  const bony = race === 'bone';
  const jaw = bony ? 0.86 : JAW[face];
  const rings = SKULL.map(([y, a, b, z]) => [y, y < -0.1 ? a * jaw : a * (bony ? 1.02 : 1), b, z]);
  return stack(rings, 14, race === 'stone' ? 3.4 : 2.15, 0);
}

const MOUTHS: Record<Mood, string> = {
  calm: '-.038 -.236, 0 -.25, .038 -.236, .024 -.26, 0 -.27, -.024 -.26',
  smile: '-.06 -.225, 0 -.238, .06 -.225, .035 -.265, 0 -.277, -.035 -.265',
  fierce: '-.05 -.262, 0 -.246, .05 -.262, 0 -.258',
  gentle: '-.05 -.23, 0 -.25, .05 -.23, .03 -.256, 0 -.266, -.03 -.256',
  merry: '-.09 -.215, 0 -.232, .09 -.215, .058 -.285, 0 -.305, -.058 -.285',
  proud: '-.04 -.25, .02 -.25, .065 -.23, .03 -.264, -.02 -.266',
  sly: '-.05 -.242, .03 -.25, .09 -.212, .045 -.268, -.02 -.266',
  roar: '-.08 -.24, 0 -.215, .08 -.24, .065 -.295, 0 -.305, -.065 -.295',
};
const TEETH: Partial<Record<Mood, string>> = {
  merry: '-.07 -.222, 0 -.237, .07 -.222, .056 -.24, 0 -.253, -.056 -.24',
  roar: '-.062 -.24, 0 -.222, .062 -.24, .056 -.252, 0 -.238, -.056 -.252',
};

function human({ face, has, add, spot }: HeadBuilder): void {
  const { skin, camp } = face;
  const jaw = Math.min(1, JAW[face.face]);
  spot(MOUTHS[face.mood], mix(skin, '#7a2438', 0.75));
  const teeth = TEETH[face.mood];
  if (teeth) spot(teeth, '#fff8ee', 0.6);
  if (face.age === 'old')
    add(stack('-.045 .03, -.01 .055, .04 .025', 6), mix(skin, '#ff4a3c', 0.08), { at: [0, -0.17, 0.34] }, { ink: 0 });
  if (has('scar')) spot('-.11 .08, -.095 .085, -.07 -.2, -.085 -.2', '#b83a50');
  for (const s of [1, -1]) {
    if (has('tusks')) {
      const place: Transform = { at: [0.075 * s, -0.245, 0.285], turn: [-8, 0, -6 * s] };
      add(stack('-.03 .03, .02 .026, .09 0', 5), '#fff6e0', place, { ink: 0, glow: 0.3 });
    }
    if (!has('glow')) {
      spot(oval(0.215 * jaw * s, -0.215, 0.042, 0.02, 8), mix(skin, '#ff4a3c', face.face === 'soft' ? 0.32 : 0.16));
    }
    if (has('marks')) {
      for (const o of [0, 0.045]) {
        const stripe = `${0.15 + o} -.18, ${0.17 + o} -.18, ${0.2 + o * 0.8} -.24, ${0.18 + o * 0.8} -.24`;
        spot(onSide(stripe, s * jaw), camp, 0.5);
      }
    }
    ear(face, s, add);
  }
}

function ear({ ears, skin, camp }: Face, s: number, add: HeadBuilder['add']): void {
  if (ears === 'elf') {
    const path = onSide('.32 -.08 0, .44 -.02 -.04, .6 .1 -.12', s);
    add(tube(path, '.09 .03, .075 .025, 0', 4, [0, 1, 0.2]), skin);
  }
  if (ears === 'fin') {
    const fin = plate('0 -.1, .16 -.14, .13 -.05, .25 0, .15 .05, .22 .18, 0 .08', 0.02, 0.2);
    add(fin, mix(skin, camp, 0.6), { at: [0.33 * s, -0.04, -0.04], turn: [0, s > 0 ? 30 : 150, 0] });
  }
  if (ears === 'round') {
    add(stack('-.07 .02 .03, 0 .035 .055, .07 .02 .03', 5), skin, { at: [0.36 * s, -0.09, 0] }, { ink: 0 });
  }
}
