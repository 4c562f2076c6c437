import { item, list, paperFilter, part } from '../../kit';
import { STRONGER_PAGE } from '../../kit/stronger';

export default item('app/view/stronger/StrongerFormView', { ...STRONGER_PAGE, ground: 'paper' }, [
  list('list_form', { cell: 'app/view/stronger/StrongerFormItem', gapY: 10, width: 640, height: 430 }),
  part('app/components/pop/TitleSplit', 'title', { centerX: 0, y: 436 }),
  list('list_rank', {
    cell: 'app/view/stronger/StrongerRankItem',
    gapY: 6,
    width: 640,
    height: 346,
    y: 482,
    emptyText: 1870901,
    emptyKind: 'heroes',
  }),
  paperFilter('TypeSelectList', 'filter', { centerX: 0, y: 834 }),
]);
