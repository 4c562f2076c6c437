import { countdown, frame, heading, item, list, rich } from '../../../kit';
import { MINE } from '../../../kit/mine';

export default item(`${MINE}comp/MineInfoComp`, { width: 620, height: 244, ground: 'paper' }, [
  frame('insetPaper'),
  heading({ text: 1150001, x: 20, y: 12 }),
  countdown('lbl_time', { right: 20, y: 16 }),
  list('list_output', {
    cell: `${MINE}listItem/MineProduceItem`,
    direction: 'horizontal',
    rows: 1,
    gapX: 14,
    left: 20,
    right: 20,
    y: 56,
    height: 140,
  }),
  rich('lbl_share', { fontSize: 21, color: 'note', wrap: false, x: 20, y: 204 }),
]);
