import { frame, item, label, note, playerHead, rewardRow, SAMPLE_MEMBER, type Sample } from '../../../kit';

export default item('app/view/guild/treasury/GuildTreasuryBoxItem', { width: 500, height: 80, ground: 'night' }, [
  frame('rowNight'),
  playerHead(64, { x: 10, centerY: 0 }),
  label('lbl_name', { x: 88, y: 10 }),
  note('lbl_time', { fontSize: 18, x: 88, y: 46 }),
  rewardRow('rewards', { width: 150, height: 68, right: 10, centerY: 0, align: 'right' }),
]);

export const sample: Sample = {
  com_head: SAMPLE_MEMBER.com_head,
  lbl_name: '芝士就是力量',
  lbl_time: '2030-12-26 20:00:00',
};
