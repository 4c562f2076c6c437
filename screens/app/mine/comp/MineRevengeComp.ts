import { heading, item, note, row } from '../../../kit';
import { MINE } from '../../../kit/mine';

export default item(`${MINE}comp/MineRevengeComp`, { width: 620, height: 340, ground: 'paper' }, [
  heading({ text: 1150059, x: 8 }),
  row('box_cards', { centerX: 0, y: 44 }),
  note({ text: 1150023, centerX: 0, y: 310 }),
]);
