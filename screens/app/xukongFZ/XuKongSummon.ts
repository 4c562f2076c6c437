import { CRYSTAL_CAMPS } from '#formats/draws';
import {
  backdrop,
  caption,
  drawButtons,
  edgeButton,
  frame,
  group,
  image,
  type Part,
  part,
  row,
  type Sample,
  view,
} from '../../kit';

const RING = { width: 550, height: 250 };

/** Code moves it round the ring, and puts a skeleton in the place of its second child. */
function crystal(i: number): Part {
  const angle = ((i * 72 + 90) * Math.PI) / 180;
  const x = Math.round((RING.width * (Math.cos(angle) + 1)) / 2);
  const y = Math.round((RING.height * (Math.sin(angle) + 1)) / 2);
  return group({ x, y, width: 200, height: 360, anchorX: 0.5, anchorY: 0.84, mouseEnabled: true }, [
    image({ src: 'pack/xukong/pedestal.png', width: 230, height: 100, x: -15, y: 268 }),
    image({ src: `pack/xukong/crystal_${i + 1}.png`, width: 200, height: 280, x: 0, y: 10 }),
  ]);
}

export default view('app/view/xukongFZ/XuKongSummon', [
  backdrop('bg/xukong_bg.jpg', 'img_bg', { centerY: 0 }),
  group('box_main', { left: 0, right: 0, height: 700, centerY: -70, mouseEnabled: true }, [
    group(
      'box_crystals',
      { ...RING, centerX: 0, y: 320 },
      CRYSTAL_CAMPS.map((_, i) => crystal(i)),
    ),
    group('point_motes', { width: 0, height: 0, centerX: 0, y: 560 }),
  ]),
  frame('plate', { width: 480, height: 68, centerX: 0, centerY: 260 }, [
    caption('lbl_tips', { fontSize: 27, color: 'gold', centerX: 0, centerY: -3 }),
  ]),
  group('box_top', { left: 0, right: 0, top: 0, height: 320 }, [
    row({ x: 2, y: 96 }, [edgeButton('btn_rule', 'book', '规则')]),
    row({ right: 2, y: 96 }, [edgeButton('btn_odds', 'wheel', '概率')]),
  ]),
  ...drawButtons('btn_once', 'btn_ten', { bottom: 207 }),
  part('app/components/base/ACheckBox', 'check_skip', { x: 40, bottom: 146 }),
  caption('lbl_count', { fontSize: 22, right: 40, bottom: 152 }),
]);

export const sample: Sample = {
  lbl_tips: '必得暮影、羽笔阵营英雄',
  btn_once: { text: '召唤1次' },
  btn_ten: { text: '召唤10次' },
  lbl_count: '今日已召唤120/200次',
  check_skip: { text: '跳过动画' },
};
