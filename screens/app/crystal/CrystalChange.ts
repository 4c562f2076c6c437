import { comButton, note, popup, row } from '../../kit';
import { beforeAndAfter, costLines } from '../../kit/gear';

export default popup('app/view/crystal/CrystalChangeView', { title: 2021009, height: 640 }, [
  ...beforeAndAfter(56),
  costLines({ y: 408 }),
  note({ text: '关闭窗口将放弃未保留的新属性', centerX: 0, y: 472 }),
  row({ gap: 30, centerX: 0, y: 516 }, [
    comButton('btn_change', { text: 2021009, kind: 'ComBigButton', state: 'yellow' }),
    comButton('btn_save', { text: 1091010, kind: 'ComBigButton', state: 'blue' }),
  ]),
]);
