import type { Loose } from '#formats/platform';
import { ClientEnum, GameConst } from '../GameConst';
import { debug } from '../log';
import { HttpClient } from './HttpClient';

/** Checkpoints of a new player's way into the game: first for a new account, then for a new role of an old one. */
export enum ELoginDotType {
  /** The engine has started; reported on every start. */
  Dot1000 = 1000,
  /** The server face shows. */
  Dot1100 = 1100,
  /** A server is selected. */
  Dot1200 = 1200,
  Dot1300 = 1300,
  Dot1400 = 1400,
  Dot1500 = 1500,
  Dot1510 = 1510,
  Dot1520 = 1520,
  Dot1530 = 1530,
  Dot1540 = 1540,
  Dot1600 = 1600,
  /** The main screen shows. */
  Dot1700 = 1700,

  /** A server without a role of the player is picked. */
  Dot10000 = 10000,
  /** The platform login succeeded. */
  Dot11000 = 11000,
  /** The first resources are loaded. */
  Dot12000 = 12000,
  /** The code is loaded. */
  Dot13000 = 13000,
  /** The tables are loaded, then read. */
  Dot13010 = 13010,
  Dot13020 = 13020,
  /** The texts are loaded, then read. */
  Dot13030 = 13030,
  Dot13040 = 13040,
  /** The game server accepted the login. */
  Dot14000 = 14000,
  Dot15000 = 15000,
}

/** What happened to an offer. */
export enum EPayDotType {
  Show = 1,
  Order = 2,
  PaySuc = 4,
  OrderSuc = 5,
}

export enum EDotTriggerType {
  AutoOpen = 1,
  ClickOpen = 2,
}

export enum EGuideDotType {
  Begin = 1,
  Finish = 2,
}

/** One event of an offer. */
export interface ChargeDot {
  type: EPayDotType;
  triggerType: EDotTriggerType;
  goodsId: Loose;
  /** A hundred times the price. */
  money: number;
  cfgId: Loose;
  funId: Loose;
  actId?: Loose;
  orderId?: Loose;
}

/** Analytics reports: new players' progress and offer events. Replies are ignored. Without a host, none is sent. */
export class DotPlatformUtils {
  /** The checkpoints reported since the page was opened. */
  static readonly dots = new Set<ELoginDotType>();
  static lastDotTime = 0;

  static loginDot(tid: ELoginDotType, rid: Loose | null = null, level: Loose | null = null): void {
    const wanted = tid === ELoginDotType.Dot1000 || GameConst.IsNewAccount || GameConst.IsNewRole;
    if (!wanted || DotPlatformUtils.dots.has(tid)) return;
    const now = Date.now();
    const interval = DotPlatformUtils.lastDotTime ? now - DotPlatformUtils.lastDotTime : 0;
    debug('登录打点：', tid, '与上一步打点间隔：', interval);
    DotPlatformUtils.lastDotTime = now;
    DotPlatformUtils.dots.add(tid);

    if (!GameConst.DotReportHost) return;
    HttpClient.serverUrl = `${GameConst.DotReportHost}/Qorv/taskMonitoring`;
    const { serverId, uId, openId, platform, channel, platformSign } = GameConst;
    const who = { sid: Number(serverId), uid: uId, open_id: openId, platform, channel };
    HttpClient.get(null, null, { ...who, interval, rid, tid, level, sign: platformSign }, 'TEXT');
  }

  static chargeDot(dots: ChargeDot[], rid: Loose, clientTime: number, requestId: string): void {
    debug('充值打点：', JSON.stringify({ dots }));
    if (!GameConst.DotReportHost) return;
    const report = {
      request_id: requestId,
      client_time: clientTime,
      event_type: 'charge_push',
      domain: domainOf(GameConst.platformHost),
      open_id: GameConst.openId,
      rid,
      platform: GameConst.platform,
      channel: GameConst.channel,
      server_id: Number(GameConst.serverId),
      os: reportedOs(),
      data: dots.map(chargeEntry),
    };
    HttpClient.serverUrl = `${GameConst.DotReportHost}/velto/eventReport`;
    HttpClient.post(null, null, JSON.stringify(report), 'TEXT', ['Content-Type', 'application/json']);
  }

  static shareDot(sceneType: Loose, roleId: Loose): void {
    debug('分享打点：', '场景ID:', sceneType, '角色ID:', roleId);
  }
}

const chargeEntry = ({ type, funId, actId, goodsId, cfgId, orderId, money, triggerType }: ChargeDot): object => ({
  action: type,
  fun_id: funId,
  act_id: actId,
  goods_id: goodsId,
  menu_id: cfgId,
  order_id: orderId,
  money,
  trigger_type: triggerType,
});

const domainOf = (host: string): string => host.replace(host.includes('https://') ? 'https://' : 'http://', '');

function reportedOs(): number {
  if (GameConst.isClient(ClientEnum.Wx)) return 3;
  return GameConst.isClient(ClientEnum.H5) ? 4 : GameConst.deviceType();
}
