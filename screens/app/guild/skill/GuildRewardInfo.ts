import { image, item, label, note, type Sample } from '../../../kit';

export default item('app/view/guild/skill/GuildRewardInfo', { width: 220, height: 46, ground: 'paper' }, [
  image('img_icon', { width: 44, height: 44, centerY: 0 }),
  label('lbl_needed', { fontSize: 22, x: 50, centerY: 0 }),
  note('lbl_owned', { fontSize: 22, x: 120, centerY: 0 }),
]);

export const sample: Sample = { lbl_needed: '2000', lbl_owned: '/86.2万' };
