import { RoleData } from '#app/data/RoleData';
import { WorldBossData } from '#app/data/WorldBossData';
import { WorldBossModel } from '#app/model/WorldBossModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface WorldBossInfoView extends Nodes<'worldBoss/WorldBossInfo'> {}

const TEXT_RANKING = 1190012;
const TEXT_REWARDS = 1190013;
const TEXT_UNRANKED = 1190014;

/** A boss's damage ranking, and the rewards of its places. */
export class WorldBossInfoView extends AView<{ bossId: number }> {
  private get bossId(): number {
    return this.data.bossId;
  }

  protected override onCreate(): void {
    const { bossId } = this;
    this.tab_rank.on('click', this, () => this.showTab(true));
    this.tab_reward.on('click', this, () => this.showTab(false));
    this.list_reward.array = WorldBossData.getRewardList().map(row => ({ row, bossId }));
    this.showTab(true);
    WorldBossModel.RankReq(bossId);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.onRankReqSucc]: ({ bossRanks }) => {
        const { bossId } = this;
        const own = bossRanks.length ? bossRanks.find(({ rid }) => rid === RoleData.rid) : { hurt: 0, rank: 0 };
        this.lbl_hurt.text = own?.hurt ?? '';
        this.lbl_rank.text = own ? own.rank || L.getLan(TEXT_UNRANKED) : '';
        this.list_rank.array = bossRanks.filter(({ rank }) => rank).map(entry => ({ entry, bossId }));
      },
    };
  }

  private showTab(isRanking: boolean): void {
    this.tab_rank.show(L.getLan(TEXT_RANKING), isRanking);
    this.tab_reward.show(L.getLan(TEXT_REWARDS), !isRanking);
    this.list_rank.visible = isRanking;
    this.list_reward.visible = !isRanking;
  }
}
