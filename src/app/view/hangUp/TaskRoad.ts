import { VipData } from '#app/data/VipData';
import { AComponent } from '#core/component/AComponent';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface TaskRoad extends Nodes<'a__hangUp/TaskRoad'> {}

/** How far the player is on the road of tasks, and what waits at its end. */
export class TaskRoad extends AComponent {
  protected override onCreate(): void {
    this.box.on('click', this, () => R.notifyView(EEvent.VipTaskView));
    this.refresh();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.msgVipData, EEvent.msgDrawVipTaskRew, EEvent.msgVipDataUpdate];
  }
  override handleMessage(): void {
    this.refresh();
  }

  refresh(): void {
    this.visible = VipData.isOpenTask();
    if (!this.visible) return;
    const [done, all] = VipData.finishCount();
    const [prize] = VipData.getCurTaskFinalCfg()?.reward ?? [];
    const isDone = done >= all;
    this.bar.max = all;
    this.bar.value = done;
    this.bar.setText();
    if (prize) this.icon.setItemJSON(prize);
    this.icon.showAsk(isDone);
    this.img_red.visible = isDone;
  }
}
