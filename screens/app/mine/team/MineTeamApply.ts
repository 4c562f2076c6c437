import { label, list, popup } from '../../../kit';
import { MINE } from '../../../kit/mine';

export default popup(`${MINE}team/MineTeamApply`, { title: '申请列表', width: 680, height: 640 }, [
  label('lbl_power', { x: 38, y: 54 }),
  list('list', {
    cell: `${MINE}team/MineTeamApplyListItem`,
    emptyText: 1093008,
    emptyKind: 'people',
    gapY: 6,
    left: 30,
    right: 30,
    top: 98,
    bottom: 32,
  }),
]);
