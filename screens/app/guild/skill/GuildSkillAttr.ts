import { image, item, label, type Sample } from '../../../kit';

export default item('app/view/guild/skill/GuildSkillAttr', { width: 505, height: 45, ground: 'paper' }, [
  label('lbl_name', { x: 0, centerY: 0 }),
  label('lbl_now', { width: 120, align: 'right', x: 170, centerY: 0 }),
  image({ src: 'pack/guild/skill/guildSkill_arrow1.png', width: 36, height: 30, x: 320, centerY: 0 }),
  label('lbl_next', { color: 'good', x: 386, centerY: 0 }),
]);

export const sample: Sample = { lbl_name: '对战士增伤', lbl_now: '9.00%', lbl_next: '10.00%' };
