import { dark, mix } from '../../draw/colour';
import { onSide, stack, tube } from '../mesh/piece';
import { oval } from './decal';
import type { HeadBuilder } from './head';

const HOLLOW = '#221238';

/** Face of a skeleton: eye sockets with a light in them, and teeth. */
export function boneFace({ face, spot }: HeadBuilder): void {
  for (const s of [1, -1]) {
    spot(oval(0.155 * s, -0.08, 0.1, 0.1), HOLLOW);
    spot(oval(0.155 * s, -0.09, 0.035, 0.035, 8), face.iris, 0.95);
  }
  spot('0 -.14, .04 -.21, -.04 -.21', HOLLOW);
  for (let i = -2; i < 3; i++) {
    const x = i * 0.045;
    spot(`${x - 0.006} -.235, ${x + 0.006} -.235, ${x + 0.006} -.285, ${x - 0.006} -.285`, '#4a3550');
  }
}

/** Face of a stone golem: moss, and a rune on the brow. */
export function stoneFace({ face, spot, add }: HeadBuilder): void {
  for (const [y, w] of [
    [0.21, 0.035],
    [0.13, 0.055],
  ]) {
    spot(`0 ${y + 0.045}, ${w} ${y}, 0 ${y - 0.045}, ${-w} ${y}`, face.iris, 0.95);
  }
  const moss = stack('-.06 .13, .03 .12, .08 .03', 6);
  add(moss, '#6fa84a', { at: [-0.2, 0.28, 0.1], size: 1.1 });
  add(moss, '#6fa84a', { at: [-0.3, 0.16, -0.04], size: 0.9 });
  add(moss, '#6fa84a', { at: [-0.06, 0.34, -0.08], size: 0.9 });
}

export function foxFace({ face, add }: HeadBuilder): void {
  const { skin } = face;
  const pale = mix('#fff9ec', skin, 0.12);
  add(tube('0 -.2 .2, 0 -.2 .38, 0 -.17 .5', '.15 .11, .09 .07, .03', 7), pale);
  add(stack('-.035 .02, 0 .045 .035, .035 .02', 6), '#2a1a30', { at: [0, -0.155, 0.5] }, { ink: 0 });
  for (const s of [1, -1]) {
    const cheek = onSide('.24 -.16 .12, .4 -.19 .1, .52 -.13 .04', s);
    add(tube(cheek, '.14 .1, .1 .07, 0', 5, [0, 1, 0]), pale);
    const ear = onSide('.2 .2 0, .27 .4 0, .34 .64 .02', s);
    add(tube(ear, '.15 .08, .11 .06, 0', 5), skin, {}, { to: dark(skin, 0.6) });
    const inside = onSide('.21 .28 .07, .26 .4 .05, .31 .54 .03', s);
    add(tube(inside, '.085 .03, .06 .03, 0', 4), pale, {}, { ink: 0 });
  }
  add(tube('0 .3 .16, 0 .42 .1, .04 .5 -.02', '.12 .07, .08 .05, 0', 5), skin);
}
