import type { LoginReply, Loose, NoticeReply, OrderReply, ServerListReply, ShareReply } from '#formats/platform';
import { ClientEnum, GameConst } from '../GameConst';
import { ALocalData } from '../tools/ALocalData';
import { type Answer, HttpClient } from './HttpClient';

/** What the payment of an offer asks of the platform. */
export interface OrderRequest {
  goods_id: Loose;
  funId: Loose;
  extFunId: Loose;
  actId: Loose;
  rid: Loose;
  level: Loose;
  power: Loose;
}

type Fields = Record<string, unknown>;

/** The actions of the platform server. */
export class PlatformUtils {
  static userLogin(callback: Answer<LoginReply>, target?: unknown): void {
    send(callback, target, PlatformUtils.buildLoginParams());
  }

  static getServerList(callback: Answer<ServerListReply>, target?: unknown): void {
    const { platform, openId, channel, VERSION } = GameConst;
    const device_type = GameConst.deviceType();
    send(callback, target, { action: 'server.lists', platform, open_id: openId, channel, device_type, ver: VERSION });
  }

  static getPayOrder(order: OrderRequest, callback: Answer<OrderReply>, target?: unknown): void {
    send(callback, target, PlatformUtils.buildPayParams(order));
  }

  static getNoticeList(type: number, callback: Answer<NoticeReply>, target?: unknown): void {
    send(callback, target, { action: 'game.getNotice', type, sid: Number(GameConst.serverId) });
  }

  static getShareSceneInfo(scene_type: Loose, callback: Answer<ShareReply>, target?: unknown): void {
    const action = GameConst.isClient(ClientEnum.Wx) ? 'game.share_scene_wxxcx' : 'game.share_scene';
    send(callback, target, { action, scene_type, channel: GameConst.channel, platform: GameConst.splatform });
  }

  static getShareIsSuccess(id: Loose, callback: Answer<Fields>, target?: unknown): void {
    send(callback, target, { action: 'game.share_is_success', id });
  }

  static buildLoginParams(): Fields {
    const params: Fields = {
      platform: GameConst.platform,
      open_id: ALocalData.getOpenId(),
      channel: GameConst.channel,
      idfa: GameConst.idfa,
      MacId: GameConst.MacId,
      os: GameConst.os,
      device_type: GameConst.deviceType(),
      ver: GameConst.VERSION,
      token: GameConst.token,
      model: GameConst.Model,
      brand: GameConst.Brand,
      system: GameConst.Sysver,
    };
    const { platformOther = {} } = GameConst;
    for (const name in platformOther) params[name] = withoutFirstBlank(platformOther[name]);
    return { ...params, action: 'user.login' };
  }

  static buildPayParams(order: OrderRequest): Fields {
    return {
      action: 'pay.order',
      platform: GameConst.platform,
      rid: order.rid,
      server_id: GameConst.serverId,
      goods_id: order.goods_id,
      idfa: GameConst.idfa,
      MacId: GameConst.MacId,
      os: GameConst.os,
      level: order.level,
      power: order.power,
      device_type: GameConst.deviceType(),
      fun_id: order.funId,
      act_id: order.actId,
      menu_id: order.extFunId,
      ver: GameConst.VERSION,
      extra: GameConst.extra,
      ...GameConst.platformOther,
    };
  }
}

function send<T>(callback: Answer<T>, target: unknown, params: Fields): void {
  HttpClient.serverUrl = GameConst.platformHost;
  HttpClient.get(callback, target, params);
}

/** The platform expects system names such as "iOS13.1". Numbers are passed unchanged. */
function withoutFirstBlank(value: unknown): unknown {
  return value && Number.isNaN(Number(value)) ? String(value).replace(' ', '') : value;
}
