import { list, popup } from '../../kit';

export default popup('app/view/equip/compose/EquipComposeRecord', { title: '合成记录', height: 820 }, [
  list('list', {
    cell: 'app/view/equip/compose/EquipComposeRecordListItem',
    gapY: 8,
    width: 576,
    centerX: 0,
    top: 62,
    bottom: 36,
    emptyText: '还没有合成过装备',
    emptyKind: 'records',
  }),
]);
