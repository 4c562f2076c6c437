import { setting } from '#core/config/setting';
import { fresh } from '#core/utils/fresh';
import { GuildModeSetting } from '#enums/guildModes';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { FMemberRank } from '#formats/messages/guildBosses';

type TaskInfo = Reply<ProtoDef.MissionInfoReq>;

/** The guild's mission boss. */
export class GuildTaskData {
  static IGTaskInfo: TaskInfo | null = null;
  static readonly clear = fresh(GuildTaskData);

  static setTaskInfo(info: TaskInfo): void {
    GuildTaskData.IGTaskInfo = info;
  }

  static getTaskInfo(): TaskInfo | null {
    return GuildTaskData.IGTaskInfo;
  }

  static getTaskRanks(): FMemberRank[] {
    return GuildTaskData.IGTaskInfo?.member ?? [];
  }

  static updateTaskFight(count: number): void {
    if (GuildTaskData.IGTaskInfo) GuildTaskData.IGTaskInfo.fightCount = count;
  }

  static get fightsLeft(): number {
    const limit = setting(GuildModeSetting.MissionFights);
    return Math.max(0, limit - (GuildTaskData.IGTaskInfo?.fightCount ?? 0));
  }
}
