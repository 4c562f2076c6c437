import { comButton, list, popup, type Sample } from '../../../kit';
import { sample as suit } from './GrayDwarfSuitItem';

export default popup('app/view/activity/forge/GrayDwarfSelectSuit', { title: 6202005, width: 680, height: 790 }, [
  list('list', {
    cell: 'app/view/activity/forge/GrayDwarfSuitItem',
    gapY: 8,
    width: 610,
    centerX: 0,
    y: 60,
    height: 592,
  }),
  comButton('btn_ok', { kind: 'ComBigButton', text: '确定', state: 'yellow', centerX: 0, bottom: 36 }),
]);

export const sample: Sample = { list: Array(5).fill(suit) };
