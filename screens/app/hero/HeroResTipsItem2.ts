import { item, part, type Sample } from '../../kit';

export default item('app/view/hero/HeroResTipsItem2', { width: 110, height: 110 }, [
  part('app/components/extend/HeroIcon', 'icon', { scaleX: 0.9, scaleY: 0.9 }),
]);

export const sample: Sample = { icon: { setHeroCardId: 1160105 } };
