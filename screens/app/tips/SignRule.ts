import { popup, rich, type Sample } from '../../kit';

export default popup('app/view/tips/SignRule', { title: 1850002, width: 600, height: 270 }, [
  rich('m_pLbl', { width: 500, leading: 14, centerX: 0, y: 80 }),
]);

export const sample: Sample = { m_pLbl: '2. 当天充值任意金额，可以再领一份奖励。' };
