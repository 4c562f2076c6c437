import { AchievementData } from '#app/data/AchievementData';
import { HangUpData } from '#app/data/HangUpData';
import { isClaimable } from '#app/data/taskLists';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.refreshHu]: { isReset: boolean } | undefined;
  }
}

/** The messages of the campaign, and of the achievements, which travel with them. */
export class HangUpModel extends AModel {
  static register(): void {
    HangUpModel.addProto(
      ProtoDef.onHangUpInfo,
      ProtoDef.onHangUp,
      ProtoDef.getRankItemsReq,
      ProtoDef.ThresholdRewRecResp,
      ProtoDef.ThresholdChapListResp,
      ProtoDef.onAchieveDataReq_1318000,
      ProtoDef.onRecAchieveRewReq_1318001,
      ProtoDef.onSendAchieveDataResp_1318050,
    );
    HangUpModel.addProtoWithoutHandler(ProtoDef.onHangUpGiveCoin, ProtoDef.onHangUpFight);
    HangUpModel.addGuard(ProtoDef.onHangUpGiveCoin, { reply: ProtoDef.onHangUpInfo });
    HangUpModel.addGuard(ProtoDef.onHangUpFight, { reply: [ProtoDef.FightResult, ProtoDef.onHangUpInfo] });
    HangUpModel.addClaims(ProtoDef.ThresholdRewRecResp, ProtoDef.onRecAchieveRewReq_1318001);
    AchievementData.init();
  }

  // --- The campaign ------------------------------------------------------------------------

  /** Moves the idle heroes to a stage. */
  static doHangUp(mainLineId: number): void {
    HangUpModel.sendMsg(ProtoDef.onHangUp, { mainLineId });
  }
  static doHangUpGiveCoin(): void {
    HangUpModel.sendMsg(ProtoDef.onHangUpGiveCoin);
  }
  /** Fights at the frontier. */
  static doHangUpFight(): void {
    HangUpModel.sendMsg(ProtoDef.onHangUpFight);
  }
  static ThresholdRewRecReq(id: number): void {
    HangUpModel.sendMsg(ProtoDef.ThresholdRewRecResp, { id });
  }
  static goGetRankItemsReq(): void {
    HangUpModel.sendMsg(ProtoDef.getRankItemsReq);
  }
  static ThresholdChapListReq(chapId: number): void {
    HangUpModel.sendMsg(ProtoDef.ThresholdChapListResp, { chapId });
  }

  static onHangUpInfo(info: Reply<ProtoDef.onHangUpInfo>): void {
    HangUpData.init(info);
    R.notifyView(EEvent.refreshHu, { isReset: !info.accumulateSeconds });
    R.notifyView(EEvent.getPassReward);
    HangUpModel.ThresholdChapListReq(HangUpData.curMainLine.chap);
  }

  static onHangUp(): void {
    R.notifyView(EEvent.HaUpdateMap);
  }

  static getRankItemsReq(body: Reply<ProtoDef.getRankItemsReq>): void {
    HangUpData.setRankData(body);
    R.notifyView(EEvent.HangUpRankData);
  }

  static ThresholdRewRecResp(body: Reply<ProtoDef.ThresholdRewRecResp>): void {
    HangUpData.setPassData(body);
    HangUpData.isAllReadyPop = true;
    R.notifyView(EEvent.getPassReward);
  }

  static ThresholdChapListResp({ chapId, list }: Reply<ProtoDef.ThresholdChapListResp>): void {
    HangUpData.friendsData[chapId] = list;
    R.notifyView(EEvent.HangUpLookFriend);
  }

  // --- Achievements ------------------------------------------------------------------------

  static AchieveDataReq_1318000(): void {
    HangUpModel.sendMsg(ProtoDef.onAchieveDataReq_1318000);
  }
  static RecAchieveRewReq_1318001(id: number): void {
    HangUpModel.sendMsg(ProtoDef.onRecAchieveRewReq_1318001, { id });
  }

  static onAchieveDataReq_1318000(body: Reply<ProtoDef.onAchieveDataReq_1318000>): void {
    AchievementData.setData(body);
    R.notifyView(EEvent.Achievemnt_1318000);
    AchievementData.updateRedPoint();
  }

  /** The next achievement of the series replaces the claimed one. */
  static onRecAchieveRewReq_1318001({ oldId, newMsgAchieve }: Reply<ProtoDef.onRecAchieveRewReq_1318001>): void {
    if (!oldId) return;
    AchievementData.removeData(oldId);
    if (newMsgAchieve?.id) AchievementData.addData(newMsgAchieve);
    R.notifyView(EEvent.Achievemnt_1318001);
    AchievementData.updateRedPoint();
  }

  static onSendAchieveDataResp_1318050({ msgAchieve }: Reply<ProtoDef.onSendAchieveDataResp_1318050>): void {
    if (!msgAchieve.length) return;
    for (const achievement of msgAchieve) {
      const { id, state } = achievement;
      AchievementData.updateData(achievement);
      R.notifyView(EEvent.TaskFinishTips, { id, func: EFuncType.Achievement, state });
    }
    R.notifyView(EEvent.Achievemnt_1318050);
    if (msgAchieve.some(isClaimable)) AchievementData.updateRedPoint();
  }
}
