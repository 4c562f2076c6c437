import { ItemData } from '#app/data/ItemData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EClkSource } from '#enums/EquipEnums';
import { EEvent } from '#enums/event/EEvent';
import { PClkSource } from '#enums/ItemEnums';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SClkSource } from '#enums/ShenqiEnums';
import { WarSpiritFrom } from '#enums/warSpirits';
import type { MsgExchangeGoods } from '#formats/messages/warSpirits';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { isSoldOut, showBuyTips } from './exchange';

export interface WarSpiritShopListItem extends Nodes<'warSpirit/WarSpiritShopListItem'> {}

export class WarSpiritShopListItem extends ItemBox<MsgExchangeGoods> {
  private get row(): Cfg<'WarSpiritExchangeCfg'> {
    return C.WarSpiritExchangeCfg[this.item.id]!;
  }

  protected override onCreate(): void {
    this.box_body.on('click', this, () => showBuyTips(this.item));
    this.icon.addClickListener(this, this.showDetails);
  }

  protected override dataChanged(): void {
    const { good, cost, limit } = this.row;
    const soldOut = isSoldOut(this.item);
    this.icon.setItem(good.attr, good.id, 0);
    this.lbl_name.text = ItemData.getItemNameByJson(good);
    this.img_cost.src = PathMgr.getIconJSON(cost.attr, cost.id);
    this.lbl_cost.text = ` x${cost.num}`;
    this.lbl_cost.color = MoneyMgr.checkMoneyJSON(cost) ? '#6c3a2a' : '#ff0000';
    this.lbl_limit.text = limit && !soldOut ? `限购:${this.item.surBuyNum}` : '';
    this.box_price.visible = !soldOut;
    this.img_soldOut.visible = soldOut;
  }

  private showDetails(): void {
    const { good } = this.row;
    const param = this.item;
    switch (good.attr) {
      case RoleAttrEnum.Prop:
        R.notifyView(EEvent.ItemInfo, { data: good, clkSource: PClkSource.WarSpirit, param });
        break;
      case RoleAttrEnum.Equip:
        R.notifyView(EEvent.EquipInfo, { itemData: { equipId: good.id }, clkSource: EClkSource.WarSpirit, param });
        break;
      case RoleAttrEnum.Shenqi:
        R.notifyView(EEvent.ChurInfo, { itemData: { churId: good.id }, clkSource: SClkSource.WarSpirit, param });
        break;
      case RoleAttrEnum.WarSpirit:
        R.notifyView(EEvent.WarSpiritTips, {
          heroInfo: null,
          propCode: 0,
          tid: good.id,
          from: WarSpiritFrom.Shop,
          param,
        });
        break;
      default:
        showBuyTips(param);
    }
  }
}
