import type { SceneTimeline } from '#formats/scene';
import { group, list } from './boxes';
import { comButton } from './components';
import { track } from './draws';
import type { Part } from './node';
import { image } from './pictures';
import { caption, rich } from './texts';
import { item } from './windows';

const MIDDLE = { centerX: 0, anchorX: 0.5, anchorY: 0.5 } as const;
/** The middle of the ribbon. */
const TITLE = 110;

/** The dark band fades in, and the ribbon unrolls. */
const opening: SceneTimeline = {
  length: 420,
  tracks: [
    {
      node: 'img_band',
      property: 'alpha',
      keys: [
        [0, 0],
        [300, 1],
      ],
    },
    {
      node: 'img_title',
      property: 'scaleX',
      keys: [
        [0, 0.3],
        [260, 1, 'back.out'],
      ],
    },
    {
      node: 'img_title',
      property: 'alpha',
      keys: [
        [0, 0],
        [140, 1],
      ],
    },
    track('img_bringer', 'scaleY', [0, 1], 240, 'back.out', 180),
  ],
};

/** Somebody jumps up behind the ribbon. */
const bringer = (news: News): Part =>
  image('img_bringer', {
    src: `res/assets/aimages/reward/${news}.png`,
    width: 250,
    height: 304,
    centerX: 0,
    anchorX: 0.5,
    anchorY: 1,
    y: TITLE + 40,
  });

/** What has come: rewards, a level, or a function. */
type News = 'gift' | 'level' | 'function';

/** A dark band below a ribbon, with light behind it, and somebody who brings the news. */
export const ribbonGround = (news: News): Part =>
  group('bgImg', { left: 0, right: 0, top: 0, bottom: 0, mouseEnabled: true, timelines: { ani1: opening } }, [
    image('img_light', {
      src: 'pack/a__shows/rays.png',
      ...MIDDLE,
      y: TITLE,
      width: 900,
      height: 900,
      tint: 0xffb84a,
      alpha: 0.4,
      blend: 'add',
      visible: false,
    }),
    image('img_band', {
      src: 'res/assets/aimages/reward/band.png',
      slice: '12,0,12,0',
      left: 0,
      right: 0,
      top: TITLE + 22,
      bottom: 110,
    }),
    bringer(news),
    image('img_title', {
      src: 'res/assets/aimages/reward/ribbon.png',
      ...MIDDLE,
      y: TITLE + 4,
      width: 710,
      height: 170,
    }),
  ]);

/** The reward window: items on a dark band below a ribbon. Code adds the animated title. */
export const rewardWindow = (type: string, cell: string): Part =>
  item(type, { width: 750, height: 702 }, [
    ribbonGround('gift'),
    group('bonePos', { x: 375, y: TITLE + 8, scaleX: 0.6, scaleY: 0.6, mouseEnabled: false }),
    caption('lbl_string', { fontSize: 34, color: 'gold', centerX: 0, y: TITLE - 18, visible: false }),
    list('list', {
      cell,
      columns: 4,
      gapX: 24,
      gapY: 12,
      y: 214,
      width: 556,
      height: 316,
      centerX: 0,
    }),
    rich('lbl_tips', { fontSize: 22, width: 560, align: 'center', centerX: 0, bottom: 126, visible: false }),
    comButton('btn_sure', {
      kind: 'ComBigButton',
      text: '确定',
      state: 'yellow',
      centerX: 0,
      bottom: 0,
      visible: false,
    }),
  ]);
