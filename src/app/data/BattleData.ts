import { BattleRecord, MAX_ROUND } from '#app/battle/report/BattleRecord';
import { C, rowsOf } from '#core/config/C';
import { ports } from '#core/ports';
import { LocalData } from '#core/utils/LocalData';
import { getOrCreate } from '#engine';
import type { FightReport } from '#formats/messages/fights';
import type { Cfg } from '#formats/records';
import type { RewardRecord } from './reward/record';

const speedButton = (): string => `speed${ports.role.rid}`;

/** The queue of received battles. The first is the current one. */
export class BattleData extends BattleRecord {
  static readonly maxRound = MAX_ROUND;

  static battleList: BattleData[] = [];
  static doingIndex = 0;
  /** From the opening of a battle until its screen has closed. */
  static isInBattle = false;
  /** Who won the battles of the last series of each kind of fight, by their order. */
  static winMap = new Map<number, Map<number, boolean>>();
  /** The speed that the player chose; 0 until it was read. */
  static battleSpeed = 0;

  /** Opens a screen after the battle. */
  private static next: (() => void) | null = null;

  /** What the battle paid, until it has been shown. */
  prize: RewardRecord | null = null;
  /** The outcomes of the battle's own series. */
  private series?: Map<number, boolean>;

  // --- The list ----------------------------------------------------------------------------

  static createBattle(report: FightReport, isRecord = false): BattleData {
    const battle = new BattleData(isRecord);
    battle.init(report);
    BattleData.battleList.push(battle);
    if (battle.isMoreBattle) battle.joinSeries();
    return battle;
  }

  /** A battle that stands in no list. */
  static initBattle(report: FightReport): BattleData {
    const battle = new BattleData();
    battle.init(report);
    return battle;
  }

  static get doingBattle(): BattleData | null {
    return BattleData.battleList[BattleData.doingIndex] ?? null;
  }
  static get battleNum(): number {
    return BattleData.battleList.length;
  }

  /** Nothing is left to be played. */
  static get isFinish(): boolean {
    const { doingIndex, battleList, doingBattle } = BattleData;
    return doingIndex === battleList.length - 1 ? doingBattle!.isFinish : doingIndex >= battleList.length;
  }

  static clearCur(): void {
    if (BattleData.doingBattle) BattleData.clearData(BattleData.doingBattle);
  }
  static clearData(battle: BattleData): void {
    battle.clear();
    BattleData.battleList = BattleData.battleList.filter(other => other !== battle);
  }

  static reset(): void {
    for (const battle of BattleData.battleList) battle.clear();
    BattleData.battleList = [];
    BattleData.doingIndex = 0;
  }

  /**
   * Opens a screen that the server asks for. It must not cover a battle, and then waits until that has closed; of several,
   * only the last one opens.
   */
  static whenOver(open: () => void): void {
    if (BattleData.isInBattle) BattleData.next = open;
    else open();
  }

  /** Call when a battle has closed. The next one of its series may run already. */
  static openNext(): void {
    const open = BattleData.next;
    BattleData.next = null;
    if (open) BattleData.whenOver(open);
  }

  static clear(): void {
    BattleData.reset();
    BattleData.next = null;
    BattleData.winMap.clear();
    BattleData.battleSpeed = 0;
    BattleData.isInBattle = false;
  }

  // --- Series ------------------------------------------------------------------------------

  /** A battle whose order is already there begins a new series. */
  private joinSeries(): void {
    const last = getOrCreate(BattleData.winMap, this.fightTypeId, () => new Map());
    this.series = last.has(this.curBatOrder) ? new Map() : last;
    this.series.set(this.curBatOrder, this.isWin);
    BattleData.winMap.set(this.fightTypeId, this.series);
  }

  /** Whether more battles of a series were won than lost: of the one that is shown, else of the last. */
  static moreBattleResult(fightType: number): boolean {
    const now = BattleData.doingBattle;
    const series = (now?.fightTypeId === fightType && now.series) || BattleData.winMap.get(fightType);
    const outcomes = [...(series?.values() ?? [])];
    return outcomes.filter(Boolean).length * 2 > outcomes.length;
  }

  // --- Speed -------------------------------------------------------------------------------

  static getDefSpeed(): number {
    BattleData.battleSpeed ||= Number(LocalData.getData(speedButton()) || 1);
    return BattleData.battleSpeed;
  }
  static setDefSpeed(speed: number): void {
    BattleData.battleSpeed = speed;
    LocalData.setData(speedButton(), speed);
  }

  // --- Tables ------------------------------------------------------------------------------

  /** The skill that an extra effect belongs to. */
  static skillForExId(id: number): Cfg<'SkillCfg'> | null {
    return rowsOf(C.SkillCfg).find(({ extraEffectID }) => extraEffectID.includes(id)) ?? null;
  }
}

ports.battle = BattleData;
