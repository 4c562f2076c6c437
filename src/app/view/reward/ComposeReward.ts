import type { RewardRecord } from '#app/data/reward/record';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { SoundIds } from '#enums/sound';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { AwardItem } from './AwardItem';
import { RewardWindow } from './RewardWindow';
import { SkinRewardItem } from './SkinRewardItem';

export interface ComposeReward extends Nodes<'reward/ComposeReward'> {}

const THREE_IN_A_ROW = [RoleAttrEnum.Hero, RoleAttrEnum.Shenqi, RoleAttrEnum.Skin];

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
    if (THREE_IN_A_ROW.includes(kind)) this.columns = 3;
    else this.list.cell = AwardItem;
    if (kind === RoleAttrEnum.Skin) this.useSkinCells();
    super.onCreate();
  }

  private useSkinCells(): void {
    this.cellWidth = SkinRewardItem.SizeWidth;
    this.cellHeight = SkinRewardItem.SizeHeight;
    this.list.cell = SkinRewardItem;
  }
}
