import { comButton, frame, group, heading, image, item, rewardRow, rich, SAMPLE_REWARDS, type Sample } from '../../kit';

export default item('app/view/privilegeMall/PrivilegeMallItem', { width: 730, height: 190, ground: 'paper' }, [
  group('box_main', { width: 730, height: 190 }, [
    frame('row'),
    image('img_box', { width: 150, height: 160, x: 14, y: 13 }),
    image('img_limit', { width: 112, height: 32, right: 14, y: 12 }),
    heading('lbl_name', { x: 180, y: 8 }),
    rich('lbl_des', {
      fontSize: 20,
      color: '#614725',
      wrap: true,
      width: 420,
      x: 180,
      y: 46,
    }),
    rewardRow('rewards', { x: 180, y: 80, width: 318, height: 96 }),
    comButton('btn_buy', { kind: 'IconButton', state: 'yellow_small', right: 12, y: 98 }),
    image('img_soldOut', { src: 'pack/privilegeMall/soldOut.png', right: 44, y: 82, visible: false }),
  ]),
]);

export const sample: Sample = {
  img_box: { src: 'pack/privilegeMall/pm_box_1.png' },
  img_limit: { src: 'pack/privilegeMall/pm_limit_3.png' },
  lbl_name: '圣器特权',
  lbl_des: { text: '30天内享有阵营圣器特权' },
  rewards: { show: SAMPLE_REWARDS },
  btn_buy: { text: '￥68' },
};
