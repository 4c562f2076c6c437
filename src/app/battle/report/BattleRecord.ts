import { RoleData } from '#app/data/RoleData';
import { sayError } from '#core/common/log';
import { C } from '#core/config/C';
import { BattleSide, BattleType, FormatType } from '#enums/battle';
import type { FightReport, ReportCamp } from '#formats/messages/fights';
import { BattleRound } from '../rounds/BattleRound';
import { readRound } from '../rounds/records';
import { joinResLoad } from './effects';
import { type BattleRole, chooseMap, readRole, standIn } from './looks';
import { Roster } from './Roster';

/** A fight ends after so many rounds where its table names no other number. */
export const MAX_ROUND = 15;

/** The player leads the camp, or fights in its team. */
const isOwn = ({ r }: ReportCamp): boolean =>
  r !== undefined && [r.r, ...(r.m ?? [])].some(rid => rid === RoleData.rid);

/** One battle as the server decided it, seen from the player's side. */
export class BattleRecord extends Roster {
  fightTypeId: number = BattleType.Main;
  /** The group of monsters, 0 without one. */
  monsterGroupId = 0;
  /** The battles of the series, and the place of this one among them, from 1. */
  totalBatNum = 0;
  curBatOrder = 0;
  /** Conditions for stars, and those that were met. */
  starCfg: readonly number[] = [];
  star: readonly number[] = [];
  /** The player's camp attacked, and won. */
  isAttackCamp = true;
  isWin = false;
  /** Active halos of the player's camp, and of the other. */
  myCmpHalo: readonly number[] = [];
  beCmpHalo: readonly number[] = [];
  /** Null for a battle that can't be played or was cleared. */
  roundList: readonly BattleRound[] | null = null;
  /** The files of the effects that will be shown. */
  readonly effResList = new Set<string>();

  private mine?: BattleRole;
  private other?: BattleRole;
  private cursor = 0;
  private map = 0;

  /** Whether it is a stored battle that is shown again. */
  constructor(readonly isRecord = false) {
    super();
  }

  init({ a, b, r: rounds = [], ...report }: FightReport): void {
    this.isAttackCamp = !isOwn(b);
    const [own, other] = this.isAttackCamp ? [a, b] : [b, a];
    this.fightTypeId = report.f;
    this.monsterGroupId = report.c ?? 0;
    this.totalBatNum = report.t ?? 0;
    this.curBatOrder = report.o ?? 0;
    this.starCfg = report.s ?? [];
    this.star = report.x ?? [];
    this.isWin = own.w ?? false;
    this.myCmpHalo = own.h ?? [];
    this.beCmpHalo = other.h ?? [];
    this.mine = own.r && readRole(own.r);
    this.other = other.r && readRole(other.r);
    this.enter(own, other);
    this.roundList = rounds.map(round => {
      const record = readRound(round);
      joinResLoad(record, this.effResList);
      for (const action of record.actions) this.calcuHurt(action);
      return new BattleRound(record);
    });
    if (rounds.length) return;
    sayError('a battle without rounds', this.fightTypeId);
    this.clear();
  }

  /** A cleared battle counts as finished. */
  clear(): void {
    for (const round of this.roundList ?? []) round.clear();
    this.roundList = null;
    this.effResList.clear();
    this.mine = this.other = undefined;
    this.myCmpHalo = this.beCmpHalo = [];
    this.leave();
  }

  // --- Rounds ------------------------------------------------------------------------------

  get doingRound(): BattleRound | null {
    while (this.roundList?.[this.cursor]?.isFinish) this.cursor++;
    return this.roundList?.[this.cursor] ?? null;
  }

  get isFinish(): boolean {
    return this.roundList?.slice(this.cursor).every(({ isFinish }) => isFinish) ?? true;
  }

  /** The number of the present round. */
  get round(): number {
    return this.cursor + 1;
  }

  /** Back to the beginning. */
  reset(): void {
    this.cursor = 0;
    for (const round of this.roundList ?? []) round.reset();
  }

  /** Whether the battle was lost by reaching the round limit. */
  get isMaxRoundFail(): boolean {
    const most = C.FightTypeCfg[this.fightTypeId]?.maxRound || MAX_ROUND;
    return !this.isWin && (this.roundList?.length ?? 0) >= most;
  }

  // --- Series ------------------------------------------------------------------------------

  get isMoreBattle(): boolean {
    return this.totalBatNum > 1;
  }
  /** No other battle of its series follows. */
  get isLastBattle(): boolean {
    return !this.isMoreBattle || this.curBatOrder >= this.totalBatNum;
  }

  // --- Looks -------------------------------------------------------------------------------

  get myRole(): BattleRole | null {
    const [first] = this.getCampUnits(BattleSide.SideDown);
    return this.mine ?? (first ? standIn(first) : null);
  }

  /** Without a player one of the units stands for the camp. */
  getBeRole(index = 0): BattleRole | null {
    const units = this.getCampUnits(BattleSide.SideUp);
    const unit = units[Math.min(index, units.length - 1)];
    return this.other ?? (unit ? standIn(unit) : null);
  }

  /** The background. It is chosen once: everything that loads it has to get the same. */
  get mapId(): number {
    this.map ||= chooseMap(this.fightTypeId);
    return this.map;
  }

  /** How the enemies stand. */
  get formatType(): FormatType {
    const group = this.monsterGroupId > 0 ? C.MonsterGroupCfg[this.monsterGroupId] : undefined;
    return group?.type || FormatType.common;
  }
}
