import { comButton, frame, heading, item, note, row, type Sample } from '../../../kit';
import { CROSS } from '../../../kit/crossArena';

export default item(`${CROSS}JJCCrossGuestListItemView`, { width: 630, height: 100, ground: 'paper' }, [
  frame('row'),
  row({ x: 24, y: 14 }, [heading('lbl_name'), note('lbl_server')]),
  row({ x: 24, y: 56 }, [note({ text: '竞猜人数' }), note('lbl_count'), note({ text: '金额' }), note('lbl_amount')]),
  comButton('btn_guess', { text: '竞猜', right: 20, centerY: 0 }),
]);

export const sample: Sample = { lbl_name: '芝士就是力量', lbl_server: 'S.12', lbl_count: '36', lbl_amount: '7200' };
