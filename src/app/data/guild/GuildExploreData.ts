import { RoleData } from '#app/data/RoleData';
import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import { GuildModeSetting } from '#enums/guildModes';
import type { ProtoDef } from '#enums/ProtoDef';
import { HOUR } from '#enums/time';
import type { Reply } from '#formats/messages';
import type { FTreasure } from '#formats/messages/guildBosses';

type ExploreInfo = Reply<ProtoDef.TreasureInfoReq>;

/** The guild's treasure hunt: the found bosses, and the player's fatigue and search cool-down. */
export class GuildExploreData {
  static IGExploreInfo: ExploreInfo | null = null;
  /** Set while a sweep is under way: saving the formation then starts no fight. */
  static sweepSave = false;
  static readonly clear = fresh(GuildExploreData);

  static setExploreInfo(info: ExploreInfo): void {
    GuildExploreData.IGExploreInfo = info;
  }

  static getExploreInfo(): ExploreInfo | null {
    return GuildExploreData.IGExploreInfo;
  }

  /** Replaces a listed boss, or removes it when it is dead. Two members can have found the same kind of boss. */
  static updateExploreInfo(boss: FTreasure): void {
    const info = GuildExploreData.IGExploreInfo;
    if (!info?.treasure) return;
    const index = info.treasure.findIndex(({ rid, bossId }) => rid === boss.rid && bossId === boss.bossId);
    if (index >= 0) info.treasure.splice(index, 1, ...(boss.hp > 0 ? [boss] : []));
    if (boss.rid === RoleData.rid && boss.hp <= 0) info.bossId = 0;
  }

  static get maxFatigue(): number {
    return setting(GuildModeSetting.FatigueMax);
  }

  /** The server time at which all points are back. */
  static getFatigueEndTime(): number {
    const info = GuildExploreData.IGExploreInfo;
    if (!info) return 0;
    const missing = Math.max(GuildExploreData.maxFatigue - info.fatigue, 0);
    return info.fatigueTime + missing * HOUR * setting(GuildModeSetting.FatigueHours);
  }

  static getFatigueTime(): number {
    return Math.max(0, GuildExploreData.getFatigueEndTime() - TimeUtils.getServerTime());
  }

  /** Seconds until the next search; -1 once that time has passed. */
  static getCoolingTime(): number {
    const info = GuildExploreData.IGExploreInfo;
    return info ? Math.max(-1, info.searchTime - TimeUtils.getServerTime()) : 0;
  }

  static canSearch(): boolean {
    const info = GuildExploreData.IGExploreInfo;
    return info !== null && !info.bossId && GuildExploreData.getCoolingTime() <= 0;
  }
}
