import { type Sample, sampleStandings, standingCell } from '../../../kit';

export default standingCell('battle/GuildKingRankItem');

export const sample: Sample = sampleStandings()[0];
