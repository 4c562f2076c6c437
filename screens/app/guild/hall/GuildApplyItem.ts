import { comButton, guildRow, heading, label, note, playerHead, row, SAMPLE_MEMBER, type Sample } from '../../../kit';

export default guildRow('hall/GuildApplyItem', 630, 120, [
  playerHead(96, { x: 14, centerY: 0 }),
  heading('lbl_name', { x: 124, y: 22 }),
  row({ x: 124, y: 68, gap: 0 }, [
    note({ text: '战力：', fontSize: 22 }),
    label('lbl_power', { fontSize: 22, color: 'orange' }),
  ]),
  comButton('btn_refuse', { text: '拒绝', state: 'red_small', width: 124, right: 152, centerY: 0 }),
  comButton('btn_accept', { text: '同意', state: 'yellow_small', width: 124, right: 18, centerY: 0 }),
]);

export const sample: Sample = { com_head: SAMPLE_MEMBER.com_head, lbl_name: '芝士就是力量', lbl_power: '32.86万' };
