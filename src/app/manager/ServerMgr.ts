import { FunTipsData } from '#app/data/FunTipsData';
import { RoleData } from '#app/data/RoleData';
import { LoginMgr } from '#app/manager/LoginMgr';
import { AModel } from '#core/base/Model';
import { alog } from '#core/common/log';
import { CSocket } from '#core/net/CSocket';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ScreenUpdate } from '#core/view/ScreenUpdate';
import { stage, timeouts, timers } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { MINUTE } from '#enums/time';

const HEARTBEAT_TIMEOUT_MS = 10_000;

/** From the client's midnight until it asks again. By then the server's day has begun, too. */
const NEW_DAY_DELAY_MS = 2000;

/** The heartbeat and the midnight timer, started at login. */
export class ServerMgr {
  /** After midnight, each player's main screen sends some 40 requests. Random waits spread them over this time. */
  static midnightSpreadMs = 10_000;

  /** The midnight that is waited for. */
  private static lastTime = 0;

  static startHeartbeat(): void {
    timers.loop(30_000, ServerMgr, ServerMgr.beat);
    // While the game was hidden, the connection may have died and the clock may have stood still.
    stage.on('shown', ServerMgr, ServerMgr.beat);
    // The connection belonged to the network that the device has left.
    stage.on('online', ServerMgr, ServerMgr.beat);
  }

  static beat(): void {
    if (!CSocket.ins.isConnected()) return;
    alog('发送心跳');
    AModel.sendMsg(ProtoDef.onHeartbeat);
    // A server need not answer before the login. The limit counts from the first heartbeat without an answer.
    if (LoginMgr.isLogged && !timeouts.has(ServerMgr, ServerMgr.onNoAnswer))
      timeouts.once(HEARTBEAT_TIMEOUT_MS, ServerMgr, ServerMgr.onNoAnswer);
  }

  /** Any message from the server proves that the connection works. */
  static endBeat(): void {
    timeouts.clear(ServerMgr, ServerMgr.onNoAnswer);
  }

  /** A device that changes its network may not notice that the connection is dead. */
  private static onNoAnswer(): void {
    CSocket.ins.close();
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

  /** Where the device's date was set forward and back, or its time zone has changed, another midnight comes first. */
  static correctMidnight(): void {
    const next = TimeUtils.getZeroClock();
    // Just after midnight, a late reply may set the clock back to before it. That brings no second midnight.
    if (next - TimeUtils.getServerTime() > MINUTE) ServerMgr.lastTime = Math.min(ServerMgr.lastTime, next);
  }

  static zeroResetData(): void {
    RoleData.clientAddOpenDay();
    R.notifyView(EEvent.ZeroReset);
    FunTipsData.reset();
    // Attempts, limits and seasons begin anew, also on screens that stay open over midnight.
    timeouts.once(NEW_DAY_DELAY_MS, ServerMgr, ScreenUpdate.ofScreens);
    timeouts.once(NEW_DAY_DELAY_MS + ServerMgr.midnightSpreadMs * Math.random(), ServerMgr, ScreenUpdate.start);
  }
}

ports.heartbeat = ServerMgr;
