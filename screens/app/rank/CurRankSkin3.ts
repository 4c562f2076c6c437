import { item, list, type Sample } from '../../kit';
import { sample as player } from './CurRankItem3';

export default item('app/view/rank/JJCRankView', { width: 630, height: 872, ground: 'paper' }, [
  list('list', {
    cell: 'app/view/rank/JJCRankItem',
    gapY: 6,
    emptyText: '还没有人上榜',
    emptyKind: 'ranks',
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
  }),
]);

export const sample: Sample = { list: [player] };
