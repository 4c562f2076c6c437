import type { Sample } from '../../../kit';
import { headerSample, tradePage } from '../../../kit/activityGames';
import { sample as offer } from './ExchangeActivityItem';

export default tradePage('app/view/activity/trade/ExchangeActivityView', {
  cell: 'app/view/activity/trade/ExchangeActivityItem',
});

export const sample: Sample = {
  bgcomp: headerSample('act_bg_6010_1.jpg', '活动期间挂机会掉落花灯和月饼，集齐即可兑换好礼。'),
  list: Array(4).fill(offer),
};
