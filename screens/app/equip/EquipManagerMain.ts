import { managerPage } from '../../kit/gear';

export default managerPage(
  'app/view/equip/manager/EquipManagerMain',
  'app/view/equip/manager/EquipManagerListItem',
  2000014,
);
