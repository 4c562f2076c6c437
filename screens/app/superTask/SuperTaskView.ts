import type { SceneTimeline } from '#formats/scene';
import {
  backdrop,
  caption,
  column,
  FILL,
  goldCaption,
  group,
  image,
  redDot,
  type Sample,
  track,
  view,
} from '../../kit';

/** Beyond the edge also on a low stage, where the cards are smaller. */
const BEYOND = 950;
const CARD = { width: 690, height: 262 };
const CARDS = [
  { title: '职业试炼', text: 1160009, from: -BEYOND },
  { title: '阵营试炼', text: '六大阵营，各自为战', from: BEYOND },
  { title: '圣器试炼', text: '赢取唤醒圣器的材料', from: BEYOND },
  { title: '战灵试炼', text: '登上高塔，寻访战灵', from: -BEYOND },
];

const cards = CARDS.map(({ title, text }, i) =>
  group(`card${i}`, { ...CARD, mouseEnabled: true, pressed: true }, [
    group(`box_slide${i}`, CARD, [
      image(`img_card${i}`, { src: `res/assets/superTask/card_${i + 1}.png`, ...CARD }),
      goldCaption({ text: title, fontSize: 52, x: 44, y: 72 }),
      caption({ text, fontSize: 22, x: 46, y: 152 }),
      image(`img_lock${i}`, { src: 'pack/a__com_ui/com_lock.png', width: 64, height: 64, x: 266, y: 72 }),
      redDot(`img_red${i}`, { right: 36, top: 2 }),
    ]),
  ]),
);

const entrance: SceneTimeline = {
  length: 800,
  tracks: [
    ...['scaleX', 'scaleY'].map(scale => track('img_bg', scale, [1.2, 1], 500, 'quad.out')),
    ...CARDS.map(({ from }, i) => track(`box_slide${i}`, 'x', [from, 0], 500, 'back.out', 300)),
  ],
};

export default view(
  'app/view/superTask/SuperTaskView',
  [
    backdrop('bg/superTask_bg.jpg', 'img_bg', { centerY: 0 }),
    group('box_page', FILL, [column('box_fixed', { centerX: 0, centerY: -44, gap: 14 }, cards)]),
  ],
  { entrance },
);

export const sample: Sample = {
  ...Object.fromEntries([0, 1, 2].map(i => [`img_lock${i}`, { visible: false }])),
  img_card3: { gray: true },
  img_red0: { visible: true },
};
