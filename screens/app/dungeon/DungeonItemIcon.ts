import { caption, item, type Sample, smallItemIcon } from '../../kit';

export default item(
  'app/view/dungeon/DungeonItemIcon',
  { width: 112, height: 128, mouseEnabled: true, pressed: true },
  [
    smallItemIcon('icon', 96, { centerX: 0, y: 2 }),
    caption('lbl_count', { fontSize: 24, right: 16, y: 64 }),
    caption('lbl_name', { fontSize: 20, centerX: 0, y: 100, maxWidth: 108 }),
  ],
);

export const sample: Sample = {
  icon: { setItemJSON: { attr: 2, id: 11034, num: 0 } },
  lbl_name: '生命蜜露',
  lbl_count: '12',
};
