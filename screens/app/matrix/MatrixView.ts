import type { SceneTimeline } from '#formats/scene';
import {
  backdrop,
  caption,
  drawButtons,
  edgeButton,
  group,
  image,
  label,
  type Part,
  part,
  redDot,
  row,
  type Sample,
  track,
  view,
} from '../../kit';

const zoomIn: SceneTimeline = {
  length: 500,
  tracks: ['scaleX', 'scaleY'].map(axis => track('img_bg', axis, [1.2, 1], 500, 'quad.out')),
};

const pulse: SceneTimeline = {
  length: 3000,
  tracks: [
    {
      node: 'box_firstTen',
      property: 'alpha',
      keys: [
        [0, 1],
        [1500, 0.5],
        [3000, 1],
      ],
    },
  ],
};

/** `kind` is a `SummonHeroType`. Code moves it round the ring; this is where it stands at first. */
const platform = (kind: number, x: number, y: number, scale: number): Part =>
  part<object>('app/view/matrix/MatrixPlatform', {
    kind,
    x,
    y,
    anchorX: 0.5,
    anchorY: 350 / 480,
    scaleX: scale,
    scaleY: scale,
    mouseEnabled: true,
  });

const crest = (centerX: number): Part => image({ src: 'pack/matrix/crest.png', width: 120, height: 36, centerX });

export default view(
  'app/view/matrix/MatrixView',
  [
    backdrop('bg/matrix_bg.jpg', 'img_bg', { centerY: 0 }),
    group('box_platforms', { width: 560, height: 280, centerX: 0, centerY: 43 }, [
      platform(2, 280, 280, 1),
      platform(1, 38, 70, 0.625),
      platform(4, 522, 70, 0.625),
    ]),
    group('point_motes', { width: 0, height: 0, centerX: 0, centerY: 200 }),
    image({ src: 'pack/matrix/heather.png', width: 170, height: 80, left: -20, bottom: 104 }),
    image({ src: 'pack/matrix/heather.png', width: 170, height: 80, right: -30, bottom: 104 }),
    group('box_top', { left: 0, right: 0, top: 0, height: 400 }, [
      row({ x: 2, y: 92 }, [edgeButton('btn_rule', 'book', '规则'), edgeButton('btn_odds', 'wheel', '概率')]),
      // Between the two rows, notices scroll by.
      row({ x: 2, y: 270 }, [edgeButton('btn_log', 'quest', '记录')]),
      image('levelUp', { src: 'pack/matrix/luckyUp.png', centerX: 0, y: 96, visible: false }),
      row({ right: 4, y: 92 }, [
        edgeButton('btn_rank', 'cup', '厄运榜'),
        edgeButton('btn_shop', 'shop', '召唤商店', 'lbl_shop', [redDot('img_shopRed', { right: 4, top: -4 })]),
      ]),
    ]),
    group('box_draw', { left: 0, right: 0, bottom: 138, height: 160 }, [
      caption('lbl_time', { fontSize: 23, color: '#8dea64', centerX: -180, bottom: 108 }),
      image('box_firstTen', { src: 'pack/matrix/hint.png', width: 300, height: 54, centerX: 180, bottom: 98 }, [
        label({ text: 1020022, fontSize: 22, color: 'gold', centerX: 0, centerY: -6 }),
      ]),
      ...drawButtons('btn_once', 'btn_ten', { bottom: 0 }),
      group('box_crests', { left: 0, right: 0, bottom: 60, height: 36 }, [crest(-180), crest(180)]),
      redDot('img_freeRed', { centerX: -24, bottom: 60 }),
    ]),
    group('box_foot', { left: 0, right: 120, bottom: 0, height: 112 }, [
      part('app/components/base/ACheckBox', 'check_skip', { x: 30, centerY: 0 }),
      label('lbl_count', { fontSize: 22, color: 'note', centerX: 90, centerY: 0 }),
    ]),
  ],
  { zoomIn, pulse },
);

const tickets = (num: number) => ({ setItemJSON: { attr: 2, id: 11003, num } });

export const sample: Sample = {
  btn_once: { text: '召唤1次', ...tickets(1) },
  btn_ten: { text: '召唤10次', ...tickets(10) },
  lbl_time: '05:42:18 后免费',
  lbl_count: '今日已召唤120/200次',
  check_skip: { text: '跳过动画' },
};
