import { caption, closeHint, comButton, group, image, item, label, rich } from '../../kit';

export default item(
  'app/view/hero/skin/HeroSkinInfoView',
  { width: 620, height: 850, ground: 'night', mouseEnabled: true },
  [
    image('img_bg', { x: 6, y: 5, width: 608, height: 550 }),
    group('box_model', { width: 620, height: 560 }),
    group('point_model', { width: 10, height: 10, centerX: 0, y: 470 }),
    image('img_upper', { slice: '24,24,24,24', width: 620, height: 560 }),
    image('img_lower', { slice: '24,24,24,24', left: 0, right: 0, top: 550, bottom: 0 }),
    image('img_title', { width: 400, height: 72, centerX: 0, y: -26, mouseEnabled: true }),
    caption('lbl_name', { fontSize: 30, centerX: 0, y: -8 }),
    caption('lbl_sub', { fontSize: 22, centerX: 0, y: 50 }),
    rich('lbl_des', { x: 40, y: 572, width: 540 }),
    group(
      'box_attrs',
      { x: 40, y: 664, width: 540, height: 80 },
      [0, 1, 2, 3].map(i => label({ color: 'gold', x: 290 * (i % 2), y: 42 * Math.floor(i / 2), maxWidth: 250 })),
    ),
    comButton('btn_decompose', { text: 1010003, state: 'yellow', centerX: 0, y: 760 }),
    closeHint(),
  ],
);
