import { column, comButton, label, levelCell, note, type Sample } from '../../kit';

export default levelCell('app/view/superTask/SuperTeamSelectItem', 230, [
  column({ x: 114, centerY: -2, gap: 4 }, [note({ text: '战力' }), label('lbl_power')]),
  comButton('btn_action', { kind: 'IconButton', text: '挑战', state: 'yellow', width: 180, right: 16, centerY: -2 }),
]);

export const sample: Sample = { lbl_number: '15', lbl_power: '12.48万', img_lock: { visible: false } };
