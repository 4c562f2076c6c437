import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { ItemData } from '#app/data/ItemData';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EItemId } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import type { TempleGoods } from '#formats/messages/temple';
import type { Nodes } from '#generated/nodes';
import { confirmPurchase, showPrice } from './templeUi';

export interface DungeonSingleShopView extends Nodes<'dungeon/DungeonSingleShopView'> {}

const TITLES = ['初级商人', '中级商人', '高级商人'];

/** A merchant's one offer. Declined goods wait in the temple shop. */
export class DungeonSingleShopView extends AView<TempleGoods> {
  private isBuy = false;

  protected override onCreate(): void {
    const goods = this.data;
    this.btn_buy.on('click', this, () => confirmPurchase(goods, () => this.onSent()));
    const row = C.TempleShopCfg[goods.goodsId];
    if (!row) return;
    this.popUp.title = TITLES[row.type - 1];
    this.img_keeper.src = PathMgr.getAImages(`shop/shop_role${row.type}.png`);
    this.icon.setItemJSON(row.content);
    this.lbl_name.text = ItemData.getItemNameByJson(row.content);
    showPrice(this, row.cost);
  }

  protected override reactions(): Reactions {
    const row = C.TempleShopCfg[this.data.goodsId];
    return whenGoodsChange(() => row && showPrice(this, row.cost));
  }

  private onSent(): void {
    this.isBuy = true;
    this.close();
  }

  /** After a purchase, the reward popup moves the events on instead. */
  override toDestroy(): void {
    if (this.isBuy) return;
    R.notifyView(EEvent.DungeonUseItem_Sk, EItemId.ITEM_11037);
    R.notifyView(EEvent.Dungeon_handleEvent2);
  }
}
