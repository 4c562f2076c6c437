import {
  backdrop,
  caption,
  digits,
  image,
  offerButton,
  type Part,
  type Parts,
  row,
  type Sample,
  view,
} from '../../kit';
import { CARNIVAL_VIEWS, carnivalPicture, rewardGrid } from '../../kit/carnival';

const card = (type: number, centerX: number, extra: Parts): Part =>
  image({ src: `res/assets/crazyMoon/card${type}.png`, width: 350, height: 690, centerX, bottom: 130 }, [
    caption({ text: '解锁全部进阶奖励', fontSize: 22, centerX: 0, y: 196 }),
    caption({ text: '每天领取狂欢值礼包', fontSize: 22, centerX: 0, y: 230 }),
    ...extra,
    rewardGrid(`grid${type}`, { width: 202, y: 326, height: 202 }),
    offerButton(`btn_buy${type}`, { centerX: 0, bottom: 30 }),
    image(`img_active${type}`, { src: carnivalPicture('cm_active'), centerX: 0, bottom: 28, visible: false }),
  ]);

export default view(`${CARNIVAL_VIEWS}CrazyUnlockView`, [
  backdrop('crazyMoon/unlock.jpg'),
  caption({ text: 6206035, fontSize: 25, color: '#ffe08a', centerX: 0, bottom: 836 }),
  card(1, -181, []),
  card(2, 181, [
    row({ centerX: 0, y: 268, height: 40 }, [
      caption({ text: '狂欢值', color: '#ffe08a' }),
      digits('lbl_exp', { font: 'power' }),
    ]),
  ]),
]);

export const sample: Sample = { lbl_exp: '+5000' };
