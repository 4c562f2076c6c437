import { MsgTips } from '#app/components/pop/MsgTips';
import { TowerData } from '#app/data/TowerData';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import type { Image } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { TowerRow } from './TowerRow';

export interface TowerEternityItem extends Nodes<'tower/TowerEternityItem'> {}

const TEXT_LOCKED = 1083016;

/** A level of the eternity tower, with its stars. */
export class TowerEternityItem extends TowerRow {
  protected override readonly doorLightName = 'MenGuang2';

  protected override get cleared(): number {
    return TowerData.eternityCurLevel;
  }

  protected override dataChanged(): void {
    super.dataChanged();
    const count = TowerData.getEternityLvStar(this.level).length;
    this.box_star.visible = this.level > 0;
    for (const [i, star] of (this.box_star.children as Image[]).entries())
      star.src = PathMgr.getRes(`tower/tower_star${i < count ? 1 : 2}.png`);
  }

  protected override onTap(level: number): void {
    if (this.isReached) R.notifyView(EEvent.TowerEternityInfo, { lv: level });
    else MsgTips.tipsError2Tag(TEXT_LOCKED);
  }
}
