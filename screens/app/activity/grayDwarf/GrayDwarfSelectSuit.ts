import { comButton, list, part, popup, type Sample } from '../../../kit';
import { sample as suit } from './GrayDwarfSuitItem';

export default popup('app/view/activity/forge/GrayDwarfSelectSuit', { width: 680, height: 820 }, [
  part('app/components/pop/TitleSplit', 'com_title', { centerX: 0, y: 36 }),
  list('list', {
    cell: 'app/view/activity/forge/GrayDwarfSuitItem',
    gapY: 8,
    width: 610,
    centerX: 0,
    y: 90,
    height: 592,
  }),
  comButton('btn_ok', { kind: 'ComBigButton', text: '确定', state: 'yellow', centerX: 0, bottom: 36 }),
]);

export const sample: Sample = { com_title: { setTextCon: '选择套装' }, list: Array(5).fill(suit) };
