import { comButton, image, item, row } from '../../kit';
import { gearSlots } from '../../kit/gear';

const COLUMNS = [0, 1, 2, 3, 1, 2];

const button = (name: string, text: string, state: 'red_small' | 'blue_small' | 'yellow_small') =>
  comButton(name, { text, state, width: 210 });

export default item('app/view/equip/HeroEquipView', { width: 738, height: 388, ground: 'paper' }, [
  ...gearSlots(i => ({ x: 69 + 160 * COLUMNS[i], y: i < 4 ? 6 : 144 })),
  ...[-1, 1].map(side =>
    image({ src: 'pack/gear/rule.png', centerX: side * 242, y: 196, anchorX: 0.5, scaleX: -side }),
  ),
  row({ gap: 18, centerX: 0, y: 296 }, [
    button('btn_takeOff', '一键卸下', 'red_small'),
    button('btn_manager', '一键管理', 'blue_small'),
    button('btn_wear', '一键穿戴', 'yellow_small'),
  ]),
]);
