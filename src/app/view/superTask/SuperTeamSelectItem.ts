import { type CampCheck, SuperTaskData } from '#app/data/SuperTaskData';
import { MoneyMgr } from '#app/manager/MoneyMgr';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { R } from '#core/R';
import type { Node } from '#engine';
import { ButtonState } from '#enums/ComEnums';
import { TipsType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { CampCheckState as State } from '#enums/trials';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface SuperTeamSelectItem extends Nodes<'superTask/SuperTeamSelectItem'> {}

const MAX_REWARDS = 2;

/** One check of a camp. */
export class SuperTeamSelectItem extends ItemBox<CampCheck> {
  protected override onCreate(): void {
    this.btn_action.on('click', this, this.onAction);
  }

  get fightNode(): Node {
    return this.btn_action;
  }

  protected override dataChanged(): void {
    const { chanpterId, battleNum, dropId, state } = this.item;
    const isWon = state === State.Sweepable || state === State.Cleared;
    const rewards = isWon ? SuperTaskData.getSecondRewardByType(chanpterId) : (C.DropCfg[dropId]?.dropItems ?? []);
    this.lbl_number.text = chanpterId;
    this.lbl_power.text = AUtils.numberFormat(battleNum);
    this.rewards.show(rewards.slice(0, MAX_REWARDS));
    this.img_first.visible = state === State.Open;
    this.img_lock.visible = state === State.Locked;
    this.btn_action.visible = state !== State.Locked;
    if (state === State.Open) this.showAction('挑战', ButtonState.Yellow, SuperTaskData.challengePrice);
    else if (state === State.Sweepable) this.showAction('扫荡', ButtonState.Blue, SuperTaskData.sweepPrice);
    else this.showAction('已通关', ButtonState.Gray);
  }

  private showAction(text: string, look: ButtonState, price?: GItem): void {
    this.btn_action.text = text;
    this.btn_action.currentState = look;
    if (price) this.btn_action.setItemJSON(price);
    else this.btn_action.hideItem();
  }

  /** A missing token or ticket opens its purchase dialog. */
  private onAction(): void {
    const { chanpterId: type, state } = this.item;
    // The super trial's data may have come last.
    SuperTaskData.roadType = EFuncType.TeamTask;
    if (state === State.Open && MoneyMgr.checkMoneyJSON(SuperTaskData.challengePrice, TipsType.PANEL))
      R.notifyView(EEvent.SuperGuard, { type });
    if (state === State.Sweepable && MoneyMgr.checkMoneyJSON(SuperTaskData.sweepPrice, TipsType.PANEL))
      R.notifyView(EEvent.SuperTeamSweep, { type });
  }
}
