import { frame, item, list, rich } from '../../../kit';
import { MINE, minePart } from '../../../kit/mine';

export default item(`${MINE}comp/MineReInfoComp`, { width: 200, height: 256, ground: 'paper' }, [
  frame('row'),
  minePart('comp/MineIcon', 'icon', { centerX: 0, y: 12 }),
  rich('lbl_share', { fontSize: 21, color: 'bad', wrap: false, centerX: 0, y: 122 }),
  list('list_output', { cell: `${MINE}listItem/MineReValueItem`, gapY: -2, y: 152, width: 200, height: 94 }),
]);
