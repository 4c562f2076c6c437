import { caption, frame, image, item, itemRed, type Sample } from '../../../kit';
import { CROSS } from '../../../kit/crossArena';

export default item(`${CROSS}DiamondGroupButton`, { width: 336, height: 112, ground: 'night' }, [
  frame('night'),
  image('img_gem', { src: 'res/assets/aimages/jjc/group_1.png', width: 116, height: 108, x: 4, centerY: 0 }),
  caption('lbl_name', { fontSize: 26, color: '#dff2ff', x: 124, centerY: 0 }),
  itemRed({ right: 2, top: 0 }),
]);

export const sample: Sample = { lbl_name: '高级钻石赛8组' };
