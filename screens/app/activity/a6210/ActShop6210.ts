import type { Sample } from '../../../kit';
import { tokenShop } from '../../../kit/activityGames';
import { sample as goods } from './ActShopListItem6210';

export default tokenShop('app/view/activity/boss/ActShop6210', '兑换商店');

export const sample: Sample = { lbl_owned: '128', list: Array(6).fill(goods) };
