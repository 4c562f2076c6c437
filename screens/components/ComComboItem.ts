import { item, label, type Sample } from '../kit';

export default item('app/components/extend/ComComboItem', { width: 170, height: 60 }, [
  label('lbl_text', { fontSize: 26, color: '#c9bd97', centerX: 0, centerY: 0 }),
]);

export const sample: Sample = { lbl_text: '最高战力' };
