import { item, type Sample, scroll } from '../kit';

export default item('app/view/main/VerticalCoinList', { width: 200, height: 206 }, [
  scroll('m_CoinPanel', { left: 0, right: 0, top: 0, bottom: 0, headroom: 16 }),
]);

export const sample: Sample = {
  m_CoinPanel: [6, 7, 8].map(() => ({ type: 'app/view/main/MainCoinItem', lbl_num: '86.2万' })),
};
