import { item, part } from '../../kit';

export default item(
  'app/view/jjc/ShownTeam',
  { width: 574, height: 92 },
  [0, 1, 2, 3, 4, 5].map(i =>
    part('app/components/extend/HeroIcon', `icon_${i}`, { x: 97 * i, scaleX: 0.75, scaleY: 0.75 }),
  ),
);
