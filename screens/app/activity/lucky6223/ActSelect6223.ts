import { comButton, frame, list, popup, type Sample } from '../../../kit';
import { sample as prize } from './ActSelectListItem6223';

export default popup('app/view/activity/cards/ActSelect6223', { title: '选择大奖', width: 680, height: 570 }, [
  frame('insetPaper', { left: 30, right: 30, y: 60, height: 372 }),
  list('list', {
    cell: 'app/view/activity/cards/ActSelectListItem6223',
    selectEnable: true,
    columns: 4,
    gapX: 4,
    gapY: 10,
    width: 604,
    height: 344,
    centerX: 0,
    y: 76,
  }),
  comButton('btn_ok', { kind: 'ComBigButton', text: '确定', state: 'yellow', centerX: 0, bottom: 36 }),
]);

export const sample: Sample = { list: Array(7).fill(prize) };
