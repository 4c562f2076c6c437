import type { Seeds } from './seeds';

/**
 * The mine war's opening days, and the notice on the day before. Schedules read "second minute hour day month
 * weekdays".
 */
export const mine: Seeds = {
  MineZoneCfg: [
    { id: 1, actBeginCron: '0 0 0 ? * MON,WED,FRI', actEndCron: '0 0 0 ? * SUN,TUE,THU' },
    { id: 2, actBeginCron: '0 0 0 ? * SAT', actEndCron: '' },
  ],
};

export default mine;
