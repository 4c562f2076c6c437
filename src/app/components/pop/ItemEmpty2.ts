import type { Nodes } from '#generated/nodes';
import { ItemEmpty } from './ItemEmpty';

export interface ItemEmpty2 extends Nodes<'components/ItemEmpty2'> {}

const MOST_TEXT = 400;
const WIDE = 430;
/** Where the bubble begins, beside the picture. */
const PICTURE = 183;
const LEAST = 196;

/** The notice with its bubble beside the picture, for longer texts. */
export class ItemEmpty2 extends ItemEmpty {
  override setTips(text: string): void {
    const { lbl_tips, img_bg } = this.build();
    lbl_tips.width = MOST_TEXT;
    lbl_tips.text = text;
    const { contentWidth, contentHeight } = lbl_tips;
    img_bg.resize(contentHeight < 30 ? contentWidth + 32 : WIDE, 48 + contentHeight);
    this.resize(PICTURE + img_bg.width, Math.max(LEAST, img_bg.height));
  }
}
