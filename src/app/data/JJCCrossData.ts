import { MoneyMgr } from '#app/manager/MoneyMgr';
import { sayError } from '#core/common/log';
import { C, rowsOf } from '#core/config/C';
import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import {
  BracketReward,
  CrossFormation,
  DEFAULT_SIGN_UP_LEVEL,
  JJCCrossState,
  type JJCCrossType,
  SIGN_UP_LEVEL_SETTING,
} from '#enums/arenas';
import { ARENA_TICKET } from '#enums/ladder';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { ArenaFormation3v3WrapInfo, ArenaKing4Proto, ArenaTimeItem } from '#formats/messages/crossArena';
import type { GAreanPoint } from '#formats/messages/ladder';
import { RoleData } from './RoleData';

type MeleeReply = Reply<ProtoDef.onArenaCrossPreMatchGetInfoReq_261005>;

/** The tabs of the reward popup. Melee rewards are rows of `ArenaCrossRewardCfg`, the others of `ArenaTypeRewardCfg`. */
export enum CrossRewardList {
  Melee = 1,
  Diamond = 2,
  King = 3,
}

export interface CrossReward {
  id: number;
  type: CrossRewardList;
}

/** State of the cross-server arena. Only the server moves the phase. */
export class JJCCrossData {
  /** A `JJCCrossState`; 0 until the first reply. */
  static matchState = 0;
  static matchTime: ArenaTimeItem[] | null = null;
  static meleeData: Required<MeleeReply> | null = null;
  static formation_def: ArenaFormation3v3WrapInfo | null = null;
  static formation_atk: ArenaFormation3v3WrapInfo | null = null;
  /** Of the last melee fight, until the result screen has shown them. */
  static points: GAreanPoint[] = [];
  /** The player's diamond group, or 0. */
  static groupId = 0;
  static guessTarget = 0;
  static guessType = 0;
  /** The kings of each season that was requested. */
  static kingData = new Map<number, ArenaKing4Proto[]>();
  static maxKingPhase = 0;

  static readonly clear = fresh(JJCCrossData);

  static saveMatchTime({ state, items }: Reply<ProtoDef.onArenaGetTimeInfoReq_261014>): void {
    JJCCrossData.matchState = state;
    JJCCrossData.matchTime = items;
    // A new season may have begun while the player was logged in.
    if (state < JJCCrossState.STONE_8_4_B) JJCCrossData.groupId = 0;
    if (state < JJCCrossState.PREMATCH_B) JJCCrossData.meleeData = null;
  }

  static getMatchTime(type: JJCCrossType): ArenaTimeItem | undefined {
    if (!JJCCrossData.matchTime) sayError('JJCCrossData.matchTime == null');
    return JJCCrossData.matchTime?.find(window => window.type === type);
  }

  static saveMelee({ oppoents, ...record }: MeleeReply): void {
    JJCCrossData.meleeData = { ...record, oppoents };
  }

  static saveKing({ phase, king4 }: Reply<ProtoDef.onArenaGetKing4Req_261012>): void {
    JJCCrossData.maxKingPhase = Math.max(JJCCrossData.maxKingPhase, phase);
    JJCCrossData.kingData.set(phase, king4);
  }

  static getKingData(season: number): ArenaKing4Proto[] | undefined {
    return JJCCrossData.kingData.get(season);
  }

  static saveMyFormation({ type, formation }: Reply<ProtoDef.onArenaGetAthleteFormation3V3Req_261010>): void {
    if (type === CrossFormation.Defence) JJCCrossData.formation_def = formation ?? null;
    else if (type === CrossFormation.Attack) JJCCrossData.formation_atk = formation ?? null;
  }

  static getMyFormation(type: CrossFormation): ArenaFormation3v3WrapInfo | null {
    return type === CrossFormation.Defence ? JJCCrossData.formation_def : JJCCrossData.formation_atk;
  }

  static checkInLineUp(heroId: number): boolean {
    const teams = [JJCCrossData.formation_atk, JJCCrossData.formation_def].flatMap(own => own?.formations ?? []);
    return teams.some(({ entities }) => entities.some(slot => slot.heroId === heroId));
  }

  static checkMyFormationEmpty(type: CrossFormation): boolean {
    return !JJCCrossData.getMyFormation(type)?.formations.some(({ entities }) => entities.some(({ cardId }) => cardId));
  }

  static getRewardConfg(): Record<CrossRewardList, CrossReward[]> {
    const listed = (type: CrossRewardList, rows: { id: number }[]) => rows.map(({ id }) => ({ id, type }));
    const ofKinds = (...kinds: BracketReward[]) =>
      rowsOf(C.ArenaTypeRewardCfg).filter(({ type }) => kinds.includes(type));
    const { Melee, Diamond, King } = CrossRewardList;
    return {
      [Melee]: listed(Melee, rowsOf(C.ArenaCrossRewardCfg)),
      [Diamond]: listed(Diamond, ofKinds(BracketReward.Promotion, BracketReward.Diamond)),
      [King]: listed(King, ofKinds(BracketReward.King)),
    };
  }

  static get hasFreeChallenge(): boolean {
    return (JJCCrossData.meleeData?.challengeNum ?? 0) > 0;
  }

  static get canPayChallenge(): boolean {
    return JJCCrossData.hasFreeChallenge || MoneyMgr.checkMoneyJSON(ARENA_TICKET);
  }

  static get signUpLevel(): number {
    return setting(SIGN_UP_LEVEL_SETTING) || DEFAULT_SIGN_UP_LEVEL;
  }

  static get isSignedUp(): boolean {
    return !JJCCrossData.checkMyFormationEmpty(CrossFormation.Defence);
  }

  /** Never for a player who can't take part: nothing would put it out. */
  static checkJJCCrossShowRed(): boolean {
    const { matchState, meleeData, isSignedUp } = JJCCrossData;
    if (matchState === JJCCrossState.APPLY_B) return !isSignedUp && RoleData.level >= JJCCrossData.signUpLevel;
    return matchState === JJCCrossState.PREMATCH_B && isSignedUp && meleeData !== null && JJCCrossData.canPayChallenge;
  }
}
