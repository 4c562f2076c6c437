import { GuildRiskData } from '#app/data/guild/GuildRiskData';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import type { FMemberRank } from '#formats/messages/guildBosses';
import type { Nodes } from '#generated/nodes';
import { showMember } from '../comp/ranks';

export interface GuildHurtRankItem extends Nodes<'guild/risk/GuildHurtRankItem'> {}

export interface HurtRow {
  member: FMemberRank;
  riskId: number;
  /** The damage that fills the bar. */
  max: number;
}

export class GuildHurtRankItem extends ItemBox<HurtRow> {
  protected override dataChanged(): void {
    const { member, riskId, max } = this.item;
    showMember(this, member);
    this.bar.max = max;
    this.bar.value = member.hurt;
    this.bar.setText(AUtils.numberFormat(member.hurt));
    this.rewards.show(GuildRiskData.getReward(riskId, member.rank));
  }
}
