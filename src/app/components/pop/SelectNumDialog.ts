import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import { type Callback, callBack } from '#engine';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { NO_LIMIT } from '../extend/NumInput';

export interface SelectNumDialog extends Nodes<'components/SelectNumDialog'> {}

const TEXT_CONFIRM = 1880021;
const TEXT_BUY = 6011004;

/** What to buy or exchange, posted with `EEvent.SelectNumDialog`. */
export interface SelectNumData {
  /** What one gets. */
  showItem?: GItem;
  /** What one of it costs. */
  costItem?: GItem;
  /** The most that may be chosen; 0 is no limit. */
  selectLimit?: number;
  /** A tap on the number opens buttons to type it. */
  numInput?: boolean;
  title?: string;
  buttonText?: string;
  handler?: Callback<[count: number]>;
}

/** Lets the player choose how many, and shows what they cost together. */
export class SelectNumDialog extends AView<SelectNumData> {
  protected override onCreate(): void {
    const data = this.viewInfo?.data ?? {};
    this.m_BtnBuy.text = data.buttonText ?? L.getLan(TEXT_CONFIRM);
    this.m_TipCom.title = data.title ?? L.getLan(TEXT_BUY);
    this.m_BtnBuy.on('click', this, this.onBuy);
    this.m_inputNum.visible = false;
    if (data.showItem && data.costItem) this.showGoods(data.showItem, data);
  }

  private showGoods({ attr, id, num }: GItem, { selectLimit = 0, numInput }: SelectNumData): void {
    const { m_Selector, m_inputNum } = this;
    this.m_ItemReward.setItem(attr, id, num);
    m_Selector.ignoreMax(!selectLimit);
    m_Selector.init(1, selectLimit, 1, () => this.showCost());
    this.showCost();
    if (!numInput) return;
    m_Selector.m_input.on('click', this, () => m_inputNum.isShow(true));
    m_inputNum.initInput(1, selectLimit || NO_LIMIT, count => {
      m_Selector.value = count;
    });
  }

  private showCost(): void {
    const { attr, id, num } = this.data.costItem!;
    this.myObj.visible = attr > 0;
    if (attr) this.myObj.setIcon(attr, id, num * this.m_Selector.value);
  }

  private onBuy(): void {
    callBack(this.viewInfo?.data?.handler ?? null, this.m_Selector.value);
    this.close();
  }
}
