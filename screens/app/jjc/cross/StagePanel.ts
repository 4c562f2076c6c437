import { caption, countdown, image, item, itemRed, type Sample } from '../../../kit';
import { CROSS } from '../../../kit/crossArena';

export default item(`${CROSS}StagePanel`, { width: 236, height: 800, ground: 'night', mouseEnabled: true }, [
  image('img_picture', { src: 'res/assets/aimages/jjc/cross_stage_1.png', width: 236, height: 800 }),
  caption('lbl_title', { fontSize: 20, color: '#fff3cf', centerX: 0, y: 496 }),
  caption('lbl_des', { fontSize: 24, centerX: 0, y: 552 }),
  countdown('lbl_time', { fontSize: 26, stroke: 3, strokeColor: '#0b0d20', centerX: 0, y: 588, visible: false }),
  itemRed({ right: 4, top: 22 }),
]);

export const sample: Sample = {
  lbl_title: '报名玩家可参与大乱斗',
  lbl_des: '激战中，距结束',
  lbl_time: { text: '02天11:59:58', visible: true },
};
