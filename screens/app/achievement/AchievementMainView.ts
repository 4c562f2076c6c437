import { borderPage, caption, list, type Sample, sampleTasks, sprite, taskBanner } from '../../kit';

export default borderPage('app/view/achievement/AchievementMainView', 1010, [
  taskBanner('tasks_achievements', [caption({ text: '每一步都值得铭记', fontSize: 22, x: 32, y: 110 })]),
  list('list', {
    cell: 'app/view/achievement/AchievementListItem',
    emptyText: '全部成就都已达成',
    emptyKind: 'tasks',
    gapY: 6,
    width: 610,
    centerX: 0,
    top: 204,
    bottom: 28,
  }),
  sprite('close', 'btn_close', { right: -8, top: -14, pressed: true }),
]);

export const sample: Sample = {
  list: sampleTasks(['通关战役3-10', '角色达到30级', '拥有4名五星英雄', '高级召唤30次', '累计登录7天']),
};
