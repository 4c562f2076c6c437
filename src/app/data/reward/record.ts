import type { RewardType } from '#enums/RewardType';
import type { GItem } from '#formats/records';

/** One thing of a reward. */
export interface Award {
  item: GItem;
  /** What else the server says of it, by the kind of reward. */
  content?: string;
  /** Where it stands among the others. */
  order?: number;
}

/** What the server gave, and for what. */
export interface RewardRecord {
  awards: Award[];
  type: RewardType;
  params?: string[];
  /** Who gave it, where that was a player. */
  sendRname?: string;
}
