import { ChatData } from '#app/data/ChatData';
import { ChatModel } from '#app/model/ChatModel';
import { ItemBox } from '#core/component/ItemBox';
import type { RecruitKind } from '#enums/chat';
import { ProtoDef } from '#enums/ProtoDef';
import type { Nodes } from '#generated/nodes';

export interface ChatRedSetItem extends Nodes<'chat/ChatRedSetItem'> {}

/** The box that mutes the red point of one kind of recruitment. */
export class ChatRedSetItem extends ItemBox<{ subtype: RecruitKind; text: string }> {
  protected override onCreate(): void {
    this.check.followSwitch(ProtoDef.onChatSetRed, () => this.isMuted);
    this.check.setCheckCallback(this, this.onChange);
  }

  protected override dataChanged(): void {
    this.check.text = this.item.text;
    this.check.check = this.isMuted;
  }

  private get isMuted(): boolean {
    return ChatData.chatRed[this.itemData?.subtype ?? 0] === 1;
  }

  private onChange(): void {
    ChatModel.setChatRed([{ type: this.item.subtype, open: this.check.check ? 1 : 0 }]);
  }
}
