import { AdvData } from '#app/data/AdvData';
import { RoleData } from '#app/data/RoleData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { PlatformCheck } from '#client/net/PlatformCheck';
import { AModel } from '#core/base/Model';
import { Heartbeat } from '#core/net/Heartbeat';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

const CLAIMS = [ProtoDef.AdvOnlineRew, ProtoDef.AdvLevelUpRew, ProtoDef.AdvMidaRew] as const;
type HostClaim = (typeof CLAIMS)[number] | ProtoDef.ShareReq;

/** Claims what a video or a share in the host has earned. See `SDKUtils.openVideoAd` and `ShareUtils`. */
export class AdvModel extends AModel {
  /** Rewards that were earned and not claimed yet, each with the role id of its player, who may log in again. */
  private static readonly unsentClaims = new Map<HostClaim, number>();

  static register(): void {
    AdvModel.addProto(ProtoDef.AdvOnlineData, ProtoDef.AdvOnlineRew);
    AdvModel.addProtoWithoutHandler(ProtoDef.AdvLevelUpRew);
    // Each video pays, also one that ends while the last claim is in doubt.
    for (const id of CLAIMS) AdvModel.addGuard(id, { repeats: true });
  }

  /**
   * A host suspends the game meanwhile, which can cost the connection without notice. So the claim is sent only after the
   * answer to a heartbeat, or after the reconnect or login. It is never repeated: the server may have paid.
   */
  static claim(id: HostClaim): void {
    AdvModel.unsentClaims.set(id, RoleData.rid);
    Heartbeat.afterAnswers(AdvModel, AdvModel.claimUnsent);
  }

  static claimUnsent(): void {
    for (const [id, rid] of AdvModel.unsentClaims) {
      if (rid !== RoleData.rid) continue;
      AdvModel.unsentClaims.delete(id);
      AdvModel.sendMsg(id);
    }
  }

  /** Asked by the main screen, until the state is known. */
  static checkOnline(): void {
    if (!AdvData.onlineData && PlatformCheck.isWx() && FuncUtils.FuncOpen(EFuncType.Adv)) AdvModel.getAdvOnlineData();
  }

  static getAdvOnlineData(): void {
    AdvModel.sendMsg(ProtoDef.AdvOnlineData);
  }
  static getOnlineAdvRew(): void {
    AdvModel.claim(ProtoDef.AdvOnlineRew);
  }
  static getLevelUpAdvRew(): void {
    AdvModel.claim(ProtoDef.AdvLevelUpRew);
  }

  static AdvOnlineData({ recNum, rew, cdTime }: Reply<ProtoDef.AdvOnlineData>): void {
    AdvData.setData({ recNum, rew, cdTime });
    R.notifyView(EEvent.AdvOnlineUpdate);
  }
  static AdvOnlineRew(body: Reply<ProtoDef.AdvOnlineRew>): void {
    AdvModel.AdvOnlineData(body);
  }
}
