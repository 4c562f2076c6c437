import { guardWindow, type Sample } from '../../kit';

export default guardWindow('app/view/superTask/SuperTaskGuardView', 1161016, 5000102);

export const sample: Sample = {
  title1: { setTextCon: '敌方阵容' },
  title2: { setTextCon: '通关奖励' },
  lbl_power: '12.48万',
};
