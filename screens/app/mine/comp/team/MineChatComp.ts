import { frame, item, tabList } from '../../../../kit';
import { MINE, minePart } from '../../../../kit/mine';

const PAGE = { x: 25, y: 84 };

export default item(`${MINE}comp/team/MineChatComp`, { width: 460, height: 524, mouseEnabled: true, ground: 'paper' }, [
  frame('paper'),
  tabList({
    cell: `${MINE}listItem/MineChatTabItem`,
    selectEnable: true,
    gapX: 6,
    x: 26,
    y: 24,
    width: 270,
    height: 52,
    headroom: 10,
  }),
  minePart('comp/team/MineChatFindComp', 'com_find', { ...PAGE, visible: false }),
  minePart('comp/team/MineChatListComp', 'com_chat', PAGE),
]);
