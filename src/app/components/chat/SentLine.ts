import { MsgTips } from '#app/components/pop/MsgTips';
import { ChatData } from '#app/data/ChatData';
import { RoleData } from '#app/data/RoleData';
import { ChatModel } from '#app/model/ChatModel';
import { CSocket } from '#core/net/CSocket';
import { Heartbeat } from '#core/net/Heartbeat';
import { OpeningRequests } from '#core/net/OpeningRequests';
import { RequestGuard, type RequestState } from '#core/net/RequestGuard';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { TimeUtils } from '#core/utils/TimeUtils';
import { nextId, type TextInput } from '#engine';
import { ChatType } from '#enums/chat';
import { ProtoDef } from '#enums/ProtoDef';

interface Sent {
  text: string;
  channel: ChatType;
  /** The sub-channel, or in private chat the partner's role id. */
  place: number;
  /** The server's time, in seconds. */
  time: number;
  /** Without a connection it can't have left. */
  isOut: boolean;
}

/**
 * The line that an input has sent last. If the server does not take it, it goes back into the input, and the player
 * need not wait to send it again. Where only the answer was lost, the channel's log tells.
 */
export class SentLine {
  readonly hashCode = nextId();
  private sent: Sent | null = null;
  private isInDoubt = false;

  constructor(
    private readonly input: TextInput,
    owner: object,
  ) {
    for (const request of [ProtoDef.onChatGroup, ProtoDef.onChatPrivate])
      RequestGuard.watch(request, owner, state => this.onState(state));
  }

  /** Takes the text, and starts the channel's cool-down. Call it before the request, which may fail at once. */
  take(channel: ChatType, place = 0): string {
    const { text } = this.input;
    this.sent = { text, channel, place, time: TimeUtils.getServerTime(), isOut: CSocket.ins.isConnected() };
    this.endDoubt();
    ChatData.setCD(channel);
    return text;
  }

  private onState(state: RequestState): void {
    if (state === 'waiting' || this.isInDoubt || !this.sent) return;
    if (state === 'answered') this.sent = null;
    else if (state === 'refused' || !this.sent.isOut) this.giveBack(state);
    else {
      this.isInDoubt = true;
      ServiceBuilder.registerProxy(ProtoDef.onTryLine, this.checkLog, this);
      if (state === 'timeout') this.checkLog();
    }
  }

  private endDoubt(): void {
    this.isInDoubt = false;
    ServiceBuilder.removeProxy(this);
  }

  /** After a lost connection, or without an answer. */
  private checkLog(): void {
    if (this.input.destroyed) {
      this.endDoubt();
      return;
    }
    const { channel, place } = this.sent!;
    OpeningRequests.sendOnce(() => {
      if (channel === ChatType.Friend) ChatModel.getPrivateLog(place);
      // The cross-server log comes to everybody who joins the channel again.
      else if (channel !== ChatType.Server) ChatModel.getChatLog(channel, place);
    });
    Heartbeat.afterAnswers(this, () => {
      if (!this.isInDoubt) return;
      this.endDoubt();
      if (this.isInLog()) this.sent = null;
      else this.giveBack('timeout');
    });
  }

  private isInLog(): boolean {
    const { channel, place, time: sentAt } = this.sent!;
    const log = channel === ChatType.Friend ? ChatData.getFriendLog(place) : ChatData.logOf(channel, place);
    return log.some(({ msg, time }) => time >= sentAt && RoleData.checkIsMy(msg.role?.rid ?? 0));
  }

  private giveBack(state: RequestState): void {
    const { text, channel } = this.sent!;
    this.sent = null;
    ChatData.endCD(channel);
    if (!this.input.destroyed && !this.input.text) this.input.text = text;
    // A refusal has its own toast.
    if (state !== 'refused') MsgTips.tipsError('消息未发出，请稍后再试');
  }
}
