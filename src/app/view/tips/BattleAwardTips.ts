import { type SpAward, SpAwardItem } from '#app/components/extend/SpAwardItem';
import type { RewardRecord } from '#app/data/reward/record';
import { RewardWindow } from '#app/view/reward/RewardWindow';
import { SoundIds } from '#enums/sound';
import type { Nodes } from '#generated/nodes';

export interface BattleAwardTips extends Nodes<'tips/BattleAwardTips'> {}

interface Sweep {
  rewards?: Partial<RewardRecord>;
  /** The damage of all fights together. */
  hurt?: number;
}

/** The reward window of a sweep. */
export class BattleAwardTips extends RewardWindow<Sweep> {
  override $viewName = 'BattleAwardTips';
  protected override readonly cellHeight = SpAwardItem.sizeH;
  protected override readonly sound = SoundIds.Sound_2007;

  protected override get items(): SpAward[] {
    const { awards = [], type: rType } = this.viewInfo!.data!.rewards ?? {};
    return awards.map(award => ({ ...award, rType }));
  }

  protected override onCreate(): void {
    const { hurt } = this.viewInfo!.data!;
    this.showTitle('战斗胜利');
    if (hurt) this.showTip(`本轮总伤害：${hurt}`);
    super.onCreate();
  }
}
