import { whenGoodsChange } from '#app/components/base/whenGoodsChange';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ItemData } from '#app/data/ItemData';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { SuperTaskModel } from '#app/model/SuperTaskModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { PathMgr } from '#core/utils/PathMgr';
import { clamp } from '#engine';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';

export interface SuperTeamSweepView extends Nodes<'superTask/SuperTeamSweepView'> {}

const TEXT_TICKET = 1161009;
const TEXT_TOO_FEW = 1161010;
const STEPS = { btn_less5: -5, btn_less: -1, btn_more: 1, btn_more5: 5 } as const;

const ticketsHeld = (): number => ItemData.getPropNum(SuperTaskData.sweepPrice.id);

/** Asks how often to sweep a check; `type` is its number. */
export class SuperTeamSweepView extends AView<{ type: number }> {
  private readonly camp = SuperTaskData.campType + 1;

  protected override onCreate(): void {
    this.img_ticket.src = PathMgr.getPropIcon2(SuperTaskData.sweepPrice.id);
    this.lbl_ticket.text = `${L.getLan(TEXT_TICKET)}:`;
    this.showHeld();
    this.setCount(ticketsHeld());
    for (const name of Object.keys(STEPS) as (keyof typeof STEPS)[])
      this[name].on('click', this, () => this.setCount(SuperTaskData.sweepNum + STEPS[name]));
    this.input_count.on('blur', this, this.takeTypedCount);
    this.btn_sweep.on('click', this, this.onSweep);
    this.dimWhileWaiting(this.btn_sweep, ProtoDef.SweepCampResp);
    this.closeWhenOwnDone(ProtoDef.SweepCampResp);
  }

  /** Midnight may bring more tickets. */
  protected override reactions(): Reactions {
    return whenGoodsChange(() => this.showHeld());
  }

  private showHeld(): void {
    this.lbl_held.text = ticketsHeld();
  }

  private takeTypedCount(): void {
    this.setCount(Number.parseInt(this.input_count.text, 10) || 0);
  }

  private setCount(wanted: number): void {
    if (wanted > ticketsHeld()) MsgTips.tipsError2Tag(TEXT_TOO_FEW);
    SuperTaskData.sweepNum = clamp(0, ticketsHeld(), wanted);
    this.input_count.text = String(SuperTaskData.sweepNum);
  }

  /** The field may still have the focus. */
  private onSweep(): void {
    this.takeTypedCount();
    const { sweepNum } = SuperTaskData;
    if (sweepNum > 0) SuperTaskModel.SweepCampReq(this.camp, this.data.type, sweepNum);
  }
}
