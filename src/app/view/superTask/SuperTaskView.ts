import { SuperTaskData, TRIAL_CARDS } from '#app/data/SuperTaskData';
import { SuperTaskModel } from '#app/model/SuperTaskModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import type { Node } from '#engine';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface SuperTaskView extends Nodes<'superTask/SuperTaskView'> {}

const CARDS = [0, 1, 2, 3] as const;

/** The trials hub: a card for each trial. */
export class SuperTaskView extends AView {
  override $viewName = 'SuperTaskView';

  protected override onCreate(): void {
    this.showBack();
    this.keepBelowNotch(this.box_page);
    for (const i of CARDS) this[`card${i}`].on('click', this, () => openTrial(TRIAL_CARDS[i]));
    this.showLocks();
    if (FuncUtils.FuncOpen(EFuncType.jobTask)) SuperTaskModel.SmeltDataReq();
    if (FuncUtils.FuncOpen(EFuncType.TeamTask)) SuperTaskModel.CampDataReq();
    this.entrance.play();
  }

  /** The player may have gained a level in a trial. */
  override onRefresh(): void {
    this.showLocks();
    this.showRedPoints();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.SuperSelectResp];
  }

  override handleMessage(): void {
    this.showRedPoints();
  }

  /** The guides point at these. */
  get jobNode(): Node {
    return this.card0;
  }
  get teamNode(): Node {
    return this.card1;
  }

  private showLocks(): void {
    for (const i of CARDS) {
      this[`card${i}`].visible = FuncUtils.FuncBtnShow(TRIAL_CARDS[i]);
      this[`img_lock${i}`].visible = this[`img_card${i}`].gray = !FuncUtils.FuncOpen(TRIAL_CARDS[i]);
    }
  }

  /** The server's flags are shown once. */
  private showRedPoints(): void {
    const flags = SuperTaskData.isRedPoint();
    for (const i of CARDS) this[`img_red${i}`].visible = flags[i];
    R.notifyView(EEvent.RedCheck, { key: EFuncType.SuperTask, isAll: true });
    for (const i of CARDS) SuperTaskData.setRedPoint(i, false);
  }
}

function openTrial(type: EFuncType): void {
  if (FuncUtils.FuncOpen(type, true)) R.notifyView(EEvent.SuperSelect, { type });
}
