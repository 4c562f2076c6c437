import { comButton, label, popup } from '../../kit';

export default popup('app/view/tips/HeroFallBackSure', { title: '提示', height: 320 }, [
  label({ text: '回退操作不可逆，确定要进行回退吗？', centerX: 0, y: 110 }),
  comButton('btn_cancel', { text: 1010007, state: 'red_small', centerX: -120, bottom: 40 }),
  comButton('btn_sure', { text: 1010008, state: 'yellow_small', centerX: 120, bottom: 40 }),
]);
