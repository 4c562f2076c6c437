import { RoleSetData } from '#app/data/RoleSetData';
import { AModel } from '#core/base/Model';
import { ProtoDef } from '#enums/ProtoDef';

const WORLD = 2;

/** Whether the player is told when others mention him: the server's own switch. */
enum Mentions {
  Allowed = 0,
  Blocked = 1,
}

/** What players say to each other. */
export class ChatModel extends AModel {
  static register(): void {
    ChatModel.addProto(ProtoDef.onChatUpRemind);
  }

  static getChatGroupLog(): void {
    ChatModel.sendMsg(ProtoDef.onChatGroupLog, { type: WORLD });
  }
  static getPrivateRids(): void {
    ChatModel.sendMsg(ProtoDef.onGetPrivateRids);
  }

  static setChatAtRemind(isBlocked: boolean | number): void {
    ChatModel.sendMsg(ProtoDef.onChatUpRemind, { type: isBlocked ? Mentions.Blocked : Mentions.Allowed });
  }

  static onChatUpRemind({ type }: { type: Mentions }): void {
    RoleSetData.setCanAt(type === Mentions.Blocked);
  }
}
