import type { GItem } from '#formats/records';

/** What stands for having passed a stage: its reward is still to come, can be claimed, was claimed. */
export enum PassState {
  Ahead = 0,
  Ready = 1,
  Claimed = 2,
}

export interface ThresholdRewState {
  /** The stage to pass. */
  id: number;
  state: PassState;
}

export interface ThresholdRankItem {
  rid: number;
  rank: number;
  head: number;
  headFrame: number;
  level: number;
  name: string;
  /** The player's stage. */
  value: number;
  isPass: boolean;
}

export interface ThresholdFriend {
  rid: number;
  head: number;
  headFrame: number;
  level: number;
  name: string;
  /** The stage on which the player stands. */
  value: number;
  /** 1 a friend, 2 of the same guild, 3 both. */
  relationship: number;
}

/** The campaign as the server tells it. */
export interface CampaignInfo {
  /** The frontier. */
  mainLineId: number;
  hangUpId: number;
  maxHangId: number;
  /** When the store was settled last, in milliseconds. */
  rewardExpTime: number | string;
  accumulateRewards?: GItem[];
  accumulateSeconds?: number;
  isPass?: boolean;
  thresholdRewState?: ThresholdRewState[];
}

/** A stage of the shown chapter. */
export interface StageEntry {
  id: number;
  isLock: boolean;
  isSel: boolean;
}
