import { showEnemies } from '#app/components/icon/enemies';
import { TowerData } from '#app/data/TowerData';
import { TowerModel } from '#app/model/TowerModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import type { Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import type { TowerType } from '#enums/tower';
import type { Nodes } from '#generated/nodes';
import { offerEnergy } from './purchases';

export interface TowerInfoView extends Nodes<'tower/TowerInfoView'> {}

const TEXT_FLOOR = 1080020;
const TEXT_ENEMIES = 1080024;
const TEXT_REWARDS = 1080025;

/** The floor to fight in the endless tower. */
export class TowerInfoView extends AView<{ lv: number; type: TowerType }> {
  override $viewName = 'TowerInfoView';

  protected override onCreate(): void {
    const { lv } = this.data;
    const floor = C.TowInfCfg[lv];
    this.popUp.title = L.getLanFM(TEXT_FLOOR, lv);
    this.title1.setTextCon(L.getLan(TEXT_ENEMIES), 27);
    this.title2.setTextCon(L.getLan(TEXT_REWARDS), 27);
    showEnemies(this, floor?.mon ?? 0);
    this.rewards.show(floor?.rew ?? []);
    this.btn_video.visible = FuncUtils.FuncBtnShow(EFuncType.TowerVideo);
    this.btn_video.on('click', this, () => R.notifyView(EEvent.TowerVideoView, lv));
    this.btn_fight.on('click', this, this.onFight);
  }

  /** The guide points at this. */
  get fightNode(): Node {
    return this.btn_fight;
  }

  private onFight(): void {
    if (TowerData.energy < 1) {
      offerEnergy();
      return;
    }
    R.notifyView(EEvent.Battle_BattleSetView, {
      formationType: FormationType.TOWER_ATK,
      cBack: TowerModel.towerFight,
      cBackObj: TowerModel,
    });
    this.close();
  }
}
