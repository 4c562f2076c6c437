import { comButton, heading, list, panel, popup, rich, type Sample, scroll } from '../../kit';

export default popup('app/view/hero/preview/HeroAttrPreview', { title: 2000101, width: 560, height: 800 }, [
  heading('lbl_level', { centerX: 0, y: 52 }),
  panel('night', { left: 36, right: 36, y: 92, height: 590 }, [
    list('list', { cell: 'app/view/hero/preview/HeroAttrItem', gapY: 10, width: 400, height: 540, centerX: 0, y: 26 }),
    scroll('panel_des', { width: 430, height: 540, centerX: 0, y: 26, visible: false }, [
      rich('lbl_des', { width: 430, leading: 14 }),
    ]),
  ]),
  comButton('btn_turn', { text: 2000102, state: 'blue_small', centerX: 0, bottom: 38 }),
]);

export const sample: Sample = {
  lbl_level: '200级',
  list: [
    { lbl_title: '生命', lbl_value: '612430' },
    { lbl_title: '暴击率', lbl_value: '15.0%' },
  ],
};
