import { guildPage, type Sample, sampleSeasonRewards, seasonRewards } from '../../../kit';

export default guildPage('battle/GuildMatchRewardView', seasonRewards(16));

export const sample: Sample = { list: sampleSeasonRewards() };
