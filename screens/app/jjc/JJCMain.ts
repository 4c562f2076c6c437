import type { SceneTimeline } from '#formats/scene';
import {
  backdrop,
  caption,
  fixedPage,
  frame,
  group,
  image,
  itemRed,
  type Part,
  type Place,
  redDot,
  type Sample,
  titlePlate,
  view,
} from '../../kit';

type Track = SceneTimeline['tracks'][number];

const track = (node: string, property: string, from: number, to: number, delay: number): Track => ({
  node,
  property,
  keys: [[0, from], ...(delay ? [[delay, from] as [number, number]] : []), [delay + 500, to, 'quad.out']],
});

const LEFT_X = 20;
const RIGHT_X = 90;
/** Beyond the edge also on a low stage, where the page is narrower. */
const BEYOND = 950;

const entrance: SceneTimeline = {
  length: 1100,
  tracks: [
    track('img_bg', 'scaleX', 1.2, 1, 0),
    track('img_bg', 'scaleY', 1.2, 1, 0),
    track('arenaNode', 'x', -BEYOND, LEFT_X, 300),
    track('box_cross', 'x', BEYOND, LEFT_X, 300),
    track('box_time', 'x', BEYOND, LEFT_X, 300),
    track('box_des', 'alpha', 0, 1, 600),
    track('btn_shop', 'alpha', 0, 1, 600),
  ],
};
const teamEntrance: SceneTimeline = { length: 800, tracks: [track('box_team', 'x', -BEYOND, RIGHT_X, 300)] };

const TITLE = { color: '#ffe08a', strokeColor: '#2a1230', stroke: 4, x: 36 } as const;

const banner = (name: string, picture: number, place: Place, children: Part[]): Part =>
  group(name, { width: 640, height: 170, mouseEnabled: true, ...place }, [
    image({ src: `res/assets/aimages/jjc/jjc_ad_${picture}.png` }),
    ...children,
  ]);

/** The line ends before the picture's heroes. */
const words = (title: number, line: number, y = 38): Part[] => [
  caption({ text: title, fontSize: 40, ...TITLE, y }),
  caption({ text: line, fontSize: 22, width: 250, x: 38, y: y + 56 }),
];

export default view(
  'app/view/jjc/JJCMainView',
  [
    backdrop('bg/jjc_bg_3.jpg', 'img_bg'),
    fixedPage([
      group({ left: 0, right: 0, y: 80, height: 34 }, [titlePlate(undefined, '竞技场')]),
      banner('arenaNode', 1, { x: LEFT_X, y: 200, width: 710, height: 300 }, [
        caption({ text: 1091001, fontSize: 64, ...TITLE, y: 80 }),
        caption({ text: 1091099, fontSize: 26, x: 40, y: 170 }),
        itemRed({ right: 0, top: -2 }),
      ]),
      banner('box_cross', 2, { x: LEFT_X, y: 514 }, [
        ...words(1092001, 1091100, 22),
        caption({ text: 1091102, fontSize: 20, color: '#bfe3ff', x: 38, y: 114 }),
        redDot('img_crossRed', { right: 0, top: -2 }),
      ]),
      banner('box_team', 3, { x: RIGHT_X, y: 696 }, [
        ...words(1093001, 1093002),
        redDot('img_teamRed', { right: 0, top: -2 }),
      ]),
      banner('box_time', 4, { x: LEFT_X, y: 878 }, [
        ...words(1095001, 1095002),
        redDot('img_timeRed', { right: 0, top: -2 }),
      ]),
      frame('inset', 'box_des', { width: 480, height: 64, x: 190, y: 1104 }, [
        caption({ text: 1091101, color: '#fff3cf', centerX: 0, centerY: 0 }),
      ]),
      group('btn_shop', { x: 6, y: 1068, width: 180, height: 130, mouseEnabled: true, pressed: true }, [
        image({ src: 'pack/shop/icon_shop_4.png', centerX: 0 }),
        caption('lbl_shop', { centerX: 0, y: 96, maxWidth: 160 }),
      ]),
    ]),
  ],
  { entrance, teamEntrance },
);

export const sample: Sample = { lbl_shop: '巅峰竞技荣誉商店', img_red: { visible: true } };
