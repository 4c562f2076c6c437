import { itemCell, itemRed, part, type Sample } from '../../kit';

export default itemCell(
  'app/view/bag/comp/PieceItem',
  [part('app/components/base/Progress', 'm_pPro', { y: 127, width: 121, height: 24 }), itemRed()],
  { height: 152 },
);

export const sample: Sample = {
  icon: { setItemJSON: { attr: 2, id: 1160105, num: 0 } },
  m_pPro: { color: 'gold', value: 0.72, setText: '36/50' },
};
