import { RewardShowData } from '#app/data/RewardShowData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

/** Hears of everything that the server gives, whatever it is for. The goods themselves come before, one by one. */
export class RewardModel extends AModel {
  static register(): void {
    RewardModel.addProto(ProtoDef.onAwardShowResp);
  }

  static onAwardShowResp({ awards = [], ...record }: Reply<ProtoDef.onAwardShowResp>): void {
    R.notifyView(EEvent.DarkWalkRewardResp);
    // The record is ours to change, and amounts may have come as texts.
    const own = structuredClone(awards).map(award => ({
      ...award,
      item: { ...award.item, num: Number(award.item.num) },
    }));
    RewardShowData.setAllRewData({ ...record, awards: own });
  }
}
