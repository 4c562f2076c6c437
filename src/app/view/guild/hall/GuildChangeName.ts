import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { diamonds } from '#app/data/item/diamonds';
import { RoleData } from '#app/data/RoleData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { GuildModel } from '#app/model/GuildModel';
import { setting } from '#core/config/setting';
import type { Reactions } from '#core/notifications';
import { TipsType } from '#enums/common';
import { GuildSetting } from '#enums/guild';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { checkNameLength, ensure } from '../checks';
import { GuildView } from '../GuildView';

export interface GuildChangeName extends Nodes<'guild/hall/GuildChangeName'> {}

const TEXT_NO_NAME = 5000232;
const TEXT_SAME_NAME = 5000233;

/** A rename card, or diamonds without one. */
function price(): GItem {
  const card = { attr: RoleAttrEnum.Prop, id: setting(GuildSetting.RenameCard), num: 1 };
  return MoneyMgr.checkMoneyJSON(card) ? card : diamonds(setting(GuildSetting.RenamePrice));
}

/** Renames the guild. */
export class GuildChangeName extends GuildView {
  protected override onCreate(): void {
    this.input_name.prompt = RoleData.factionName;
    this.btn_confirm.on('click', this, this.onConfirm);
    this.showPrice();
  }

  protected override reactions(): Reactions {
    return whenGoodsChange(() => this.showPrice());
  }

  private showPrice(): void {
    this.btn_confirm.setItemJSON(price());
  }

  private onConfirm(): void {
    const name = this.input_name.text.trim();
    const isValid =
      ensure(name !== '', TEXT_NO_NAME) &&
      ensure(name !== RoleData.factionName, TEXT_SAME_NAME) &&
      checkNameLength(name) &&
      MoneyMgr.checkMoneyJSON(price(), TipsType.TIPS);
    if (!isValid) return;
    GuildModel.ReqChangeName(name);
    this.close();
  }
}
