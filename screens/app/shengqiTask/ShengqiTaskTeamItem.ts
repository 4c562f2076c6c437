import { caption, image, item, type Sample } from '../../kit';

export default item('app/view/shengqiTask/ShengqiTaskTeamItem', { width: 170, height: 130, mouseEnabled: true }, [
  image('img_camp', { width: 90, height: 90, centerX: 0 }),
  caption('lbl_time', { text: '待设置', fontSize: 22, centerX: 0, bottom: 4 }),
]);

export const sample: Sample = { img_camp: { src: 'pack/heroType/big_heroType_1.png' }, lbl_time: '周一、日开启' };
