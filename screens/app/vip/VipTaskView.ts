import { goldCaption, image, popup, sprite } from '../../kit';
import { groupBox, taskList } from './VipTaskPage';

export { sample } from './VipTaskPage';

export default popup('app/view/vip/VipTaskView', { title: '冒险之路', width: 700, height: 1000 }, [
  image({
    src: 'res/assets/aimages/activity/activityBg/vipTask_banner.jpg',
    width: 640,
    height: 200,
    centerX: 0,
    y: 48,
  }),
  goldCaption('lbl_round', { fontSize: 32, x: 62, y: 150 }),
  taskList({ top: 260, bottom: 256 }),
  groupBox({ left: 26, right: 26, bottom: 28 }),
  sprite('close', 'btn_close', { right: -10, top: -14, pressed: true }),
]);
