import { MsgTips } from '#app/components/pop/MsgTips';
import { ChatData } from '#app/data/ChatData';
import { RequestGuard, type RequestState } from '#core/net/RequestGuard';
import type { TextInput } from '#engine';
import type { ChatType } from '#enums/chat';
import { ProtoDef } from '#enums/ProtoDef';

/**
 * The line that an input has sent last. If the server does not take it, it goes back into the input, and the player
 * need not wait to send it again.
 */
export class SentLine {
  private text = '';
  private channel?: ChatType;

  constructor(
    private readonly input: TextInput,
    owner: object,
  ) {
    for (const request of [ProtoDef.onChatGroup, ProtoDef.onChatPrivate])
      RequestGuard.watch(request, owner, state => this.onState(state));
  }

  /** Takes the text, and starts the channel's cool-down. Call it before the request, which may fail at once. */
  take(channel: ChatType): string {
    this.text = this.input.text;
    this.channel = channel;
    ChatData.setCD(channel);
    return this.text;
  }

  private onState(state: RequestState): void {
    if (state === 'waiting') return;
    const { input, text, channel } = this;
    this.text = '';
    if (state === 'answered' || !text) return;
    ChatData.endCD(channel!);
    if (!input.text) input.text = text;
    // A refusal has its own toast.
    if (state !== 'refused') MsgTips.tipsError('消息未发出，请稍后再试');
  }
}
