import type { SceneTimeline } from '#formats/scene';
import {
  caption,
  comButton,
  digits,
  frame,
  group,
  image,
  item,
  part,
  row,
  type Sample,
  script,
  titlePlate,
} from '../../../kit';

const opening: SceneTimeline = {
  length: 300,
  tracks: ['left', 'right'].map(property => ({
    node: 'img_ground',
    property,
    keys: [
      [0, 375],
      [300, 0],
    ],
  })),
};

export default item('app/view/jjc/arena/JJCArenaRankUp', { width: 750, height: 500, timelines: { opening } }, [
  frame('night', 'img_ground', { mouseEnabled: true }),
  group('box_content', { left: 0, right: 0, top: 0, bottom: 0, visible: false }, [
    image({
      src: 'pack/jjc/light.png',
      anchorX: 0.5,
      anchorY: 0.5,
      x: 375,
      y: 280,
      width: 400,
      height: 400,
      scripts: [script('core/script/SRotation', { duration: 14000 })],
    }),
    image({ src: 'res/assets/aimages/jjc/acclaim.png', bottom: 34 }),
    titlePlate(undefined, '排名提升'),
    row({ centerX: 0, y: 70, gap: 28 }, [
      digits('lbl_old', { font: 'battleSlot', rowSpace: -6 }),
      image({ src: 'pack/jjc/rise.png', width: 64, height: 56 }),
      digits('lbl_new', { font: 'battlePos', rowSpace: -4 }),
    ]),
    caption({ text: 1091108, fontSize: 26, color: '#fff3cf', centerX: 0, y: 156 }),
    part('app/components/extend/ItemIcon', 'icon', { centerX: 0, y: 220 }),
    comButton('btn_sure', { kind: 'ComBigButton', text: '确定', state: 'yellow', centerX: 0, bottom: 40 }),
  ]),
]);

export const sample: Sample = {
  box_content: { visible: true },
  lbl_old: '128',
  lbl_new: '96',
  icon: { setItemJSON: { attr: 7, id: 0, num: 320 } },
};
