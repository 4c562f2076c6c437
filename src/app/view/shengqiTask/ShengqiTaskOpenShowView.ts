import { SuperTaskData } from '#app/data/SuperTaskData';
import { AView } from '#core/base/AView';
import type { NotificationName } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { Week } from '#enums/trials';
import type { Nodes } from '#generated/nodes';
import { wholeWeek } from './schedule';

export interface ShengqiTaskOpenShowView extends Nodes<'shengqiTask/ShengqiTaskOpenShowView'> {}

/** The page of both tabs of the schedule window: this week's schedule, or next week's. */
export class ShengqiTaskOpenShowView extends AView {
  private week = Week.This;

  protected override onCreate(): void {
    this.btn_edit.on('click', this, () => R.notifyView(EEvent.ShengqiTaskOpenSetView, { index: this.week }));
  }

  override onTabSelect(index: number): void {
    this.week = index;
    this.showSchedule();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.ShengqiTaskSetUpdate];
  }

  override handleMessage(): void {
    this.showSchedule();
  }

  private showSchedule(): void {
    const days = SuperTaskData.getOpenSet(this.week);
    this.list_show.array = wholeWeek(days);
    this.lbl_hint.visible = this.week === Week.This && days.length > 0;
    this.btn_edit.visible = !this.lbl_hint.visible;
  }
}
