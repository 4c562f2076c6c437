import { image, item, sampleTasks, taskParts } from '../../kit';

export default item('app/view/dailyTasks/DailyTasksBox', { width: 640, height: 150, ground: 'paper' }, [
  image({ src: 'res/assets/aimages/tasks/allDone.png', width: 640, height: 150 }),
  ...taskParts(640, { rewards: { left: 130 } }),
  image({ src: 'pack/tasks/chest.png', x: 22, y: 48 }),
]);

export const [sample] = sampleTasks(['完成5个日常任务']);
