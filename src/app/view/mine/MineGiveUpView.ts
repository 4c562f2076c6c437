import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { MineModel } from '#app/model/MineModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { showError } from './shared';

export interface MineGiveUpView extends Nodes<'mine/MineGiveUpView'> {}

const TEXT_NONE_CHOSEN = 1150054;

/** Frees an occupation slot. */
export class MineGiveUpView extends AView {
  protected override onCreate(): void {
    this.com_list.setMineList(MineData.getOccupyList());
    this.btn_close.on('click', this, () => ViewMgr.history(this));
    this.btn_confirm.on('click', this, this.onConfirm);
  }

  protected override reactions(): Reactions {
    return { [EEvent.Mine_GiveUpMineUpdate]: () => MineData.getIsOccupyFull() || ViewMgr.history(this) };
  }

  private onConfirm(): void {
    const temId = this.com_list.selectMineId;
    if (temId < 0) showError(TEXT_NONE_CHOSEN);
    else if (!MineTeamData.isTeamMine()) MineModel.ReqMineLeave(temId);
    else if (MineData.checkPermiss()) MineModel.ReqTeamMineLeave(temId);
  }
}
