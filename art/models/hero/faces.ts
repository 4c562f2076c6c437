import { dark, light, mix } from '../../draw/colour';
import { INK } from '../../draw/ink';
import { expressionOf, MOUTH, WRINKLES } from '../../heroes/expression';
import { AGES, BEARD, faceLines, isSoft, lipsOn, MOUSTACHE, PATCH, TUSKED_LIPS, warm } from '../../heroes/face';
import { MASK } from '../../heroes/headgear';
import { BONE, FOX, STONE } from '../../heroes/races';
import { SMOOTH } from '../mesh/adder';
import { oval } from '../mesh/decal';
import { both, onSide, stack, tube } from '../mesh/piece';
import { drawEyes } from './eyes';
import { EYES_Y, UNIT } from './FacePaint';
import type { HeadBuilder } from './head';

/** A face with the features of the hero's card. */
export function humanFace({ look, has, add, paint }: HeadBuilder): void {
  const { skin, mood, age, iris, hairColour } = look;
  const soft = isSoft(look);
  const tone = warm(skin, 0.36);
  const { open, merry, slant = 0.5, lips, mouth, teeth } = expressionOf(mood);
  const { eyes, lower } = AGES[age];
  const lines = faceLines(look);
  if (!has('glow')) {
    const blush = { lift: 0.01, to: skin, fromCentre: true, glow: 0.4 };
    for (const s of [1, -1]) {
      paint.fill(oval(0.215 * s, EYES_Y - 0.13, 0.085, 0.06, 12, 2), mix(skin, '#ff4a3c', soft ? 0.42 : 0.18), blush);
    }
  }
  if (has('marks')) paint.strokePath(lines.warPaint);
  if (age === 'old') paint.strokePath([WRINKLES, mix(skin, dark(tone, 0.35), 0.75), 2], { steps: 2 });
  paint.strokePath(lines.nose);

  if (has('tusks')) {
    if (lips) paint.strokePath(TUSKED_LIPS);
    for (const s of [1, -1]) {
      const tusk = stack('-.03 .034, .02 .03, .1 0', 6);
      add(tusk, { colour: '#fff6e0', glow: 0.4 }, { at: [0.1 * s, -0.245, 0.315], turn: [-6, 0, -6 * s] }, { ink: 0 });
    }
  } else if (lips) paint.strokePath([lips, lipsOn(skin), 3.2]);
  if (mouth) {
    paint.fillPath([mouth, MOUTH.inside]);
    paint.strokePath([mouth, MOUTH.edge, MOUTH.width], { lift: 0.018 });
    paint.strokePath([teeth!, '#fff', MOUTH.teeth], { lift: 0.02, glow: 0.8 });
  }

  const height = (soft ? 15 : 10.5) * eyes * 1.05;
  const width = (soft ? 14 : 13) * eyes ** 0.5;
  if (look.headgear === 'mask') {
    paint.fillPath([MASK.halves, look.headgearColour ?? look.colour], { lift: 0.022, steps: 5 });
    paint.strokePath([MASK.seam, look.trim, 2.8], { lift: 0.026 });
    paint.fillPath([MASK.eyes, '#fff3c4'], { lift: 0.034, glow: 0.9, bone: 'Eyes' });
    return;
  }
  const missing = has('patch') ? -1 : undefined;
  const y = EYES_Y - lower * UNIT;
  drawEyes(paint, { width, height, y, iris, open, merry, slant, lash: soft, glow: has('glow'), missing });
  if (missing) {
    paint.fillPath(PATCH.cover, { lift: 0.02 });
    paint.strokePath(PATCH.band);
  }
  paint.strokePath(lines.brows, { lift: 0.011 });
  if (has('scar')) paint.strokePath(lines.scar, { lift: 0.03 });
  if (has('moustache')) paint.cushion(MOUSTACHE, [97, 121], light(hairColour, 0.1), 0.06);
  if (has('beard')) {
    const beard = paint.cushion(BEARD.outline, [98, 138], light(hairColour, 0.1), 0.1);
    beard.strokePath([BEARD.mouth, INK, 3]);
    beard.strokePath([BEARD.strands, dark(hairColour, 0.5), 2.2]);
  }
}

/** Face of a skeleton: eye sockets with a light in them, and teeth. */
export function boneFace({ look: { iris }, paint }: HeadBuilder): void {
  const [, hollow] = BONE.hollows;
  paint.fillPath(BONE.hollows);
  for (const s of [1, -1]) {
    paint.fill(oval(0.17 * s, EYES_Y, 0.07, 0.07, 10, 2), mix(hollow, iris, 0.45), { lift: 0.014, glow: 0.95 });
    paint.fill(oval(0.17 * s, EYES_Y, 0.04, 0.04, 8, 2), light(iris, 0.5), { lift: 0.018, glow: 0.95 });
  }
  paint.strokePath(BONE.teeth);
  paint.strokePath(BONE.crack);
}

/** Face of a stone golem: moss, and a rune on the brow. */
export function stoneFace({ look: { skin, iris }, add, paint }: HeadBuilder): void {
  paint.fillPath(STONE.hollows);
  paint.fillPath([STONE.eyes, light(iris, 0.35)], { lift: 0.026, glow: 0.97 });
  paint.strokePath([STONE.rune, light(iris, 0.2), 3.4], { glow: 0.95 });
  paint.strokePath([STONE.cracks, dark(skin, 0.7), 3]);
  const moss = stack('-.06 .13, .03 .12, .08 .03', 7);
  add(moss, { colour: '#6fa84a' }, { at: [-0.2, 0.28, 0.1], size: 1.1 });
  add(moss, { colour: '#6fa84a' }, { at: [-0.3, 0.16, -0.04], size: 0.9 });
  add(moss, { colour: '#6fa84a' }, { at: [-0.06, 0.34, -0.08], size: 0.9 });
}

/** Tufts of fur that stand out from the left cheek, as on the card. */
const CHEEKS = ['.2 -.1 .1, .36 -.12 .09, .56 -.1 .02', '.18 -.2 .12, .31 -.25 .1, .46 -.3 .03'];

export function foxFace({ look, add, paint }: HeadBuilder): void {
  const { skin, iris, mood } = look;
  const { open, merry, slant = 0.5 } = expressionOf(mood);
  const pale = mix('#fff9ec', skin, 0.12);
  drawEyes(paint, { width: 12.5, height: 12, iris, open, merry, slant: 4 + slant, lash: true });
  const mask = paint.cushion(FOX.mask, [97, 117], pale, 0.14);
  mask.fillPath(FOX.nose, { lift: 0.02 });
  mask.strokePath(FOX.mouth);
  both(s => {
    const ear = onSide('.17 .08 0, .28 .3 0, .43 .58 .02', s);
    add(tube(ear, '.17 .11, .175 .09, 0', 8), { colour: skin, to: dark(skin, 0.3), glow: 0.2 }, {}, SMOOTH);
    const inside = onSide('.23 .2 .095, .3 .33 .08, .4 .5 .04', s);
    add(tube(inside, '.13 .03, .1 .03, 0', 5), { colour: dark(skin, 0.55), glow: 0.2 }, {}, { ink: 0 });
    for (const tuft of CHEEKS)
      add(tube(onSide(tuft, s), '.12 .08, .1 .06, 0', 7, [0, 1, 0]), { colour: pale, glow: 0.3 }, {}, SMOOTH);
  });
}
