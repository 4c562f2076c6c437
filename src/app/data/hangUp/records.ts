import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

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

/** The campaign as the server tells it. */
export type CampaignInfo = Reply<ProtoDef.onHangUpInfo>;

/** A stage of the shown chapter. */
export interface StageEntry {
  id: number;
  isLock: boolean;
  isSel: boolean;
}
