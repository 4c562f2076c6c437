import { caption, frame, limitedGift, posterPage, posterSample, rich, type Sample } from '../../../kit';

export default posterPage('gifts/LimitTimeGiftView', [
  ...limitedGift('chest_sea'),
  caption({ text: 6003000, fontSize: 30, color: '#fbeb9f', centerX: 0, y: 14 }),
  frame('row', { width: 140, height: 48, right: 50, y: 304 }),
  rich('lbl_limit', { color: '#6c3a2a', align: 'center', width: 140, right: 50, y: 311 }),
]);

export const sample: Sample = {
  ...posterSample('act_bg_6003_1.jpg', '潮音带着整船的补给靠岸了。'),
  lbl_limit: '限购：1',
};
