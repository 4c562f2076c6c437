import { item, itemRed, part, type Sample } from '../../../kit';

export default item('app/view/bag/comp/HeroTuJianItem', { width: 134, height: 178 }, [
  part('app/components/extend/HeroBigIcon', 'card'),
  itemRed({ right: -9, top: -14 }),
]);

export const sample: Sample = { card: { setHeroCardId: 1160105 } };
