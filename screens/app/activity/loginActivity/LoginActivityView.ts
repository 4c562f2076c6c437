import { caption, comButton, image, posterPage, posterSample, rewardRow, type Sample } from '../../../kit';

export default posterPage('claims/LoginActivityView', [
  caption({ text: '今日补给', fontSize: 30, color: '#fbeb9f', centerX: 0, y: 30 }),
  rewardRow('m_ListReward', { width: 400, centerX: 0, y: 90, height: 121, align: 'center' }),
  comButton('btn_get', { text: 1803002, kind: 'ComBigButton', state: 'yellow', centerX: 0, y: 244, visible: false }),
  image('img_claimed', { src: 'pack/a__com_main/com_has_get.png', centerX: 0, y: 240, visible: false }),
]);

export const sample: Sample = posterSample('act_bg_6001_1.jpg', '每天回来看看，都能领到一份旅人补给。');
