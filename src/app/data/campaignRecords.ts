import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

/** The state of a stage reward: locked, claimable, claimed. */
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

/** The campaign state in the server's format. */
export type CampaignInfo = Reply<ProtoDef.onHangUpInfo>;

/** A stage of the shown chapter. */
export interface StageEntry {
  id: number;
  isLock: boolean;
  isSel: boolean;
}
