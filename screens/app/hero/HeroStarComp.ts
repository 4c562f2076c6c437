import { item, type Sample, starRow } from '../../kit';

export default item('app/components/extend/HeroStarComp', { width: 121, height: 26 }, [
  ...starRow({ centerX: 0, bottom: 0 }),
]);

export const sample: Sample = { setData: 5 };
