import {
  caption,
  comButton,
  countdown,
  digits,
  group,
  image,
  item,
  list,
  offerButton,
  rich,
  row,
  type Sample,
  sprite,
} from '../../kit';

export default item('app/view/fund/FundView', { width: 710, height: 1100, ground: 'night' }, [
  image({ src: 'res/assets/aimages/fund/window.png', width: 710, height: 1100, mouseEnabled: true }),
  group('box_model', { width: 710, height: 400 }),
  group('point_model', { x: 545, y: 384 }),
  // Hidden until the server's record has arrived.
  group('box_page', { left: 0, right: 0, top: 0, bottom: 0, visible: false }, [
    caption({ text: '超值返利', fontSize: 30, x: 40, y: 136 }),
    digits('lbl_value', { font: 'fund', x: 40, y: 180, scaleX: 2, scaleY: 2, rowSpace: -2 }),
    rich('lbl_des', {
      fontSize: 24,
      color: '#fffdf5',
      stroke: 3,
      strokeColor: '#1a1030',
      wrap: true,
      width: 380,
      x: 40,
      y: 272,
    }),
    row('box_time', { x: 40, y: 318 }, [
      caption({ text: '限时购买', fontSize: 22 }),
      countdown('lbl_time', { stroke: 3, strokeColor: '#0b0d20' }),
    ]),
    list('list_tab', {
      cell: 'app/view/fund/FundTab',
      direction: 'horizontal',
      selectEnable: true,
      gapX: 8,
      x: 30,
      y: 410,
      width: 480,
      height: 124,
    }),
    comButton('btn_preview', { text: '奖励预览', state: 'blue_small', right: 28, y: 444 }),
    image('img_title', { width: 420, height: 44, centerX: 0, y: 536 }),
    list('list_day', {
      cell: 'app/view/fund/FundItem',
      columns: 5,
      gapX: 8,
      gapY: 8,
      width: 632,
      height: 316,
      centerX: 0,
      y: 596,
    }),
    comButton('btn_claim', { kind: 'ComBigButton', centerX: 0, y: 966 }),
    group('box_buy', { left: 0, right: 0, y: 930, height: 160 }, [
      rich('lbl_purchase', { width: 390, x: 36, y: 70 }),
      offerButton('btn_buy', { right: 34, y: 62 }),
    ]),
  ]),
  sprite('close', 'btn_close', { right: -8, top: -14, pressed: true }),
]);

export const sample: Sample = {
  box_page: { visible: true },
  lbl_value: '1200%',
  lbl_des: { text: '购买后30天内每天领取奖励' },
  lbl_time: '14天 13:59:58',
  list_tab: [68, 128, 328].map(rmb => ({ lbl_name: `${rmb}元基金` })),
  img_title: { src: 'pack/fund/fund_title2.png' },
  list_day: Array.from({ length: 10 }, (_, i) => ({
    icon: { setItemJSON: { attr: 7, id: 0, num: 300 } },
    lbl_day: `第${i + 1}天`,
  })),
  btn_claim: { visible: false },
};
