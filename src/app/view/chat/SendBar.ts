import { ChatInput } from '#app/components/chat/ChatInput';
import { MsgTips } from '#app/components/pop/MsgTips';
import { ChatData } from '#app/data/ChatData';
import { RoleData } from '#app/data/RoleData';
import { ChatModel } from '#app/model/ChatModel';
import { FuncUtils } from '#app/utils/FuncUtils';
import { TextUtils } from '#app/utils/TextUtils';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { RequestGuard } from '#core/net/RequestGuard';
import type { MessageNote } from '#core/net/ServiceBuilder';
import { ButtonState } from '#enums/ComEnums';
import { ChatType } from '#enums/chat';
import { ProtoDef } from '#enums/ProtoDef';
import { Setting } from '#enums/settings';
import type { ChatView } from './ChatView';
import { allowsMentions, missingTeam, SEND_FUNCTIONS, teamIdOf } from './channels';
import { MentionInput } from './MentionInput';

const TEXT_PROMPT = 1830017;
const TEXT_PROMPT_MENTION = 1830025;
const TEXT_PROMPT_ANSWER = 1910001;
const TEXT_TOO_FAST = 1910021;
const TEXT_EMPTY = 1910022;
const TEXT_OTHER_GUILD = 1830024;
const TEXT_MENTION_REFUSED = 1830026;

/** The input and the send button of the chat window. */
export class SendBar {
  readonly draft: MentionInput;
  private readonly chatInput: ChatInput;
  /** The mention that waits for the server's check. */
  private rData: { rid: number; nick: string } | null = null;

  constructor(private readonly view: ChatView) {
    this.draft = new MentionInput(view.input);
    this.chatInput = new ChatInput(view.input, view.btn_send, view, () => {
      const { type: channel, subType, privateChat } = view;
      const id = channel === ChatType.Friend ? (privateChat.friendId ?? 0) : subType;
      return { channel, id, teamId: teamIdOf(channel, subType) };
    });
    view.input.maxChars = setting(Setting.MessageLength);
    view.input.on('enter', this, this.send);
    view.btn_send.on('click', this, this.send);
    view.img_sendMask.on('click', this, () => this.mayWrite(true));
  }

  show(): void {
    const { type, subType, input, btn_send, img_sendMask, quizQuestion } = this.view;
    this.chatInput.followPlace();
    const usual = allowsMentions(type) ? TEXT_PROMPT_MENTION : TEXT_PROMPT;
    input.prompt = L.getLan(quizQuestion.visible ? TEXT_PROMPT_ANSWER : usual);
    btn_send.currentState = missingTeam(type, subType) ? ButtonState.GraySmall : ButtonState.YellowSmall;
    img_sendMask.visible = !this.mayWrite();
  }

  private mayWrite(showTips = false): boolean {
    const { type, subType } = this.view;
    const lack = missingTeam(type, subType);
    if (lack && showTips) MsgTips.tipsError2Tag(lack);
    const needed = SEND_FUNCTIONS[type];
    return !lack && (!needed || FuncUtils.FuncOpen(needed, showTips));
  }

  private send(): void {
    const { type, subType, input, privateChat } = this.view;
    if (!this.mayWrite(true)) return;
    if (ChatData.getCD(type) || !input.text) {
      MsgTips.tipsError2Tag(ChatData.getCD(type) ? TEXT_TOO_FAST : TEXT_EMPTY);
      return;
    }
    const text = TextUtils.forSending(this.chatInput.take(this.draft.rids.length > 0));
    if (type !== ChatType.Friend) ChatModel.sendChatGroup(type, text, this.draft.rids, subType);
    else if (privateChat.partner) ChatModel.sendFriendMsg(privateChat.partner.rid, text);
    this.draft.clear();
  }

  /** Asks the server whether the player can be mentioned. Further ones are ignored while it is asked. */
  startMention(player: { rid: number; nick: string }): void {
    if (RequestGuard.isWaiting(ProtoDef.onGetPlayerInfo)) return;
    this.rData = player;
    ChatModel.getPlayerInfo(player.rid, this.view, this.onPlayerInfo);
  }

  private readonly onPlayerInfo = (note: MessageNote<ProtoDef.onGetPlayerInfo>): void => {
    const { rid, factionId, blacklistOrNot } = note.getBody();
    const { type } = this.view;
    if (rid !== this.rData?.rid) return;
    const { nick } = this.rData;
    this.rData = null;
    if (!allowsMentions(type)) return;
    if (type === ChatType.Faction && factionId !== RoleData.factionId) MsgTips.tipsError2Tag(TEXT_OTHER_GUILD);
    else if (blacklistOrNot) MsgTips.tipsError2Tag(TEXT_MENTION_REFUSED);
    else this.draft.mention(rid, nick);
  };
}
