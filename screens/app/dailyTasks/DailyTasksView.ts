import { borderPage, caption, list, part, type Sample, sampleTasks, taskBanner } from '../../kit';

export default borderPage('app/view/dailyTasks/DailyTasksView', 1010, [
  taskBanner('tasks_daily', [caption('lbl_reset', { text: 1200015, fontSize: 22, x: 32, y: 110 })]),
  list('list', {
    cell: 'app/view/dailyTasks/DailyTasksItem',
    emptyText: '暂时没有任务',
    emptyKind: 'tasks',
    gapY: 6,
    width: 610,
    centerX: 0,
    top: 204,
    bottom: 182,
  }),
  part('app/view/dailyTasks/DailyTasksBox', 'box_allDone', { centerX: 0, bottom: 24, visible: false }),
]);

const tasks = sampleTasks(['登录游戏', '领取2次挂机奖励', '挑战1次无尽之塔', '使用1次点金手']);

export const sample: Sample = { list: tasks, box_allDone: { ...tasks[1], lbl_name: '完成5个日常任务', visible: true } };
