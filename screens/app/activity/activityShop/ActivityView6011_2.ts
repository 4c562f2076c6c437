import type { Sample } from '../../../kit';
import { headerSample, tradePage } from '../../../kit/activityGames';
import { sample as goods } from './ActivityListItem6011_2';

export default tradePage('app/view/activity/trade/ActivityView6011_2', {
  cell: 'app/view/activity/trade/ActivityListItem6011_2',
});

export const sample: Sample = {
  bgcomp: headerSample('act_bg_6011_2.jpg', '神秘商人带来了压箱底的珍品，只停留七天。'),
  list: Array(4).fill(goods),
};
