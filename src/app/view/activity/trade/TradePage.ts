import type { KindRow } from '#app/manager/activity/ActivityDefinition';
import type { Reactions } from '#core/notifications';
import type { List } from '#engine';
import type { EEvent } from '#enums/event/EEvent';
import { ActivityBase } from '../ActivityBase';

/** Base of the pages that list offers below a header. */
export abstract class TradePage<Row extends KindRow> extends ActivityBase<Row> {
  /** The kind's notification. */
  protected abstract readonly updateEvent: EEvent;
  /** The description's colour, outline colour and y. */
  protected abstract readonly descStyle: readonly [string, string, number];

  protected abstract listItems(): unknown[];

  protected override onCreate(): void {
    this.actBgComp?.setDescInfo(...this.descStyle);
    this.runTimer();
  }

  protected override reactions(): Reactions {
    return { [this.updateEvent]: () => this.updateView() };
  }

  protected updateView(): void {
    (this.listComp as List).update(this.listItems());
    this.sendRedPointCheck();
  }
}
