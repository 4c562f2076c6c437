import { SuperTaskData } from '#app/data/SuperTaskData';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import type { RoadMilestone } from './SuperTaskAcmItem';

export interface SuperTaskAcmView extends Nodes<'superTask/SuperTaskAcmView'> {}

/** The current milestone of each road. */
export class SuperTaskAcmView extends AView {
  protected override onCreate(): void {
    this.refreshRewardData();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.SuperAcmResp, EEvent.SuperSelectResp];
  }

  override handleMessage(): void {
    this.refreshRewardData();
  }

  override onRefresh(): void {
    this.refreshRewardData();
  }

  private refreshRewardData(): void {
    if (!SuperTaskData.smeltData) return;
    const milestones = SuperTaskData.checkInfos.flatMap(({ type, adoptNum }): RoadMilestone[] => {
      const milestone = SuperTaskData.getAcmRewardListByType(type);
      return milestone ? [{ ...milestone, type, level: adoptNum }] : [];
    });
    this.list.update(milestones);
  }
}
