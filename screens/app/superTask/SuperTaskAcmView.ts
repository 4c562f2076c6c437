import { list, popup, type Sample } from '../../kit';

export default popup('app/view/superTask/SuperTaskAcmView', { title: '里程碑', width: 670, height: 680 }, [
  list('list', {
    cell: 'app/view/superTask/SuperTaskAcmItem',
    emptyText: '暂时没有里程碑',
    emptyKind: 'ranks',
    width: 600,
    gapY: 12,
    centerX: 0,
    top: 72,
    bottom: 36,
  }),
]);

export const sample: Sample = {
  list: ['神圣之路', '瀚海之路', '修罗之路'].map(lbl_name => ({ lbl_name, lbl_progress: '已挑战12/15关' })),
};
