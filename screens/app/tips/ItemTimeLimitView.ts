import { image, item, label, type Sample } from '../../kit';

export default item('app/components/extend/ItemTimeLimit', { width: 395 }, [
  image('img_line', { src: 'pack/a__com_main/com_line.png', left: 0, right: 0, top: 0, height: 2 }),
  label('lbl_time', { fontSize: 20, color: 'good', wrap: true, width: 395, y: 10 }),
]);

export const sample: Sample = { lbl_time: '有效期剩余3天 05:20:11，到期后自动消失' };
