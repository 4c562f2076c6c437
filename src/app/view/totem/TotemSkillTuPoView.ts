import { MsgTips } from '#app/components/pop/MsgTips';
import type { Totem } from '#app/data/TotemData';
import { TotemData } from '#app/data/TotemData';
import { TotemModel } from '#app/model/TotemModel';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';
import { openingLevels, passiveTalent, showStars } from './talents';

export interface TotemSkillTuPoView extends Nodes<'totem/TotemSkillTuPo'> {}

/** The step into a totem's next stage, which opens a passive talent. */
export class TotemSkillTuPoView extends AView<Totem> {
  private get totemInfo(): Totem {
    return this.data;
  }

  protected override onCreate(): void {
    const { id, activeLv } = this.totemInfo;
    const order = Math.max(1, openingLevels().indexOf(activeLv + 1) + 1);
    const stars = Math.max(2, order);
    showStars(this.box_before, stars - 1);
    showStars(this.box_after, stars);
    this.img_icon.src = passiveTalent(id, order, 1).icon;
    this.btn_up.on('click', this, () => this.com_cost.payOrTip(() => TotemModel.UpTotemReq(id)));
    this.dimWhileWaiting(this.btn_up, ProtoDef.onUpTotemReq);
    this.closeWhenOwnDone(ProtoDef.onUpTotemReq);
    this.onRefresh();
  }

  override onRefresh(): void {
    const { id, activeLv } = this.totemInfo;
    this.com_cost.show(TotemData.getUpgradeConfig(id, activeLv)?.cost ?? []);
  }

  override getObservers(): NotificationName[] {
    return [EEvent.TotemReqSucc];
  }
  override handleMessage(): void {
    MsgTips.tipsInfo('升阶成功');
  }
}
