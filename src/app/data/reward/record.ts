import type { RewardType } from '#enums/RewardType';
import type { RewardItem } from '#formats/messages/rewards';

export type Award = RewardItem;

/** A reward push: the goods and their source. */
export interface RewardRecord {
  awards: Award[];
  type: RewardType;
  params?: string[];
  /** The sender's name, if a player gave it. */
  sendRname?: string;
}
