import { ItemData } from '#app/data/ItemData';
import type { GoodsRecord } from '#app/view/shop/goods';
import { colourDiscount, openGoodsTips } from '#app/view/shop/goodsLook';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { showPrice } from './templeUi';

export interface DungeonShopItem extends Nodes<'dungeon/DungeonShopItem'> {}

export interface TempleGoodsRecord extends GoodsRecord {
  goodsCode: number;
}

/** One goods of the temple shop. */
export class DungeonShopItem extends AComponent {
  private record!: TempleGoodsRecord;

  private get row(): Cfg<'TempleShopCfg'> {
    return C.TempleShopCfg[this.record.goodsId]!;
  }

  protected override onCreate(): void {
    this.icon.addClickListener(this, () => openGoodsTips(this.row.content, 'DungeoShop', this.record));
    this.btn_price.on('click', this, () => R.notifyView(EEvent.ShopSelectGoods, this.record));
    this.dimWhileWaiting(this.btn_price, ProtoDef.DungeonBuyTempleShopReq);
  }

  setData(record: TempleGoodsRecord): void {
    this.record = record;
    const { content, cost, dis } = this.row;
    this.icon.setItemJSON(content);
    this.lbl_name.text = ItemData.getItemNameByJson(content);
    showPrice(this, cost);
    this.img_discount.visible = Number(dis) > 0;
    colourDiscount(this, Number(dis));
    this.lbl_discount.text = `${dis}折`;
  }
}
