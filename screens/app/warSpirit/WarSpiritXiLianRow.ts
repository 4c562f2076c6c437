import { caption, item, label, part, type Sample } from '../../kit';

export default item('app/view/warSpirit/WarSpiritXiLianRow', { width: 230, height: 64, ground: 'paper' }, [
  label('lbl_name', { left: 4, maxWidth: 136 }),
  label('lbl_value', { color: 'good', right: 4 }),
  part('app/components/base/Progress', 'bar', { y: 36, width: 230 }),
  caption('lbl_max', { text: 'Max', fontSize: 20, centerX: 0, y: 35, visible: false }),
]);

export const sample: Sample = { lbl_name: '暴击伤害', lbl_value: '3.25%' };
