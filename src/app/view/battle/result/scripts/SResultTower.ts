import { TowerData } from '#app/data/TowerData';
import { TowerModel } from '#app/model/TowerModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C } from '#core/config/C';
import { EFuncType } from '#enums/EFuncType';
import { TowerRewardBox } from '../TowerRewardBox';
import { SResultAuto } from './SResultAuto';

/** Each level of the tower leads to the next one, up to its top. */
export class SResultTower extends SResultAuto {
  protected override get autoFight(): boolean {
    return TowerData.autoFight;
  }
  protected override set autoFight(isOn: boolean) {
    TowerData.autoFight = isOn;
  }

  protected override isAutoOpen(showTips: boolean): boolean {
    return FuncUtils.FuncOpen(EFuncType.TowerAutoFight, showTips);
  }

  protected override doStart(): void {
    const { box_win, box_div, checkbox } = this.owner;
    const hasNext = C.TowInfCfg[TowerData.curLevel + 1] !== undefined;
    if (hasNext) this.doStyle2();
    else this.doStyle1();
    this.showNext();
    if (!FuncUtils.FuncBtnShow(EFuncType.TowerAutoFight)) checkbox.visible = false;
    box_win.visible = false;
    box_div.visible = true;
    box_div.addChild(new TowerRewardBox());
  }

  protected override onNextClick(): void {
    this.closeView();
    TowerModel.towerFight();
  }
}
