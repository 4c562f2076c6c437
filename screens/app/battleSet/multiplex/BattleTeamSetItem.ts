import { frame, item, part } from '../../../kit';
import { slotRow } from '../../../kit/rowsEditor';

export default item('app/view/battleSet/multiplex/BattleTeamSetItem', { width: 678, height: 112, ground: 'paper' }, [
  frame('row'),
  slotRow('slots', { x: 18, centerY: -2 }),
  part<object>('app/components/base/ACheckBox', 'box_check', { text: '上阵', x: 550, centerY: -2 }),
]);
