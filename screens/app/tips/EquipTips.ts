import type { Sample } from '../../kit';
import { gearTips } from '../../kit/gear';

export default gearTips('app/view/tips/EquipTips');

export const sample: Sample = {
  itemIcon: { setItemJSON: { attr: 3, id: 6010, num: 0 } },
  lbl_name: { text: '赤焰之刃', color: '#F43D29' },
  lbl_num: '武器',
  btn_1: { text: '出售', visible: true },
  btn_2: { text: '合成', visible: true },
};
