import { ASkeleton } from '#app/components/model/ASkeleton';
import { PathMgr } from '#core/utils/PathMgr';
import type { Image } from '#engine';
import { RiskBoxState } from '#enums/guildModes';

/** One place in the adventure's row of boxes: a still picture, or a shaking chest while it can be claimed. */
export class RiskBoxButton {
  private chest?: ASkeleton;

  constructor(private readonly picture: Image) {}

  show(state: RiskBoxState): void {
    const { picture } = this;
    const isClaimed = state === RiskBoxState.Claimed;
    picture.visible = state !== RiskBoxState.Claimable;
    picture.src = PathMgr.getRes(`guild/risk/guild_risk_box_${isClaimed ? 3 : 1}.png`);
    picture.gray = isClaimed;
    if (!picture.visible) this.chest ??= this.makeChest();
    if (this.chest) this.chest.visible = !picture.visible;
  }

  private makeChest(): ASkeleton {
    const chest = this.picture.parent!.addChildAt(new ASkeleton(PathMgr.getDragonbone('GuildBaoXiang')), 0);
    chest.mouseEnabled = false;
    chest.moveTo(64, 96);
    chest.play('loop', true);
    return chest;
  }
}
