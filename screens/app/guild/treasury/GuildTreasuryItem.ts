import { frame, guildRow, image, itemRed, label, note, type Sample } from '../../../kit';

export default guildRow('treasury/GuildTreasuryItem', 210, 240, [
  frame('rowDone', 'img_spent', { visible: false }),
  image('img_box', { centerX: 0, y: 8 }),
  image('img_stamp', { centerX: 0, y: 70 }),
  label('lbl_name', { centerX: 0, y: 164 }),
  note('lbl_state', { fontSize: 22, centerX: 0, y: 198 }),
  itemRed({ right: 4, top: 4 }),
]);

export const sample: Sample = {
  img_box: { src: 'pack/guild/treasury/guild_treasuryBox1.png' },
  lbl_name: '芝士就是力量',
  lbl_state: '可领取',
};
