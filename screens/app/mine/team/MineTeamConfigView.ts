import { part, popup, row } from '../../../kit';
import { MINE } from '../../../kit/mine';

export default popup(`${MINE}team/MineTeamConfigView`, { title: 1151029, width: 690, height: 405 }, [
  row(
    'box_cards',
    { gap: 10, centerX: 0, y: 60 },
    [1, 2, 3].map(() => part(`${MINE}comp/team/MineTeamCfgComp`)),
  ),
]);
