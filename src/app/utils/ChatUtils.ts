import { ChatData } from '#app/data/ChatData';
import type { AComponent } from '#core/component/AComponent';
import { ports } from '#core/ports';
import { R } from '#core/R';
import type { Node } from '#engine';
import { ChatType } from '#enums/chat';

/** The strip of newest lines that a screen shows, if it does. */
const stripOf = (screen: Node | null): boolean =>
  screen?.visible === true && screen.childNamed('chatcomp')?.visible === true;

/** Also screens whose rows reach the edges, where the button would cover them. */
const WITHOUT_BUTTON = ['ChatView', 'CallHeroReward', 'CallRareHeroShow', 'BattleResultInfo'];

export const ChatUtils = {
  /** The floating button shows unless the screen has a strip of its own, or is the chat itself. */
  checkChatIcon(top: Node | null = null): void {
    const button = R.app.topLayer?.childNamed('chatBtn');
    if (!button || !R.app.menu) return;
    const view = (top as AComponent | null)?.$viewName;
    const isRead = stripOf(R.app.menu) || view === 'BattleView' || stripOf(top);
    button.visible = !isRead && !WITHOUT_BUTTON.includes(view ?? '');
    if (isRead) ChatData.clearGroupNewMsg(ChatType.System, ChatType.World, ChatType.Faction);
  },
};

ports.chat = ChatUtils;
