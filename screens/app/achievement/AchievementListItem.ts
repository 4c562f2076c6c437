import { sampleTasks, taskRow } from '../../kit';

export default taskRow('achievement/AchievementListItem', 610);

export const [sample] = sampleTasks(['累计花费50000钻石']);
