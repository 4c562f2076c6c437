import { castResult, equipSlot } from '../../../kit/gear';

export default castResult('app/view/equip/spirit/SpiritUpgradeSucc', 'cast_up_succ', 550, [
  equipSlot('equip', { centerX: 0, y: 186, mouseEnabled: false }),
]);
