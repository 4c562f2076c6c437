import { RewardShowData } from '#app/data/RewardShowData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

/** Receives every reward push. The goods themselves arrive before, in their own messages. */
export class RewardModel extends AModel {
  static register(): void {
    RewardModel.addProto(ProtoDef.onAwardShowResp);
  }

  static onAwardShowResp({ awards, ...record }: Reply<ProtoDef.onAwardShowResp>): void {
    R.notifyView(EEvent.DarkWalkRewardResp);
    // Copied, because they are modified later.
    RewardShowData.setAllRewData({ ...record, awards: structuredClone(awards) });
  }
}
