import { type CrossReward, CrossRewardList } from '#app/data/JJCCrossData';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';

export interface JJCCrossRewardListItemView extends Nodes<'jjc/cross/JJCCrossRewardListItem'> {}

const MAX_REWARDS = 3;

export class JJCCrossRewardListItemView extends ItemBox<CrossReward> {
  protected override dataChanged(): void {
    const { id, type } = this.item;
    const { wordId, reward } = (type === CrossRewardList.Melee ? C.ArenaCrossRewardCfg : C.ArenaTypeRewardCfg)[id]!;
    this.lbl_title.text = L.getLan(wordId);
    this.rewards.show(reward.slice(0, MAX_REWARDS));
  }
}
