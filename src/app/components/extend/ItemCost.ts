import { MoneyMgr } from '#app/manager/MoneyMgr';
import { AUtils } from '#app/utils/AUtils';
import { AComponent } from '#core/component/AComponent';
import type { Reactions } from '#core/notifications';
import { SItemIconTips } from '#core/script/SItemIconTips';
import { PathMgr } from '#core/utils/PathMgr';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { whenGoodsChange } from '../base/whenGoodsChange';

export interface ItemCost extends Nodes<'components/ItemCost'> {}

const ENOUGH = '#FBEB9F';
const SHORT = '#f42b2b';

/** A price, red when the player can't pay it. A tap on its icon opens the item's tip. */
export class ItemCost extends AComponent {
  private _itemData: GItem = { attr: 0, id: 0, num: 0 };

  protected override onCreate(): void {
    this.m_pNum.on('resize', this, this.fit);
    this.fit();
  }

  protected override reactions(): Reactions {
    return whenGoodsChange(() => this.updateNum());
  }

  setItemJSON(cost: GItem): void {
    this._itemData = cost;
    const { m_pIcon } = this;
    m_pIcon.src = PathMgr.getIconJSON(cost.attr, cost.id);
    m_pIcon.getScript(SItemIconTips)!.setData(cost.attr, cost.id);
    this.updateNum();
  }

  private updateNum(): void {
    const { m_pNum } = this;
    m_pNum.color = MoneyMgr.checkMoneyJSON(this._itemData) ? ENOUGH : SHORT;
    m_pNum.text = AUtils.numberFormat(this._itemData.num);
  }

  setBgHide(hidden: boolean): void {
    this.m_pBg.visible = !hidden;
  }

  private fit(): void {
    const { m_pNum, m_pIcon } = this;
    this.width = m_pNum.x + m_pNum.width + m_pIcon.x;
  }
}
