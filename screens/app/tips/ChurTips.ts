import { column, type Sample, tipsCard } from '../../kit';

export default tipsCard('app/view/tips/ShenqiTips', { body: [column('m_pExtraBox', { width: 396, gap: 16 })] });

export const sample: Sample = {
  itemIcon: { setItemJSON: { attr: 4, id: 3, num: 0 } },
  lbl_name: { text: '荆棘之冠', color: '#EC8811' },
  lbl_num: '神器',
};
