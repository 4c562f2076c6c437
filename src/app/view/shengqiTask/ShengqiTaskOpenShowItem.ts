import { ItemData } from '#app/data/ItemData';
import { ItemBox } from '#core/component/ItemBox';
import { ALL_CAMPS } from '#enums/camps';
import type { MsgRelicLevelOpen } from '#formats/messages/trials';
import type { Nodes } from '#generated/nodes';
import { iconOfType, NOT_SET_TEXT, UNSET, weekdayName } from './schedule';

export interface ShengqiTaskOpenShowItem extends Nodes<'shengqiTask/ShengqiTaskOpenShowItem'> {}

/** One weekday of a schedule, to read. */
export class ShengqiTaskOpenShowItem extends ItemBox<MsgRelicLevelOpen> {
  protected override dataChanged(): void {
    const { week, type } = this.item;
    this.lbl_day.text = weekdayName(week);
    this.img_icon.src = type === UNSET ? '' : iconOfType(type);
    if (type === UNSET) this.lbl_camp.text = NOT_SET_TEXT;
    else this.lbl_camp.text = type === ALL_CAMPS ? '所有阵营' : ItemData.getTeamName(type);
  }
}
