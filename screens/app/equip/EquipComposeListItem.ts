import { image, itemCell, itemRed } from '../../kit';

export default itemCell(
  'app/view/equip/compose/EquipComposeListItem',
  [image('img_mask', { src: 'pack/gear/chosen.png', centerX: 0, centerY: 0, visible: false }), itemRed()],
  { mouseEnabled: true },
);
