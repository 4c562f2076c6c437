import { SuperTaskData } from '#app/data/SuperTaskData';
import { SuperTaskModel } from '#app/model/SuperTaskModel';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { ButtonState } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RelicLevelState as State } from '#enums/trials';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { offerFight } from './buyFight';
import { checkOpenToday } from './schedule';

export interface ShengqiTaskSelectItem extends Nodes<'shengqiTask/ShengqiTaskSelectItem'> {}

const ACTIONS: Partial<Record<State, { text: string; currentState: ButtonState }>> = {
  [State.Cleared]: { text: '已通关', currentState: ButtonState.Gray },
  [State.Open]: { text: '挑战', currentState: ButtonState.Yellow },
  [State.Sweepable]: { text: '扫荡', currentState: ButtonState.Blue },
};

/** One level of the relic challenge. */
export class ShengqiTaskSelectItem extends ItemBox<Cfg<'HalidomChallengeCfg'>> {
  protected override onCreate(): void {
    this.btn_action.on('click', this, this.onAction);
    this.dimWhileWaiting(this.btn_action, ProtoDef.onShengqiTaskSweep);
  }

  protected override dataChanged(): void {
    const { id, number, reward, secondReward } = this.item;
    const state = SuperTaskData.getLvStatus(id);
    const isWon = state === State.Cleared || state === State.Sweepable;
    this.lbl_number.text = number;
    this.rewards.show(isWon ? secondReward : reward);
    this.img_first.visible = !isWon;
    this.img_lock.visible = state === State.Locked;
    this.btn_action.visible = state !== State.Locked;
    this.btn_action.mouseEnabled = state !== State.Cleared;
    Object.assign(this.btn_action, ACTIONS[state]);
  }

  private onAction(): void {
    const { id, type } = this.item;
    if (!checkOpenToday(type)) return;
    if (SuperTaskData.sqLeftTimes <= 0) offerFight();
    else if (SuperTaskData.getLvStatus(id) === State.Sweepable) SuperTaskModel.shengqiTaskSweep(id);
    else R.notifyView(EEvent.ShengqiTaskGuardView, { id });
  }
}
