import { TowerData } from '#app/data/TowerData';
import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { easing, tweens } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface TowerSelectView extends Nodes<'tower/TowerSelectView'> {}

/** The choice between the two towers. */
export class TowerSelectView extends AView {
  protected override onCreate(): void {
    this.showBack();
    this.keepBelowNotch(this.itemContent);
    this.contentImg1.on('click', this, () => R.notifyView(EEvent.TowerInfiniteView));
    this.contentImg2.on('click', this, () => R.notifyView(EEvent.TowerEternityView));
    this.onRefresh();
    for (const [i, entry] of [this.contentImg1, this.contentImg2].entries()) {
      const { x } = entry;
      entry.x += (i ? 1 : -1) * this.itemContent.width;
      tweens.to(entry, { x }, 500, { delay: 300, ease: easing.back.out });
    }
  }

  override onRefresh(): void {
    this.redPoint1.visible = TowerData.checkTowerRed();
    this.redPoint2.visible = TowerData.checkEternityRed();
  }
}
