import { type Part, type Place, part } from './node';
import type { TextOptions } from './texts';

/** Time left until a server time. Green unless it is given a colour. */
export const countdown = (name: string, options: TextOptions = {}): Part =>
  part<TextOptions>('app/components/base/CountdownLabel', name, { fontSize: 22, color: 'good', ...options });

/** A ranking on parchment, at least 550 wide. `scoreTitle` heads its last column. */
export const rankingList = (name: string, options: Place & { scoreTitle?: string }): Part =>
  part('app/components/ranking/RankingList', name, options);

/** Reward icons as high as the row. With a width, or two margins, it scrolls; otherwise it is as wide as they are. */
export const rewardRow = (name: string, options: Place & { align?: 'left' | 'center' | 'right' }): Part =>
  part('app/components/rewards/RewardRow', name, { height: 96, ...options });

/** 160 by 60. With `goText` it leads to the goal while that is not reached. */
export const claimButton = (name: string, options: Place & { goText?: string } = {}): Part =>
  part('app/components/rewards/ClaimButton', name, options);

/** Goals with their rewards, progress and claim buttons. */
export const rewardTierList = (name: string, options: Place & { goText?: string; emptyText?: string | number }): Part =>
  part('app/components/rewards/RewardTierList', name, options);

/** A bar to filter a list, on parchment, by the name of its class. */
export const paperFilter = (
  type: 'TypeSelectList' | 'TypeSelectList2' | 'SortTypeSelect',
  name: string,
  place: Place,
): Part => part<Place & { isOnPaper: boolean }>(`app/components/extend/${type}`, name, { isOnPaper: true, ...place });
