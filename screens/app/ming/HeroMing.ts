import { comButton, group, item, part, sprite } from '../../kit';
import { pentagon } from '../../kit/gear';

/** It reaches up over the hidden info box. */
export default item('app/view/ming/HeroMingView', { width: 738, height: 442, y: -62, ground: 'night' }, [
  group(
    'box_slots',
    { width: 738, height: 442 },
    pentagon(369, 238, 170, 156, 116).map(place => part('app/view/ming/MingIcon', place)),
  ),
  sprite('help', 'btn_help', { x: 36, y: 18, pressed: true }),
  comButton('btn_manager', { text: '一键管理', state: 'blue_small', right: 30, bottom: 14 }),
]);
