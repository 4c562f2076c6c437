import { GuildData } from '#app/data/GuildData';
import { GuildExploreData } from '#app/data/guild/GuildExploreData';
import { GuildRiskData } from '#app/data/guild/GuildRiskData';
import { GuildTaskData } from '#app/data/guild/GuildTaskData';
import { RewardShowData } from '#app/data/RewardShowData';
import { AModel } from '#core/base/Model';
import type { Relayed } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { GuildLoadType, GuildPanelFlog } from '#enums/guild';
import { RiskBoxState } from '#enums/guildModes';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { GuildWarModel } from './GuildWarModel';

declare module '#core/notifications' {
  interface Bodies extends Relayed<typeof GuildBossModel> {
    [EEvent.ReceiveTaskInfo]: Reply<ProtoDef.MissionInfoReq>;
  }
}

/** Messages of the guild's adventure, treasure hunt and mission. */
export class GuildBossModel extends AModel {
  static override readonly relays = {
    [ProtoDef.RiskBossRankReq]: EEvent.ReceiveRiskBossRank,
    [ProtoDef.RiskBossReq]: EEvent.ReceiveRiskBoss,
    [ProtoDef.onRiskBossBoxReq_128054]: EEvent.GuildCtrl_128054,
    [ProtoDef.onRewardRiskBossBoxReq_128055]: EEvent.GuildCtrl_128055,
    [ProtoDef.TreasureRankReq]: EEvent.ReceiveTreasureRank,
  } as const;

  private static isOpeningMission = false;
  /** The stage whose box was last claimed: the reply does not name it. */
  private static riskId_128055 = 0;

  static register(): void {
    GuildBossModel.addProto(
      ProtoDef.RiskInfoReq_128023,
      ProtoDef.RiskBossFastReq,
      ProtoDef.onRewardRiskBossBoxReq_128055,
      ProtoDef.TreasureInfoReq,
      ProtoDef.TreasureBossFightReq,
      ProtoDef.PushFTreasureResp,
      ProtoDef.MissionInfoReq,
      ProtoDef.MissionBossFightReq,
      ProtoDef.PushLoadInfoResp,
    );
    GuildBossModel.addRelays();
    GuildBossModel.addProtoWithoutHandler(ProtoDef.RiskBossFightReq, ProtoDef.TreasureSearchReq);
    for (const id of [
      ProtoDef.RiskBossFastReq,
      ProtoDef.RiskBossFightReq,
      ProtoDef.onRewardRiskBossBoxReq_128055,
      ProtoDef.TreasureBossFightReq,
      ProtoDef.TreasureSearchReq,
      ProtoDef.MissionBossFightReq,
    ])
      GuildBossModel.addGuard(id);
  }

  // --- Adventure ---------------------------------------------------------------------------

  static ReqRiskInfo(): void {
    GuildBossModel.sendMsg(ProtoDef.RiskInfoReq_128023);
  }
  static RiskInfoReq_128023(reply: Reply<ProtoDef.RiskInfoReq_128023>): void {
    GuildRiskData.setGuildRiskDic(reply);
    R.notifyView(EEvent.ReceiveRiskInfo);
  }

  static ReqRiskBossRank(id: number): void {
    GuildBossModel.sendMsg(ProtoDef.RiskBossRankReq, { id });
  }

  static ReqRiskBossFast(): void {
    GuildBossModel.sendMsg(ProtoDef.RiskBossFastReq);
  }
  static RiskBossFastReq(): void {
    R.notifyView(EEvent.UpdateRiskChapter);
  }

  static ReqRiskBoss(id: number): void {
    GuildBossModel.sendMsg(ProtoDef.RiskBossReq, { id });
  }

  static ReqRiskBossFight(id: number): void {
    GuildBossModel.sendMsg(ProtoDef.RiskBossFightReq, { id });
  }

  static RiskBossBoxReq_128054(riskId: number): void {
    GuildBossModel.sendMsg(ProtoDef.onRiskBossBoxReq_128054, { riskId });
  }

  static RewardRiskBossBoxReq_128055(riskId: number): void {
    const isSent = GuildBossModel.sendMsg(ProtoDef.onRewardRiskBossBoxReq_128055, { riskId });
    if (isSent) GuildBossModel.riskId_128055 = riskId;
  }
  static onRewardRiskBossBoxReq_128055(reply: Reply<ProtoDef.onRewardRiskBossBoxReq_128055>): void {
    if (reply.rs) {
      const stage = GuildRiskData.getRiskInfo(GuildBossModel.riskId_128055);
      if (stage) stage.boxType = RiskBoxState.Claimed;
      GuildBossModel.riskId_128055 = 0;
    }
  }

  // --- Treasure hunt -----------------------------------------------------------------------

  static ReqTreasureInfo(): void {
    GuildBossModel.sendMsg(ProtoDef.TreasureInfoReq);
  }
  static TreasureInfoReq(reply: Reply<ProtoDef.TreasureInfoReq>): void {
    GuildExploreData.setExploreInfo(reply);
    R.notifyView(EEvent.ReceiveTreasureInfo);
  }

  /** `rid` is the member who found the boss. */
  static ReqTreasureBossFight(rid: number, isSweep: boolean, sweepCount: number): void {
    GuildBossModel.sendMsg(ProtoDef.TreasureBossFightReq, { rid, isSweep, sweepCount });
  }
  static TreasureBossFightReq({ isSweep, sumHit }: Reply<ProtoDef.TreasureBossFightReq>): void {
    if (isSweep) GuildExploreData.sweepSave = false;
    const rewards = RewardShowData.guildExploreSweep;
    if (!sumHit || !rewards) return;
    RewardShowData.guildExploreSweep = null;
    R.notifyView(EEvent.BattleAwardTips, { rewards, hurt: sumHit });
  }

  static ReqTreasureSearch(): void {
    GuildBossModel.sendMsg(ProtoDef.TreasureSearchReq);
  }

  static ReqTreasureRank(): void {
    GuildBossModel.sendMsg(ProtoDef.TreasureRankReq);
  }

  static PushFTreasureResp({ treasure }: Reply<ProtoDef.PushFTreasureResp>): void {
    if (!treasure) return;
    GuildExploreData.updateExploreInfo(treasure);
    R.notifyView(EEvent.ReceiveTreasureInfo);
  }

  // --- Mission -----------------------------------------------------------------------------

  /** Opens the mission's screen as soon as its state has come. */
  static openMission(): void {
    GuildBossModel.isOpeningMission = true;
    GuildBossModel.ReqMissionInfo();
  }
  static ReqMissionInfo(): void {
    GuildBossModel.sendMsg(ProtoDef.MissionInfoReq);
  }
  static MissionInfoReq(reply: Reply<ProtoDef.MissionInfoReq>): void {
    GuildTaskData.setTaskInfo(reply);
    if (GuildData.getPanelFlog(GuildPanelFlog.Task)) R.notifyView(EEvent.ReceiveTaskInfo, reply);
    // The screen that wanted an update may have been closed since.
    else if (GuildBossModel.isOpeningMission) R.notifyView(EEvent.GuildTaskOpen);
    GuildBossModel.isOpeningMission = false;
  }

  static ReqMissionBossFight(): void {
    GuildBossModel.sendMsg(ProtoDef.MissionBossFightReq);
  }
  static MissionBossFightReq({ fightCount }: Reply<ProtoDef.MissionBossFightReq>): void {
    GuildTaskData.updateTaskFight(fightCount);
    R.notifyView(EEvent.UpdateGuildTaskInfo);
  }

  /** Only an open screen asks again: the reply would open a closed one. */
  static PushLoadInfoResp({ type }: Reply<ProtoDef.PushLoadInfoResp>): void {
    if (type === GuildLoadType.Battle && GuildData.getPanelFlog(GuildPanelFlog.Battle)) GuildWarModel.ReqBattleInfo();
    if (type === GuildLoadType.Task && GuildData.getPanelFlog(GuildPanelFlog.Task)) GuildBossModel.ReqMissionInfo();
  }
}
