import { FILL, group, image, item, list, part, type Sample } from '../../../kit';

export default item('app/view/bag/verson2/BagBaseView2', FILL, [
  list('m_pList', { cell: 'app/view/bag/comp/PieceItem', columns: 5, ...FILL, gapX: 24, gapY: 16, headroom: 14 }),
  image('img_fade', { src: 'pack/heroBag/heroBag_fade.png', left: 0, right: 0, bottom: 0, height: 60 }),
  group({ ...FILL }, [part('app/components/pop/ItemEmpty', 'com_itemEmpty', { centerX: 0, y: 180, visible: false })]),
]);

const PIECES = [1160105, 2460105, 3360105, 4560105, 5160105];
const piece = (place: number) => ({
  icon: { setItemJSON: { attr: 2, id: PIECES[(place * 3) % 5], num: 0 } },
  m_pPro: { color: place ? 'gold' : 'green', value: 1 - place / 25, setText: `${50 - 2 * place}/50` },
  img_red: { visible: !place },
});
export const sample: Sample = { m_pList: Array.from({ length: 25 }, (_, place) => piece(place)) };
