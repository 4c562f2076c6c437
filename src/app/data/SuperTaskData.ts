import { FuncUtils } from '#app/utils/FuncUtils';
import { C, rowsOf } from '#core/config/C';
import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ALL_CAMPS } from '#enums/camps';
import { EFuncType } from '#enums/EFuncType';
import type { ProtoDef } from '#enums/ProtoDef';
import {
  CAMP_CHECKS,
  CAMP_FORMATIONS,
  CampCheckState,
  MilestoneState,
  RelicLevelState,
  ROAD_ID_STEP,
  ROADS,
  TrialSetting,
  Week,
} from '#enums/trials';
import type { Reply } from '#formats/messages';
import type {
  MsgCampCopy,
  MsgCampData,
  MsgCheckInfo,
  MsgRelicLevelOpen,
  MsgRelicLevelState,
  MsgSmelt,
  MsgSmeltRank,
} from '#formats/messages/trials';
import type { Cfg, GItem } from '#formats/records';
import { HeroWarSpiritData } from './HeroWarSpiritData';
import { getStarByCardId } from './hero/cards';
import type { HeroInfo } from './hero/HeroInfo';
import { getHeroPower } from './hero/strength';
import { ItemData } from './ItemData';
import { monstersOf } from './monsters';
import { RedPointData } from './RedPointData';
import { checksOfRoad, type Milestone, milestoneOf } from './trialRoads';

export type CampCheck = Cfg<'TrialTwoCfg'> & { state: CampCheckState };

/** The fight that the guard screen started last. */
export interface LastTrial {
  /** The super trial's formation type, or the camp index. */
  form: number;
  func: EFuncType.SuperTask | EFuncType.TeamTask;
  /** The super trial's road, or the camp trial's check number. */
  type: number;
  camptype?: number;
}

/** The functions of the hub's cards, in their order. */
export const TRIAL_CARDS = [EFuncType.jobTask, EFuncType.TeamTask, EFuncType.ShengqiTask, EFuncType.WarSpiritRisk];

const ROAD_NAMES = ['神圣之路', '瀚海之路', '修罗之路'];

const stateIn = ({ msgCopyCheck = [] }: MsgCampCopy, number: number): CampCheckState =>
  msgCopyCheck.find(({ check }) => check === number)?.state ?? CampCheckState.Cleared;

/**
 * State of the super trial, the camp trial and the relic challenge (the `sq` members). Camps count from 0 in
 * `campType` and the lists, and from 1 in messages and tables.
 */
export class SuperTaskData {
  static readonly checkBase = ROADS.map(road => road * ROAD_ID_STEP);
  static readonly maxLength = CAMP_CHECKS;
  static readonly teamFormationType = CAMP_FORMATIONS;

  /**
   * The trial whose data came last, or that the player has entered since. It decides what `type` means below: a road, or
   * a check of the chosen camp.
   */
  static roadType: LastTrial['func'] | null = null;
  static lastBattleData: LastTrial | null = null;
  /** The server's red flags, in the order of the hub's cards. */
  static showRed = [false, false, false];

  static smeltData: MsgSmelt | null = null;
  static checkInfos: MsgCheckInfo[] = [];
  static rankData: Record<number, MsgSmeltRank[]> = {};
  static rankType = 1;
  /** Whether each road has a milestone to claim. `isAcmRed` fills it. */
  static amcRedArr: boolean[] = [];
  static autoFight = false;

  static campData: MsgCampData | null = null;
  static msgCampCopys: CampCheck[][] = [];
  /** The progress that the wheel shows for each camp. */
  static msgCampMax: number[] = [];
  static campType = 0;
  static sweepBuyNum = 0;
  static sweepNum = 0;

  /** Purchases of fights still allowed. */
  static sqBuyNum = 0;
  static sqLeftTimes = 0;
  static sqThisWeek: MsgRelicLevelOpen[] = [];
  static sqNextWeek: MsgRelicLevelOpen[] = [];
  static sqLevelStatus: MsgRelicLevelState[] = [];

  static readonly clear = fresh(SuperTaskData);

  // --- Checks of both trials -----------------------------------------------------------------

  static getCheckCfgByType(type: number): Cfg<'TrialOneCfg'> | CampCheck | null {
    if (SuperTaskData.roadType === EFuncType.SuperTask) return SuperTaskData.getRoadCheck(type);
    return SuperTaskData.getChecksCfg().find(({ chanpterId }) => chanpterId === type) ?? null;
  }

  /** The monsters of a check, and their power. */
  static getGuardListByType(type: number): [guards: { cardId: number; level: number; star: number }[], power: number] {
    const check = SuperTaskData.getCheckCfgByType(type);
    const guards = monstersOf(check?.monsterId ?? 0).map(({ cardId, lel }) => ({
      cardId,
      level: lel,
      star: getStarByCardId(cardId),
    }));
    return [guards, check?.battleNum ?? 0];
  }

  static getRewardListByType(type: number): GItem[] {
    return C.DropCfg[SuperTaskData.getCheckCfgByType(type)?.dropId ?? 0]?.dropItems ?? [];
  }

  // --- Super trial -------------------------------------------------------------------------

  static setSmeltData({ msgSmelt }: Reply<ProtoDef.SmeltDataResp>): void {
    SuperTaskData.roadType = EFuncType.SuperTask;
    SuperTaskData.smeltData = msgSmelt;
    if (msgSmelt.msgCheckInfo) SuperTaskData.checkInfos = msgSmelt.msgCheckInfo;
  }

  static setRankData({ type, msgSmeltRank }: Reply<ProtoDef.SmeltRankResp>): void {
    SuperTaskData.rankType = type;
    SuperTaskData.rankData[type] = msgSmeltRank;
  }

  static setRewardData({ type, msgCheckReward }: Reply<ProtoDef.RecSmeltRewResp>): void {
    const road = SuperTaskData.checkInfos[type - 1];
    if (!road) return;
    road.msgCheckReward ??= [];
    const known = road.msgCheckReward.find(({ check }) => check === msgCheckReward.check);
    if (known) known.state = MilestoneState.Claimed;
    else road.msgCheckReward.push(msgCheckReward);
  }

  static getNameByType(road: number): string {
    return ROAD_NAMES[road - 1];
  }

  static getMaxLevel(road: number): number {
    return checksOfRoad(road).length;
  }

  static isRoadFinished(road: number): boolean {
    return (SuperTaskData.checkInfos[road - 1]?.adoptNum ?? 0) >= SuperTaskData.getMaxLevel(road);
  }

  /** On a finished road the id stays that of the last check, and the number goes beyond it. */
  static getCheckIdByType(road: number): [id: number, number: number] {
    const number = (SuperTaskData.checkInfos[road - 1]?.adoptNum ?? 0) + 1;
    return [SuperTaskData.checkBase[road - 1] + Math.min(number, SuperTaskData.getMaxLevel(road)), number];
  }

  /** A road's next check, whichever trial's data came last. */
  static getRoadCheck(road: number): Cfg<'TrialOneCfg'> | null {
    const [id] = SuperTaskData.getCheckIdByType(road);
    return C.TrialOneCfg[id] ?? C.TrialOneCfg[id - 1] ?? null;
  }

  static getAcmRewardListByType(road: number): Milestone | null {
    return milestoneOf(road, SuperTaskData.checkInfos[road - 1]?.msgCheckReward ?? []);
  }

  static isAcmRed(): boolean {
    SuperTaskData.amcRedArr = SuperTaskData.checkInfos.map(({ type, adoptNum }) => {
      const milestone = SuperTaskData.getAcmRewardListByType(type);
      return milestone !== null && adoptNum >= milestone.check && milestone.state !== MilestoneState.Claimed;
    });
    return SuperTaskData.amcRedArr.includes(true);
  }

  /** The first of the strongest. */
  static getBestHero(heroes: readonly HeroInfo[]): HeroInfo | null {
    const powers = heroes.map(hero => getHeroPower(hero));
    return heroes[powers.indexOf(Math.max(...powers))] ?? null;
  }

  // --- Camp trial --------------------------------------------------------------------------

  static setCampData({ msgCampData }: Reply<ProtoDef.CampDataResp>): void {
    SuperTaskData.roadType = EFuncType.TeamTask;
    SuperTaskData.campData = msgCampData;
    SuperTaskData.sweepBuyNum = msgCampData.buyNum;
    for (const [index, camp] of (msgCampData.msgCampCopy ?? []).entries()) SuperTaskData.initChecksCfg(index, camp);
  }

  private static initChecksCfg(index: number, camp: MsgCampCopy): void {
    const rows = camp.msgCopyCheck?.length ? rowsOf(C.TrialTwoCfg).filter(({ type }) => type === index + 1) : [];
    const checks = rows.map(row => ({ ...row, state: stateIn(camp, row.chanpterId) }));
    const won = checks.filter(({ state }) => state === CampCheckState.Sweepable).map(({ chanpterId }) => chanpterId);
    SuperTaskData.msgCampCopys[index] = checks;
    SuperTaskData.msgCampMax[index] = Math.max(SuperTaskData.msgCampMax[index] ?? 0, ...won);
  }

  /** After a victory the progress names the check that is open now. */
  static setCheckData({ msgCampCopy: camp }: Reply<ProtoDef.ChallCampResp>): void {
    const checks = SuperTaskData.msgCampCopys[camp.type - 1];
    if (SuperTaskData.roadType !== EFuncType.TeamTask || !checks?.length) return;
    for (const check of checks) check.state = stateIn(camp, check.chanpterId);
    const open = camp.msgCopyCheck?.find(({ state }) => state === CampCheckState.Open);
    SuperTaskData.msgCampMax[camp.type - 1] = open?.check ?? checks.at(-1)!.chanpterId;
  }

  static getChecksCfg(): CampCheck[] {
    return SuperTaskData.msgCampCopys[SuperTaskData.campType] ?? [];
  }

  static getSecondRewardByType(type: number): GItem[] {
    return SuperTaskData.getChecksCfg().find(({ chanpterId }) => chanpterId === type)?.secondReward ?? [];
  }

  /** The price of one sweep. It is a copy: the coin bar reads the same row. */
  static get sweepPrice(): GItem {
    return { ...C.FunctionOpenCfg[EFuncType.TeamTask]!.resBar![0], num: 1 };
  }

  static get challengePrice(): GItem {
    return { ...C.FunctionOpenCfg[EFuncType.TeamTask]!.resBar![1], num: 1 };
  }

  /** The prop id of the sweep ticket. */
  static getItemId(): number | undefined {
    return C.FunctionOpenCfg[EFuncType.TeamTask]?.resBar?.[0]?.id;
  }

  /** Sweep tickets that can be bought a day. */
  static get MaxBuy(): number {
    return setting(TrialSetting.SweepTicketsToBuy);
  }

  /** The price of the n-th ticket of the day; null where none is sold. */
  static getCurCost(n = SuperTaskData.sweepBuyNum + 1): GItem | null {
    return C.CampNumCfg[n]?.cost ?? null;
  }

  /** The price of so many more tickets, as far as the daily limit allows them. */
  static countSweepCost(count: number): number {
    const { sweepBuyNum, MaxBuy } = SuperTaskData;
    let total = 0;
    for (let n = sweepBuyNum + 1; n <= Math.min(sweepBuyNum + count, MaxBuy); n++)
      total += SuperTaskData.getCurCost(n)?.num ?? 0;
    return total;
  }

  // --- Relic challenge ---------------------------------------------------------------------

  static setSqTaskData({ msgRelicData }: Reply<ProtoDef.onShengqiTaskData>): void {
    if (!msgRelicData) return;
    SuperTaskData.sqBuyNum = msgRelicData.surplusBuyNum;
    SuperTaskData.sqLeftTimes = msgRelicData.surplusBattleNum;
    SuperTaskData.sqThisWeek = msgRelicData.thisWeek ?? [];
    SuperTaskData.sqNextWeek = msgRelicData.nextWeek ?? [];
    SuperTaskData.sqLevelStatus = msgRelicData.msgRelicLevelState ?? [];
  }

  static updateOpenSet(which: Week, days: MsgRelicLevelOpen[]): void {
    if (which === Week.This) SuperTaskData.sqThisWeek = days;
    else SuperTaskData.sqNextWeek = days;
  }

  static updateLvStatus(changes: readonly MsgRelicLevelState[]): void {
    for (const change of changes) {
      const known = SuperTaskData.sqLevelStatus.find(({ level }) => level === change.level);
      if (known) known.state = change.state;
      else SuperTaskData.sqLevelStatus.push(change);
    }
  }

  static updateBuyNum(count: number): void {
    SuperTaskData.sqBuyNum = count;
  }

  static updateLeftTimes(count: number): void {
    SuperTaskData.sqLeftTimes = count;
  }

  static getOpenSet(which: Week): readonly MsgRelicLevelOpen[] {
    return which === Week.This ? SuperTaskData.sqThisWeek : SuperTaskData.sqNextWeek;
  }

  /** The weekdays on which a camp is open. */
  static getOpenDay(which: Week, camp: number): number[] {
    return SuperTaskData.getOpenSet(which)
      .filter(({ type }) => type === camp || type === ALL_CAMPS)
      .map(({ week }) => week);
  }

  static isOpenToday(camp: number): boolean {
    const today = new Date(TimeUtils.getServerTimeMill()).getDay() || 7;
    return SuperTaskData.getOpenDay(Week.This, camp).includes(today);
  }

  static getLvStatus(levelId: number): RelicLevelState {
    return SuperTaskData.sqLevelStatus.find(({ level }) => level === levelId)?.state ?? RelicLevelState.Locked;
  }

  // --- Red points --------------------------------------------------------------------------

  /** The war spirit trial has its own key, and does not count for the building. */
  static init(): void {
    const ownCards = TRIAL_CARDS.slice(0, 3);
    for (const [card, func] of ownCards.entries())
      RedPointData.register(func, SuperTaskData, () => SuperTaskData.isRedPoint()[card]);
    RedPointData.register(EFuncType.SuperTask, SuperTaskData, () =>
      SuperTaskData.isRedPoint().slice(0, ownCards.length).includes(true),
    );
  }

  /** One flag for each card of the hub. */
  static isRedPoint(): boolean[] {
    return [
      FuncUtils.FuncOpen(EFuncType.SuperTask) && SuperTaskData.isRoadRed(),
      FuncUtils.FuncOpen(EFuncType.TeamTask) && SuperTaskData.isCampRed(),
      FuncUtils.FuncOpen(EFuncType.ShengqiTask) && SuperTaskData.isRelicRed(),
      FuncUtils.FuncOpen(EFuncType.WarSpiritRisk) && SuperTaskData.isWarSpiritRed(),
    ];
  }

  static setRedPoint(card: number, on = true): void {
    SuperTaskData.showRed[card] = on;
  }

  private static isRoadRed(): boolean {
    const canFight =
      (SuperTaskData.smeltData?.surplusNum ?? 0) > 0 &&
      SuperTaskData.checkInfos.some(({ type }) => !SuperTaskData.isRoadFinished(type));
    return canFight || SuperTaskData.isAcmRed() || SuperTaskData.showRed[0];
  }

  private static isCampRed(): boolean {
    return ItemData.getPropNum(SuperTaskData.sweepPrice.id) > 0 || SuperTaskData.showRed[1];
  }

  private static isRelicRed(): boolean {
    if (SuperTaskData.sqLevelStatus.length) return SuperTaskData.sqLeftTimes > 0;
    return RedPointData.getLoginRedDot(EFuncType.ShengqiTask);
  }

  private static isWarSpiritRed(): boolean {
    const { riskData } = HeroWarSpiritData;
    return riskData ? riskData.surplusBattleNum !== 0 : RedPointData.getLoginRedDot(EFuncType.WarSpiritRisk);
  }
}
