import { item, itemRed, part, type Sample } from '../../../kit';

export default item('app/view/bag/verson2/HeroBagItem', { width: 134, height: 178 }, [
  part('app/components/extend/HeroBigIcon', 'card'),
  itemRed({ right: -9, top: -14 }),
]);

export const sample: Sample = {
  card: { setHeroData: { cardId: 1160105, level: 240, star: 8, job: 0 } },
  img_red: { visible: true },
};
