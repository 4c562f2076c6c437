import { MsgTips } from '#app/components/pop/MsgTips';
import { RequestGuard, type RequestState } from '#core/net/RequestGuard';
import type { TextInput } from '#engine';
import { ProtoDef } from '#enums/ProtoDef';

/** The line that an input has sent last. If the server does not take it, it goes back into the input. */
export class SentLine {
  private text = '';

  constructor(
    private readonly input: TextInput,
    owner: object,
  ) {
    for (const request of [ProtoDef.onChatGroup, ProtoDef.onChatPrivate])
      RequestGuard.watch(request, owner, state => this.onState(state));
  }

  /** Call it before the request, which may fail at once. */
  take(): string {
    this.text = this.input.text;
    return this.text;
  }

  private onState(state: RequestState): void {
    if (state === 'waiting') return;
    const { input, text } = this;
    this.text = '';
    if (state === 'answered' || !text) return;
    if (!input.text) input.text = text;
    // A refusal has its own toast.
    if (state !== 'refused') MsgTips.tipsError('消息未发出，请稍后再试');
  }
}
