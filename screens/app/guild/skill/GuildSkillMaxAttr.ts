import { item, label, type Sample } from '../../../kit';

export default item('app/view/guild/skill/GuildSkillMaxAttrItem', { width: 505, height: 45, ground: 'paper' }, [
  label('lbl_name', { x: 80, centerY: 0 }),
  label('lbl_value', { color: 'good', right: 80, centerY: 0 }),
]);

export const sample: Sample = { lbl_name: '对战士增伤', lbl_value: '+10.00%' };
