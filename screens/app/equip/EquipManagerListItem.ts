import { gearSlots, managerCell } from '../../kit/gear';

export default managerCell(
  'app/view/equip/manager/EquipManagerListItem',
  gearSlots(i => ({ x: 128 + 84 * i, y: 28, scaleX: 0.65, scaleY: 0.65 })),
);
