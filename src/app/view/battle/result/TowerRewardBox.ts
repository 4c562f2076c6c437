import type { BaseList } from '#app/components/base/BaseList';
import { SpAwardItem } from '#app/components/extend/SpAwardItem';
import { currentPrize } from '#app/data/reward/fightPrize';
import { AComponent } from '#core/component/AComponent';
import { RewardType } from '#enums/RewardType';
import type { Nodes } from '#generated/nodes';

export interface TowerRewardBox extends Nodes<'reward/TowerRewardBox'> {}

const COLUMNS = 4;
/** Marks a first-clear reward. */
const ONCE = '1';

/** A tower floor's rewards, with the first-clear ones apart. */
export class TowerRewardBox extends AComponent {
  protected override onCreate(): void {
    const { awards = [], type = RewardType.TOWER_1 } = currentPrize() ?? {};
    const shown = type === RewardType.TOWER_1 ? awards : [];
    const special = shown.filter(({ content }) => content === ONCE);
    this.fill(
      this.list_reward1,
      shown.filter(award => !special.includes(award)),
    );
    this.fill(this.list_reward2, special);
    this.title2.visible = special.length > 0;
    this.box_reward.y = Math.max(0, (this.panel_reward.height - this.box_reward.height) / 2);
  }

  private fill(list: BaseList, awards: readonly object[]): void {
    const inRow = Math.min(COLUMNS, awards.length);
    list.visible = awards.length > 0;
    list.isMove = false;
    list.columns = inRow;
    list.width = inRow * (SpAwardItem.sizeW + list.gapX) - list.gapX;
    list.height = Math.ceil(awards.length / COLUMNS) * SpAwardItem.sizeH;
    list.array = awards.map(award => ({ ...award }));
  }
}
