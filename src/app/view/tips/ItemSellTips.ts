import { askToConfirm } from '#app/components/pop/askToConfirm';
import { ItemData } from '#app/data/ItemData';
import { EquipModel } from '#app/model/EquipModel';
import { ItemModel } from '#app/model/ItemModel';
import { ShenqiModel } from '#app/model/ShenqiModel';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { EItemCilckType } from '#enums/EItemCilckType';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { CountDialog } from './CountDialog';

export interface ItemSellTips extends Nodes<'tips/ItemSellTips'> {}

const TEXT_SELL = 2021008;
const TEXT_CONFIRM_SALE = 4000117;

interface Goods {
  attr: Kind.Prop | Kind.Equip | Kind.Shenqi;
  id: number;
  /** Of one stack of props, and how many are in it. */
  code?: number;
  num?: number;
}

const SALES = {
  [Kind.Prop]: (id: number) => C.PropCfg[id]?.onSale,
  [Kind.Equip]: (id: number) => C.EquipCfg[id]?.sale,
  [Kind.Shenqi]: (id: number) => C.ChuringaCfg[id]?.sale,
};

/** The sell dialog. It asks for confirmation. */
export class ItemSellTips extends CountDialog<Goods> {
  override $viewName = 'ItemSellTips';
  /** What one of them brings. */
  private price: GItem | undefined;

  protected override onCreate(): void {
    const { attr, id, num } = this.data;
    const max = num ?? ItemData.getItemNum(attr, id);
    this.price = SALES[attr](id)?.[0];
    this.itemIcon.clickType = EItemCilckType.None;
    this.itemIcon.setItem(attr, id, max);
    const title = ItemData.getItemName(attr, id);
    this.ask({ title, button: L.getLan(TEXT_SELL), max, value: max, buttonTips: false });
  }

  private get total(): number {
    return this.price ? this.count * this.price.num : 0;
  }

  protected override onCount(): void {
    if (!this.price) return;
    this.box_cost.visible = true;
    this.img_cost.src = PathMgr.getIconJSON(this.price.attr, this.price.id);
    this.lbl_cost.text = this.total;
  }

  protected override confirm(): void {
    if (!this.price) return;
    const { attr, id } = this.data;
    const money = ItemData.getItemName(this.price.attr, this.price.id);
    const content = L.getLanFM(TEXT_CONFIRM_SALE, this.total, money, this.count, ItemData.getItemName(attr, id));
    askToConfirm(content, () => this.sell());
  }

  private sell(): void {
    const { attr, id, code = 0 } = this.data;
    if (attr === Kind.Prop) ItemModel.sell(code, this.count);
    else if (attr === Kind.Equip) EquipModel.sell(id, this.count);
    else ShenqiModel.sell(id, this.count);
    this.close();
  }
}
