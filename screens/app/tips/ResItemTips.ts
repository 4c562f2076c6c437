import { rich, type Sample, tipsCard } from '../../kit';

export default tipsCard('app/view/tips/ResItemTips', {
  body: [rich('lbl_tips', { fontSize: 23, color: '#fffdf5', width: 396 })],
});

export const sample: Sample = {
  itemIcon: { setItemJSON: { attr: 6, id: 0, num: 0 } },
  lbl_name: '金币',
  lbl_tips: '数量不足',
  m_pPathComp: { visible: true, list_path: ['点金手', '战役', '金币副本'].map(lbl_name => ({ lbl_name })) },
};
