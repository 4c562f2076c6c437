import { sampleTasks, taskRow } from '../../kit';

export default taskRow('dailyTasks/DailyTasksItem', 610);

export const [sample] = sampleTasks(['在无尽之塔或战灵试炼中取得三次胜利']);
