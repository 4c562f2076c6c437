import { comButton, guildFlagIcon, guildRow, heading, image, label, rich, type Sample } from '../../kit';

export default guildRow('GuildListItem', 620, 125, [
  label('lbl_rank', { fontSize: 30, color: 'note', width: 50, maxWidth: 50, align: 'center', x: 8, centerY: 0 }),
  guildFlagIcon('flag', { x: 60, centerY: 0 }),
  heading('lbl_name', { fontSize: 28, x: 148, y: 14 }),
  rich('lbl_members', { fontSize: 21, width: 260, x: 148, y: 54 }),
  rich('lbl_limit', { fontSize: 21, width: 260, x: 148, y: 83 }),
  comButton('btn_apply', { text: 5000043, state: 'yellow_small', width: 150, right: 20, centerY: 0 }),
  image('img_applied', { src: 'pack/guild/applied.png', right: 20, centerY: 0, visible: false }),
]);

export const sample: Sample = {
  lbl_rank: '12',
  lbl_name: '八个字的公会名字',
  lbl_members: '成员：7 / 27',
  lbl_limit: '加入等级：22',
};
