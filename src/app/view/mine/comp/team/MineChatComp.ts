import { AComponent } from '#core/component/AComponent';
import { EMineCTabType, EMineRedType } from '#enums/MineEnums';
import type { Nodes } from '#generated/nodes';

export interface MineChatComp extends Nodes<'mine/comp/team/MineChatComp'> {}

const TABS = [
  { type: EMineCTabType.Chat, textId: 1150089, redKey: EMineRedType.Chat_Tab },
  { type: EMineCTabType.Seek, textId: 1151026 },
];

export type MineChatTab = (typeof TABS)[number];

/** The drawer at the team map's edge: the team's chat, and its members' maps. */
export class MineChatComp extends AComponent {
  private type = EMineCTabType.Chat;

  protected override onCreate(): void {
    this.list_tab.array = TABS;
    this.list_tab.selectQuietly(0);
    this.list_tab.selectHandler = index => {
      this.type = TABS[index].type;
      this.onRefresh();
    };
  }

  override onRefresh(): void {
    const isChat = this.type === EMineCTabType.Chat;
    this.com_chat.visible = isChat;
    this.com_find.visible = !isChat;
    (isChat ? this.com_chat : this.com_find).onRefresh();
  }
}
