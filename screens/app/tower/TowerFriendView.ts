import { list, popup, type Sample } from '../../kit';

export default popup('app/view/tower/TowerFriendView', { title: '本层的伙伴', width: 640, height: 430 }, [
  list('m_list', {
    cell: 'app/view/tower/TowerFriendItem',
    columns: 4,
    gapX: 8,
    gapY: 8,
    emptyText: '没有伙伴停在这一层',
    emptyKind: 'people',
    width: 568,
    height: 320,
    centerX: 0,
    y: 70,
  }),
]);

export const sample: Sample = { m_list: [{ lbl_name: '芝士就是力量' }] };
