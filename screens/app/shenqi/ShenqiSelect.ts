import { gearPicker } from '../../kit/gear';

export default gearPicker('app/view/shenqi/ShenqiSelectView', 2021016);
