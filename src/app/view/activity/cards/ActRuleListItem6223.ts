import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';

export interface ActRuleListItem6223 extends Nodes<'activity/lucky6223/ActRuleListItem6223'> {}

export interface HiddenReward {
  name: string;
  count: number;
  isBig: boolean;
}

export class ActRuleListItem6223 extends ItemBox<HiddenReward> {
  protected override dataChanged(): void {
    const { name, count, isBig } = this.item;
    this.lbl_name.text = isBig ? `【大奖】${name}` : name;
    this.lbl_num.text = String(count);
    this.lbl_name.color = this.lbl_num.color = isBig ? '#5dd035' : '#ffffff';
  }
}
