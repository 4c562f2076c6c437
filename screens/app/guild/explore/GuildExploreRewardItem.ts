import { bandCell, type Sample, sampleBands } from '../../../kit';

export default bandCell('explore/GuildExploreRewardItem', { width: 640, height: 150 });

export const sample: Sample = { ...sampleBands()[3], lbl_band: '10名以后' };
