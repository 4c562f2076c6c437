import { comButton, label, popup, rewardRow, type Sample } from '../../kit';

const BUTTON = { width: 200, height: 66, bottom: 44 };

export default popup('app/view/shengWu/ShengWuReset', { title: 2200010, width: 600, height: 420 }, [
  label({ text: 2200011, centerX: 0, y: 80 }),
  rewardRow('rewards', { width: 500, height: 116, align: 'center', centerX: 0, y: 146 }),
  comButton('btn_cancel', { text: '取消', state: 'red', centerX: -120, ...BUTTON }),
  comButton('btn_reset', { text: 2200010, state: 'yellow', centerX: 120, ...BUTTON }),
]);

export const sample: Sample = { rewards: { show: [{ attr: 2, id: 11017, num: 90 }] } };
