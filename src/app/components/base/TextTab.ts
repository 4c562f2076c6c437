import type { Nodes } from '#generated/nodes';
import { TabCell } from './TabCell';

/** Unselected, then selected. */
type Pair<T> = readonly [T, T];

export interface TextTabLook {
  color?: Pair<string>;
  /** Outline colours. */
  stroke?: Pair<string>;
  /** Where the text stands from above. */
  y?: Pair<number>;
}

/** The picture covers the plain one while the tab is chosen. */
export interface TextTab extends Pick<Nodes<'components/TabItem2'>, 'img_sel' | 'lbl_text'> {}

/** A tab with a text: the chosen one has a picture of its own, and other letters. */
export abstract class TextTab extends TabCell {
  protected abstract readonly look: TextTabLook;

  protected override dataChanged(): void {
    this.lbl_text.text = this.itemData?.text ?? '';
  }

  protected override restyle(): void {
    const { color, stroke, y } = this.look;
    const on = Number(this._isSelect);
    this.img_sel.visible = this._isSelect;
    if (color) this.lbl_text.color = color[on];
    if (stroke) this.lbl_text.strokeColor = stroke[on];
    if (y) this.lbl_text.y = y[on];
  }
}
