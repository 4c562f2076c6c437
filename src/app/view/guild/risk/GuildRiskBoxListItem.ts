import { RoleData } from '#app/data/RoleData';
import { GuildBossModel } from '#app/model/GuildBossModel';
import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import { RiskBoxKind, RiskBoxState } from '#enums/guildModes';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface GuildRiskBoxListItem extends Nodes<'guild/risk/GuildRiskBoxListItem'> {}

export interface BoxRow {
  riskId: number;
  boxType: RiskBoxState;
  /** The `RiskBoxKind`; 0 while it is closed. */
  boxId: number;
  nick: string;
  reward?: GItem;
}

/** One member's box of an adventure stage. A tap on a closed one claims it. */
export class GuildRiskBoxListItem extends ItemBox<BoxRow> {
  protected override onCreate(): void {
    this.on('click', this, this.onTap);
  }

  protected override dataChanged(): void {
    const { boxType, boxId, nick, reward } = this.item;
    const isLocked = boxType === RiskBoxState.Locked;
    this.img_box.visible = !reward;
    this.img_box.src = PathMgr.getRes(`guild/risk/guild_risk_box_${isLocked ? 'lock' : 'closed'}.png`);
    this.icon.visible = reward !== undefined;
    if (reward) this.icon.setItemJSON(reward);
    this.icon.showAsk(boxId === RiskBoxKind.Luxury);
    this.lbl_name.text = reward ? nick : isLocked ? '未解锁' : '未领取';
    this.lbl_name.color = reward && nick === RoleData.nick ? '#5dd035' : '#dbdbdb';
  }

  private onTap(): void {
    const { riskId, boxType, reward } = this.item;
    if (!reward && boxType === RiskBoxState.Claimable) GuildBossModel.RewardRiskBossBoxReq_128055(riskId);
  }
}
