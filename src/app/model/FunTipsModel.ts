import { AModel } from '#core/base/Model';
import { ProtoDef } from '#enums/ProtoDef';

/** Requests the reward for reading tips. */
export class FunTipsModel extends AModel {
  static register(): void {
    FunTipsModel.addProtoWithoutHandler(ProtoDef.onPromptAwardReq);
  }

  static promptAwardReq(): void {
    FunTipsModel.sendMsg(ProtoDef.onPromptAwardReq);
  }
}
