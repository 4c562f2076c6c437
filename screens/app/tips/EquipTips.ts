import { column, type Sample, tipsCard } from '../../kit';

export default tipsCard('app/view/tips/EquipTips', { body: [column('m_pExtraBox', { width: 396, gap: 16 })] });

export const sample: Sample = {
  itemIcon: { setItemJSON: { attr: 3, id: 1060, num: 0 } },
  lbl_name: { text: '赤焰之刃', color: '#F43D29' },
  lbl_num: '武器',
  btn_1: { text: '出售', visible: true },
  btn_2: { text: '合成', visible: true },
};
