import { FloatingPanel } from '#app/components/chat/FloatingPanel';
import { RecruitKind } from '#enums/chat';
import type { Nodes } from '#generated/nodes';

export interface ChatRedSetView extends Nodes<'chat/ChatRedSetView'> {}

const ROWS = [
  { subtype: RecruitKind.Guild, text: '屏蔽公会招募红点' },
  { subtype: RecruitKind.Dungeon, text: '屏蔽地宫队伍招募红点' },
  { subtype: RecruitKind.Mine, text: '屏蔽矿洞队伍招募红点' },
  { subtype: RecruitKind.Arena, text: '屏蔽竞技队伍招募红点' },
];

/** The chat's settings: which recruit lines light no red point. */
export class ChatRedSetView extends FloatingPanel {
  override show(): void {
    super.show();
    this.list.isMove = false;
    this.list.array = ROWS;
  }
}
