import { MsgTips } from '#app/components/pop/MsgTips';
import { RedPointData } from '#app/data/RedPointData';
import { RoleData } from '#app/data/RoleData';
import { C } from '#core/config/C';
import { L } from '#core/config/L';
import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { EFuncType } from '#enums/EFuncType';
import { GuildBattleState, GuildLevel, GuildMatchRise, GuildTeamType } from '#enums/guild';
import { GuildModeSetting } from '#enums/guildModes';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { FBattleBox, FBattleBoxBase, FBattleFaction, FBattleInfo } from '#formats/messages/guildWar';

type BattleInfo = Reply<ProtoDef.BattleInfoReq_128033>;

/** The league's or the rise flag's number is added to these. */
const TEXT_LEAGUES = 5000121;
const TEXT_RISE_FLAGS = 5000141;
const TEXT_SEASON_OVER = 5000282;

export const LEAGUES = [GuildLevel.Bronze, GuildLevel.Silver, GuildLevel.Platinum, GuildLevel.King];
/** Bronze has no boxes. */
export const BOX_LEAGUES = LEAGUES.slice(1);

export const boxRedKey = (league: number): number => EFuncType.GuildBattle + league;
export const groupRedKey = (league: number): number => EFuncType.GuildBattleRank_1 + league - 1;

const leftOf = (limit: GuildModeSetting, used: number): number => Math.max(0, setting(limit) - used);

/** The guild war: the current match, and the league boxes. */
export class GuildWarData {
  static IGBattleInfo: BattleInfo | null = null;
  static IGBattleBoxs: FBattleBox[] | null = null;
  static readonly clear = fresh(GuildWarData);

  static initRedPoints(): void {
    for (const league of BOX_LEAGUES) {
      const canOpen = () => GuildWarData.grade >= league && !GuildWarData.getRoleGetBoxByType(league);
      RedPointData.register(boxRedKey(league), GuildWarData, canOpen);
    }
    for (const league of LEAGUES)
      RedPointData.register(groupRedKey(league), GuildWarData, () => GuildWarData.grade === league);
  }

  // --- The match ---------------------------------------------------------------------------

  static setBattleInfo(info: BattleInfo): void {
    GuildWarData.IGBattleInfo = info;
  }

  static getBattleInfo(): BattleInfo | null {
    return GuildWarData.IGBattleInfo;
  }

  static updateBattleInfo<Field extends keyof BattleInfo>(field: Field, value: BattleInfo[Field]): void {
    if (GuildWarData.IGBattleInfo) GuildWarData.IGBattleInfo[field] = value;
  }

  /** The guild's league, or 0. */
  static get grade(): number {
    return GuildWarData.IGBattleInfo?.grade ?? 0;
  }

  /** Rounds are being fought, but without this guild. */
  static get isLeftOut(): boolean {
    const { status, stage, grade } = GuildWarData.IGBattleInfo ?? {};
    return (status === GuildBattleState.Fighting || status === GuildBattleState.FightEnd) && !(stage && grade);
  }

  /** True while the season has not ended. */
  static checkActEnd(showTip = true): boolean {
    const info = GuildWarData.IGBattleInfo;
    if (info?.status !== GuildBattleState.ActivityEnd) return info !== null;
    if (showTip) MsgTips.tipsError2Tag(TEXT_SEASON_OVER);
    return false;
  }

  static getTeamInfo(side: GuildTeamType): FBattleFaction | undefined {
    const wantsOwn = side === GuildTeamType.Myself;
    return GuildWarData.IGBattleInfo?.faction.find(({ faction }) => (faction.id === RoleData.factionId) === wantsOwn);
  }

  /** The player's entry; only who has one may attack. */
  static getRoleBattleInfo(): FBattleInfo | undefined {
    return GuildWarData.getTeamInfo(GuildTeamType.Myself)?.info.find(({ role }) => role.rid === RoleData.rid);
  }

  static attacksLeft(member = GuildWarData.getRoleBattleInfo()): number {
    return leftOf(GuildModeSetting.WarAttacks, member?.attk ?? 0);
  }

  static defencesLeft({ guard }: FBattleInfo): number {
    return leftOf(GuildModeSetting.WarDefences, guard);
  }

  static isBeaten({ hero }: FBattleInfo): boolean {
    return hero.every(({ curHp }) => curHp <= 0);
  }

  // --- Boxes -------------------------------------------------------------------------------

  static setBattleBoxs({ box = [] }: { box?: FBattleBox[] }): void {
    GuildWarData.IGBattleBoxs = box;
  }

  static getBattleBoxs(): FBattleBox[] | null {
    return GuildWarData.IGBattleBoxs;
  }

  private static openedBoxes(league: number): FBattleBoxBase[] {
    return GuildWarData.IGBattleBoxs?.find(({ type }) => type === league)?.box ?? [];
  }

  /** Nothing while the box at that place is closed. */
  static getBoxInfo(league: number, place: number): FBattleBoxBase | undefined {
    return GuildWarData.openedBoxes(league).find(({ post }) => post === place);
  }

  static getRoleGetBoxByType(league: number): boolean {
    return GuildWarData.openedBoxes(league).some(({ rid }) => rid === RoleData.rid);
  }

  // --- Leagues -----------------------------------------------------------------------------

  /** What a place in a group leads to; -1 for a league without a row. */
  static getMatchRiseFlog(league: number, rank: number): GuildMatchRise | -1 {
    const row = C.SociatyMathCfg[league];
    if (!row) return -1;
    if (row.upMin <= rank && rank <= row.upMax) return GuildMatchRise.UpLevel;
    return row.keepMin <= rank && rank <= row.keepMax ? GuildMatchRise.KeepLevel : GuildMatchRise.ReduceLevel;
  }

  static getRiseFlogName(flag: number): string {
    return flag > 0 ? L.getLan(TEXT_RISE_FLAGS + flag) : '';
  }

  static getLevelName(league: number): string {
    return LEAGUES.includes(league) ? L.getLan(TEXT_LEAGUES + league) : '';
  }
}
