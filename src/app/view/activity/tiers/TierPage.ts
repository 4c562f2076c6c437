import type { BaseList } from '#app/components/base/BaseList';
import type { KindRow } from '#app/manager/activity/ActivityDefinition';
import type { NotificationName } from '#core/notifications';
import type { EEvent } from '#enums/event/EEvent';
import { ActivityBase } from '../ActivityBase';
import type { ActivityBgComp } from '../ActivityBgComp';

/** Base of the pages with a header above a list of tiers, which follows the kind's replies. */
export abstract class TierPage<Row extends KindRow, Ext = unknown> extends ActivityBase<Row, Ext> {
  declare readonly bgcomp: ActivityBgComp;
  declare readonly list: BaseList;
  /** The kind's notification. */
  protected abstract readonly updateEvent: EEvent;

  protected abstract updateView(): void;

  /** The page may outlive its period, so the countdown starts anew at each showing. */
  override onTabSelect(): void {
    this.runTimer();
  }

  override getObservers(): NotificationName[] {
    return [this.updateEvent];
  }

  override handleMessage(_name: string): void {
    if (this.activityData) this.updateView();
  }
}
