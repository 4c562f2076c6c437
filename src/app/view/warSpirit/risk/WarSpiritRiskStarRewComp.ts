import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface WarSpiritRiskStarRewComp extends Nodes<'warSpirit/risk/WarSpiritRiskStarRewComp'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.WarSpiritRiskShowRewTips2]: number;
  }
}

/** A chest on the chapter's star bar. */
export class WarSpiritRiskStarRewComp extends AComponent {
  row?: Cfg<'WarSpiritTryStarRewardCfg'>;

  protected override onCreate(): void {
    this.on('click', this, () => {
      const row = this.row!;
      if (HeroWarSpiritData.canClaimStars(row)) WarSpiritModel.WarSpiritRiskStarRew(row.rewardId);
      else R.notifyView(EEvent.WarSpiritRiskShowRewTips2, row.rewardId);
    });
  }

  show(row: Cfg<'WarSpiritTryStarRewardCfg'> | undefined): void {
    this.row = row;
    this.visible = row !== undefined;
    if (!row) return;
    const { img_chest, lbl_need, img_red } = this;
    img_chest.src = PathMgr.getRes(
      `warSpirit/${HeroWarSpiritData.checkStarState(row.rewardId) ? 'chest_open' : 'chest'}.png`,
    );
    img_red.visible = HeroWarSpiritData.canClaimStars(row);
    lbl_need.text = row.star;
  }
}
