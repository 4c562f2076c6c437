import { RoleData } from '#app/data/RoleData';
import { VipData } from '#app/data/VipData';
import { RoleModel } from '#app/model/RoleModel';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';

export interface VipActMainView extends Nodes<'vip/VipActMainView'> {}

/** A one-time reward for time online in a server's first days. It is a pop-up, or a tab of the activity window. */
export class VipActMainView extends AView {
  protected override onCreate(): void {
    this.rewards.show(C.VipActCfg[1]?.reward ?? []);
    this.btn_claim.on('click', this, this.onClaim);
    this.dimWhileWaiting(this.btn_claim, ProtoDef.onVipExpGet);
    this.whenDone(ProtoDef.onVipExpGet, () => this.onClaimed());
    this.btn_close.on('click', this, this.close);
    this.onRefresh();
  }

  /** No time online passes while the connection is down. */
  override onRefresh(): void {
    this.lbl_time.start(VipData.onlineGoalTime, { format: TimeUtils.format, onEnd: () => this.showButton() });
    this.showButton();
  }

  private onClaimed(): void {
    if (!RoleData.recVipExp) return;
    R.notifyView(EEvent.Activity_UpdateList);
    if (this.tabView) R.notifyView(EEvent.UpdateActivityMainTab);
    else this.close();
  }

  private get isReached(): boolean {
    return this.lbl_time.secondsLeft === 0;
  }

  private showButton(): void {
    this.btn_claim.src = PathMgr.getRes(this.isReached ? 'vip/vip_expGet1.png' : 'vip/vip_expGet2.png');
    this.btn_claim.mouseEnabled = this.isReached;
  }

  private onClaim(): void {
    if (this.isReached) RoleModel.getVipExp();
  }
}
