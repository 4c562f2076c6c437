import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { ATween } from '#core/utils/ATween';
import { EEvent } from '#enums/event/EEvent';
import type { MsgRelicLevelOpen } from '#formats/messages/trials';
import type { Nodes } from '#generated/nodes';
import type { ShengqiTaskTeamIconItem } from './ShengqiTaskTeamIconItem';
import { weekdayName } from './schedule';

export interface ShengqiTaskOpenSetItem extends Nodes<'shengqiTask/ShengqiTaskOpenSetItem'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.ShengqiOpenSelect]: { week: number; type: number };
  }
}

export interface EditedDay extends MsgRelicLevelOpen {
  /** The types that the weekdays hold. */
  taken: readonly number[];
}

const BLINK_MS = 500;

/** One weekday of the schedule editor. An icon's index is its type. */
export class ShengqiTaskOpenSetItem extends ItemBox<EditedDay> {
  private get icons(): ShengqiTaskTeamIconItem[] {
    return this.box_icons.children as ShengqiTaskTeamIconItem[];
  }

  protected override onCreate(): void {
    for (const [type, icon] of this.icons.entries())
      icon.on('click', this, () => R.notifyView(EEvent.ShengqiOpenSelect, { week: this.item.week, type }));
  }

  protected override dataChanged(): void {
    const { week, type: own, taken } = this.item;
    this.lbl_day.text = weekdayName(week);
    for (const [type, icon] of this.icons.entries()) icon.show(type, type === own, taken.includes(type));
  }

  /** Points out a weekday for which nothing is chosen. */
  blink(): void {
    ATween.removeAll(this.img_blink);
    this.img_blink.alpha = 1;
    ATween.get(this.img_blink).to({ alpha: 0 }, BLINK_MS).to({ alpha: 1 }, BLINK_MS).to({ alpha: 0 }, BLINK_MS);
  }
}
