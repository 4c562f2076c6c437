import { group } from '../../kit/boxes';
import { list, scroll } from '../../kit/lists';
import { frame, image } from '../../kit/pictures';
import { popup } from '../../kit/start';
import { note } from '../../kit/texts';

/** What the dots before the servers mean. */
const legend = [
  [3, '爆满'],
  [1, '流畅'],
  [2, '维护'],
].map(([dot, text], i) =>
  group({ x: 150 + i * 130, y: 56, width: 100, height: 28 }, [
    image({ src: `pack/a__launch/ld_point${dot}.png`, x: 0, centerY: 0 }),
    note({ text, x: 30, centerY: 0 }),
  ]),
);

const window = { title: '选择服务器', titleName: 'lbl_title', width: 640, height: 940, close: true };

export default popup('client/loading/view/ServerList', window, [
  ...legend,
  list('list_left', {
    cell: 'client/loading/view/ServerLeftItem',
    selectable: true,
    direction: 'horizontal',
    gapX: 8,
    left: 36,
    right: 36,
    top: 107,
    height: 75,
  }),
  frame('insetPaper', { left: 30, right: 30, top: 182, bottom: 40 }),
  scroll('panel_right', { width: 380, centerX: 0, top: 198, bottom: 54 }),
]);
