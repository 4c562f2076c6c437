import type { RewardRecord } from '#app/data/reward/record';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SoundIds } from '#enums/sound';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { AwardItem } from './AwardItem';
import { RewardWindow } from './RewardWindow';
import { SkinRewardItem } from './SkinRewardItem';

export interface ComposeReward extends Nodes<'reward/ComposeReward'> {}

/** The result of using or composing items. */
export class ComposeReward extends RewardWindow<Pick<RewardRecord, 'awards'>> {
  override $viewName = 'ComposeReward';
  protected override cellHeight = 152;
  protected override readonly sound = SoundIds.Sound_1009;

  protected override get items(): GItem[] {
    return this.data.awards.map(({ item }) => item);
  }

  protected override onCreate(): void {
    const kind = this.items[0]?.attr;
    this.showTitle(kind === RoleAttrEnum.Hero ? '合成成功' : '');
    // A skin's cell can't show other goods.
    if (this.items.every(({ attr }) => attr === RoleAttrEnum.Skin)) this.useSkinCells();
    else if (kind === RoleAttrEnum.Hero || kind === RoleAttrEnum.Shenqi) this.columns = 3;
    else this.list.cell = AwardItem;
    super.onCreate();
  }

  private useSkinCells(): void {
    this.columns = 3;
    this.cellWidth = SkinRewardItem.SizeWidth;
    this.cellHeight = SkinRewardItem.SizeHeight;
    this.list.cell = SkinRewardItem;
  }
}
