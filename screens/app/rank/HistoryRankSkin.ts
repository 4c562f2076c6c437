import { FILL, item, list, type Sample } from '../../kit';

export default item('app/view/rank/CommonHistoryRankView', { width: 630, height: 872, ground: 'paper' }, [
  list('list', {
    cell: 'app/view/rank/CommonHisRankItem',
    gapY: 8,
    emptyText: '提升等级后可以查看里程碑',
    emptyKind: 'ranks',
    ...FILL,
  }),
]);

export const sample: Sample = { list: [{ lbl_title: '通关无尽之塔第100层', lbl_name: '芝士就是力量' }] };
