import { comButton, frame, image, item, label, note, row, type Sample } from '../../kit';
import { headOf } from '../../kit/teamCopy';

export default item('app/view/teamCopy/TeamItemView', { width: 186, height: 277, ground: 'paper' }, [
  frame('row'),
  headOf('com_head', 100, { x: 43, y: 18 }),
  label('lbl_name', { fontSize: 22, centerX: 0, y: 122 }),
  row({ gap: 6, centerX: 0, y: 150, height: 30 }, [
    image({ src: 'pack/teamCopy/members.png' }),
    label('lbl_count', { fontSize: 22, color: 'good' }),
  ]),
  note('lbl_time', { fontSize: 18, centerX: 0, y: 182 }),
  comButton('btn_apply', { text: '申请入队', state: 'yellow_small', centerX: 0, bottom: 12 }),
]);

export const sample: Sample = { com_head: { setHead: 10005 }, lbl_name: '芝士就是力量', lbl_count: '2/3' };
