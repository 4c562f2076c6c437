import { emptyNotice, frame, heading, type Part, part, popup, type Sample, scroll, smallTabs } from '../../kit';

const lines = { fontSize: 22, color: 'text', wrap: true, leading: 10, width: 560 };

const records = (title: string, name: string, y: number): Part[] => [
  heading({ text: title, x: 44, y }),
  frame('insetPaper', { left: 34, right: 34, y: y + 40, height: 290 }, [
    scroll(`panel_${name}`, { direction: 'vertical', left: 18, right: 14, top: 12, bottom: 12 }, [
      part<object>('app/components/base/ARichText', `lbl_${name}`, lines),
    ]),
    emptyNotice(`com_${name}Empty`, 'records', { text: 1020019, centerX: 0, centerY: 0, visible: false }),
  ]),
];

export default popup('app/view/matrix/MatrixLog', { title: '获奖记录', width: 660, height: 860 }, [
  smallTabs('list_tab', 3, { centerX: 0, y: 56 }),
  ...records('个人记录', 'own', 128),
  ...records('本服记录', 'server', 478),
]);

export const sample: Sample = {
  list_tab: ['普通召唤', '高级召唤', '友情召唤'].map(lbl_text => ({ lbl_text })),
  lbl_server: '05-01 20:15 月下长歌 召唤出 5星烬羽',
  com_ownEmpty: { visible: true },
};
