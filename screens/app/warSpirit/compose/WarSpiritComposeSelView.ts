import { materialPicker } from '../../../kit/gear';

export default materialPicker(
  'app/view/warSpirit/compose/WarSpiritComposeSelView',
  'app/view/warSpirit/compose/WarSpiritComposeItem',
  '没有可用作材料的战灵',
);
