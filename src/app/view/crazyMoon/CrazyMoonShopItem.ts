import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { CrazyMoonModel } from '#app/model/CrazyMoonModel';
import { AUtils } from '#app/utils/AUtils';
import { colourDiscount } from '#app/view/shop/goodsLook';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { subjects } from '#engine';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { FRAMES } from '#formats/kit';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface CrazyMoonShopItem extends Nodes<'crazyMoon/CrazyMoonShopItem'> {}

export interface CarnivalGoods {
  row: Cfg<'BusActMonthShopCfg'>;
  bought: number;
  soldOut: boolean;
  open: boolean;
}

const TEXT_DISCOUNT = 1040003;
const TEXT_FIRST_LIMIT = 6206301;
const NO_LIMIT = 10_000;

/** A goods of the carnival pass's shop. */
export class CrazyMoonShopItem extends ItemBox<CarnivalGoods> {
  protected override onCreate(): void {
    this.btn_buy.on('click', this, this.onBuy);
  }

  protected override dataChanged(): void {
    const { row, bought, soldOut, open } = this.item;
    const { content, cost, limit, numLimit } = row;
    const tenths = Number(row.dis);
    subjects.set(this.btn_buy, row, 'decision');
    this.icon.setItemJSON(content);
    this.lbl_name.text = ItemData.getItemNameByJson(content);
    this.img_discount.visible = tenths > 0 && tenths !== 10;
    colourDiscount(this, tenths);
    this.lbl_discount.text = L.getLanFM(TEXT_DISCOUNT, tenths);

    const limitText = limit ? L.getLanFM(TEXT_FIRST_LIMIT + limit - 1, `${bought}/${numLimit}`) : '';
    this.lbl_limit.text = open ? limitText : L.getLan(row.des);
    this.lbl_limit.color = open ? '#614725' : '#e01b06';

    const costColour = MoneyMgr.checkMoneyJSON(cost) ? '#fffdf5' : '#ff6a5a';
    this.img_cost.src = PathMgr.getIconJSON(cost.attr, cost.id);
    this.lbl_cost.text = AUtils.numberFormat(cost.num);
    this.lbl_cost.color = open ? costColour : '#d0d0d0';
    this.btn_buy.src = PathMgr.getCommon((open ? FRAMES.blue : FRAMES.gray).file);
    this.img_soldOut.visible = open && soldOut;
    this.btn_buy.visible = !this.img_soldOut.visible;
  }

  private onBuy(): void {
    const { row, bought, open } = this.item;
    const { id, busActId, cost, limit, numLimit } = row;
    if (!open) {
      MsgTips.tipsError2Tag(row.des);
      return;
    }
    if (!MoneyMgr.checkMoneyJSON(cost, TipsType.TIPS)) return;
    const max = numLimit ? numLimit - bought : NO_LIMIT;
    if (limit && Math.min(MoneyMgr.affordable(cost), max) < 2) CrazyMoonModel.buyGood(busActId, id);
    else R.notifyView(EEvent.CrazyMoonShopBuyTips, { actId: busActId, goodsId: id, max });
  }
}
