/** Texts that the game writes itself, for previews. */
import { COLOUR } from '../draw/palette';
import type { Svg } from '../draw/svg';
import { text } from '../draw/text';
import { BUTTON, type ButtonKind, button } from '../kit/button';

export const labelled = (w: number, h: number, kind: ButtonKind, words: string, size = h > 64 ? 30 : 24): Svg =>
  button(w, h, kind) +
  text(w / 2, h / 2 - 3, words, { size, anchor: 'middle', stroke: BUTTON[kind].line, edge: size / 9.5 });

/** The caption of a tab. */
export const onTab = (w: number, h: number, words: string, chosen: boolean): Svg =>
  text(w / 2, h / 2, words, {
    size: 25,
    anchor: 'middle',
    fill: chosen ? COLOUR.textBrown : '#c8cfe6',
    stroke: chosen ? undefined : '#10162c',
    edge: 2,
  });
