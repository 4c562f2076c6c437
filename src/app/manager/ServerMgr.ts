import { FunTipsData } from '#app/data/FunTipsData';
import { RoleData } from '#app/data/RoleData';
import { AModel } from '#core/base/Model';
import { alog } from '#core/common/log';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';

/** From the client's midnight until it asks again. By then the server's day has begun, too. */
const NEW_DAY_DELAY_MS = 2000;

/** The heartbeat and the midnight timer, started at login. */
export class ServerMgr {
  /** The midnight that is waited for. */
  private static lastTime = 0;

  static startHeartbeat(): void {
    timers.loop(30_000, ServerMgr, ServerMgr.beat);
  }

  private static beat(): void {
    alog('发送心跳');
    AModel.sendMsg(ProtoDef.onHeartbeat);
  }

  static startZeroResetTimer(): void {
    timers.loop(1000, ServerMgr, ServerMgr.checkZero);
  }

  private static checkZero(): void {
    ServerMgr.lastTime ||= TimeUtils.getZeroClock();
    if (TimeUtils.getServerTime() < ServerMgr.lastTime) return;
    alog('过0点重置数据');
    ServerMgr.zeroResetData();
    ServerMgr.lastTime = TimeUtils.getZeroClock();
  }

  static zeroResetData(): void {
    RoleData.clientAddOpenDay();
    R.notifyView(EEvent.ZeroReset);
    FunTipsData.reset();
    // Attempts, limits and seasons begin anew, also on screens that stay open over midnight.
    timers.once(NEW_DAY_DELAY_MS, ServerMgr, ServiceBuilder.repeatOpeningRequests);
  }
}
