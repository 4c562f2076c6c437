import { comButton, label, part, popup, type Sample } from '../../kit';

export default popup('app/view/vip/VipExchange', { title: 'VIP经验兑换', width: 560, height: 380 }, [
  label('lbl_rate', { centerX: 0, top: 84 }),
  part('app/components/base/NumSelector', 'com_count', { centerX: 0, top: 150 }),
  comButton('btn_exchange', { text: '兑换', kind: 'ComBigButton', state: 'yellow', centerX: 0, bottom: 40 }),
]);

export const sample: Sample = { lbl_rate: '10点VIP经验可兑换1钻石' };
