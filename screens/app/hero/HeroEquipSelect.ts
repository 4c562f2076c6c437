import { gearPicker } from '../../kit/gear';

export default gearPicker('app/view/equip/HeroEquipSelectView', '选择装备');
