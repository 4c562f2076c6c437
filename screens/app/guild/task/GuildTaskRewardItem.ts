import { bandCell, type Sample, sampleBands } from '../../../kit';

export default bandCell('task/GuildTaskRewardItem', { width: 620, height: 150 });

export const sample: Sample = sampleBands()[0];
