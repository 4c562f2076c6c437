import { sampleTasks, taskRow } from '../../kit';

export default taskRow('qiri/QiriTaskItem', 633, { height: 161, rewards: { height: 96 } });

export const [sample] = sampleTasks(['通关无尽之塔20层']);
