import { popup, rich, type Sample } from '../../kit';

export default popup('app/view/tips/SummonTips', { title: '概率', width: 540, height: 300 }, [
  rich('lbl_des', { width: 440, leading: 14, centerX: 0, y: 76 }),
]);

export const sample: Sample = { lbl_des: '普通召唤概率: <br>1星卡：10%' };
