import { ShengWuData } from '#app/data/ShengWuData';
import { HeroModel } from '#app/model/HeroModel';
import { AView } from '#core/base/AView';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';

export interface ShengWuReset extends Nodes<'shengWu/ShengWuReset'> {}

/** Shows the refund of a grade reset, and asks. */
export class ShengWuReset extends AView<{ camp: number; grade: number }> {
  protected override onCreate(): void {
    const { camp, grade } = this.data;
    this.rewards.show(ShengWuData.getResetCostReturn(camp, grade));
    this.btn_reset.on('click', this, () => HeroModel.HalidomGradeResetReq_1359005(camp));
    this.btn_cancel.on('click', this, this.close);
    this.dimWhileWaiting(this.btn_reset, ProtoDef.onHalidomGradeResetReq_1359005);
    this.closeWhenDone(ProtoDef.onHalidomGradeResetReq_1359005);
  }
}
