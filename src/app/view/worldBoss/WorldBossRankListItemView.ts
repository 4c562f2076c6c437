import { showMedalTint } from '#app/components/ranking/RankBadge';
import { VideoStudioData } from '#app/data/VideoStudioData';
import { WorldBossModel } from '#app/model/WorldBossModel';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import type { BossRank } from '#formats/messages/worldBoss';
import type { Nodes } from '#generated/nodes';

export interface WorldBossRankListItemView extends Nodes<'worldBoss/WorldBossRankListItem'> {}

export class WorldBossRankListItemView extends ItemBox<{ entry: BossRank; bossId: number }> {
  protected override onCreate(): void {
    this.btn_video.on('click', this, this.onWatch);
  }

  protected override dataChanged(): void {
    const { rank, head, headFrame = 0, level, name, rid, hurt, power } = this.item.entry;
    this.badge.rank = rank;
    showMedalTint(this.img_tint, rank);
    this.head.setHead(head, level, name, rid);
    this.head.setHeadFrameId(headFrame);
    this.lbl_name.text = name;
    this.lbl_power.text = `战力 ${AUtils.numberFormat(power)}`;
    this.lbl_hurt.text = AUtils.numberFormat(hurt);
  }

  private onWatch(): void {
    const { entry, bossId } = this.item;
    if (VideoStudioData.checkCanPlay()) WorldBossModel.WatchBattleReq(bossId, entry.rid);
  }
}
