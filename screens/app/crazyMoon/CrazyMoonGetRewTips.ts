import { comButton, label, popup, row } from '../../kit';
import { CARNIVAL_VIEWS, rewardGrid } from '../../kit/carnival';

export default popup(`${CARNIVAL_VIEWS}CrazyMoonGetRewTips`, { title: 6206402, width: 620, height: 492 }, [
  label({ text: 6206403, centerX: 0, y: 66 }),
  rewardGrid('grid', { y: 120, height: 202 }),
  row({ centerX: 0, bottom: 50, gap: 40 }, [
    comButton('btn_cancel', { kind: 'ComBigButton', text: 6206404, state: 'blue' }),
    comButton('btn_go', { kind: 'ComBigButton', text: 6206405, state: 'yellow' }),
  ]),
]);
