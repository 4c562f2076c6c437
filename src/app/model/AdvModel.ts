import { type AdvClaim, AdvData } from '#app/data/AdvData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { PlatformCheck } from '#client/net/PlatformCheck';
import { AModel } from '#core/base/Model';
import { CSocket } from '#core/net/CSocket';
import { RequestGuard } from '#core/net/RequestGuard';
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
    for (const id of CLAIMS) {
      AdvModel.addGuard(id);
      RequestGuard.watch(id, AdvModel, state => {
        if (state === 'waiting' && !CSocket.ins.isConnected()) AdvData.unsentClaims.add(id);
      });
    }
  }

  /**
   * A host suspends the game during a video, which can cost the connection. After the reconnect it still pays. A claim
   * that was sent is not repeated: the server may have paid.
   */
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
    AdvModel.sendMsg(ProtoDef.AdvOnlineRew);
  }
  static getLevelUpAdvRew(): void {
    AdvModel.sendMsg(ProtoDef.AdvLevelUpRew);
  }

  static AdvOnlineData({ recNum, rew, cdTime }: Reply<ProtoDef.AdvOnlineData>): void {
    AdvData.setData({ recNum, rew, cdTime });
    R.notifyView(EEvent.AdvOnlineUpdate);
  }
  static AdvOnlineRew(body: Reply<ProtoDef.AdvOnlineRew>): void {
    AdvModel.AdvOnlineData(body);
  }
}
