import { comButton, image, openChest, posterPage, posterSample, type Sample } from '../../../kit';

export default posterPage('claims/LoginActivityView', [
  ...openChest('chest'),
  comButton('btn_get', { text: 1803002, kind: 'ComBigButton', state: 'yellow', centerX: 0, y: 288, visible: false }),
  image('img_claimed', { src: 'pack/a__com_main/com_has_get.png', centerX: 0, y: 270, visible: false }),
]);

export const sample: Sample = posterSample('act_bg_6001_1.jpg', '每天回来看看，都能领到一份旅人补给。');
