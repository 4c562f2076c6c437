import { HeroData } from '#app/data/HeroData';
import { sumItemCount } from '#app/data/hero/refunds';
import { C } from '#core/config/C';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { ItemIcon } from '../extend/ItemIcon';
import { InfoDialog } from './InfoDialog';

export interface InfoDialog2 extends Nodes<'components/InfoDialog2'> {}

/** An album reward that waits to be claimed. */
const WAITS = 1;

/** Asks whether to claim all rewards of the hero album at once, and shows them. */
export class InfoDialog2 extends InfoDialog {
  override $viewName = 'InfoDialog2';

  protected override onCreate(): void {
    this.showRewards();
    super.onCreate();
  }

  private showRewards(): void {
    const rewards = waitingRewards().sort((a, b) => a.attr - b.attr);
    for (const [i, reward] of rewards.entries()) {
      const { attr, id, num } = reward;
      const icon = [this.com_item_0, this.com_item_1][i] ?? this.hbox.addChild(new ItemIcon());
      icon.setItem(attr, id, num);
    }
    this.com_item_0.visible = rewards.length > 0;
    this.com_item_1.visible = rewards.length > 1;
  }
}

function waitingRewards(): GItem[] {
  const waiting = Object.entries(HeroData.heroTujianRewardData ?? {}).filter(([, state]) => state === WAITS);
  return sumItemCount(waiting.flatMap(([card]) => (C.HeroCfg[card]?.isShow ? C.HeroCfg[card].reward : [])));
}
