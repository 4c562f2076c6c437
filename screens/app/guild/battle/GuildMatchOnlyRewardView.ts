import { popup, type Sample, sampleSeasonRewards, seasonRewards } from '../../../kit';

export default popup(
  'app/view/guild/battle/GuildMatchOnlyRewardView',
  { title: 5000138, width: 690, height: 980 },
  seasonRewards(56),
);

export const sample: Sample = { list: sampleSeasonRewards() };
