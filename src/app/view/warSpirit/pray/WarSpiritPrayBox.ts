import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { ATweenAction } from '#core/utils/ATweenAction';
import { PathMgr } from '#core/utils/PathMgr';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface WarSpiritPrayBox extends Nodes<'warSpirit/pray/WarSpiritPrayBox'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.WarSpiritPrayRewTips]: number;
  }
}

const SHAKE_DEGREES = [25, -25, 15, -15, 5, -5, 0];
const SHAKE_STEP_MS = 80;
const SHAKE_PAUSE_MS = 2000;

/** A chest that opens after a number of prayers. It shakes while it can be opened. */
export class WarSpiritPrayBox extends AComponent {
  row?: Cfg<'WarSpiritBlessStarRewardCfg'>;
  private isReady = false;
  private shake: ATweenAction | null = null;

  protected override onCreate(): void {
    this.on('click', this, () => {
      if (this.isReady) WarSpiritModel.WarSpiritPrayRew(this.row!.id);
      else R.notifyView(EEvent.WarSpiritPrayRewTips, this.row!.id);
    });
  }

  show(row: Cfg<'WarSpiritBlessStarRewardCfg'> | undefined): void {
    this.row = row;
    this.visible = row !== undefined;
    if (!row) return;
    const { img_chest, lbl_need, img_red } = this;
    const { recJewelBox = [], surplusLuckNum = 0 } = HeroWarSpiritData.prayData ?? {};
    const isOpened = recJewelBox.includes(row.id);
    this.isReady = !isOpened && surplusLuckNum >= row.level;
    lbl_need.text = row.level;
    img_chest.src = PathMgr.getRes(`warSpirit/${isOpened ? 'chest_open' : 'chest'}.png`);
    img_red.visible = this.isReady;
    if (this.isReady) this.shake ??= this.startShake();
    else this.stopShake();
  }

  private startShake(): ATweenAction {
    const shake = ATweenAction.get(this.img_chest);
    for (const degrees of SHAKE_DEGREES) shake.next(SHAKE_STEP_MS).rotateTo(degrees);
    return shake.wait(SHAKE_PAUSE_MS).play(0);
  }

  private stopShake(): void {
    if (!this.shake) return;
    this.shake.clear();
    this.shake = null;
    this.img_chest.rotation = 0;
  }

  protected override doDestroy(): void {
    this.shake?.clear();
  }
}
