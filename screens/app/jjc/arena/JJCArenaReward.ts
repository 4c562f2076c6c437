import { column, label, list, note, PODIUM, podium, popup, popupTabs, row, type Sample } from '../../../kit';

export default popup('app/view/jjc/arena/JJCArenaRewardView', { title: '排名奖励', width: 690, height: 920 }, [
  popupTabs(),
  podium(126),
  list('list', {
    cell: 'app/view/jjc/arena/JJCArenaRewardListItemView',
    gapY: 6,
    left: 30,
    right: 30,
    top: 126 + PODIUM,
    bottom: 116,
  }),
  column({ centerX: 0, bottom: 34, gap: 6, align: 'center' }, [
    row('box_myRank', [label({ text: '我的排行' }), label('lbl_myRank', { fontSize: 28, color: 'info' })]),
    note('lbl_note'),
  ]),
]);

export const sample: Sample = { lbl_myRank: '128', lbl_note: '每天21:00按排名发放，通过邮件领取' };
