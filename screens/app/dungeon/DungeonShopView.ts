import { backdrop, countdown, group, list, note, panel, part, row, type Sample, view } from '../../kit';

/** Code sets the height of the goods, on which the stall stands. */
const stall = group('box_stall', { left: 0, right: 0, bottom: 990, height: 344 }, [
  group('box_keeper', { x: 150, y: 366 }),
  part('app/view/shop/ShopWelcome', 'com_welcome', { x: 260, y: 130 }),
  row(
    { gap: 4, right: 22, y: 288 },
    [1, 2, 3].map(n => part('app/view/dungeon/DungeonShopTab', `tab${n}`)),
  ),
]);

export default view('app/view/dungeon/DungeonShopView', [
  backdrop('shop/shop_4.jpg'),
  stall,
  panel('night', 'box_goods', { left: 4, right: 4, bottom: 112, height: 880 }, [
    list('list', {
      cell: 'app/view/dungeon/DungeonShopPlateItem',
      width: 702,
      centerX: 0,
      top: 26,
      bottom: 122,
      gapY: 11,
      headroom: 8,
      emptyText: 1170034,
    }),
    part('app/view/shop/ShopPageCom', 'com_page', { centerX: 0, bottom: 62, visible: false }),
    countdown('lbl_time', { x: 36, bottom: 28 }),
    note({ text: 1170040, right: 36, bottom: 29 }),
  ]),
]);

export const sample: Sample = {
  box_keeper: [{ type: 'Skeleton', src: 'res/assets/a__dragonbone/TempleKeeper/TempleKeeper.sk', play: '1' }],
  lbl_time: '距神殿关闭：08:12:45',
};
