import { frame, group, image, item, label, type Part, redPoint, type Sample } from '../kit';

/** A currency amount with a button to get more. */
export const coinItem = (name: string, width: number, plus: string): Part =>
  item(`app/view/main/${name}`, { width, height: 44 }, [
    group('box', { width, height: 44, pressed: true }, [
      frame('counter', { left: 14, right: 14, top: 4, height: 36 }),
      image('img_icon', { width: 44, height: 44, x: 0, y: 0 }),
      label('lbl_num', { fontSize: 21, align: 'center', left: 44, right: 34, centerY: 0 }),
      image('img_add', { src: `pack/a__mainMenu/${plus}.png`, right: 0, centerY: 0 }),
      redPoint('redPoint', { top: -9, right: -11 }),
    ]),
  ]);

export default coinItem('MainCoinItem', 200, 'main_add');

export const sample: Sample = {
  img_icon: { src: 'res/assets/icon/itemIcon/coin.png' },
  lbl_num: '86.2万',
  redPoint: { visible: false },
};
