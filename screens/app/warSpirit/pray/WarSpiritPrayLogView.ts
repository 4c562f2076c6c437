import { heading, list, type Part, panel, popup } from '../../../kit';

const log = (name: string, title: string, y: number): Part[] => [
  heading({ text: title, x: 44, y }),
  panel('night', { width: 580, height: 330, centerX: 0, y: y + 40 }, [
    list(name, {
      cell: 'app/view/warSpirit/pray/WarSpiritPrayLogItem',
      width: 540,
      height: 282,
      x: 22,
      y: 24,
      emptyText: 90911050,
    }),
  ]),
];

export default popup('app/view/warSpirit/pray/WarSpiritPrayLogView', { title: 90911039, height: 860 }, [
  ...log('list_own', '个人记录', 58),
  ...log('list_server', '全服记录', 446),
]);
