import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';

export interface RoleCreditsView extends Nodes<'roleSet/RoleCreditsView'> {}

/** The credits page. */
export class RoleCreditsView extends AView {
  protected override onCreate(): void {
    this.popUp.title = '制作鸣谢';
  }
}
