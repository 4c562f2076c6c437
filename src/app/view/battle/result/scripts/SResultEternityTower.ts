import { TowerData } from '#app/data/TowerData';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { SResultBase } from './SResultBase';

const TEXT_NEXT_FLOOR = 1080013;

/** A level that was new to the player leads to the screen of the next one. */
export class SResultEternityTower extends SResultBase {
  private get level(): number {
    return TowerData.eternityCurLevel;
  }

  protected override doStart(): void {
    const isNew = TowerData.curFightLv === this.level;
    if (isNew && C.TowSeniorInfCfg[this.level + 1]) this.doStyle3();
    else this.doStyle1();
    this.owner.btn_next.text = L.getLan(TEXT_NEXT_FLOOR);
  }

  protected override onNextClick(): void {
    this.closeView();
    R.notifyView(EEvent.TowerEternityInfo, { lv: this.level + 1 });
  }
}
