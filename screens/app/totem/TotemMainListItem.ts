import { image, item, redDot } from '../../kit';

const CARD = { width: 122, height: 148 };

export default item('app/view/totem/TotemMainListItem', CARD, [
  image('img_bg', CARD),
  image('img_icon', { width: 110, height: 110, centerX: 0, centerY: 0 }),
  image('img_outer', { ...CARD, src: 'pack/totem/totem_frame_outer.png' }),
  image('img_selected', { ...CARD, src: 'pack/totem/totem_card_on.png', visible: false }),
  redDot('img_red'),
]);
