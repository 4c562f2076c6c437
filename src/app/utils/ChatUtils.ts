import { ChatData } from '#app/data/ChatData';
import type { AView } from '#core/base/AView';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { insists } from '#core/view/modes';
import type { Node } from '#engine';
import { ChatType } from '#enums/chat';

/** The strip of newest lines that a screen shows, if it does. */
const stripOf = (screen: Node | null): boolean =>
  screen?.visible === true && screen.childNamed('chatcomp')?.visible === true;

/** Also screens whose rows reach the edges, where the button would cover them. */
const WITHOUT_BUTTON = ['ChatView', 'CallHeroReward', 'CallRareHeroShow', 'BattleResultInfo'];

export const ChatUtils = {
  /** The floating button shows unless the screen has a strip of its own, is the chat itself, or lets nothing lie above it. */
  checkChatIcon(top: AView | null = null): void {
    const button = R.app.topLayer?.childNamed('chatBtn');
    if (!button || !R.app.menu) return;
    const view = top?.$viewName;
    const isRead = stripOf(R.app.menu) || view === 'BattleView' || stripOf(top);
    button.visible = !isRead && !WITHOUT_BUTTON.includes(view ?? '') && !(top && insists(top));
    if (isRead) ChatData.clearGroupNewMsg(ChatType.System, ChatType.World, ChatType.Faction);
  },
};

ports.chat = ChatUtils;
