import { sampleTasks, taskRow } from '../../kit';

export default taskRow('achievement/AchievementListItem', 610, { nameWidth: 260 });

export const [sample] = sampleTasks(['在天梯赛或限时赛中累计战胜500名对手']);
