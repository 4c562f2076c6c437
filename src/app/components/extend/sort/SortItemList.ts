import { AComponent } from '#core/component/AComponent';
import { type Callback, callBack } from '#engine';
import { TypeSort } from '#enums/ComEnums';
import type { Nodes } from '#generated/nodes';
import { type Choice, choiceOf, choicesOf } from './kinds';

export interface SortItemList extends Nodes<'components/SortItemList'> {}

export interface RowOptions {
  /** The values to offer, instead of all that the kind has. */
  dataList?: readonly number[];
  /** The slot that is chosen at first, counted from 1. Then something is always chosen. */
  defaultSel?: number;
}

/** The values of one kind; at most one is chosen, and a second tap takes the choice back. */
export class SortItemList extends AComponent {
  private choices: Choice[] = [];
  private none = 0;
  private keeps = false;
  private chosen: Choice | undefined;
  private onChange: Callback = null;

  setSortType(kind: TypeSort, onChange: Callback, starBase = 0, { dataList, defaultSel = 0 }: RowOptions = {}): void {
    this.choices = dataList?.map(value => choiceOf(kind, value)) ?? choicesOf(kind, starBase);
    this.none = kind === TypeSort.Star ? starBase : 0;
    this.keeps = defaultSel > 0;
    this.chosen = this.choices[defaultSel - 1];
    this.onChange = onChange;
    for (const [i, slot] of this.slots.entries()) {
      slot.visible = i < this.choices.length;
      if (slot.visible) slot.show(this.choices[i]);
    }
    this.showChosen();
  }

  /** What the list is filtered by; without a choice that is 0, or the least stars. */
  get value(): number {
    return this.chosen?.value ?? this.none;
  }

  private get slots() {
    const { item_1, item_2, item_3, item_4, item_5, item_6 } = this;
    return [item_1, item_2, item_3, item_4, item_5, item_6];
  }

  protected override onCreate(): void {
    for (const [i, slot] of this.slots.entries()) slot.on('click', this, this.onSlot, [i]);
  }

  private onSlot(slot: number): void {
    const choice = this.choices[slot];
    this.chosen = choice === this.chosen && !this.keeps ? undefined : choice;
    this.showChosen();
    callBack(this.onChange);
  }

  private showChosen(): void {
    for (const [i, slot] of this.slots.entries())
      slot.selected = this.chosen !== undefined && this.choices[i] === this.chosen;
  }
}
