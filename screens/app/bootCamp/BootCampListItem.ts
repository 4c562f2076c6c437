import { sampleTasks, taskRow } from '../../kit';

export default taskRow('bootCamp/BootCampListItem', 490);

export const [sample] = sampleTasks(['上阵的六名英雄共穿戴24件装备']);
