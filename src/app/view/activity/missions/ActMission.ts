import type { ActivityRef } from '#app/data/activityRows';
import { AView } from '#core/base/AView';
import { sayError } from '#core/common/log';
import type { Table } from '#core/config/C';
import { EActTaskStatus } from '#enums/activityGames';
import type { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { countDownToEnd } from '../countdowns';
import { type Mission, MissionState } from './ActMissionListItem';

export interface ActMission extends AView<ActivityRef>, Nodes<'activity/fish6222/ActMission6222'> {}

const STATES: Partial<Record<number, MissionState>> = {
  [EActTaskStatus.Open]: MissionState.Open,
  [EActTaskStatus.Claimed]: MissionState.Complete,
};

/** Base of the task lists that earn dice and keys. A subclass observes its two replies that carry the list. */
export abstract class ActMission extends AView<ActivityRef> {
  protected abstract get table(): Table<Cfg<'FishRiskTaskCfg'>>;
  protected abstract requestTasks(activityId: number): void;
  protected abstract claim(activityId: number, taskId: number): void;

  private get activityId(): number {
    return this.data.actId;
  }

  protected override onCreate(): void {
    countDownToEnd(this.lbl_time, this.activityId);
    this.requestTasks(this.activityId);
  }

  override onRefresh(): void {
    this.requestTasks(this.activityId);
  }

  protected showTasks({ aid, tasks }: Reply<ProtoDef.onFishRiskTaskReq_1360001>): void {
    if (aid !== this.activityId) return;
    const missions = tasks.flatMap(({ templateId, num, rewardStatus }): Mission[] => {
      const row = this.table[templateId];
      if (!row) sayError('活动任务表中找不到', templateId);
      const state = STATES[rewardStatus] ?? MissionState.Claimable;
      return row ? [{ row, num, state, claim: () => this.claim(aid, templateId) }] : [];
    });
    this.list.update(missions.sort((a, b) => a.state - b.state || a.row.id - b.row.id));
  }
}
