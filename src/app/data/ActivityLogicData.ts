import { rowsOf, type Table } from '#core/config/C';
import { arrayToMap } from '#core/config/grouping';
import { fresh } from '#core/utils/fresh';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EOnlineRewardType } from '#enums/activity';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { OnlineRewardInfo } from '#formats/messages/activities';

/** The state of the rewards for time online. */
export class ActivityLogicData {
  /** By `tid`. */
  private static IGOnlineRewards: Table<OnlineRewardInfo> = {};

  static readonly clear = fresh(ActivityLogicData);

  static setOnlineReward({ info }: Reply<ProtoDef.OnlineRewardInfoReq>): void {
    ActivityLogicData.IGOnlineRewards = arrayToMap(info, 'tid');
  }

  /** In ascending `tid`. */
  static getOnlineInfoList(): OnlineRewardInfo[] {
    return rowsOf(ActivityLogicData.IGOnlineRewards);
  }

  static getOnlineInfo(tid: number): OnlineRewardInfo | null {
    return ActivityLogicData.IGOnlineRewards[tid] ?? null;
  }

  static getCanReceive(tid: number): boolean {
    const reward = ActivityLogicData.getOnlineInfo(tid);
    return reward?.type === EOnlineRewardType.Unlocked && TimeUtils.getServerTime() >= reward.time;
  }

  static getNextOnlineInfo(): OnlineRewardInfo | null {
    return ActivityLogicData.getOnlineInfoList().find(({ type }) => type === EOnlineRewardType.Unlocked) ?? null;
  }
}
