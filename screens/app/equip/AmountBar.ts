import { caption, frame, item } from '../../kit';

export default item('app/view/equip/comp/AmountBar', { width: 200, height: 24 }, [
  frame('bar'),
  frame('barGreen', 'img_fill', { x: 3, y: 3, width: 100, height: 18 }),
  caption('lbl_amount', { fontSize: 21, centerX: 0, centerY: -1 }),
]);
