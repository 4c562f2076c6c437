import { MsgTips } from '#app/components/pop/MsgTips';
import { TowerData } from '#app/data/TowerData';
import { FuncUtils } from '#app/utils/FuncUtils';
import { AModel } from '#core/base/Model';
import { OpeningRequests } from '#core/net/OpeningRequests';
import type { MessageNote } from '#core/net/ServiceBuilder';
import type { Observing } from '#core/observer/Observer';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { BattleModel } from './BattleModel';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.TowerReUpdate]: Reply<ProtoDef.TowerGetReward>;
  }
}

const TEXT_BOUGHT = 4000106;

const GUARDED = [
  ProtoDef.TowerBattle,
  ProtoDef.TowerBuyEnergy,
  ProtoDef.TowerLogPlay,
  ProtoDef.TowerEternityFight,
  ProtoDef.TowerEternitySweep,
  ProtoDef.TowerEternityBuy,
] as const;
const CLAIMS = [ProtoDef.TowerGetReward, ProtoDef.TowerEternityRewGet] as const;

/** Messages of both towers. */
export class TowerModel extends AModel {
  static register(): void {
    TowerModel.addProto(ProtoDef.TowerDataReq, ProtoDef.TowerEnergyRecover, ProtoDef.TowerEternityData);
    TowerModel.addProto(...GUARDED, ...CLAIMS);
    TowerModel.addProtoWithoutHandler(ProtoDef.TowerRankReq, ProtoDef.TowerBattleLog, ProtoDef.TowerEternityRank);
    for (const id of GUARDED) TowerModel.addGuard(id);
    TowerModel.addClaims(...CLAIMS);
    TowerData.init();
  }

  // --- The endless tower -------------------------------------------------------------------

  static getTowerData(): void {
    TowerModel.sendMsg(ProtoDef.TowerDataReq, {});
  }
  static towerFight(): void {
    TowerModel.sendMsg(ProtoDef.TowerBattle, {});
  }
  static buyEnergy(spirit: number): void {
    TowerModel.sendMsg(ProtoDef.TowerBuyEnergy, { spirit });
  }
  static recoverEnergy(): void {
    TowerModel.sendMsg(ProtoDef.TowerEnergyRecover, {});
  }
  static getTowerReward(id: number): void {
    TowerModel.sendMsg(ProtoDef.TowerGetReward, { id });
  }
  static getTowerRankReq(callback: (note: MessageNote<ProtoDef.TowerRankReq>) => void, target: Observing): void {
    TowerModel.sendMsg(ProtoDef.TowerRankReq, {}, { callback, target });
  }
  static battleLog(
    checkpoint: number,
    callback: (note: MessageNote<ProtoDef.TowerBattleLog>) => void,
    target: Observing,
  ): void {
    TowerModel.sendMsg(ProtoDef.TowerBattleLog, { checkpoint }, { callback, target });
  }
  static towerLogPlay(checkpoint: number, rid: number): void {
    TowerModel.sendMsg(ProtoDef.TowerLogPlay, { checkpoint, rid });
  }

  static TowerDataReq(state: Reply<ProtoDef.TowerDataReq>): void {
    TowerData.setData(state);
    if (TowerData.initEternityData && FuncUtils.FuncOpen(EFuncType.EternityTower))
      OpeningRequests.during(R.app.menu!, TowerModel.getTowerEternityData);
    TowerData.initEternityData = false;
    R.notifyView(EEvent.TowerUpdate);
  }

  static TowerBattle(reply: Reply<ProtoDef.TowerBattle>): void {
    TowerData.updateTowerData(reply);
    R.notifyView(EEvent.TowerLvUpdate);
  }

  static TowerBuyEnergy(reply: Reply<ProtoDef.TowerBuyEnergy>): void {
    TowerModel.TowerEnergyRecover(reply);
  }

  static TowerEnergyRecover({ spirit, spiritRecoverTime }: Reply<ProtoDef.TowerEnergyRecover>): void {
    TowerData.updateEnergy(spirit, spiritRecoverTime);
    R.notifyView(EEvent.TowerUpdateEnergy);
  }

  static TowerLogPlay({ fightResult_106101 }: Reply<ProtoDef.TowerLogPlay>): void {
    BattleModel.receiveBattle(fightResult_106101, true);
  }

  static TowerGetReward(reply: Reply<ProtoDef.TowerGetReward>): void {
    TowerData.updateReData(reply);
    R.notifyView(EEvent.TowerReUpdate, reply);
  }

  // --- The eternity tower ------------------------------------------------------------------

  static getTowerEternityData(): void {
    TowerModel.sendMsg(ProtoDef.TowerEternityData, {});
  }
  static fightTowerEternity(level: number): void {
    if (TowerModel.sendMsg(ProtoDef.TowerEternityFight, { level })) TowerData.curFightLv = level;
  }
  static sweepTowerEternity(level: number): void {
    TowerModel.sendMsg(ProtoDef.TowerEternitySweep, { level });
  }
  static buyTowerEternity(): void {
    TowerModel.sendMsg(ProtoDef.TowerEternityBuy, {});
  }
  static getTowerEternityRew(id: number): void {
    TowerModel.sendMsg(ProtoDef.TowerEternityRewGet, { id });
  }
  static getTowerEternityRank(
    callback: (note: MessageNote<ProtoDef.TowerEternityRank>) => void,
    target: Observing,
  ): void {
    TowerModel.sendMsg(ProtoDef.TowerEternityRank, {}, { callback, target });
  }

  static TowerEternityData(state: Reply<ProtoDef.TowerEternityData>): void {
    TowerData.setEternityData(state);
    R.notifyView(EEvent.TowerEternityUpdate);
  }

  static TowerEternityFight(reply: Reply<ProtoDef.TowerEternityFight>): void {
    TowerData.updateEternityData(reply);
    R.notifyView(EEvent.TowerEternityUpdate);
  }

  static TowerEternitySweep({ surplusBattleNum }: Reply<ProtoDef.TowerEternitySweep>): void {
    TowerData.updateEternityFightTimes(surplusBattleNum);
    R.notifyView(EEvent.TowerEternityUpdateCount);
  }

  static TowerEternityBuy({ surplusBattleNum, buyNum }: Reply<ProtoDef.TowerEternityBuy>): void {
    TowerData.updateEternityBuyTimes(buyNum);
    TowerData.updateEternityFightTimes(surplusBattleNum);
    MsgTips.tipsInfo2Tag(TEXT_BOUGHT);
    R.notifyView(EEvent.TowerEternityUpdateEnergy);
  }

  static TowerEternityRewGet(reply: Reply<ProtoDef.TowerEternityRewGet>): void {
    TowerData.updateEternityRewData(reply);
    R.notifyView(EEvent.TowerEternityReUpdate);
  }
}
