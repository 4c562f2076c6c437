import { label, tipsCard } from '../../kit';

export default tipsCard('app/view/tips/CrystalTips', {
  body: [label('lbl_attrs', { fontSize: 25, color: '#5dd035', leading: 7 })],
});
