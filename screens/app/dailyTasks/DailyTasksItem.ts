import { sampleTasks, taskRow } from '../../kit';

export default taskRow('dailyTasks/DailyTasksItem', 610);

export const [sample] = sampleTasks(['领取2次挂机奖励']);
