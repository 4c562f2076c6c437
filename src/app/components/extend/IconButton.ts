import { MoneyMgr } from '#app/manager/MoneyMgr';
import { AUtils } from '#app/utils/AUtils';
import type { Reactions } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { whenGoodsChange } from '../base/whenGoodsChange';
import { ComButton } from './ComButton';

export interface IconButton extends Nodes<'components/IconButton'> {}

const ENOUGH = '#fffdf5';
const SHORT = '#ff523b';
/** Red letters need a darker line than the button's own. */
const SHORT_LINE = '#3a0a0a';
/** The caption stands so far right of the middle when there is a cost before it. */
const LEAST_TEXT_SHIFT = 23;
/** Between the outlines of the amount and of the caption. */
const GAP = 14;

/** A button that names its cost; the amount is red when the player can't pay. */
export class IconButton extends ComButton {
  protected _normal = false;
  private _itemData: Partial<GItem> = {};
  /** What the player must own beyond the cost. */
  private extra = 0;
  /** Whether the caption turns red along with the amount. */
  marksCaption = false;

  /** The cost that was given; empty without one. */
  get item(): Partial<GItem> {
    return this._itemData;
  }

  protected override onCreate(): void {
    this.lbl_text.on('resize', this, this.placeCaption);
  }

  protected override reactions(): Reactions {
    return whenGoodsChange(() => this.updateItemNum());
  }

  setItemJSON(cost: Partial<GItem> & Pick<GItem, 'attr'>, extra = 0): void {
    this._itemData = cost;
    this.extra = extra;
    this.img_icon.src = PathMgr.getIconJSON(cost.attr, cost.id ?? 0);
    this.updateItemNum();
    this.showItem();
  }

  updateItemNum(extra = this.extra): void {
    const { attr, id = 0, num } = this._itemData;
    if (attr === undefined) return;
    const enough = this._normal || MoneyMgr.checkMoneyJSON({ attr, id, num: (num ?? 0) + extra });
    this.lbl_num.text = num === undefined ? '' : AUtils.numberFormat(num);
    this.lbl_num.color = enough ? ENOUGH : SHORT;
    this.lbl_num.strokeColor = enough ? this.lbl_text.strokeColor : SHORT_LINE;
    if (this.marksCaption) this.lbl_text.color = this.lbl_num.color;
    this.placeCaption();
  }

  showItem(): void {
    const { img_icon, lbl_num } = this;
    img_icon.visible = lbl_num.visible = true;
    this.placeCaption();
  }

  hideItem(): void {
    const { img_icon, lbl_num, lbl_text } = this;
    this._itemData = {};
    img_icon.visible = lbl_num.visible = false;
    if (this.marksCaption) lbl_text.color = ENOUGH;
    lbl_text.centerX = 0;
  }

  /** A long amount pushes the caption on. */
  private placeCaption(): void {
    const { img_icon, lbl_num, lbl_text } = this;
    if (!img_icon.visible) return;
    const end = lbl_num.x + lbl_num.width + GAP;
    lbl_text.centerX = Math.max(LEAST_TEXT_SHIFT, end + lbl_text.width / 2 - this.width / 2);
  }
}
