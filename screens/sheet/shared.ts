import * as ClaimButton from '../components/ClaimButton';
import * as RankBadge from '../components/RankBadge';
import * as RankingList from '../components/RankingList';
import * as RewardTierRow from '../components/RewardTierRow';
import type { Sample } from '../kit';
import { exhibit, made } from './exhibit';

const REWARDS = [
  { attr: 7, id: 0, num: 300 },
  { attr: 6, id: 0, num: 50_000 },
  { attr: 1, id: 1160105, num: 1 },
];
const tier = (max: number, state: string): Sample => ({
  title: `拥有<color=b85c00>${max}</color>名5星英雄`,
  rewards: REWARDS,
  state,
  progress: { value: 3, max },
});

export const rankings = [
  exhibit(RankingList, { full: RankingList.sample, empty: { show: { entries: [] } } }, { onPaper: true }),
  exhibit(RankBadge, { medal: { rank: 2 }, number: { rank: 128 }, unranked: { rank: 0 } }, { onPaper: true }),
];

export const rewards = [
  made(
    'app/components/rewards/RewardTierList',
    { width: 600, height: 484 },
    { '': { show: [tier(1, 'claimed'), tier(3, 'ready'), tier(6, 'unreached')] } },
  ),
  exhibit(RewardTierRow, { preview: { updateCell: { title: '第4-10名', rewards: REWARDS } } }),
  made('app/components/rewards/RewardRow', { width: 304, height: 96 }, { '': { show: REWARDS } }),
  made(
    'app/components/base/CountdownLabel',
    { width: 190, height: 30 },
    { ended: { fontSize: 22, color: '#5dd035', start: 0 } },
  ),
  exhibit(ClaimButton, {
    unreached: { state: 'unreached' },
    'leads there': { goText: '前往', state: 'unreached' },
    ready: { state: 'ready' },
    claimed: { state: 'claimed' },
  }),
];
