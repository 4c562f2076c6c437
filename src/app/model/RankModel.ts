import { RankData } from '#app/data/RankData';
import { AModel } from '#core/base/Model';
import { C } from '#core/config/C';
import type { MessageNote } from '#core/net/ServiceBuilder';
import type { Relayed } from '#core/notifications';
import type { Observing } from '#core/observer/Observer';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof RankModel> {}
}

/** Messages of the level ranking and the milestones. `subtype` is a milestone's value. */
export class RankModel extends AModel {
  static override readonly relays = {
    [ProtoDef.onHistoryRank]: EEvent.updateRankInfo,
    [ProtoDef.onHistoryRankRoles]: EEvent.updateRankRole,
    [ProtoDef.onHistoryRankRew]: EEvent.updateRankRewInfo,
  } as const;

  static register(): void {
    RankModel.addProto(ProtoDef.onHistoryRank, ProtoDef.onHistoryRankRew, ProtoDef.onHistoryRankRed);
    RankModel.addRelays();
    RankModel.addProtoWithoutHandler(ProtoDef.onGetLvRank);
    RankModel.addClaims(ProtoDef.onHistoryRankRew);
    RankData.init();
  }

  static getLvRank(callback: (note: MessageNote<ProtoDef.onGetLvRank>) => void, target: Observing): void {
    RankModel.sendMsg(ProtoDef.onGetLvRank, {}, { callback, target });
  }

  static getHisRank(type: number[]): void {
    RankModel.sendMsg(ProtoDef.onHistoryRank, { type });
  }

  static getHisRankRoles(type: number, subtype: number): void {
    RankModel.sendMsg(ProtoDef.onHistoryRankRoles, { type, subtype });
  }

  static getRankRew(type: number, subtype: number): void {
    RankModel.sendMsg(ProtoDef.onHistoryRankRew, { type, subtype });
  }

  /** Records without a row are skipped. */
  static onHistoryRank(reply: Reply<ProtoDef.onHistoryRank>): void {
    const { ranks } = reply;
    for (const type of new Set(ranks.flatMap(({ id }) => C.ListRewardCfg[id]?.type ?? [])))
      RankData.setRankData(
        type,
        ranks.filter(({ id }) => C.ListRewardCfg[id]?.type === type),
      );
  }

  static onHistoryRankRew(reply: Reply<ProtoDef.onHistoryRankRew>): void {
    RankData.updateRew(reply.type, reply.subtype, reply.result);
  }

  static onHistoryRankRed({ type }: Reply<ProtoDef.onHistoryRankRed>): void {
    RankData.setRankRed(type);
  }
}
