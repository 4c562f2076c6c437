import { MsgTips } from '#app/components/pop/MsgTips';
import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { MineModel } from '#app/model/MineModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface MineGiveUpView extends Nodes<'mine/MineGiveUpView'> {}

const TEXT_NONE_CHOSEN = 1150054;

/** Frees an occupation slot. */
export class MineGiveUpView extends AView {
  protected override onCreate(): void {
    this.com_list.setMineList(MineData.getOccupyList());
    this.btn_close.on('click', this, this.close);
    this.btn_confirm.on('click', this, this.onConfirm);
  }

  protected override reactions(): Reactions {
    return { [EEvent.Mine_UserInfoUpdate]: () => this.onRefresh() };
  }

  /** A robbery frees a slot, too. */
  override onRefresh(): void {
    if (!MineData.getIsOccupyFull()) this.close();
  }

  private onConfirm(): void {
    const temId = this.com_list.selectMineId;
    if (temId < 0) MsgTips.tipsError2Tag(TEXT_NONE_CHOSEN);
    else if (!MineTeamData.isTeamMine()) MineModel.ReqMineLeave(temId);
    else if (MineData.checkPermiss()) MineModel.ReqTeamMineLeave(temId);
  }
}
