import { item, label, type Sample } from '../../../kit';

export default item('app/view/guild/skill/GuildSkillAttr2', { width: 240, height: 40, ground: 'paper' }, [
  label('lbl_text', { fontSize: 25, centerY: 0 }),
]);

export const sample: Sample = { lbl_text: '对战士增伤 +10.00%' };
