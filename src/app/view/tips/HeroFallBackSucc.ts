import type { RewardRecord } from '#app/data/reward/record';
import type { Nodes } from '#generated/nodes';
import { AwardItem } from '../reward/AwardItem';
import { RewardWindow } from '../reward/RewardWindow';

export interface HeroFallBackSucc extends Nodes<'tips/HeroFallBackSucc'> {}

/** What a rollback has returned. */
export class HeroFallBackSucc extends RewardWindow<RewardRecord> {
  override $viewName = 'HeroFallBackSucc';
  protected override readonly cellHeight = AwardItem.height;
  protected override readonly sound = null;

  protected override get items(): unknown[] {
    return this.data.awards.map(({ item }) => item);
  }

  protected override onCreate(): void {
    this.showTitle();
    super.onCreate();
  }
}
