import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';

export interface SummonTips extends Nodes<'tips/SummonTips'> {}

/** A fixed notice of summon odds. */
export class SummonTips extends AView {
  protected override onCreate(): void {
    this.lbl_des.text = '普通召唤概率: <br>1星卡：10%<br>2星卡：10%  活动期间30%<br>3星卡10%';
  }
}
