import { showEnemies } from '#app/components/icon/enemies';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import { markFirstClear } from '#app/view/tower/markFirstClear';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import type { Nodes } from '#generated/nodes';
import { clearedStage, fightsLeft, offerFight, rewardsOf, starConditionsOf, TEXT_NO_BUYS } from './fights';

export interface WarSpiritRiskInfoView extends Nodes<'warSpirit/risk/WarSpiritRiskInfoView'> {}

const TEXT_STAGE = 1083011;
const TEXT_STARS = 1083004;

/** A stage of the trial before its fight: enemies, rewards and star conditions. */
export class WarSpiritRiskInfoView extends AView<{ lv: number }> {
  protected override onCreate(): void {
    const { lv } = this.data;
    this.popUp.title = L.getLanFM(TEXT_STAGE, lv);
    this.title1.setTextCon('本关敌人', 27);
    this.title2.setTextCon('挑战奖励', 27);
    this.title3.setTextCon(L.getLan(TEXT_STARS), 27);
    showEnemies(this, C.WarSpiritTryCfg[lv]?.mon ?? 0);
    this.rewards.show(rewardsOf(lv));
    if (lv === clearedStage() + 1) markFirstClear(this.rewards);
    this.list_star.array = starConditionsOf(lv);
    this.btn_fight.on('click', this, () => this.onFight(lv));
  }

  /** The editor calls back after this popup has closed. */
  private onFight(stage: number): void {
    if (fightsLeft() < 1) {
      offerFight(L.getLan(TEXT_NO_BUYS));
      return;
    }
    R.notifyView(EEvent.Battle_BattleSetView, {
      formationType: FormationType.WarSpiritRisk_ATK,
      cBack: () => WarSpiritModel.WarSpiritRiskFight(stage),
    });
    this.close();
  }
}
