import { closeHint, popup, rich, type Sample } from '../../kit';

export default popup('app/view/tips/SignRule', { title: 1850002, width: 600, height: 270 }, [
  rich('m_pLbl', { width: 500, leading: 14, centerX: 0, y: 80 }),
  closeHint(),
]);

export const sample: Sample = { m_pLbl: '1. 每天签到一次，奖励按天数递增。' };
