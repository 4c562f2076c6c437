import { RedPointMgr } from '#app/manager/RedPointMgr';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C, rowsOf } from '#core/config/C';
import { Derived } from '#core/config/Derived';
import { setting } from '#core/config/setting';
import { ports } from '#core/ports';
import { fresh } from '#core/utils/fresh';
import { EFuncType } from '#enums/EFuncType';
import type { ProtoDef } from '#enums/ProtoDef';
import { ClearanceState, type ClimberType, TowerSetting } from '#enums/tower';
import type { Reply } from '#formats/messages';
import type { RoleBase } from '#formats/messages/shared';
import type { MsgEternalLevelStar, MsgFriendClearances, MsgTowerClearancesRew } from '#formats/messages/tower';
import type { Cfg } from '#formats/records';
import { RankData } from './RankData';
import { RedPointData } from './RedPointData';
import { RoleData } from './RoleData';

/** A friend or guild member on a floor. */
export type Climber = RoleBase & { type: ClimberType };

const topFloor = new Derived('TowInfCfg', rows => rows.length);
const topLevel = new Derived('TowSeniorInfCfg', rows => rows.length);
const towerAchCfg = new Derived('TowInfAchCfg', rows => new Map(rows.map(row => [row.level, row])));

/** State and rules of the endless tower and the eternity tower. */
export class TowerData {
  /** The highest cleared floor. */
  static curLevel = 0;
  static energy = 0;
  /** When the next point of energy comes back; 0 for never. */
  static recoverTime = 0;
  static towerAch: MsgTowerClearancesRew[] = [];
  /** By the highest floor that they have cleared. */
  static towFriendData: Partial<Record<number, Climber[]>> = {};
  /** True until the endless tower's state has arrived. */
  static isInit = true;
  static autoFight = false;

  /** The highest cleared level. */
  static eternityCurLevel = 0;
  static eternityFightTimes = 0;
  static eternityBuyTimes = 0;
  /** This and the claimed star rewards are null until the eternity tower's state has arrived. */
  static eternityLvStars: MsgEternalLevelStar[] | null = null;
  static eternityRew: number[] | null = null;
  /** The level of the last fight, for the result screen. */
  static curFightLv = 0;
  /** True until the first endless state of a login has asked for the eternity state. */
  static initEternityData = true;
  /** Set by `RedPointData`: the server's own flag counts until the state is known. */
  static isUsePush = false;

  static readonly clear = fresh(TowerData);

  static init(): void {
    RedPointData.register(EFuncType.Tower, TowerData, TowerData.checkTowerRed);
    RedPointData.register(EFuncType.EternityTower, TowerData, TowerData.checkEternityRed);
  }

  // --- The endless tower -------------------------------------------------------------------

  static get maxLevel(): number {
    return topFloor.value;
  }

  static get maxEnergy(): number {
    return setting(TowerSetting.MaxEnergy);
  }

  static setData(state: Reply<ProtoDef.TowerDataReq>): void {
    TowerData.curLevel = state.checkpoint;
    TowerData.isInit = false;
    TowerData.towerAch = structuredClone(state.msgTowerClearancesRew);
    TowerData.setFriendData(state.friendClearances);
    TowerData.updateEnergy(state.spirit, state.spiritRecoverTime);
  }

  static setFriendData(list: readonly MsgFriendClearances[]): void {
    const sorted = [...list].sort(({ roleBase: a }, { roleBase: b }) => b.level - a.level || b.rid - a.rid);
    const floors: typeof TowerData.towFriendData = {};
    for (const { checkpoint, roleBase, type } of sorted)
      floors[checkpoint] = [...(floors[checkpoint] ?? []), { ...roleBase, type }];
    TowerData.towFriendData = floors;
  }

  static getTowerFData(floor: number): Climber[] | undefined {
    return TowerData.towFriendData[floor];
  }

  static updateEnergy(energy: number, recoverTime: number): void {
    TowerData.energy = energy;
    TowerData.recoverTime = recoverTime;
    RedPointMgr.updateRedPoint(EFuncType.Tower);
  }

  static updateTowerData({ checkpoint, msgTowerClearancesRew }: Reply<ProtoDef.TowerBattle>): void {
    TowerData.curLevel = Math.max(TowerData.curLevel, checkpoint);
    if (msgTowerClearancesRew) TowerData.updateReData({ msgTowerClearancesRew });
  }

  static updateReData({ msgTowerClearancesRew: entry }: Reply<ProtoDef.TowerGetReward>): void {
    TowerData.towerAch = [...TowerData.towerAch.filter(({ id }) => id !== entry.id), entry];
    RedPointMgr.updateRedPoint(EFuncType.Tower);
  }

  /** The clearance rewards by floor. */
  static getTowerAchCfg(): ReadonlyMap<number, Cfg<'TowInfAchCfg'>> {
    return towerAchCfg.value;
  }

  static getAchData(floor: number): Cfg<'TowInfAchCfg'> | undefined {
    return TowerData.getTowerAchCfg().get(floor);
  }

  static getAchState(id: number): ClearanceState {
    const isReached = TowerData.curLevel >= (C.TowInfAchCfg[id]?.level ?? Infinity);
    const listed = TowerData.towerAch.find(entry => entry.id === id);
    return listed?.state ?? (isReached ? ClearanceState.Claimable : ClearanceState.Unreached);
  }

  static get hasClearanceReward(): boolean {
    return TowerData.towerAch.some(({ state }) => state === ClearanceState.Claimable);
  }

  static checkTowerRed(): boolean {
    if (!FuncUtils.FuncOpen(EFuncType.Tower)) return false;
    if (RankData.checkRankRed()) return true;
    if (TowerData.isInit) return RedPointData.getLoginRedDot(EFuncType.Tower);
    TowerData.isUsePush = false;
    const isNovice = RoleData.level < setting(TowerSetting.RedBelowLevel);
    return TowerData.hasClearanceReward || (isNovice && TowerData.energy > 0);
  }

  // --- The eternity tower ------------------------------------------------------------------

  static get eternityMaxLevel(): number {
    return topLevel.value;
  }

  static get eternityMaxBuyNum(): number {
    return Math.max(0, ...rowsOf(C.TowSeniorAddTimesCfg).map(({ times }) => times));
  }

  static setEternityData(state: Reply<ProtoDef.TowerEternityData>): void {
    TowerData.eternityLvStars = state.msgEternalLevelStar;
    TowerData.eternityRew = state.starRew;
    TowerData.eternityBuyTimes = state.buyNum;
    TowerData.eternityCurLevel = state.level;
    TowerData.updateEternityFightTimes(state.surplusBattleNum);
  }

  static updateEternityData(reply: Reply<ProtoDef.TowerEternityFight>): void {
    const stars = reply.msgEternalLevelStar;
    TowerData.eternityCurLevel = Math.max(TowerData.eternityCurLevel, reply.level);
    if (stars)
      TowerData.eternityLvStars = [
        ...(TowerData.eternityLvStars ?? []).filter(({ level }) => level !== stars.level),
        stars,
      ];
    TowerData.updateEternityFightTimes(reply.surplusBattleNum);
  }

  static updateEternityRewData({ id }: Reply<ProtoDef.TowerEternityRewGet>): void {
    if (!TowerData.checkStarRew(id)) TowerData.eternityRew = [...(TowerData.eternityRew ?? []), id];
  }

  static updateEternityFightTimes(count: number): void {
    TowerData.eternityFightTimes = count;
  }

  static updateEternityBuyTimes(count: number): void {
    TowerData.eternityBuyTimes = count;
  }

  /** The ids of the star conditions met on a level. */
  static getEternityLvStar(level: number): readonly number[] {
    return TowerData.eternityLvStars?.find(entry => entry.level === level)?.star ?? [];
  }

  static getEternityStars(): number {
    return (TowerData.eternityLvStars ?? []).flatMap(({ star }) => star).length;
  }

  /** Whether a star reward is claimed. */
  static checkStarRew(id: number): boolean {
    return TowerData.eternityRew?.includes(id) ?? false;
  }

  static get hasStarReward(): boolean {
    const total = TowerData.getEternityStars();
    for (const { id, star } of rowsOf(C.TowSeniorInfAchCfg)) {
      if (star > total) break;
      if (!TowerData.checkStarRew(id)) return true;
    }
    return false;
  }

  static checkEternityRed(): boolean {
    if (!FuncUtils.FuncOpen(EFuncType.EternityTower)) return false;
    if (RankData.checkRankRed()) return true;
    if (!TowerData.eternityLvStars) return RedPointData.getLoginRedDot(EFuncType.EternityTower);
    TowerData.isUsePush = false;
    return TowerData.eternityFightTimes > 0 || TowerData.hasStarReward;
  }
}

ports.tower = TowerData;
