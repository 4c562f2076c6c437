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
import { nextId, subjects, type TextInput, timers } from '#engine';
import { ChatType } from '#enums/chat';
import { ProtoDef } from '#enums/ProtoDef';

/** Begins an operator's command, which stands in no log: the server may have carried it out. A mention begins so, too. */
const COMMAND_SIGN = '@';

/** The chat window and the strip below it count at the same time: neither may lag by a whole second. */
const COUNT_MS = 100;

/** Where a line is said. */
interface Place {
  channel: ChatType;
  /** The sub-channel, or in private chat the partner's role id. */
  id: number;
  /** In a team's channel. */
  teamId?: number;
}

const keyOf = ({ channel, id, teamId }: Place): string => [channel, id, teamId].join(' ');

interface Sent extends Place {
  text: string;
  isCommand: boolean;
  /** The server's time, in seconds. */
  time: number;
  /** Without a connection it can't have left. */
  isOut: boolean;
}

/**
 * What a chat input writes belongs to one place: text that was typed for the guild is never said to the whole server.
 *
 * If the server does not take the last line, it goes back into the input, and the player need not wait to send it again.
 * Where only the answer was lost, the channel's log tells.
 */
export class ChatInput {
  readonly hashCode = nextId();
  private place = '';
  /** What waits for private partners while the player reads another conversation. */
  private readonly drafts = new Map<string, string>();
  private sent: Sent | null = null;
  private isInDoubt = false;

  constructor(
    private readonly input: TextInput,
    /** Shows "发送", or the seconds until the next line may be sent. */
    private readonly caption: { text: string },
    owner: object,
    /** Where the input writes now. */
    private readonly getPlace: () => Place,
  ) {
    const watch = (request: ProtoDef, isPrivate: boolean) =>
      RequestGuard.watch(request, owner, state => {
        if (this.sent && (this.sent.channel === ChatType.Friend) === isPrivate) this.onState(state, this.sent);
      });
    watch(ProtoDef.onChatGroup, false);
    watch(ProtoDef.onChatPrivate, true);
    timers.loop(COUNT_MS, owner, () => this.showWait());
  }

  private showWait(): void {
    const seconds = ChatData.getCD(this.getPlace().channel);
    this.caption.text = seconds ? `${seconds}s` : '发送';
  }

  /** Call it when the place may have changed. */
  followPlace(): void {
    this.showWait();
    const now = this.getPlace();
    const place = keyOf(now);
    // A tap on the input may still be meant for the former place.
    subjects.set(this.input, place, 'plain');
    if (place === this.place) return;
    // A host's own text field would bring the text back with the next letter.
    this.input.blur();
    if (now.channel === ChatType.Friend) this.drafts.set(this.place, this.input.text);
    else this.drafts.clear();
    this.place = place;
    this.input.text = this.drafts.get(place) ?? '';
  }

  /** Takes the text, and starts the channel's cool-down. Call it before the request, which may fail at once. */
  take(mentionsPlayers = false): string {
    const { text } = this.input;
    const place = this.getPlace();
    const isCommand = !mentionsPlayers && text.startsWith(COMMAND_SIGN);
    this.sent = { ...place, text, isCommand, time: TimeUtils.getServerTime(), isOut: CSocket.ins.isConnected() };
    this.endDoubt();
    ChatData.setCD(place.channel);
    this.showWait();
    return text;
  }

  private onState(state: RequestState, { isOut }: Sent): void {
    if (state === 'waiting' || this.isInDoubt) return;
    if (state === 'answered') this.sent = null;
    // A refusal has its own toast.
    else if (state === 'refused' || !isOut) this.giveBack(state !== 'refused');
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
    const { channel, id } = this.sent!;
    OpeningRequests.sendOnce(() => {
      if (channel === ChatType.Friend) ChatModel.getPrivateLog(id);
      // The cross-server log comes to everybody who joins the channel again.
      else if (channel !== ChatType.Server) ChatModel.getChatLog(channel, id);
    });
    Heartbeat.afterAnswers(this, () => {
      if (!this.isInDoubt) return;
      this.endDoubt();
      if (this.mayBeTaken(this.sent!)) this.sent = null;
      else this.giveBack(!this.sent!.isCommand);
    });
  }

  /** False if the log shows that the server lacks the line. */
  private mayBeTaken({ channel, id, time: sentAt }: Sent): boolean {
    const log = channel === ChatType.Friend ? ChatData.getFriendLog(id) : ChatData.logOf(channel, id);
    const since = log.filter(({ time }) => time >= sentAt);
    // Many later lines push it out of the log, and no cross-server log is held outside that channel.
    const isCut =
      channel === ChatType.Server ? since.length === log.length : since.length >= ChatModel.logLength(channel);
    return isCut || since.some(({ msg }) => !msg.templateId && RoleData.checkIsMy(msg.role?.rid ?? 0));
  }

  private giveBack(isSurelyUnsent: boolean): void {
    const { text, channel } = this.sent!;
    const place = keyOf(this.sent!);
    this.sent = null;
    ChatData.endCD(channel);
    this.showWait();
    if (place !== this.place) this.drafts.set(place, this.drafts.get(place) || text);
    else if (!this.input.destroyed && !this.input.text) this.input.text = text;
    if (isSurelyUnsent) MsgTips.tipsError('消息未发出，请稍后再试');
  }
}
