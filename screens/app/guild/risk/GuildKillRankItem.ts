import { bandCell, type Sample, sampleBands } from '../../../kit';

export default bandCell('risk/GuildKillRankItem', { width: 480, height: 100 });

export const sample: Sample = sampleBands()[3];
