import { item, list, note } from '../../../../kit';
import { MINE } from '../../../../kit/mine';

export default item(`${MINE}comp/team/MineChatFindComp`, { width: 410, height: 416, ground: 'paper' }, [
  note({ text: 1151004, fontSize: 22, centerX: 0, y: 6 }),
  list('list', { cell: `${MINE}listItem/MineChatFindItem`, gapY: 8, y: 48, width: 410, height: 364 }),
]);
