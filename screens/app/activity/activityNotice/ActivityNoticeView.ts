import { frame, label, list, popup, type Sample } from '../../../kit';
import { sample as entry } from './ActivityNoticeItem';

const head = (text: string, centerX: number) => label({ text, fontSize: 22, centerX, centerY: 0 });

export default popup('app/view/activity/notice/ActivityNoticeView', { title: '活动预告', width: 720, height: 570 }, [
  frame('insetPaper', { left: 25, right: 25, top: 56, height: 44 }, [
    head('活动名称', -222),
    head('活动时间', -56),
    head('奖励', 102),
    head('状态', 264),
  ]),
  list('activityList', {
    cell: 'app/view/activity/notice/ActivityNoticeItem',
    gapY: 8,
    left: 25,
    right: 25,
    top: 108,
    bottom: 36,
    emptyText: '今天没有限时活动',
    emptyKind: 'tasks',
  }),
]);

export const sample: Sample = { activityList: [entry, entry, entry] };
