import type { Sample } from '../../../kit';
import { headerSample, tradePage } from '../../../kit/activityGames';
import { sample as goods } from './ActivityShopItem';

export default tradePage('app/view/activity/trade/ActivityShopView', {
  cell: 'app/view/activity/trade/ActivityShopItem',
  columns: 3,
  gapX: 11,
});

export const sample: Sample = {
  bgcomp: headerSample('act_bg_6011_1.jpg', '商队只停留七天，货物一律特价，售完即止。'),
  list: Array(7).fill(goods),
};
