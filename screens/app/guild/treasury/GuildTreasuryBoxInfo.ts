import { heading, list, note, playerHead, popup, SAMPLE_MEMBER, type Sample } from '../../../kit';

export default popup('app/view/guild/treasury/GuildTreasuryBoxInfo', { width: 600, height: 820 }, [
  playerHead(112, { centerX: 0, y: 44 }),
  heading('lbl_title', { centerX: 0, y: 168 }),
  note('lbl_count', { fontSize: 22, centerX: 0, y: 210 }),
  list('list', {
    cell: 'app/view/guild/treasury/GuildTreasuryBoxItem',
    centerX: 0,
    top: 254,
    bottom: 36,
    width: 500,
    gapY: 6,
    emptyText: '还没有人领取',
    emptyKind: 'records',
  }),
]);

export const sample: Sample = {
  com_head: SAMPLE_MEMBER.com_head,
  lbl_title: '芝士就是力量留下的公会宝箱',
  lbl_count: '已领取：6/30',
};
