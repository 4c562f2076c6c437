import { limitedGift, posterPage, posterSample, type Sample } from '../../../kit';

export default posterPage('gifts/LimitTimeGiftView3', limitedGift('chest_moon'));

export const sample: Sample = posterSample('act_bg_6003_2.jpg', '月镰守护的宝匣，只在月圆的这几夜开启。');
