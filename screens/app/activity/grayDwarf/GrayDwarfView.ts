import type { Sample } from '../../../kit';
import { headerSample, tradePage } from '../../../kit/activityGames';
import { sample as recipe } from './GrayDwarfItem';

export default tradePage('app/view/activity/forge/GrayDwarfView', { cell: 'app/view/activity/forge/GrayDwarfItem' });

export const sample: Sample = {
  bgcomp: headerSample('act_bg_6202_1.jpg', '矮人工匠点燃了锻炉：交出一套装备，打造成更好的一套。'),
  list: [recipe, recipe],
};
