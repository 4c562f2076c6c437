import { AModel } from '#core/base/Model';
import { ProtoDef } from '#enums/ProtoDef';

/** Asks for the small reward that reading tips may bring; it comes by itself. */
export class FunTipsModel extends AModel {
  static register(): void {
    FunTipsModel.addProtoWithoutHandler(ProtoDef.onPromptAwardReq);
  }

  static promptAwardReq(): void {
    FunTipsModel.sendMsg(ProtoDef.onPromptAwardReq);
  }
}
