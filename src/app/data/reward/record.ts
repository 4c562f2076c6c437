import type { RewardType } from '#enums/RewardType';
import type { RewardItem } from '#formats/messages/rewards';

export type Award = RewardItem;

/** What the server gave, and for what. */
export interface RewardRecord {
  awards: Award[];
  type: RewardType;
  params?: string[];
  /** Who gave it, where that was a player. */
  sendRname?: string;
}
