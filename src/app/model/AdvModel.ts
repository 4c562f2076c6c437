import { type AdvClaim, AdvData } from '#app/data/AdvData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { PlatformCheck } from '#client/net/PlatformCheck';
import { AModel } from '#core/base/Model';
import { Heartbeat } from '#core/net/Heartbeat';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

const CLAIMS: AdvClaim[] = [ProtoDef.AdvOnlineRew, ProtoDef.AdvLevelUpRew, ProtoDef.AdvMidaRew];

/** Claims advertisement rewards. The host shows the video: `SDKUtils.openVideoAd`. */
export class AdvModel extends AModel {
  static register(): void {
    AdvModel.addProto(ProtoDef.AdvOnlineData, ProtoDef.AdvOnlineRew);
    AdvModel.addProtoWithoutHandler(ProtoDef.AdvLevelUpRew);
    for (const id of CLAIMS) AdvModel.addGuard(id);
  }

  /**
   * A host suspends the game during a video, which can cost the connection without notice. So the claim is sent only
   * after the answer to a heartbeat, or after the reconnect. It is never repeated: the server may have paid.
   */
  static claim(id: AdvClaim): void {
    AdvData.unsentClaims.add(id);
    Heartbeat.afterAnswers(AdvModel, AdvModel.claimUnsent);
  }

  static claimUnsent(): void {
    const claims = [...AdvData.unsentClaims];
    AdvData.unsentClaims.clear();
    for (const id of claims) AdvModel.sendMsg(id);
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
