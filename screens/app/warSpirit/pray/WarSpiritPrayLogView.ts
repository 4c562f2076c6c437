import { frame, heading, list, type Part, popup } from '../../../kit';

const log = (name: string, title: string, y: number): Part[] => [
  heading({ text: title, x: 44, y }),
  frame('inset', { left: 34, right: 34, y: y + 40, height: 330 }, [
    list(name, {
      cell: 'app/view/warSpirit/pray/WarSpiritPrayLogItem',
      left: 18,
      right: 14,
      top: 12,
      bottom: 12,
      emptyText: 90911050,
      emptyKind: 'records',
    }),
  ]),
];

export default popup('app/view/warSpirit/pray/WarSpiritPrayLogView', { title: 90911039, width: 660, height: 860 }, [
  ...log('list_own', '个人记录', 58),
  ...log('list_server', '全服记录', 446),
]);
