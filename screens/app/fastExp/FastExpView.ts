import type { SceneTimeline } from '#formats/scene';
import {
  caption,
  column,
  comButton,
  FILL,
  frame,
  group,
  image,
  label,
  type Part,
  part,
  popup,
  row,
  type Sample,
} from '../../kit';

const turn = (node: string, degrees: number): SceneTimeline['tracks'][number] => ({
  node,
  property: 'rotation',
  keys: [
    [0, 0],
    [1500, degrees, 'sine.inOut'],
  ],
});
const turning: SceneTimeline = { length: 1500, tracks: [turn('img_hour', 60), turn('img_minute', 720)] };

const hand = (name: string, height: number): Part =>
  image(name, { src: 'pack/fastExp/hand.png', width: 24, height, x: 160, y: 160, anchorX: 0.5, anchorY: 0.9 });

const card = (id: number): Part =>
  frame('row', { width: 570, height: 60 }, [
    label(`lbl_card${id}`, { fontSize: 22, x: 20, centerY: -2 }),
    row({ gap: 14, right: 20, centerY: -2 }, [
      label(`lbl_state${id}`, { fontSize: 22 }),
      label(`link${id}`, {
        text: 3010012,
        fontSize: 22,
        color: 'good',
        mouseEnabled: true,
        visible: false,
      }),
    ]),
  ]);

export default popup('app/view/fastExp/FastExpView', { width: 640, height: 756 }, [
  group('box_content', { ...FILL, mouseThrough: true }, [
    part('app/components/pop/TitleSplit', 'com_title', { centerX: 0, y: 34 }),
    column({ gap: 16, left: 0, right: 0, top: 88, align: 'center' }, [
      image({ src: 'res/assets/fastExp/road.png', width: 570, height: 280 }, [
        caption({ text: 3010001, fontSize: 28, centerX: 0, bottom: 18 }),
      ]),
      column('box_cards', { gap: 6 }, [card(1), card(2)]),
      label('lbl_count', { fontSize: 26 }),
    ]),
    row({ gap: 6, centerX: 0, bottom: 120, height: 40 }, [
      label('lbl_cost', { color: 'info' }),
      image('img_diamond', { src: 'res/assets/icon/itemIcon/gem.png', width: 40, height: 40, visible: false }),
    ]),
    comButton('btn_buy', { text: 3010011, kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 36 }),
  ]),
  group('box_clock', { width: 320, height: 320, centerX: 0, centerY: 0, visible: false, timelines: { turning } }, [
    image({ src: 'pack/fastExp/dial.png' }),
    hand('img_hour', 84),
    hand('img_minute', 120),
  ]),
]);

export const sample: Sample = {
  com_title: { setTextCon: '快速探索' },
  lbl_card1: '白银月卡：每日额外1次',
  lbl_state1: '已激活',
  lbl_card2: '黄金月卡：每日额外2次',
  lbl_state2: '未激活',
  link2: { visible: true },
  lbl_count: '今日剩余次数：3',
  lbl_cost: '花费50',
  img_diamond: { visible: true },
};
