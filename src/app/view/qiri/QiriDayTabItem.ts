import type { Nodes } from '#generated/nodes';
import { type QiriTab, QiriTabItem } from './QiriTabItem';

export interface QiriDayTabItem extends Pick<Nodes<'qiri/QiriDayTabItem'>, 'img_lock' | 'lbl_number'> {}

export interface DayTab extends QiriTab {
  day: number;
  lock: boolean;
}

export class QiriDayTabItem extends QiriTabItem<DayTab> {
  protected override dataChanged(): void {
    super.dataChanged();
    const { day, lock } = this.item;
    this.img_lock.visible = lock;
    this.lbl_number.text = lock ? '' : day;
    this.lbl_name.alpha = lock ? 0.6 : 1;
  }
}
