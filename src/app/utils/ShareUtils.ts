import { RoleData } from '#app/data/RoleData';
import { ShareModel } from '#app/model/ShareModel';
import { GameConst } from '#client/GameConst';
import type { CodeResult } from '#client/native/NativeHelper';
import { SDKUtils } from '#client/native/SDKUtils';
import { DotPlatformUtils } from '#client/net/DotPlatformUtils';
import { PlatformUtils } from '#client/net/PlatformUtils';
import { alog } from '#core/common/log';
import { ShareDotEvent, type ShareDotType } from '#enums/ShareEnums';
import type { Loose, ShareReply } from '#formats/platform';

type Done = ((result: CodeResult) => void) | null;

/** The pending share. A newer one replaces it, and its callback is dropped. */
interface Share {
  dotType: ShareDotType;
  target: unknown;
  callback: Done;
  /** What is shared, for the report. */
  tid: number;
  /** Travels with the link, as JSON. */
  ext: string;
  imgId: Loose;
}

/** Shares the game by shell or host. Whoever follows the link brings the player's name and code along. */
export class ShareUtils {
  private static share: Share | null = null;

  /** The callback runs only on success. */
  static callShare(dotType: ShareDotType, target: unknown, callback: Done, tid = 0, ext = '{}'): void {
    DotPlatformUtils.shareDot(dotType, RoleData.rid);
    const share: Share = { dotType, target, callback, tid, ext, imgId: 0 };
    ShareUtils.share = share;
    PlatformUtils.getShareSceneInfo(dotType, answer => share === ShareUtils.share && ShareUtils.callShareScene(answer));
  }

  /** Without a scene of the platform the share goes on with the game's own words. */
  static callShareScene({ data }: Partial<ShareReply>): void {
    const { share } = ShareUtils;
    if (!share) return;
    share.imgId = data?.img_id ?? 0;
    const keys = launchKeys(share);
    const query = Object.entries(keys).map(([key, [, value]]) => `${key}=${value}`);
    const message = {
      query: query.join('&'),
      title: data?.share_title || '大家一起来玩啊',
      imageUrl: data?.share_img || '',
      show_id: data?.show_id || 0,
      queryData: { ...Object.fromEntries(Object.values(keys)), ivtNick: RoleData.nick },
    };
    ShareModel.doShareDot(share.dotType, ShareDotEvent.BtnClick, share.tid, share.imgId);
    alog('分享参数', message);
    // In debug builds every share succeeds without a host.
    if (GameConst.DEBUG) ShareUtils.onShareSuccess();
    SDKUtils.sendShareMsg(message, ({ code }: CodeResult) => ShareUtils.onResult(share, code), null);
  }

  private static onResult(share: Share, code: number): void {
    if (share !== ShareUtils.share) return;
    if (Number(code) === 1) ShareUtils.onShareSuccess();
    ShareUtils.clear();
  }

  static onShareSuccess(): void {
    const { share } = ShareUtils;
    ShareUtils.clear();
    if (!share) return;
    share.callback?.call(share.target, { code: 1 });
    ShareModel.doShareDot(share.dotType, ShareDotEvent.ShareSucc, share.tid, share.imgId);
  }

  static clear(): void {
    ShareUtils.share = null;
  }
}

/** What a shared link carries: each key with the setting that it becomes, in the order of the link. */
function launchKeys({ imgId, dotType, ext }: Share): Record<string, [setting: string, value: unknown]> {
  const { openId, serverId, channel, splatform } = GameConst;
  return {
    I: ['ivtImgId', imgId],
    R: ['ivtRid', RoleData.rid],
    N: ['ivtNick', encodeURIComponent(RoleData.nick)],
    O: ['ivtOpenId', openId],
    S: ['ivtSid', serverId],
    T: ['ivtType', dotType],
    C: ['ivtChannel', channel],
    P: ['ivtPlatform', splatform],
    E: ['ivtExt', ext],
  };
}
