import { comButton, levelCell, type Sample } from '../../kit';

export default levelCell('app/view/shengqiTask/ShengqiTaskSelectItem', 126, [
  comButton('btn_action', { text: '挑战', state: 'yellow', right: 24, centerY: -2 }),
]);

export const sample: Sample = { lbl_number: '20', img_lock: { visible: false } };
