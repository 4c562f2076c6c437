import { item, label, part, type Sample } from '../kit';

export default item('app/components/extend/ListItemIcon', { width: 121, height: 140 }, [
  part('app/components/extend/ItemIcon', 'm_pItemIcon'),
  label('lbl_name', { fontSize: 18, centerX: 0, bottom: 0, maxWidth: 121 }),
]);

export const sample: Sample = { m_pItemIcon: { setItemJSON: { attr: 2, id: 11003, num: 10 } }, lbl_name: '高级召唤券' };
