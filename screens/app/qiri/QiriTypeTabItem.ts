import { caption, frame, item, itemRed, type Sample } from '../../kit';

export default item('app/view/qiri/QiriTypeTabItem', { width: 204, height: 58, mouseEnabled: true }, [
  frame('navTab'),
  frame('navTabOn', 'img_selected', { visible: false }),
  caption('lbl_name', { fontSize: 24, centerX: 0, centerY: -2, maxWidth: 150 }),
  itemRed({ right: 0, top: 0 }),
]);

export const sample: Sample = { lbl_name: '英雄与装备成长' };
