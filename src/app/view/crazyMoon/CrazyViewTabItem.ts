import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import type { CarnivalTab } from '#enums/carnival';
import type { Nodes } from '#generated/nodes';

export interface CrazyViewTabItem extends Nodes<'crazyMoon/CrazyViewTabItem'> {}

export interface CarnivalTabRecord {
  type: CarnivalTab;
  /** The picture of its caption. */
  icon: string;
  red: boolean;
}

/** A tab of the carnival pass. */
export class CrazyViewTabItem extends ItemBox<CarnivalTabRecord> {
  protected override showSelected(selected: boolean): void {
    this.img_selected.visible = selected;
  }

  protected override dataChanged(): void {
    this.img_icon.src = PathMgr.getRes(`crazyMoon/${this.item.icon}`);
    this.img_red.visible = this.item.red;
  }
}
