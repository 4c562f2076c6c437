import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import type { Nodes } from '#generated/nodes';

export interface LuckyQueRewardView extends Nodes<'luckyQue/LuckyQueReward'> {}

/** What each number of right answers brings. */
export class LuckyQueRewardView extends AView {
  protected override onCreate(): void {
    this.list.array = [...rowsOf(C.LuckyReCfg)];
  }
}
