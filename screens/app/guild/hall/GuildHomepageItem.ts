import { guildRow, heading, label, note, playerHead, SAMPLE_MEMBER, type Sample } from '../../../kit';

export default guildRow('hall/GuildHomepageItem', 626, 130, [
  playerHead(100, { x: 16, centerY: 0 }),
  heading('lbl_name', { x: 130, y: 28 }),
  note('lbl_post', { fontSize: 22, x: 130, y: 72 }),
  label('lbl_donated', { width: 140, align: 'center', x: 333, centerY: 0 }),
  label('lbl_state', { fontSize: 22, width: 140, align: 'center', x: 473, centerY: 0 }),
]);

export const sample: Sample = { ...SAMPLE_MEMBER, lbl_donated: '12.86万' };
