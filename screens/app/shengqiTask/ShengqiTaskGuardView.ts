import { guardWindow, type Sample } from '../../kit';

export default guardWindow('app/view/shengqiTask/ShengqiTaskGuardView', 90132201, 3000001);

export const sample: Sample = {
  title1: { setTextCon: '敌方阵容' },
  title2: { setTextCon: '通关奖励' },
  lbl_power: '12.48万',
};
