import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';

export interface RoleCreditsView extends Nodes<'roleSet/RoleCreditsView'> {}

/** Thanks those whose work the game is made with. */
export class RoleCreditsView extends AView {
  protected override onCreate(): void {
    this.popUp.title = '制作鸣谢';
    this.popUp.showClose();
  }
}
