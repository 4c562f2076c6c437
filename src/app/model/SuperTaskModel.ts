import { MsgTips } from '#app/components/pop/MsgTips';
import { type LastTrial, SuperTaskData } from '#app/data/SuperTaskData';
import { AModel } from '#core/base/Model';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Week } from '#enums/trials';
import type { Reply } from '#formats/messages';
import type { MsgRelicLevelOpen } from '#formats/messages/trials';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.ShengqiTaskSetUpdate]: Reply<ProtoDef.onShengqiTaskSet>;
    [EEvent.ShengqiTaskRankUpdate]: Pick<Reply<ProtoDef.onShengqiTaskRank>, 'roleRank' | 'playerRank'>;
  }
}

const TEXT_SCHEDULE_SAVED = 2201063;
const TEXT_BOUGHT = 2201064;

const PAYING = [
  ProtoDef.ChallSmeltResp,
  ProtoDef.SweepCampResp,
  ProtoDef.BuySweepItemResp,
  ProtoDef.onShengqiTaskBuyNum,
  ProtoDef.onShengqiTaskFight,
  ProtoDef.onShengqiTaskSweep,
];

/** Messages of the super trial, the camp trial and the relic challenge. Camps count from 1. */
export class SuperTaskModel extends AModel {
  static register(): void {
    SuperTaskModel.addProto(
      ProtoDef.SmeltDataResp,
      ProtoDef.ChallSmeltResp,
      ProtoDef.RecSmeltRewResp,
      ProtoDef.SmeltRankResp,
      ProtoDef.SendSmeltRedResp,
      ProtoDef.CampDataResp,
      ProtoDef.ChallCampResp,
      ProtoDef.SweepCampResp,
      ProtoDef.BuySweepItemResp,
      ProtoDef.SendCampRedResp,
      ProtoDef.onShengqiTaskData,
      ProtoDef.onShengqiTaskBuyNum,
      ProtoDef.onShengqiTaskFight,
      ProtoDef.onShengqiTaskSweep,
      ProtoDef.onShengqiTaskSet,
      ProtoDef.onShengqiTaskRank,
    );
    for (const id of PAYING) SuperTaskModel.addGuard(id);
    SuperTaskModel.addClaims(ProtoDef.RecSmeltRewResp);
    // A lost fight has no reply but its report.
    SuperTaskModel.addGuard(ProtoDef.ChallCampResp, { reply: ProtoDef.FightResult });
    SuperTaskModel.addGuard(ProtoDef.onShengqiTaskData, { isQuery: true });
    SuperTaskModel.addGuard(ProtoDef.onShengqiTaskSet);
    SuperTaskData.init();
  }

  /** Starts a fight of either trial, with the formation that was saved last. */
  static fight({ func, type, camptype = 0 }: LastTrial): void {
    if (func === EFuncType.SuperTask) SuperTaskModel.ChallSmeltReq(type);
    else SuperTaskModel.ChallCampReq(camptype, type);
  }

  // --- Super trial -------------------------------------------------------------------------

  static SmeltDataReq(): void {
    SuperTaskModel.sendMsg(ProtoDef.SmeltDataResp);
  }
  static ChallSmeltReq(road: number): void {
    SuperTaskModel.sendMsg(ProtoDef.ChallSmeltResp, { type: road });
  }
  static SmeltRewReq(road: number, check: number): void {
    SuperTaskModel.sendMsg(ProtoDef.RecSmeltRewResp, { type: road, check });
  }
  static SmeltRankReq(road: number): void {
    SuperTaskModel.sendMsg(ProtoDef.SmeltRankResp, { type: road });
  }

  static SmeltDataResp(reply: Reply<ProtoDef.SmeltDataResp>): void {
    SuperTaskData.setSmeltData(reply);
    R.notifyView(EEvent.SuperSelectResp);
  }
  static ChallSmeltResp(reply: Reply<ProtoDef.ChallSmeltResp>): void {
    SuperTaskData.setSmeltData(reply);
    R.notifyView(EEvent.SuperChallengeResp);
  }
  static RecSmeltRewResp(reply: Reply<ProtoDef.RecSmeltRewResp>): void {
    SuperTaskData.setRewardData(reply);
    R.notifyView(EEvent.SuperAcmResp);
  }
  static SmeltRankResp(reply: Reply<ProtoDef.SmeltRankResp>): void {
    SuperTaskData.setRankData(reply);
    R.notifyView(EEvent.SuperRankResp);
  }
  static SendSmeltRedResp(): void {
    flagCard(0);
  }

  // --- Camp trial --------------------------------------------------------------------------

  static CampDataReq(): void {
    SuperTaskModel.sendMsg(ProtoDef.CampDataResp);
  }
  static ChallCampReq(camp: number, check: number): void {
    SuperTaskModel.sendMsg(ProtoDef.ChallCampResp, { type: camp, check });
  }
  static SweepCampReq(camp: number, check: number, num: number): void {
    SuperTaskModel.sendMsg(ProtoDef.SweepCampResp, { type: camp, check, num });
  }
  static BuySweepItemReq(buyNum: number): void {
    SuperTaskModel.sendMsg(ProtoDef.BuySweepItemResp, { buyNum });
  }

  static CampDataResp(reply: Reply<ProtoDef.CampDataResp>): void {
    SuperTaskData.setCampData(reply);
    R.notifyView(EEvent.SuperSelectResp);
  }
  static ChallCampResp(reply: Reply<ProtoDef.ChallCampResp>): void {
    SuperTaskData.setCheckData(reply);
    R.notifyView(EEvent.SuperChallengeResp);
  }
  static SweepCampResp(): void {
    R.notifyView(EEvent.SuperTeamSweepBack);
  }
  static BuySweepItemResp({ buyNum }: Reply<ProtoDef.BuySweepItemResp>): void {
    SuperTaskData.sweepBuyNum = buyNum;
    R.notifyView(EEvent.ItemBuyTipsSucc);
  }
  static SendCampRedResp(): void {
    flagCard(1);
  }

  // --- Relic challenge ---------------------------------------------------------------------

  static shengqiTaskData(): void {
    SuperTaskModel.sendMsg(ProtoDef.onShengqiTaskData);
  }
  static shengqiTaskBuy(num: number): void {
    SuperTaskModel.sendMsg(ProtoDef.onShengqiTaskBuyNum, { num });
  }
  static shengqiTaskFight(level: number): void {
    SuperTaskModel.sendMsg(ProtoDef.onShengqiTaskFight, { level });
  }
  static shengqiTaskSweep(level: number): void {
    SuperTaskModel.sendMsg(ProtoDef.onShengqiTaskSweep, { level });
  }
  static setShengqiTaskOpen(type: Week, week: MsgRelicLevelOpen[]): void {
    SuperTaskModel.sendMsg(ProtoDef.onShengqiTaskSet, { type, week });
  }
  static shegnqiTaskRank(): void {
    SuperTaskModel.sendMsg(ProtoDef.onShengqiTaskRank);
  }

  static onShengqiTaskData(reply: Reply<ProtoDef.onShengqiTaskData>): void {
    if (!reply.msgRelicData) return;
    SuperTaskData.setSqTaskData(reply);
    R.notifyView(EEvent.ShengqiTaskUpdate);
  }
  static onShengqiTaskBuyNum({ surplusBuyNum, surplusBattleNum }: Reply<ProtoDef.onShengqiTaskBuyNum>): void {
    SuperTaskData.updateBuyNum(surplusBuyNum);
    SuperTaskData.updateLeftTimes(surplusBattleNum);
    R.notifyView(EEvent.ShengqiTaskCountUpdate);
    MsgTips.tipsInfo2Tag(TEXT_BOUGHT);
  }
  static onShengqiTaskFight(reply: Reply<ProtoDef.onShengqiTaskFight>): void {
    SuperTaskData.updateLeftTimes(reply.surplusBattleNum ?? 0);
    SuperTaskData.updateLvStatus(reply.msgRelicLevelState);
    R.notifyView(EEvent.ShengqiTaskUpdate);
    R.notifyView(EEvent.ShengqiTaskCountUpdate);
    R.notifyView(EEvent.ShengqiTaskStatusUpdate);
  }
  static onShengqiTaskSweep({ surplusBattleNum }: Reply<ProtoDef.onShengqiTaskSweep>): void {
    SuperTaskData.updateLeftTimes(surplusBattleNum);
    R.notifyView(EEvent.ShengqiTaskCountUpdate);
  }
  static onShengqiTaskSet(reply: Reply<ProtoDef.onShengqiTaskSet>): void {
    SuperTaskData.updateOpenSet(reply.type, reply.week);
    R.notifyView(EEvent.ShengqiTaskSetUpdate, reply);
    MsgTips.tipsInfo2Tag(TEXT_SCHEDULE_SAVED);
  }
  static onShengqiTaskRank({ roleRank, playerRank }: Reply<ProtoDef.onShengqiTaskRank>): void {
    R.notifyView(EEvent.ShengqiTaskRankUpdate, { roleRank, playerRank });
  }
}

function flagCard(card: number): void {
  SuperTaskData.setRedPoint(card);
  R.notifyView(EEvent.RedChildCheck, { key: EFuncType.SuperTask, isAll: true });
  // The building itself.
  R.notifyView(EEvent.RedCheck, { key: EFuncType.SuperTask, isAll: false });
}
