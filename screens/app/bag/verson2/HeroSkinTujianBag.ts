import { list, paperFilter, popup } from '../../../kit';

export default popup('app/view/bag/verson2/HeroSkinTujianBag2', { title: '皮肤图鉴', width: 690, height: 760 }, [
  paperFilter('TypeSelectList2', 'sortType', { centerX: 0, y: 56 }),
  list('list', {
    cell: 'app/view/bag/verson2/HeroSkinTujianItem',
    columns: 4,
    gapX: 22,
    gapY: 18,
    centerX: 0,
    y: 156,
    width: 598,
    height: 560,
    emptyText: '这个阵营还没有皮肤',
    emptyKind: 'heroes',
  }),
]);
