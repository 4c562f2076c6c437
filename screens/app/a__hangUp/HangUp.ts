import { CHAPTER } from '#formats/chapter';
import type { SceneTimeline } from '#formats/scene';
import {
  caption,
  FILL,
  frame,
  group,
  image,
  label,
  list,
  type Part,
  type Place,
  part,
  redPoint,
  row,
  type Sample,
  scroll,
  view,
} from '../../kit';

const packed = (name: string): string => `pack/a__hangUp/${name}.png`;
const LAND = { width: CHAPTER.width, height: CHAPTER.height + CHAPTER.foot, bottom: 0 };
/** Where the climb ends and the meadow begins, above the lower edge of the stage. */
const SEAM = 574;

const stages = Array.from({ length: 10 }, (_, i) => part('app/view/hangUp/HangUpItem', `item${i}`));

/** The chapter lies at the lower end of what scrolls; tall phones see more sky above it. */
const climb = scroll('panMap', { left: 0, right: 0, top: 0, bottom: SEAM }, [
  group('mapBox', { width: CHAPTER.width, height: LAND.height }, [
    image('topBg', LAND),
    group('steps', LAND),
    group('stageBox', LAND, stages.reverse()),
  ]),
]);

/** While an exploration is free. */
const wiggle: SceneTimeline = {
  length: 2000,
  tracks: [
    {
      node: 'img_fast',
      property: 'rotation',
      keys: [
        [0, 0],
        [100, -12],
        [300, 12],
        [500, -8],
        [600, 0],
      ],
    },
  ],
};

const roundButton = (name: string, picture: string, words: string, place: Place, more: Part[] = []): Part =>
  group(name, { width: 110, height: 100, bottom: 108, pressed: true, ...place }, [
    image(`img_${picture}`, { src: packed(picture), width: 84, height: 86, anchorX: 0.5, anchorY: 0.5, x: 55, y: 43 }),
    caption({ text: words, fontSize: 21, centerX: 0, y: 72 }),
    ...more,
  ]);

/** A round view of the chapter, with its name. */
const mapButton = group('btn_map', { width: 168, height: 122, x: 0, y: 664, pressed: true }, [
  image('mapIcon', { width: 78, height: 78, centerX: 0, y: 8 }),
  image({ src: packed('view'), centerX: 0, y: 0 }),
  frame('namePlate', { width: 164, height: 42, centerX: 0, y: 76 }, [
    caption('lblName', { fontSize: 23, color: '#fff3cf', stroke: 2, centerX: 0, centerY: -3, maxWidth: 140 }),
  ]),
]);

const activities = [
  list('list_top', {
    cell: 'app/view/main/MainActItem',
    direction: 'horizontal',
    mouseThrough: true,
    right: 115,
    top: 128,
    width: 100,
    height: 110,
  }),
  group('boxRight', { width: 110, height: 340, right: 0, y: 128 }, [
    image('rightBg', { src: packed('column'), slice: '18,4,18,18', ...FILL }),
    list('list_right', {
      cell: 'app/view/main/MainRightItem',
      mouseThrough: true,
      gapY: 30,
      headroom: 8,
      left: 0,
      top: 65,
      width: 110,
      height: 240,
    }),
  ]),
];

export default view('app/view/hangUp/HangUpView', [
  image('img_bg', { centerX: 0, bottom: 45 }),
  climb,
  image('brink', { centerX: 0, bottom: SEAM - 60 }),
  group('rewardBox', { width: 180, height: 140, centerX: 0, bottom: 516, mouseEnabled: true }),
  // On the chest's foot. Fighters pass in front of it.
  frame('inset', { width: 150, height: 38, centerX: 0, bottom: 508, alpha: 0.94 }, [
    label('lbl_time', { text: '00:00:00', fontSize: 24, color: '#8dea64', centerX: 0, centerY: 0 }),
  ]),
  group('box_scene', { ...FILL, mouseEnabled: false }),
  group('topBox', FILL, [
    part('app/view/hangUp/TaskRoad', 'advBtn', { x: 12, y: 128 }),
    part('app/view/hangUp/PassBanner', 'HUReward', { x: 0, y: 228 }),
    ...activities,
  ]),
  mapButton,
  group('box_speak', { ...FILL, mouseEnabled: false }),
  group('mainBox', { left: 0, right: 0, bottom: 45, height: 660 }, [
    image({ src: packed('shade'), left: 0, right: 0, bottom: 0, height: 264 }),
    image('hangUpOk', { src: packed('call'), centerX: 0, bottom: 612, visible: false }, [
      label({ text: '领取挂机奖励', fontSize: 23, color: '#6c3a2a', centerX: 0, y: 9 }),
    ]),
    row(
      'moneyBox',
      { gap: 8, centerX: 0, bottom: 233 },
      [1, 2, 3].map(i => part('app/view/main/MainItem', `money${i}`)),
    ),
    roundButton('btn_group', 'guide', '超级攻略', { left: 37 }),
    part('app/view/hangUp/FightButton', 'fightButton', { centerX: 0, bottom: 109 }),
    roundButton('btn_fast', 'fast', '快速探索', { right: 37, timelines: { ani4: wiggle } }, [
      redPoint('expRedPoint', { right: 8, top: -2 }),
    ]),
    part('app/view/hangUp/HangUpPassTips', 'hangUpPass', { centerX: 0, bottom: 560, visible: false }),
  ]),
]);

const money = (icon: string, lbl: string) => ({ icon: { src: `res/assets/icon/itemIcon/${icon}.png` }, lbl });
const halts = Array.from({ length: 10 }, (_, i) => [`item${i}`, { x: 342 - i * 20, y: 815 - i * 62 }]);

export const sample: Sample = {
  topBg: { src: 'res/assets/hangUp/hangMap/climb_1.jpg' },
  img_bg: { src: 'res/assets/hangUp/hangMap/field_1.jpg' },
  mapIcon: { src: 'res/assets/hangUp/map/chapter_1.png' },
  brink: { src: 'res/assets/hangUp/brink/chapter_1.png' },
  ...Object.fromEntries(halts),
  lblName: '沉钟高地',
  advBtn: { visible: true },
  money1: money('coin', '1284'),
  money2: money('spirit_flame', '860'),
  money3: money('potion', '42'),
  hangUpOk: { visible: true },
};
