import { popup, rich, type Sample } from '../../kit';

export default popup('app/view/tips/HangUpLockTips', { title: 3000005, width: 540, height: 240 }, [
  rich('lbl_des', { width: 460, align: 'center', leading: 14, centerX: 0, y: 88 }),
]);

export const sample: Sample = { lbl_des: '需要角色达到30级<br>在战役中挂机可以获得经验' };
