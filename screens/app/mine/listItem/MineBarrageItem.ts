import { frame, item, rich } from '../../../kit';
import { MINE } from '../../../kit/mine';

export default item(`${MINE}listItem/MineBarrageItem`, { width: 200, height: 40, ground: 'night' }, [
  frame('inset', { alpha: 0.85 }),
  rich('lbl_text', { wrap: false, x: 10, centerY: 0 }),
]);
