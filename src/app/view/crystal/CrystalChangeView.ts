import type { HeroInfo } from '#app/data/HeroData';
import { CrystalModel } from '#app/model/CrystalModel';
import { flash } from '#app/view/equip/comp/effects';
import { AView } from '#core/base/AView';
import { C } from '#core/config/C';
import { RequestGuard } from '#core/net/RequestGuard';
import type { Reactions } from '#core/notifications';
import { subjects } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { canPayCrystal, rollAttrs, showCrystalCosts } from './crystalCosts';

export interface CrystalChangeView extends Nodes<'crystal/CrystalChange'> {}

const REQUESTS = [ProtoDef.onHeroCristaTrans, ProtoDef.onHeroCristaTransUpload, ProtoDef.onHeroCristaCacheReq_1241029];

/** Re-rolls the crystal's attributes. The server holds the new roll until the player keeps it or leaves. */
export class CrystalChangeView extends AView<{ heroInfo: HeroInfo }> {
  override $viewName = 'CrystalChangeView';
  /** An `AttrCrisCfg` id, 0 for none. */
  private pendingRoll = 0;

  private get heroInfo(): HeroInfo {
    return this.data.heroInfo;
  }
  private get cost(): readonly GItem[] {
    return C.CrisCfg[this.heroInfo.crisId]?.changeCost ?? [];
  }

  protected override onCreate(): void {
    this.btn_change.on('click', this, this.onReroll);
    this.btn_save.on('click', this, this.onKeep);
    // The player would decide on a roll that is not shown.
    for (const button of [this.btn_change, this.btn_save]) this.dimWhileWaiting(button, ...REQUESTS);
    this.onRefresh();
    CrystalModel.HeroCristaCacheReq_1241029(this.heroInfo.id);
  }

  override onRefresh(): void {
    const { crisId, crisAttrId } = this.heroInfo;
    this.side_now.show(RoleAttrEnum.Crystal, crisId, rollAttrs(crisAttrId));
    this.side_next.show(RoleAttrEnum.Crystal, crisId, this.pendingRoll ? rollAttrs(this.pendingRoll) : undefined);
    this.btn_save.visible = this.pendingRoll !== 0;
    showCrystalCosts([this.cost1, this.cost2], this.cost);
  }

  private onReroll(): void {
    if (canPayCrystal(this.cost)) CrystalModel.HeroCristaChangeReq(this.heroInfo.id);
  }
  private onKeep(): void {
    CrystalModel.HeroCristaChangeUploadReq(this.heroInfo.id, true);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.HeroCristaCacheReqSucc]: reply => this.showRoll(reply),
      [EEvent.Equip_HeroCristaChangeUploadReqSucc]: reply => this.showRoll(reply),
      [EEvent.Equip_HeroCristaChangeReqSucc]: reply => {
        this.showRoll(reply);
        if (reply.heroCode === this.heroInfo.id) flash(this.side_next.icon);
      },
    };
  }

  private showRoll(reply: { heroCode: number; crisAttrId?: number }): void {
    if (reply.heroCode !== this.heroInfo.id) return;
    this.pendingRoll = reply.crisAttrId ?? 0;
    for (const button of [this.btn_change, this.btn_save]) subjects.set(button, reply);
    this.onRefresh();
  }

  /** A roll that is still on its way stays on the server, and shows at the next opening. */
  override toDestroy(): void {
    if (this.pendingRoll && !RequestGuard.isWaiting(...REQUESTS))
      CrystalModel.HeroCristaChangeUploadReq(this.heroInfo.id, false);
  }
}
