import type { Size } from '../base/geometry';
import { drawing } from '../draw';
import type { BoardShape, Shape } from '../draw/Drawing';
import { Node } from '../tree/Node';
import type { TextLook } from './look';
import { type Align, markOf, type Placed, place, type VAlign } from './place';
import { type TextRun, type Typeset, typeset } from './typeset';

interface Setting {
  align: Align;
  valign: VAlign;
  leading: number;
  lineHeight: number;
  wrap: boolean;
  maxLines: number;
  maxWidth: number;
}

/** A node that shows text in its own style. Without a set size it is as large as its text. */
export abstract class TextNode extends Node {
  #look: TextLook = { fontSize: 24, bold: true, color: '#ffffff', stroke: 0, strokeColor: '#000000' };
  #setting: Setting = {
    align: 'left',
    valign: 'top',
    leading: 0,
    lineHeight: 0,
    wrap: false,
    maxLines: 0,
    maxWidth: 0,
  };
  #typeset: Typeset | null = null;

  /** The content to lay out. Called once after each change. */
  protected abstract flow(look: TextLook): readonly TextRun[];

  protected override makeShape(): Shape {
    return drawing().board(() => this.placed().flatMap(piece => markOf(piece) ?? []));
  }

  get fontSize(): number {
    return this.#look.fontSize;
  }
  set fontSize(fontSize: number) {
    this.#restyle('fontSize', fontSize);
  }

  get bold(): boolean {
    return this.#look.bold;
  }
  set bold(bold: boolean) {
    this.#restyle('bold', bold);
  }

  /** "#rrggbb" */
  get color(): string {
    return this.#look.color;
  }
  set color(color: string) {
    this.#restyle('color', color);
  }

  /** Outline width on each side. It does not change the text's size. */
  get stroke(): number {
    return this.#look.stroke;
  }
  set stroke(stroke: number) {
    this.#restyle('stroke', stroke);
  }

  get strokeColor(): string {
    return this.#look.strokeColor;
  }
  set strokeColor(strokeColor: string) {
    this.#restyle('strokeColor', strokeColor);
  }

  get align(): Align {
    return this.#setting.align;
  }
  set align(align: Align) {
    this.#reset('align', align);
  }

  get valign(): VAlign {
    return this.#setting.valign;
  }
  set valign(valign: VAlign) {
    this.#reset('valign', valign);
  }

  /** Space between two lines. */
  get leading(): number {
    return this.#setting.leading;
  }
  set leading(leading: number) {
    this.#reset('leading', leading);
  }

  /** The least height of a line; 0 takes it from the letters. */
  get lineHeight(): number {
    return this.#setting.lineHeight;
  }
  set lineHeight(lineHeight: number) {
    this.#reset('lineHeight', lineHeight);
  }

  /** Breaks lines at the set width. */
  get wrap(): boolean {
    return this.#setting.wrap;
  }
  set wrap(wrap: boolean) {
    this.#reset('wrap', wrap);
  }

  /** Lines beyond this many are cut off, and the last one ends in "…"; 0 is no limit. */
  get maxLines(): number {
    return this.#setting.maxLines;
  }
  set maxLines(maxLines: number) {
    this.#reset('maxLines', maxLines);
  }

  /** A wider text becomes narrower, but not lower; 0 is no limit. */
  get maxWidth(): number {
    return this.#setting.maxWidth;
  }
  set maxWidth(maxWidth: number) {
    this.#reset('maxWidth', maxWidth);
  }

  #restyle<K extends keyof TextLook>(key: K, value: TextLook[K]): void {
    if (this.#look[key] === value) return;
    this.#look = { ...this.#look, [key]: value };
    this.rewrite();
  }

  #reset<K extends keyof Setting>(key: K, value: Setting[K]): void {
    if (this.#setting[key] === value) return;
    this.#setting[key] = value;
    this.rewrite();
  }

  /** The current line layout. */
  protected get lines(): Typeset {
    if (!this.#typeset) {
      const { wrap, ...measures } = this.#setting;
      const room = wrap && this.hasOwnWidth ? this.width : Number.POSITIVE_INFINITY;
      this.#typeset = typeset(this.flow(this.#look), { room, ...measures });
    }
    return this.#typeset;
  }

  protected placed(): Placed[] {
    return place(this.lines, this, this.align, this.valign);
  }

  protected override naturalSize(): Size {
    return this.lines;
  }

  /** The text or its style changed. */
  protected rewrite(): void {
    if (this.hasOwnWidth && this.hasOwnHeight) this.#redraw();
    else this.resized();
  }

  protected override resized(): void {
    this.#redraw();
    super.resized();
  }

  #redraw(): void {
    this.#typeset = null;
    (this.shape as BoardShape).redraw();
  }
}
