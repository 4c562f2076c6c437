import { GuildRiskData } from '#app/data/guild/GuildRiskData';
import { diamonds } from '#app/data/item/diamonds';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { GuildBossModel } from '#app/model/GuildBossModel';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { TipsType } from '#enums/common';
import { GuildModeSetting } from '#enums/guildModes';
import { ProtoDef } from '#enums/ProtoDef';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { GuildView } from '../GuildView';

export interface GuildRepairTips extends Nodes<'guild/risk/GuildRepairTips'> {}

const TEXT_QUESTION = 5000034;

/** Offers the kill rewards that the player missed, for diamonds. */
export class GuildRepairTips extends GuildView {
  private get price(): GItem {
    return diamonds(setting(GuildModeSetting.RiskRepairPrice));
  }

  protected override onCreate(): void {
    this.lbl_content.text = L.getLanFM(TEXT_QUESTION, this.price.num);
    this.rewards.show(GuildRiskData.getRepairRewards());
    this.btn_sure.on('click', this, this.onConfirm);
    this.btn_cancel.on('click', this, this.close);
    this.closeWhenDone(ProtoDef.RiskBossFastReq);
  }

  private onConfirm(): void {
    if (!MoneyMgr.checkMoneyJSON(this.price, TipsType.TIPS)) return;
    GuildBossModel.ReqRiskBossFast();
    this.close();
  }
}
