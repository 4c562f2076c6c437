import { comButton, image, label, part, popup, rich, row } from '../../kit';
import { MINE } from '../../kit/mine';

export default popup(`${MINE}MineBuyTimesView`, { title: 1150068, width: 560, height: 390 }, [
  rich({ text: 1150065, wrap: false, centerX: 0, y: 76 }),
  part('app/components/base/NumSelector', 'com_count', { centerX: 0, y: 136 }),
  row({ gap: 6, centerX: 0, y: 208 }, [
    label({ text: '花费' }),
    image('img_cost', { width: 42, height: 42 }),
    label('lbl_cost', { fontSize: 26 }),
  ]),
  row({ gap: 50, centerX: 0, bottom: 44 }, [
    comButton('btn_close', { text: 1150069, state: 'red_small', width: 190 }),
    comButton('btn_buy', { text: 1150067, state: 'yellow_small', width: 190 }),
  ]),
]);
