import { item, part, redDot } from '../../kit';

export default item('app/view/dungeon/DungeonShopTab', { width: 132, height: 60, mouseEnabled: true }, [
  part('app/view/shop/ShopTabItem2', 'tab'),
  redDot('img_red', { right: -2, top: -4 }),
]);
