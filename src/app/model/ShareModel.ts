import { GameConst } from '#client/GameConst';
import { AModel } from '#core/base/Model';
import { ProtoDef } from '#enums/ProtoDef';
import type { ShareDotEvent, ShareDotType } from '#enums/share';
import type { Loose } from '#formats/platform';

/** Tells the game server what players share. */
export class ShareModel extends AModel {
  /** Nothing comes back. */
  static register(): void {}

  static doShareDot(dotType: ShareDotType, event: ShareDotEvent, tid: number, imgId: Loose): void {
    const { channel, splatform: platform } = GameConst;
    ShareModel.sendMsg(ProtoDef.ShareDotReq, { dotType, event, tid, imgId: Number(imgId), channel, platform });
  }
}
