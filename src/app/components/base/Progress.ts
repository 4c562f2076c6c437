import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import { clamp } from '#engine';
import { FRAMES } from '#formats/kit';
import type { Nodes } from '#generated/nodes';

export interface Progress extends Nodes<'prefabs/Progress'> {}

const FILLINGS = { gold: FRAMES.barGold, green: FRAMES.barGreen, blue: FRAMES.barBlue, red: FRAMES.barRed };

/** Between the caption and the bar's round ends. */
const TEXT_MARGIN = 6;

/** A bar that fills up to its greatest value. */
export class Progress extends AComponent {
  private _value = 0;
  private _max = 1;

  protected override onCreate(): void {
    this.on('resize', this, this.draw);
    this.draw();
  }

  get max(): number {
    return this._max;
  }
  set max(max: number) {
    this._max = max;
  }

  get value(): number {
    return this._value;
  }
  set value(value: number) {
    this._value = value;
    this.draw();
  }

  set color(color: keyof typeof FILLINGS) {
    this.proBar.src = PathMgr.getCommon(FILLINGS[color].file);
  }

  setLabelShow(shown = true): void {
    this.proText.visible = shown;
  }

  /** Without a text the caption names value and maximum. */
  setText(text?: string | number | null): void {
    this.proText.text = text || `${this._value}/${this._max}`;
  }

  /** An offset moves the caption from the middle. */
  setTextStroke(width: number, colour = '#000000', offset = 0): void {
    Object.assign(this.proText, { stroke: width, strokeColor: colour }, offset && { centerY: offset });
  }

  private draw(): void {
    const { proBar, proText } = this;
    proText.maxWidth = this.width - 2 * TEXT_MARGIN;
    const share = clamp(0, 1, this._value / this._max) || 0;
    proBar.width = (this.width - 2 * proBar.x) * share;
    proBar.visible = share > 0;
  }
}
