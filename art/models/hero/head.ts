import { type Colour, dark, mix } from '../../draw/colour';
import { OUTLINE } from '../../heroes/face';
import type { FaceMark, FullLook } from '../../heroes/look';
import type { MeshBuilder } from '../mesh/MeshBuilder';
import { crossingsAt } from '../mesh/outline';
import { onSide, type Piece, parseRows, plate, stack, type Transform, transformed, tube } from '../mesh/piece';
import { FacePaint } from './FacePaint';
import { boneFace, foxFace, humanFace, stoneFace } from './faces';
import { linesOf } from './pathData';
import { HEAD_Y } from './proportions';

/** From chin to crown: height, and how far the face and the back of the head reach. */
const PROFILE = parseRows(
  '-.354 .15 .02, -.338 .232 -.08, -.3 .298 -.16, -.235 .324 -.235, -.15 .333 -.3, -.04 .338 -.345, .08 .336 -.36,' +
    '.19 .3 -.33, .28 .23 -.25, .335 .13 -.14, .355 .02 -.02',
);

export interface Face extends Pick<FullLook, 'race' | 'face' | 'age' | 'mood' | 'ears' | 'skin' | 'iris' | 'marks'> {
  brow: Colour;
  camp: Colour;
  trim: Colour;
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
  /** Draws on the face. */
  paint: FacePaint;
}

export function head(mesh: MeshBuilder, face: Face): void {
  const has = (mark: FaceMark) => face.marks.includes(mark);
  const skull = transformed(skullOf(face), { at: [0, HEAD_Y, 0] });
  const skin = has('glow') ? dark(face.skin, 0.3) : face.skin;
  const stubble = mix(skin, '#5a3a50', 0.28);
  const paint = {
    colour: (at: { y: number }, normal: { z: number }) =>
      has('stubble') && at.y < HEAD_Y - 0.2 && normal.z > 0 ? stubble : skin,
    glow: 0.5,
  };
  mesh.add(skull, 'Head', paint, { crease: face.race === 'stone' ? 12 : 180 });

  const tools: HeadBuilder = {
    face,
    has,
    add: (piece, colour, place = {}, { to, ink, glow = 0.2 } = {}) => {
      const [x, y, z] = place.at ?? [0, 0, 0];
      mesh.add(transformed(piece, { ...place, at: [x, y + HEAD_Y, z] }), 'Head', { colour, to, glow }, { ink });
    },
    paint: new FacePaint(mesh, skull),
  };
  if (face.race === 'bone') boneFace(tools);
  else if (face.race === 'stone') stoneFace(tools);
  else if (face.race === 'fox') foxFace(tools);
  else {
    humanFace(tools);
    for (const side of [1, -1]) ear(face, side, tools.add);
  }
}

/** A hewn stone. */
const BOULDER = '-.34 .22 .2, -.2 .34 .32, .1 .37 .34, .27 .28 .27, .34 .12 .12';

/** A head that is as broad as on the card, at every height. */
function skullOf({ race, face }: Face): Piece {
  if (race === 'stone') return stack(BOULDER, 8, 2.6);
  const upright = linesOf(OUTLINE[race === 'bone' ? 'long' : face], 8)[0].map(([x, y]) => [y, x]);
  const heights = upright.map(([y]) => y);
  const [top, chin] = [Math.min(...heights), Math.max(...heights)];
  const rings = PROFILE.map(([y, front, back]) => {
    const level = chin + (0.5 + y / 0.716) * (top - chin);
    const [left, right] = crossingsAt(upright, level);
    return [y, (right - left) * 0.0043, (front - back) / 2, (front + back) / 2];
  });
  return stack(rings, 18, 2.1, 0);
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
