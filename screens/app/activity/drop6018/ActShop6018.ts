import { countdown, type Sample } from '../../../kit';
import { tokenShop } from '../../../kit/activityGames';
import { sample as shop } from '../a6210/ActShop6210';

export default tokenShop('app/view/activity/drop/ActShop6018', 6018006, [countdown('lbl_time', { right: 44, y: 64 })]);

export const sample: Sample = { ...shop, lbl_time: '剩余时间：6天 05:42:18' };
