import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';
import { iconOfType } from './schedule';

export interface ShengqiTaskTeamIconItem extends Nodes<'shengqiTask/ShengqiTaskTeamIconItem'> {}

/** A camp, or all camps, to choose for a weekday. It is grey while another weekday holds it. */
export class ShengqiTaskTeamIconItem extends AComponent {
  show(type: number, isSelected: boolean, isTaken: boolean): void {
    const { img_icon, img_selected } = this;
    img_icon.src = iconOfType(type);
    img_icon.gray = isTaken && !isSelected;
    img_icon.alpha = img_icon.gray ? 0.4 : 1;
    img_selected.visible = isSelected;
  }
}
