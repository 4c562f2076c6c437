import { dark, light, mix } from '../../draw/colour';
import { OUTLINE } from '../../heroes/face';
import type { FaceMark, FullLook } from '../../heroes/look';
import { SMOOTH } from '../mesh/adder';
import type { MeshBuilder } from '../mesh/MeshBuilder';
import { crossingsAt } from '../mesh/outline';
import { both, onSide, type Piece, parseRows, plate, stack, type Transform, transformed, tube } from '../mesh/piece';
import { FacePaint } from './FacePaint';
import { boneFace, foxFace, humanFace, stoneFace } from './faces';
import { type HeadAdd, headAdder } from './headAdder';
import { linesOf } from './pathData';
import { HEAD_Y } from './proportions';

/** From chin to crown: height, and how far the face and the back of the head reach. */
const PROFILE = parseRows(
  '-.354 .15 .02, -.338 .232 -.08, -.3 .298 -.16, -.235 .324 -.235, -.15 .333 -.3, -.04 .338 -.345, .08 .336 -.36,' +
    '.19 .3 -.33, .28 .23 -.25, .335 .13 -.14, .355 .02 -.02',
);

export interface HeadBuilder {
  look: FullLook;
  has: (mark: FaceMark) => boolean;
  add: HeadAdd;
  /** Draws on the face. */
  paint: FacePaint;
}

/** Adds a head without hair and headgear. */
export function head(mesh: MeshBuilder, look: FullLook): void {
  const has = (mark: FaceMark) => look.marks.includes(mark);
  const skull = transformed(skullOf(look), { at: [0, HEAD_Y, 0] });
  const skin = has('glow') ? dark(look.skin, 0.3) : look.skin;
  const stubble = mix(skin, '#5a3a50', 0.28);
  const colour = (at: { y: number }, normal: { z: number }) =>
    has('stubble') && at.y < HEAD_Y - 0.2 && normal.z > 0 ? stubble : skin;
  const cut = (_at: unknown, { y, z }: { y: number; z: number }) =>
    y > 0.3 ? light(skin, 0.24) : y < -0.3 ? dark(skin, 0.24) : z > 0.9 ? skin : light(skin, 0.12);
  if (look.race === 'stone') mesh.add(skull, 'Head', { colour: cut }, { crease: 12 });
  else mesh.add(skull, 'Head', { colour, glow: 0.5 }, SMOOTH);

  const builder: HeadBuilder = { look, has, add: headAdder(mesh), paint: new FacePaint(mesh, skull) };
  FACES[look.race](builder);
  if (look.race === 'human') both(side => ear(builder, side));
}

const FACES: Record<FullLook['race'], (builder: HeadBuilder) => void> = {
  human: humanFace,
  fox: foxFace,
  bone: boneFace,
  stone: stoneFace,
};

/** A hewn stone. */
const BOULDER = '-.35 .2 .2, -.22 .33 .32, .13 .36 .34, .28 .27 .27, .35 .13 .14';

/** A head that is as broad as on the card, at every height. */
function skullOf({ race, face }: FullLook): Piece {
  if (race === 'stone') return stack(BOULDER, 8, 3.2);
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

function ear({ look: { ears, skin, colour }, add }: HeadBuilder, s: number): void {
  const flesh = { colour: skin, glow: 0.2 };
  if (ears === 'elf') {
    const path = onSide('.32 -.08 0, .44 -.02 -.04, .6 .1 -.12', s);
    add(tube(path, '.09 .03, .075 .025, 0', 4, [0, 1, 0.2]), flesh);
  }
  if (ears === 'fin') {
    const fin = plate('0 -.1, .16 -.14, .13 -.05, .25 0, .15 .05, .22 .18, 0 .08', 0.02, 0.2);
    const place: Transform = { at: [0.33 * s, -0.04, -0.04], turn: [0, s > 0 ? 30 : 150, 0] };
    add(fin, { colour: mix(skin, colour, 0.6), glow: 0.2 }, place);
  }
  if (ears === 'round') {
    add(stack('-.07 .02 .03, 0 .035 .055, .07 .02 .03', 5), flesh, { at: [0.36 * s, -0.09, 0] }, { ink: 0 });
  }
}
