import { dark, light, mix } from '../../draw/colour';
import { INK } from '../../draw/ink';
import { expressionOf, WRINKLES } from '../../heroes/expression';
import { AGES, BEARD, isSoft, MOUSTACHE, PATCH, SCAR, WAR_PAINT, warm } from '../../heroes/face';
import { MASK } from '../../heroes/headgear';
import { BONE, FOX, STONE } from '../../heroes/races';
import { oval } from '../mesh/decal';
import { onSide, stack, tube } from '../mesh/piece';
import { drawEyes } from './eyes';
import { EYES_Y, UNIT } from './FacePaint';
import type { HeadBuilder } from './head';

const HOLLOW = '#221238';
const BONE_LINE = '#4a3550';

/** A face with the features of the hero's card. */
export function humanFace({ face, has, add, paint }: HeadBuilder): void {
  const { skin, mood, age, iris, brow, camp } = face;
  const soft = isSoft(face);
  const tone = warm(skin, 0.36);
  const { brows, open, merry, slant = 0.5, lips, mouth, teeth } = expressionOf(mood);
  const { eyes, lower, brows: thick, nose } = AGES[age];
  if (!has('glow')) {
    const blush = { lift: 0.01, to: skin, fromCentre: true, glow: 0.4 };
    for (const s of [1, -1]) {
      paint.fill(oval(0.215 * s, EYES_Y - 0.13, 0.085, 0.06, 12, 2), mix(skin, '#ff4a3c', soft ? 0.42 : 0.18), blush);
    }
  }
  if (has('marks')) paint.strokePath(WAR_PAINT, camp, 4);
  if (age === 'old') paint.strokePath(WRINKLES, mix(skin, dark(tone, 0.35), 0.75), 2, { steps: 2 });
  paint.strokePath(nose, mix(tone, INK, 0.25), 2.6);

  if (has('tusks')) {
    if (lips) paint.strokePath('M82 128Q96 123 112 128', INK, 3.2);
    for (const s of [1, -1]) {
      const tusk = stack('-.03 .034, .02 .03, .1 0', 6);
      add(tusk, '#fff6e0', { at: [0.1 * s, -0.245, 0.315], turn: [-6, 0, -6 * s] }, { ink: 0, glow: 0.4 });
    }
  } else if (lips) paint.strokePath(lips, dark(tone, 0.6), 3.2);
  if (mouth) {
    paint.fillPath(mouth, '#8c2438');
    paint.strokePath(mouth, '#4a1228', 2.4, { lift: 0.018 });
    paint.strokePath(teeth!, '#fff', 2.8, { lift: 0.02, glow: 0.8 });
  }

  const height = (soft ? 15 : 10.5) * eyes * 1.05;
  const width = (soft ? 14 : 13) * eyes ** 0.5;
  if (face.mask) {
    paint.fillPath(MASK.halves, face.mask, { lift: 0.022, steps: 5 });
    paint.strokePath(MASK.seam, face.trim, 2.8, { lift: 0.026 });
    paint.fillPath(MASK.eyes, '#fff3c4', { lift: 0.034, glow: 0.9, bone: 'Eyes' });
    return;
  }
  const missing = has('patch') ? -1 : undefined;
  const y = EYES_Y - lower * UNIT;
  drawEyes(paint, { width, height, y, iris, open, merry, slant, lash: soft, glow: has('glow'), missing });
  if (missing) {
    paint.fillPath(PATCH.cover, '#3a2b3f', { lift: 0.02 });
    paint.strokePath(PATCH.band, INK, 3.4);
  }
  paint.strokePath(brows, dark(brow, 0.35), (soft ? 3.4 : 5.4) * thick, { lift: 0.011 });
  if (has('scar')) paint.strokePath(SCAR, '#b83a50', 3.2, { lift: 0.03 });
  if (has('moustache')) paint.cushion(MOUSTACHE, [97, 121], light(brow, 0.1), 0.06);
  if (has('beard')) {
    const beard = paint.cushion(BEARD.outline, [98, 138], light(brow, 0.1), 0.1);
    beard.strokePath(BEARD.mouth, INK, 3);
    beard.strokePath(BEARD.strands, dark(brow, 0.5), 2.2);
  }
}

/** Face of a skeleton: eye sockets with a light in them, and teeth. */
export function boneFace({ face, paint }: HeadBuilder): void {
  paint.fillPath(BONE.hollows, HOLLOW);
  for (const s of [1, -1]) {
    paint.fill(oval(0.17 * s, EYES_Y, 0.07, 0.07, 10, 2), mix(HOLLOW, face.iris, 0.45), { lift: 0.014, glow: 0.95 });
    paint.fill(oval(0.17 * s, EYES_Y, 0.04, 0.04, 8, 2), light(face.iris, 0.5), { lift: 0.018, glow: 0.95 });
  }
  paint.strokePath(BONE.teeth, BONE_LINE, 2.6);
  paint.strokePath(BONE.crack, BONE_LINE, 2.4);
}

/** Face of a stone golem: moss, and a rune on the brow. */
export function stoneFace({ face, add, paint }: HeadBuilder): void {
  const { skin, iris } = face;
  paint.fillPath(STONE.hollows, '#1c1430');
  paint.fillPath(STONE.eyes, light(iris, 0.35), { lift: 0.016, glow: 0.97 });
  paint.strokePath(STONE.rune, light(iris, 0.2), 3.4, { glow: 0.95 });
  paint.strokePath(STONE.cracks, dark(skin, 0.7), 3);
  const moss = stack('-.06 .13, .03 .12, .08 .03', 7);
  add(moss, '#6fa84a', { at: [-0.2, 0.28, 0.1], size: 1.1 });
  add(moss, '#6fa84a', { at: [-0.3, 0.16, -0.04], size: 0.9 });
  add(moss, '#6fa84a', { at: [-0.06, 0.34, -0.08], size: 0.9 });
}

export function foxFace({ face, add, paint }: HeadBuilder): void {
  const { skin, iris, mood } = face;
  const { open, merry, slant = 0.5 } = expressionOf(mood);
  const pale = mix('#fff9ec', skin, 0.12);
  drawEyes(paint, { width: 12.5, height: 12, iris, open, merry, slant: 4 + slant, lash: true });
  const mask = paint.cushion(FOX.mask, [97, 117], pale, 0.14);
  mask.fillPath(FOX.nose, '#2a1a30', { lift: 0.02 });
  mask.strokePath(FOX.mouth, '#4a2a38', 3);
  for (const s of [1, -1]) {
    const ear = onSide('.17 .1 0, .265 .32 0, .38 .58 .02', s);
    add(tube(ear, '.15 .1, .155 .08, 0', 7), skin, {}, { to: dark(skin, 0.3) });
    const inside = onSide('.22 .2 .085, .28 .33 .07, .36 .5 .035', s);
    add(tube(inside, '.12 .03, .09 .03, 0', 5), dark(skin, 0.55), {}, { ink: 0 });
  }
}
