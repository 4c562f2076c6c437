import { heading, label, list, note, popup, rankingList, rewardRow, type Sample } from '../../kit';

export default popup('app/view/chat/quiz/AnswerResult', { title: '答题结果', width: 690, height: 980 }, [
  heading('lbl_summary', { fontSize: 28, centerX: 0, top: 62, maxWidth: 620 }),
  rewardRow('rewards', { width: 600, height: 110, centerX: 0, top: 116, align: 'center' }),
  label('lbl_noReward', { text: 1910032, color: 'note', centerX: 0, top: 156, visible: false }),
  list('list_tabs', {
    cell: 'app/view/chat/ChatFriendItem',
    direction: 'horizontal',
    x: 30,
    y: 246,
    width: 304,
    height: 65,
    gapX: 4,
  }),
  rankingList('ranking', { left: 30, right: 30, top: 320, bottom: 66, scoreTitle: '题数' }),
  note({ text: 1910028, centerX: 0, bottom: 30 }),
]);

export const sample: Sample = {
  lbl_summary: '你答对了8题，抢答成功5题',
  list_tabs: [{ lbl_text: '答对排行' }, { lbl_text: '抢答排行' }],
};
