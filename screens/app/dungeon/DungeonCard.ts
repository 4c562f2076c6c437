import { frame, group, image, item, label, part, priceRow, type Sample } from '../../kit';

export default item('app/view/dungeon/DungeonCard', { width: 200, height: 280, ground: 'paper', mouseEnabled: true }, [
  image('img_back', { src: 'pack/dungeon/dungeon_card1.png', width: 200, height: 280, anchorX: 0.5, x: 100 }),
  group('box_reward', { width: 200, height: 280, visible: false }, [
    part('app/components/extend/ItemIcon', 'icon', { centerX: 0, y: 58 }),
    label('lbl_name', { centerX: 0, y: 194, maxWidth: 176 }),
  ]),
  frame('counter', 'box_cost', { width: 124, height: 44, centerX: 0, y: 214, visible: false }, [priceRow({ y: 3 })]),
]);

export const sample: Sample = {
  box_cost: { visible: true },
  img_cost: { src: 'res/assets/icon/itemIcon/gem.png' },
  lbl_cost: '20',
  lbl_name: '普通召唤券',
};
