import { item, part } from '../../kit';

export default item(
  'app/view/dungeon/DungeonShopPlateItem',
  { width: 702, height: 231 },
  [0, 1, 2].map(i => part('app/view/dungeon/DungeonShopItem', `item_${i}`, { x: i * 238, y: 0 })),
);
