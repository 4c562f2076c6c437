import type { SceneTimeline } from '#formats/scene';
import { caption, comButton, frame, group, image, label, part, rewardRow, type Sample } from '../../kit';
import { heroChoices } from '../../kit/heroChoice';
import { altarPage, altarPanel, filter, heroList, lens } from '../../kit/heroGrowth';

const entrance: SceneTimeline = {
  length: 800,
  tracks: [
    {
      node: 'box_list',
      property: 'bottom',
      keys: [
        [0, 0],
        [300, 0],
        [800, 114, 'quad.out'],
      ],
    },
    {
      node: 'box_list',
      property: 'alpha',
      keys: [
        [0, 0],
        [300, 0],
        [800, 1],
      ],
    },
  ],
};

const shop = group('btn_shop', { width: 96, height: 100, right: 20, y: 262, mouseEnabled: true, pressed: true }, [
  image({ src: 'pack/heroGrowth/shop.png', width: 76, height: 78, centerX: 0 }),
  caption('lbl_shop', { fontSize: 20, centerX: 0, y: 70, maxWidth: 124 }),
]);

const pool = altarPanel(540, [
  label('lbl_count', { x: 30, y: 26 }),
  part('app/components/base/ACheckBox', 'check_auto', { right: 30, y: 18 }),
  heroList('app/view/hero/HeroResolveListItem', '什么都没有', { y: 68, height: 300 }),
  comButton('btn_oneKey', { text: 1010002, state: 'blue_small', width: 220, centerX: -140, y: 452 }),
  comButton('btn_resolve', { text: 1010003, state: 'yellow_small', width: 220, centerX: 140, y: 452 }),
  filter({ y: 378 }),
]);

export default altarPage('app/view/hero/HeroResolveView', 'bg_1010', [
  shop,
  group('box_effect', { x: 375, width: 1, height: 1, bottom: 930, mouseEnabled: false }),
  frame('inset', 'box_refund', { width: 460, height: 112, centerX: 0, bottom: 662 }, [
    rewardRow('rewards', { align: 'center', x: 16, y: 16, width: 350, height: 80 }),
    lens('btn_preview', { right: 18, centerY: 0 }),
  ]),
  group({ left: 0, right: 0, bottom: 0, height: 640, mouseThrough: true, timelines: { entrance } }, [pool]),
]);

export const sample: Sample = {
  lbl_shop: '祭坛商店',
  lbl_count: '已选择英雄：2/50',
  check_auto: { text: '自动分解二星及以下英雄', textColor: '#fffdf5' },
  rewards: { show: [{ attr: 2, id: 11007, num: 40_000 }] },
  list: heroChoices([1160105, 2460105, 3360105, 4560105, 5160105, 6260104, 1260104, 2560104], 2),
};
