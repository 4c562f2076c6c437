import { C, rowsOf } from '#core/config/C';
import type { Nodes } from '#generated/nodes';
import { type RelicRanking, RelicRankPage } from './RelicRankPage';

export interface ShengqiTaskRewardView extends Nodes<'shengqiTask/ShengqiTaskRewardView'> {}

/** The weekly rank rewards, and those that the player would get now. */
export class ShengqiTaskRewardView extends RelicRankPage {
  protected override onCreate(): void {
    this.list.array = rowsOf(C.HalidomRankCfg);
  }

  /** With too few levels for the band of their place, a player falls to the first band that they qualify for. */
  protected showRanking({ roleRank }: RelicRanking): void {
    const { ranking = 0, clearanceNum = 0 } = roleRank ?? {};
    const isRanked = ranking > 0;
    const band = rowsOf(C.HalidomRankCfg).find(({ maxRank, minimum }) => maxRank >= ranking && minimum <= clearanceNum);
    this.lbl_rank.text = isRanked ? ranking : '未上榜';
    this.lbl_cleared.text = isRanked ? `通关${clearanceNum}层` : '';
    this.rewards.show(isRanked && band ? band.reward : []);
  }
}
