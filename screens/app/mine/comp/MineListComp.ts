import { frame, item, row } from '../../../kit';
import { MINE } from '../../../kit/mine';

export default item(`${MINE}comp/MineListComp`, { width: 480, height: 150, ground: 'paper' }, [
  frame('insetPaper'),
  row('box_icons', { gap: 20, centerX: 0, y: 23 }),
]);
