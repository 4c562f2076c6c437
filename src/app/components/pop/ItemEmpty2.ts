import type { Nodes } from '#generated/nodes';
import { ItemEmpty } from './ItemEmpty';

export interface ItemEmpty2 extends Nodes<'components/ItemEmpty2'> {}

const TEXT_WIDTH = 400;
const BUBBLE_WIDTH = 430;
/** Where the bubble begins, beside the picture. */
const PICTURE_WIDTH = 183;
const LEAST_HEIGHT = 196;

/** The notice with its bubble beside the picture, for longer texts. */
export class ItemEmpty2 extends ItemEmpty {
  override setTips(text: string): void {
    const { lbl_tips, img_bg } = this;
    lbl_tips.width = TEXT_WIDTH;
    lbl_tips.text = text;
    const { contentWidth, contentHeight } = lbl_tips;
    img_bg.resize(contentHeight < 30 ? contentWidth + 32 : BUBBLE_WIDTH, 48 + contentHeight);
    this.resize(PICTURE_WIDTH + img_bg.width, Math.max(LEAST_HEIGHT, img_bg.height));
  }
}
