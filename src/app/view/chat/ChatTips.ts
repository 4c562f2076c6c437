import type { ChatLine } from '#app/data/ChatData';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import type { Pointer } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface ChatTips extends Nodes<'chat/ChatTips'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.chat_scrollToMsg]: ChatLine | undefined;
  }
}

/** A row above the send bar. It leads to a line that mentions the player or, without one, back to the newest line. */
export class ChatTips extends AComponent {
  constructor(readonly mention?: ChatLine) {
    super();
  }

  protected override onCreate(): void {
    const { mention } = this;
    this.img_back.visible = !mention;
    this.lbl_text.text = mention ? `${mention.msg.role?.nick}@我` : '回到最新消息';
    this.on('click', this, this.onTap);
    this.btn_close.on('click', this, this.onClose);
  }

  private onTap(): void {
    this.destroy();
    R.notifyView(EEvent.chat_scrollToMsg, this.mention);
  }

  private onClose(pointer: Pointer): void {
    pointer.stopPropagation();
    this.destroy();
    R.notifyView(EEvent.chat_updateSpTips);
  }
}
