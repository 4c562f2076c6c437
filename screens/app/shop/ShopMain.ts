import type { SceneTimeline } from '#formats/scene';
import {
  caption,
  comButton,
  fixedPage,
  frame,
  group,
  image,
  list,
  panel,
  part,
  row,
  type Sample,
  sprite,
  view,
} from '../../kit';

const entrance: SceneTimeline = {
  length: 700,
  tracks: [
    {
      node: 'tab',
      property: 'y',
      keys: [
        [0, 150],
        [200, 150],
        [700, 0, 'back.out'],
      ],
    },
  ],
};

const curtain = (node: string, open: number, closed: number): SceneTimeline['tracks'][number] => ({
  node,
  property: 'x',
  keys: [
    [0, open],
    [300, closed, 'quad.out'],
    [1300, closed],
    [1800, open, 'quad.in'],
  ],
});

const upgradeShow: SceneTimeline = {
  length: 2000,
  tracks: [
    curtain('img_curtainLeft', -375, 0),
    curtain('img_curtainRight', 750, 375),
    {
      node: 'img_success',
      property: 'alpha',
      keys: [
        [0, 0],
        [500, 0],
        [1000, 1],
        [1500, 1],
        [2000, 0],
      ],
    },
  ],
};

const CURTAIN = { src: 'pack/shop/curtain.png', slice: '10,0,90,0', width: 375, top: 0, bottom: 0 };
/** Where the extras of a shop stand: on the counter's edge, at the right. */
const ON_COUNTER = { right: 20, y: 252, height: 60 };

const stall = group({ left: 0, right: 0, bottom: 1028, height: 306 }, [
  image('img_stall', {
    src: 'res/assets/aimages/shop/stall.jpg',
    width: 750,
    height: 660,
    anchorX: 0.5,
    centerX: 0,
    bottom: -24,
  }),
  group('box_keeper', { x: 206, y: 290 }),
  part('app/view/shop/ShopWelcome', 'img_welcome', { x: 316, y: 112 }),
  row('sp_tab', { gap: 6, right: 18, bottom: -6, height: 60, visible: false }),
  row('box_market', { ...ON_COUNTER, visible: false }, [
    frame('namePlate', { width: 220, height: 46 }, [caption('lbl_lv', { color: 'gold', centerX: 0, centerY: -2 })]),
    comButton('btn_upgrade', { text: 1040005, state: 'yellow_small', width: 140 }),
  ]),
  row(ON_COUNTER, [
    frame('namePlate', 'curLevel', { width: 130, height: 46, visible: false }, [
      image({ src: 'res/assets/icon/itemIcon/crown.png', width: 46, height: 46, x: 10, y: -4 }),
      caption('lbl_vip', { fontSize: 27, color: 'gold', x: 60, centerY: -3 }),
    ]),
    comButton('vipScore', { text: 1040019, state: 'blue_small', visible: false }),
  ]),
  part('app/view/main/VerticalCoinList', 'v_coinComp', { right: 18, y: 252, height: 52, visible: false }),
]);

const counter = panel('night', { left: 4, right: 4, bottom: 138, height: 890 }, [
  part('app/view/shop/ShopPlateItemView1', 'com_plate', { centerX: 0, y: 9, visible: false }),
  list('list_goods', {
    cell: 'app/view/shop/ShopPlateItemView',
    width: 702,
    centerX: 0,
    top: 20,
    bottom: 140,
    gapY: 11,
    headroom: 8,
    emptyText: '货架空空，改天再来吧',
  }),
  row({ gap: 30, centerX: 0, bottom: 28, height: 100 }, [
    part('app/view/shop/ShopPageCom', 'com_shopPage', { visible: false }),
    part('app/view/shop/ShopRefresh', 'com_refresh', { visible: false }),
  ]),
]);

export default view('app/view/shop/ShopMainView', [
  frame('night', { mouseEnabled: true }),
  fixedPage([stall, counter]),
  group({ left: 0, right: 0, bottom: 0, height: 150, timelines: { entrance } }, [
    image({ src: 'pack/shop/shelf.png', left: 0, right: 0, top: 0, bottom: 0 }),
    list('tab', {
      cell: 'app/view/shop/ShopTabItem',
      direction: 'horizontal',
      selectEnable: true,
      gapX: -12,
      width: 750,
      height: 150,
      y: 0,
    }),
  ]),
  image('img_signboard', {
    src: 'res/assets/aimages/shop/signboard.png',
    width: 386,
    height: 396,
    centerX: 0,
    y: -189,
  }),
  sprite('close', 'img_close', { right: 16, top: 12, pressed: true }),
  group('box_upgrade_succ', { left: 0, right: 0, top: 0, bottom: 0, visible: false, timelines: { upgradeShow } }, [
    image('img_curtainLeft', { ...CURTAIN, x: 0 }),
    image('img_curtainRight', { ...CURTAIN, x: 375 }),
    image('img_success', { src: 'pack/shop/upgraded.png', width: 480, height: 400, centerX: 0, centerY: -60 }),
  ]),
]);

export const sample: Sample = {
  box_keeper: [{ type: 'Skeleton', src: 'res/assets/a__dragonbone/ShopKeeper/ShopKeeper.sk', play: '1' }],
  // Only higher stages have room for it.
  img_signboard: { visible: false },
  box_market: { visible: true },
  lbl_lv: '集市等级：2',
  com_plate: { visible: true },
  com_refresh: { visible: true },
  tab: ['market', 'sacred', 'altar', 'guild', 'arena'].map((icon, i) => ({
    lbl_name: '超级商店',
    img_icon: { src: `pack/shop/tab_${icon}.png` },
    img_selected: { visible: i === 0 },
  })),
};
