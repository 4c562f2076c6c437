import { caption, type Sample } from '../../kit';
import { countChooser, gearTips } from '../../kit/gear';

export default gearTips(
  'app/view/tips/ShenqiTips',
  [caption('lbl_full', { color: 'bad', centerX: 0, visible: false }), countChooser({ centerX: 0, visible: false })],
  'btn_upgrade',
);

export const sample: Sample = {
  itemIcon: { setItemJSON: { attr: 4, id: 11, num: 0 } },
  lbl_name: { text: '荆棘之冠', color: '#EC8811' },
  lbl_num: '神器',
};
