import { caption, frame, image, item, type Sample } from '../../kit';
import { MINE } from '../../kit/mine';

export default item(`${MINE}MineEnterItem`, { width: 732, height: 230, ground: 'night' }, [
  image('img_bg', { src: 'res/assets/aimages/mine/mine_ItemBg1.png', width: 732, height: 230 }),
  frame('inset', { x: 22, y: 170, width: 470, height: 42, alpha: 0.9 }),
  caption('lbl_days', { fontSize: 21, x: 36, y: 178 }),
]);

export const sample: Sample = { lbl_days: '开启时间:周日,周一,周二,周三,周四,周五,周六' };
