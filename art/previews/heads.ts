import { at, clipped, rect, type Svg } from '../draw/svg';
import { HEAD_FRAMES, headFrame } from '../heroes/headFrames';
import { SKINS, SPECIAL_HEADS, skinFace, specialFace } from '../heroes/skins';
import { frameOpening, itemFrame } from '../kit/quality';
import type { Preview } from './preview';

const COLUMNS = 5;
const STEP = 168;
const CELL = 121;

const head = (face: Svg): Svg => at(0, 0, itemFrame(0, clipped(face, frameOpening(104, 104))), CELL / 104);

/** Heads that can be won, and the frames around them. */
const heads: Preview = {
  width: 40 + COLUMNS * STEP,
  height: 40 + Math.ceil((HEAD_FRAMES + 11) / COLUMNS) * STEP,
  draw() {
    const faces = [...SPECIAL_HEADS.map(specialFace), ...SKINS.map(skinFace)];
    const framed = Array.from({ length: HEAD_FRAMES }, (_, i) => head(faces[i]) + at(-5, -15, headFrame(i + 1)));
    const all = [...faces.map(head), ...framed];
    return (
      rect(0, 0, this.width, this.height, 0, { fill: '#4a5b90' }) +
      all.map((art, i) => at(44 + (i % COLUMNS) * STEP, 40 + Math.floor(i / COLUMNS) * STEP, art)).join('')
    );
  },
};

export default heads;
