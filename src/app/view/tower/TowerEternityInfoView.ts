import { starConditions } from '#app/components/extend/BattleStarItem';
import { showEnemies } from '#app/components/icon/enemies';
import { TowerData } from '#app/data/TowerData';
import { TowerModel } from '#app/model/TowerModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { MAX_STARS } from '#enums/tower';
import type { Nodes } from '#generated/nodes';
import { markFirstClear } from './markFirstClear';
import { offerAttempt } from './purchases';

export interface TowerEternityInfoView extends Nodes<'tower/TowerEternityInfoView'> {}

const TEXT_LEVEL = 1140012;
const TEXT_SOLD_OUT = 1150057;

/** A level of the eternity tower: its stars, and the way to fight or sweep it. */
export class TowerEternityInfoView extends AView<{ lv: number }> {
  /** What the player asked for last: a purchase goes on with it. */
  private isSweep = false;

  private get level(): number {
    return this.data.lv;
  }

  protected override onCreate(): void {
    const { level } = this;
    const { mon = 0, firstReward = [], reward = [], allStarCon = [] } = C.TowSeniorInfCfg[level] ?? {};
    const stars = TowerData.getEternityLvStar(level);
    this.popUp.title = L.getLanFM(TEXT_LEVEL, level);
    this.title1.setTextCon('本关敌人', 27);
    this.title2.setTextCon('挑战奖励', 27);
    showEnemies(this, mon);
    this.rewards.show(level > TowerData.eternityCurLevel ? firstReward : reward);
    if (level === TowerData.eternityCurLevel + 1) markFirstClear(this.rewards);
    this.list_star.array = starConditions(allStarCon, stars);
    this.btn_sweep.visible = stars.length === MAX_STARS;
    this.lbl_tips.visible = !this.btn_sweep.visible;
    this.btn_fight.on('click', this, () => this.start(false));
    this.btn_sweep.on('click', this, () => this.start(true));
    this.dimWhileWaiting(this.btn_sweep, ProtoDef.TowerEternitySweep);
    // Not after one that the player has bought before opening the level.
    this.whenOwnDone(ProtoDef.TowerEternityBuy, isLost => {
      if (!isLost && TowerData.eternityFightTimes > 0) this.start(this.isSweep);
    });
  }

  private start(isSweep: boolean): void {
    const { level } = this;
    this.isSweep = isSweep;
    if (TowerData.eternityFightTimes < 1) offerAttempt(TEXT_SOLD_OUT);
    else if (isSweep) TowerModel.sweepTowerEternity(level);
    else {
      R.notifyView(EEvent.Battle_BattleSetView, {
        formationType: FormationType.EternityTower_ATK,
        cBack: () => TowerModel.fightTowerEternity(level),
      });
      this.close();
    }
  }
}
