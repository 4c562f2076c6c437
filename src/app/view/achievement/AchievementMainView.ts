import { AchievementData } from '#app/data/AchievementData';
import { HangUpModel } from '#app/model/HangUpModel';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { LocalSaveData } from '#core/utils/LocalSaveData';
import { EEvent } from '#enums/event/EEvent';
import { DarkWalkMission, TaskState } from '#enums/tasks';
import { PopEnum } from '#enums/view';
import type { Nodes } from '#generated/nodes';

export interface AchievementMainView extends Nodes<'achievement/AchievementMainView'> {}

/** The achievements: a tab of the task window, or a pop-up of their own. */
export class AchievementMainView extends AView {
  protected override onCreate(): void {
    AchievementData.isUsePush = false;
    this.btn_close.visible = this.viewInfo?.popType !== PopEnum.Null;
    this.btn_close.on('click', this, this.close);
    if (AchievementData.data) this.showList();
    else HangUpModel.AchieveDataReq_1318000();
  }

  override onRefresh(): void {
    if (AchievementData.data) this.showList();
  }

  protected override doDestroy(): void {
    AchievementData.updateRedPoint();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.Achievemnt_1318000, EEvent.Achievemnt_1318001, EEvent.Achievemnt_1318050];
  }

  override handleMessage(): void {
    this.onRefresh();
  }

  private showList(): void {
    const shown = AchievementData.getShown();
    this.list.update(shown);
    AchievementData.updateRedPoint();
    if (shown.some(({ id, state }) => id === DarkWalkMission.achievement && state === TaskState.Claimed))
      LocalSaveData.setItem('DarkWalk-2', true);
  }
}
