import { group, list, popup } from '../../kit';

export default popup('app/view/equip/manager/EquipOneKeyManager', { title: '一键管理', width: 700, height: 1020 }, [
  list('list_tab', {
    cell: 'app/components/extend/TabItem1',
    direction: 'horizontal',
    rows: 1,
    selectEnable: true,
    gapX: 6,
    x: 34,
    y: 48,
    width: 400,
    height: 72,
  }),
  group('box_page', { width: 640, height: 860, centerX: 0, y: 136 }),
]);
