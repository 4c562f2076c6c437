import { ItemBox } from '#core/component/ItemBox';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface LuckyQueRewardListItemView extends Nodes<'luckyQue/LuckyQueRewardListItem'> {}

export class LuckyQueRewardListItemView extends ItemBox<Cfg<'LuckyReCfg'>> {
  protected override dataChanged(): void {
    this.lbl_count.text = `${this.item.answerNum}条`;
    this.rewards.show(this.item.reward);
  }
}
