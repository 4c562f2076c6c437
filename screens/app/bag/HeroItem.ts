import { item, part, type Sample } from '../../kit';

export default item('app/view/bag/comp/HeroItem', { width: 121, height: 121 }, [
  part('app/components/extend/HeroIcon', 'icon'),
]);

export const sample: Sample = { icon: { setHeroCardId: 1160105 } };
