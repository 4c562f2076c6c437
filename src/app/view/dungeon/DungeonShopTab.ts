import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';

export interface DungeonShopTab extends Nodes<'dungeon/DungeonShopTab'> {}

/** A shop tab, with a red point while it has goods. */
export class DungeonShopTab extends AComponent {
  show(title: string, isSelected: boolean, hasGoods: boolean): void {
    this.tab.show(title, isSelected);
    this.img_red.visible = hasGoods;
  }
}
