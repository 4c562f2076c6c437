import { MsgTips } from '#app/components/pop/MsgTips';
import { SuperTaskData } from '#app/data/SuperTaskData';
import { SuperTaskModel } from '#app/model/SuperTaskModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { Week } from '#enums/trials';
import type { MsgRelicLevelOpen } from '#formats/messages/trials';
import type { Nodes } from '#generated/nodes';
import type { EditedDay, ShengqiTaskOpenSetItem } from './ShengqiTaskOpenSetItem';
import { toggleType, UNSET, wholeWeek } from './schedule';

export interface ShengqiTaskOpenSetView extends Nodes<'shengqiTask/ShengqiTaskOpenSetView'> {}

const TEXT_OPEN_CAMP = 2201016;
const TEXT_CHOOSE_CAMP = 2201050;
const TEXT_NEXT_WEEK_HINT = 2201061;
const TEXT_INCOMPLETE = 2201062;
const TEXT_THIS_WEEK_HINT = 2201065;

/** Next week repeats this one until something is chosen for it. */
const latestSchedule = (): MsgRelicLevelOpen[] =>
  wholeWeek(SuperTaskData.sqNextWeek.length ? SuperTaskData.sqNextWeek : SuperTaskData.sqThisWeek);

/** The schedule editor. It edits this week until that is saved, and next week from then on. */
export class ShengqiTaskOpenSetView extends AView {
  override closesBeside = false;
  private readonly week = SuperTaskData.sqThisWeek.length ? Week.Next : Week.This;
  private days = this.week === Week.Next ? latestSchedule() : wholeWeek([]);

  protected override onCreate(): void {
    this.lbl_hint.text = L.getLan(this.week === Week.Next ? TEXT_NEXT_WEEK_HINT : TEXT_THIS_WEEK_HINT);
    this.btn_cancel.on('click', this, () => this.setEditing(false));
    this.btn_edit.on('click', this, () => this.setEditing(true));
    this.btn_reset.on('click', this, this.onReset);
    this.btn_save.on('click', this, this.onSave);
    this.list_show.array = latestSchedule();
    this.showDays();
    this.setEditing(this.week === Week.This);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.ShengqiOpenSelect]: ({ week, type }) => {
        toggleType(this.days, week, type);
        this.showDays();
      },
      [EEvent.ShengqiTaskSetUpdate]: () => {
        this.list_show.array = latestSchedule();
      },
    };
  }

  private setEditing(isEditing: boolean): void {
    this.list_edit.visible = this.box_editing.visible = isEditing;
    this.list_show.visible = this.btn_edit.visible = !isEditing;
    this.lbl_column.text = L.getLan(isEditing ? TEXT_CHOOSE_CAMP : TEXT_OPEN_CAMP);
  }

  private showDays(): void {
    const taken = this.days.map(({ type }) => type);
    this.list_edit.update(this.days.map((day): EditedDay => ({ ...day, taken })));
  }

  private onReset(): void {
    this.days = wholeWeek([]);
    this.showDays();
  }

  private onSave(): void {
    if (this.days.some(({ type }) => type === UNSET)) {
      MsgTips.tipsError2Tag(TEXT_INCOMPLETE);
      for (const row of this.list_edit.cells as ShengqiTaskOpenSetItem[]) if (row.itemData?.type === UNSET) row.blink();
      return;
    }
    SuperTaskModel.setShengqiTaskOpen(this.week, this.days);
    this.close();
  }
}
