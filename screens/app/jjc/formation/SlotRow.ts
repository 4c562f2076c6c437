import { item, part } from '../../../kit';

export default item(
  'app/view/jjc/formation/SlotRow',
  { width: 500, height: 80, ground: 'night' },
  [0, 1, 2, 3, 4, 5].map(i =>
    part('app/view/battleSet/comp/BattleHeroItem', `hero${i + 1}`, { x: 84 * i, scaleX: 0.66, scaleY: 0.66 }),
  ),
);
