import { showEnemies } from '#app/components/icon/enemies';
import { SuperTaskModel } from '#app/model/SuperTaskModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { relicFormation } from '#enums/trials';
import type { Nodes } from '#generated/nodes';
import { checkOpenToday } from './schedule';

export interface ShengqiTaskGuardView extends Nodes<'shengqiTask/ShengqiTaskGuardView'> {}

const TEXT_LEVEL = 1080020;
const TEXT_ENEMIES = 1080024;
const TEXT_REWARDS = 1080025;

/** A level of the relic challenge before its first fight. */
export class ShengqiTaskGuardView extends AView<{ id: number }> {
  protected override onCreate(): void {
    const { id, type, number, mon, reward } = C.HalidomChallengeCfg[this.data.id]!;
    this.popUp.title = L.getLanFM(TEXT_LEVEL, number);
    this.title1.setTextCon(L.getLan(TEXT_ENEMIES), 27);
    this.title2.setTextCon(L.getLan(TEXT_REWARDS), 27);
    showEnemies(this, mon);
    this.rewards.show(reward);
    this.btn_fight.on('click', this, () => {
      if (!checkOpenToday(type)) return;
      R.notifyView(EEvent.Battle_BattleSetView, {
        formationType: relicFormation(type),
        cBack: () => SuperTaskModel.shengqiTaskFight(id),
      });
      this.close();
    });
  }
}
