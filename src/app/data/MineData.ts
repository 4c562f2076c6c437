import { MsgTips } from '#app/components/pop/MsgTips';
import { MineConfig } from '#app/data/MineConfig';
import { FuncUtils } from '#app/utils/FuncUtils';
import { C, rowsOf } from '#core/config/C';
import { L } from '#core/config/L';
import { fresh } from '#core/utils/fresh';
import { PathMgr } from '#core/utils/PathMgr';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EFuncType } from '#enums/EFuncType';
import { EMineLogType, EMineNumType } from '#enums/MineEnums';
import { WEEKDAYS } from '#enums/time';
import type {
  MsgMapData,
  MsgMineBattleLog,
  MsgMineDetails,
  MsgMineMapData,
  MsgMineOccupyData,
} from '#formats/messages/mine';
import type { GItem } from '#formats/messages/shared';
import { DROP_GROUP } from './drops';
import { MineTeamData } from './MineTeamData';
import { RoleData } from './RoleData';

/** The functions of the two modes, by their row. */
const MODES: Record<number, EFuncType> = { 1: EFuncType.SingleMine, 2: EFuncType.TeamMine };
const TEXT_LEADER_ONLY = 1151016;
/** The names of the other kinds have the ids before it. */
const TEXT_CRYSTAL_MINE = 1150020;

const today = (): Date => new Date(TimeUtils.getServerTimeMill());

/** The map reply of either mode. */
interface MineUserInfo extends Record<EMineNumType, number> {
  updateMapTime: number;
  msgMineOccupyData?: MsgMineOccupyData[];
  msgMapData?: MsgMapData;
}

/** The mine map, the player's or the team's occupations and the battle records, of whichever mode is current. */
export class MineData {
  /** Null before the first map reply. */
  private static IGMineData_S: MineUserInfo | null = null;
  private static IMineRecords: MsgMineBattleLog[] = [];
  /** Who guards the player's own mines, also while the store holds a team's. */
  private static ownGuards: readonly number[] = [];
  /** The record whose revenge is being prepared, or -1. */
  static ReqLogId = -1;
  /** The records were opened since the last robbery that allows a revenge. */
  static openRecord = false;
  /** When the newest record was made that the player has seen. */
  private static seenUntil = 0;
  /** Such a robbery was pushed, and the red point has not shown it yet. */
  static recordPush = false;

  static readonly clear = fresh(MineData);

  // --- Storing -----------------------------------------------------------------------------

  static setMineUserInfo(info: MineUserInfo): void {
    MineData.IGMineData_S = { ...info };
  }

  static updateOccupyList(list: MsgMineOccupyData[]): void {
    if (MineData.IGMineData_S) MineData.IGMineData_S.msgMineOccupyData = list;
  }

  /** The occupations of the single mode. */
  static updateOwnOccupyList(list: MsgMineOccupyData[]): void {
    MineData.ownGuards = list.flatMap(({ heroList }) => heroList);
    if (!MineTeamData.isTeamMine()) MineData.updateOccupyList(list);
  }

  /** False for a mine that is not among the occupations. */
  static updateOccupyData(occupation: MsgMineOccupyData): boolean {
    return replaceMine(MineData.IGMineData_S?.msgMineOccupyData, occupation);
  }

  static updateMapDatas(map?: MsgMapData): void {
    if (MineData.IGMineData_S) MineData.IGMineData_S.msgMapData = map;
  }

  /** False for a mine of another map. */
  static updateMineData(mine: MsgMineMapData): boolean {
    return replaceMine(MineData.getMapMineList(), mine);
  }

  static updateRefreshTime(time: number): void {
    if (MineData.IGMineData_S) MineData.IGMineData_S.updateMapTime = time;
  }

  static updateSNumByType(name: EMineNumType, value = 0): void {
    if (MineData.IGMineData_S) MineData.IGMineData_S[name] = value;
  }

  static setRecordData(logs: MsgMineBattleLog[]): void {
    MineData.IMineRecords = logs;
    // No push tells of a robbery while the connection was down.
    if (logs.some(log => log.revenge === EMineLogType.Revenge && log.battleTime > MineData.seenUntil))
      MineData.openRecord = false;
  }

  /** The player sees the records. */
  static markRecordsSeen(): void {
    MineData.openRecord = true;
    MineData.seenUntil = Math.max(MineData.seenUntil, ...MineData.IMineRecords.map(({ battleTime }) => battleTime));
  }

  /** Marks a record as avenged. */
  static updateRecord(logId: number): void {
    const log = MineData.IMineRecords.find(one => one.logId === logId);
    if (log) log.revenge = EMineLogType.Revenged;
  }

  // --- Lookups -----------------------------------------------------------------------------

  static getOccupyList(): MsgMineOccupyData[] {
    return [...(MineData.IGMineData_S?.msgMineOccupyData ?? [])].sort((a, b) => a.temId - b.temId);
  }

  static getOccupyData(temId: number): MsgMineOccupyData | undefined {
    return MineData.IGMineData_S?.msgMineOccupyData?.find(occupation => occupation.temId === temId);
  }

  static getMapMineList(): MsgMineMapData[] {
    return MineData.IGMineData_S?.msgMapData?.msgMineMapData ?? [];
  }

  static getMapMineData(temId: number): MsgMineMapData | undefined {
    return MineData.getMapMineList().find(mine => mine.temId === temId);
  }

  static getRecordList(): MsgMineBattleLog[] {
    return MineData.IMineRecords;
  }

  static getMineMapId(): number {
    return MineData.IGMineData_S?.msgMapData?.mapId ?? -1;
  }

  /** When the player may ask for another map; -1 before the first map reply. */
  static getRefreshTime(): number {
    return MineData.IGMineData_S?.updateMapTime ?? -1;
  }

  static getSNumByType(name: EMineNumType): number {
    return MineData.IGMineData_S?.[name] ?? 0;
  }

  static getMineName(type: number): string {
    return L.getLan(TEXT_CRYSTAL_MINE + 1 - type);
  }

  static getMinePackRes(name: string): string {
    return PathMgr.getRes(`mine/${name}.png`);
  }

  /** The cards of a monster group by slot, 0 for an empty one. */
  static getHeroCardsByNpcId(npcId: number): number[] {
    const group = C.MonsterGroupCfg[npcId];
    const members = group ? [group.m1, group.m2, group.m3, group.m4, group.m5, group.m6] : [];
    return members.map(id => C.HeroCfg[C.MonsterCfg[id]?.cardId ?? 0]?.cardId ?? 0);
  }

  /** What a mine produces, each with the amount 0. */
  static getDefaultRewards(temId: number): GItem[] {
    const drops = C.DropCfg[MineConfig.getConfig(temId)?.produce ?? 0]?.dropItems ?? [];
    return drops
      .flatMap(drop => (drop.attr === DROP_GROUP ? (C.DropGroupCfg[drop.id]?.drops ?? []) : drop))
      .map(({ attr, id }) => ({ attr, id, num: 0 }));
  }

  /** The whole minutes since a collection. */
  static minutesSince(recRewTime = 0): number {
    return Math.floor(Math.max(0, TimeUtils.getServerTime() - recRewTime) / 60);
  }

  // --- Tests -------------------------------------------------------------------------------

  static getIsOccupy(temId: number): boolean {
    return MineData.getMapMineData(temId)?.npcDead ?? false;
  }

  static getOccupyIsMy(temId: number): boolean {
    const mine = MineData.getMapMineData(temId);
    return mine !== undefined && RoleData.checkIsMy(mine.rid);
  }

  /** Whether a holder is the player, or in the team mode a member of the player's team. */
  static isOwnHolder(rid: number): boolean {
    return MineTeamData.isTeamMine() ? MineTeamData.checkInTeamByRid(rid) : RoleData.checkIsMy(rid);
  }

  static getInBattleCD(temId: number): boolean {
    return (MineData.getMapMineData(temId)?.battleTime ?? 0) > TimeUtils.getServerTime();
  }

  /** The same for a mine of a details list, which may lie on another map. */
  static getSIdInBattleCD(temId: number, mines: readonly MsgMineDetails[]): boolean {
    return (mines.find(mine => mine.temId === temId)?.battleTime ?? 0) >= TimeUtils.getServerTime();
  }

  static getInProtectCD(temId: number): boolean {
    return (MineData.getMapMineData(temId)?.protectTime ?? 0) > TimeUtils.getServerTime();
  }

  static getCanRefreshMap(): boolean {
    return TimeUtils.getServerTime() >= MineData.getRefreshTime();
  }

  static getMineIdInCurMap(temId: number): boolean {
    return MineConfig.getConfig(temId)?.mapId === MineData.getMineMapId();
  }

  static getUnlockNum(): number {
    return MineConfig.vipUnlockList.filter(level => RoleData.vipLv >= level).length;
  }

  static getIsOccupyFull(): boolean {
    return MineData.getOccupyList().length >= MineData.getUnlockNum();
  }

  static checkOccupyTimesFull(): boolean {
    return MineData.getSNumByType(EMineNumType.S_RobNum) <= 0;
  }

  static getHeroOccupying(heroId: number): boolean {
    return MineData.getOccupyList().some(({ heroList }) => heroList.includes(heroId));
  }

  /** Whether the hero guards one of the player's own mines. A team's guards stand in the line-up that it is offered. */
  static checkInLineUp(heroId: number): boolean {
    return MineData.ownGuards.includes(heroId);
  }

  static checkTotemInBattle(totemId: number): boolean {
    return MineData.getOccupyList().some(occupation => occupation.totemId === totemId);
  }

  /** In a team only the leader may act. */
  static checkPermiss(showTip = true): boolean {
    const mayAct = !MineTeamData.isTeamMine() || MineTeamData.getIsLeader();
    if (!mayAct && showTip) MsgTips.tipsError2Tag(TEXT_LEADER_ONLY);
    return mayAct;
  }

  /** A pushed robbery counts once, also before the records have been fetched. */
  static checkRecordRed(): boolean {
    const hasNews = MineData.recordPush || MineData.IMineRecords.some(log => log.revenge === EMineLogType.Revenge);
    MineData.recordPush = false;
    return hasNews && !MineData.openRecord;
  }

  // --- Open days. Schedules read "second minute hour day month weekdays". ------------------

  static getInCronWeek(weekday: number, cron: string): boolean {
    return TimeUtils.getTimeByStrValue(cron).week?.includes(WEEKDAYS[weekday]) ?? false;
  }

  static getOpenByGameType(gameType: number): boolean {
    const row = C.MineZoneCfg[gameType];
    return Boolean(row) && MineData.isToday(row!.actBeginCron) && FuncUtils.FuncOpen(MODES[gameType]);
  }

  private static isToday(cron: string): boolean {
    return MineData.getInCronWeek(today().getDay(), cron);
  }

  /** Whether any mode is open today, and by which schedule; without one nothing is known of today. */
  static getDayCron(): { isopen: boolean; cron: string } {
    const rows = rowsOf(C.MineZoneCfg);
    const open = rows.find(({ actBeginCron }) => MineData.isToday(actBeginCron));
    if (open) return { isopen: true, cron: open.actBeginCron };
    return { isopen: false, cron: rows.find(({ actEndCron }) => MineData.isToday(actEndCron))?.actEndCron ?? '' };
  }

  /** The schedule's time today, in seconds. On a day that it names, so many milliseconds are added. */
  static getCronTime(cron: string, addMs = 0): number {
    const { second, minute, hour } = TimeUtils.getTimeByStrValue(cron);
    const time = today().setHours(hour, minute, second, 0);
    return (time + (MineData.isToday(cron) ? addMs : 0)) / 1000;
  }
}

function replaceMine<T extends { temId: number }>(list: T[] = [], entry: T): boolean {
  const index = list.findIndex(({ temId }) => temId === entry.temId);
  if (index >= 0) list[index] = entry;
  return index >= 0;
}
