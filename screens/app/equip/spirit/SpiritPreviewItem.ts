import { frame, heading, item, label } from '../../../kit';
import { skillIcon } from '../../../kit/gear';

export default item('app/view/equip/spirit/SpiritPreviewItem', { width: 576, height: 154, ground: 'night' }, [
  frame('rowNight'),
  skillIcon('skill', { x: 20, centerY: 0 }),
  heading('lbl_title', { color: 'gold', fontSize: 24, x: 128, y: 14 }),
  label('lbl_desc', { fontSize: 21, wrap: true, leading: 4, width: 430, x: 128, y: 48 }),
]);
