import { label, list, popup, row, type Sample } from '../../../kit';
import { CROSS } from '../../../kit/crossArena';

export default popup(`${CROSS}JJCCrossGuestView`, { title: '王者竞猜', width: 690, height: 860 }, [
  row({ x: 48, y: 64 }, [label({ text: '奖池：' }), label('lbl_pool', { color: 'gold' })]),
  row({ right: 48, y: 64 }, [label({ text: '我的竞猜：' }), label('lbl_guess', { color: 'info' })]),
  list('list', { cell: `${CROSS}JJCCrossGuestListItemView`, gapY: 6, left: 30, right: 30, top: 116, bottom: 32 }),
]);

export const sample: Sample = { lbl_pool: '128000', lbl_guess: '芝士就是力量' };
