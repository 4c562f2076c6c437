import { caption, frame, funcTabs, image, list, popup, type Sample } from '../../kit';
import { spiritPicture } from '../../kit/warSpirits';

export default popup('app/view/warSpirit/WarSpiritShop', { title: '战灵商城', width: 690, height: 1010 }, [
  spiritPicture('stall.png', { width: 630, height: 170, centerX: 0, y: 54 }),
  frame('counter', { width: 170, height: 40, x: 56, y: 164 }, [
    image('img_money', { width: 52, height: 52, x: -10, centerY: 0 }),
    caption('lbl_money', { centerX: 14, centerY: 0 }),
  ]),
  funcTabs(234, 4),
  list('list', {
    cell: 'app/view/warSpirit/WarSpiritShopListItem',
    columns: 2,
    gapX: 10,
    gapY: 8,
    width: 630,
    height: 656,
    centerX: 0,
    y: 318,
  }),
]);

export const sample: Sample = { lbl_money: '128000' };
