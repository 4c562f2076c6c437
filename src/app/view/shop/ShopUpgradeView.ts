import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemData } from '#app/data/ItemData';
import { RoleData } from '#app/data/RoleData';
import { ShopData } from '#app/data/ShopData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { ShopModel } from '#app/model/ShopModel';
import { AUtils } from '#app/utils/AUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { AView } from '#core/base/AView';
import { GameRuleType } from '#core/config/GameRulesConfig';
import type { Reactions } from '#core/notifications';
import { TipsType } from '#enums/common';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface ShopUpgradeView extends Nodes<'shop/ShopUpgrade'> {}

const TEXT_VIP_TOO_LOW = 1040015;

const colourOf = (isEnough: boolean): string => (isEnough ? '#008409' : '#e01b06');

/** The first two entries of the next level's cost. */
const materials = (): GItem[] => ShopData.nextMarketLevel?.cost.slice(0, 2) ?? [];

/** What the super market's next level takes. */
export class ShopUpgradeView extends AView {
  override $viewName = 'ShopUpgradeView';

  protected override reactions(): Reactions {
    const draw = () => this.onRefresh();
    return { ...whenGoodsChange(draw), [EEvent.msgVipDataUpdate]: draw };
  }

  protected override onCreate(): void {
    this.popUp.ruleType = GameRuleType.Shop;
    this.btn_upgrade.on('click', this, this.onUpgrade);
    this.dimWhileWaiting(this.btn_upgrade, ProtoDef.onShopUpgradeShopReq);
    this.closeWhenOwnDone(ProtoDef.onShopUpgradeShopReq);
    this.onRefresh();
  }

  override onRefresh(): void {
    this.lbl_level.text = `Lv.${ShopData.marketLv}`;
    const next = ShopData.nextMarketLevel;
    this.box_needs.visible = this.box_next.visible = next !== undefined;
    if (!next) return;
    this.lbl_next.text = `Lv.${next.level}`;
    this.lbl_vip.text = `${next.vip} ( 当前${RoleData.vipLv} )`;
    this.lbl_vip.color = colourOf(RoleData.vipLv >= next.vip);
    const slots = [
      [this.box_material0, this.icon_0, this.lbl_count0],
      [this.box_material1, this.icon_1, this.lbl_count1],
    ] as const;
    for (const [i, [box, icon, label]] of slots.entries()) {
      const material = materials()[i];
      box.visible = material !== undefined;
      if (!material) continue;
      const owned = ItemData.getItemNum(material.attr, material.id);
      const count = TextUtils.setColorString(AUtils.numberFormat(owned), colourOf(owned >= material.num));
      icon.setItem(material.attr, material.id, 0);
      label.text = `${count}/${AUtils.numberFormat(material.num)}`;
    }
  }

  private onUpgrade(): void {
    const next = ShopData.nextMarketLevel;
    if (!MoneyMgr.checkJsonList(materials(), TipsType.TIPS)) return;
    if (!next) MsgTips.tipsError('材料不足');
    else if (RoleData.vipLv < next.vip) MsgTips.tipsError2Tag(TEXT_VIP_TOO_LOW);
    else ShopModel.ShopUpgradeShopReq();
  }
}
