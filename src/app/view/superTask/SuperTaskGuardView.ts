import { HeroIcon } from '#app/components/extend/HeroIcon';
import { lineUp } from '#app/components/icon/enemies';
import { type LastTrial, SuperTaskData } from '#app/data/SuperTaskData';
import { SuperTaskModel } from '#app/model/SuperTaskModel';
import { AUtils } from '#app/utils/AUtils';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import type { Node } from '#engine';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface SuperTaskGuardView extends Nodes<'superTask/SuperTaskGuardView'> {}

interface Check {
  /** The super trial's road, or the camp trial's check number. */
  type: number;
  /** The super trial's formation type. */
  jobType?: number;
}

const TEXT_ENEMIES = 1161014;
const TEXT_REWARDS = 1161015;
const TEXT_CHECK = 5000098;

/** A check of the super trial or of the camp trial: its guards, its rewards, and the way to the fight. */
export class SuperTaskGuardView extends AView<Check> {
  override $viewName = 'SuperTaskGuardView';
  private trial!: LastTrial;

  protected override onCreate(): void {
    const { type, jobType = 0 } = this.data;
    const { campType, roadType } = SuperTaskData;
    const isRoad = roadType === EFuncType.SuperTask;
    this.trial = isRoad
      ? { form: jobType, func: EFuncType.SuperTask, type }
      : { form: campType, func: EFuncType.TeamTask, camptype: campType + 1, type };
    this.popUp.title = isRoad ? roadTitle(type) : '阵营试炼';
    this.title1.setTextCon(L.getLan(TEXT_ENEMIES), 27);
    this.title2.setTextCon(L.getLan(TEXT_REWARDS), 27);
    const [guards, power] = SuperTaskData.getGuardListByType(type);
    const icons = guards.map(guard => {
      const icon = new HeroIcon();
      icon.setHeroCardId(guard.cardId, guard.level);
      icon.mouseEnabled = false;
      return icon;
    });
    lineUp(this.box_enemy, icons, 10);
    this.lbl_power.text = AUtils.numberFormat(power);
    this.rewards.show(SuperTaskData.getRewardListByType(type));
    this.btn_fight.on('click', this, this.onFight);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.SuperCloseGuard];
  }

  override handleMessage(): void {
    this.close();
  }

  /** The guides point at this. */
  get fightNode(): Node {
    return this.btn_fight;
  }

  private onFight(): void {
    const { trial } = this;
    const isRoad = trial.func === EFuncType.SuperTask;
    SuperTaskData.lastBattleData = trial;
    R.notifyView(EEvent.Battle_BattleSetView, {
      formationType: isRoad ? trial.form : SuperTaskData.teamFormationType[trial.form],
      sortType: isRoad ? TypeSort.Job : undefined,
      cBack: () => {
        this.close();
        SuperTaskModel.fight(trial);
      },
    });
  }
}

const roadTitle = (road: number): string =>
  `${SuperTaskData.getNameByType(road)}-${L.getLanFM(TEXT_CHECK, SuperTaskData.getCheckIdByType(road)[1])}`;
