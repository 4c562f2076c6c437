import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface MoreGameItem extends Nodes<'moreGame/MoreGameItem'> {}

export interface OtherGame {
  name: string;
  /** A picture of the atlas `moreGame`. */
  icon: string;
  /** The launch query that the game gets. */
  url: string;
  appid: string;
}

export class MoreGameItem extends ItemBox<OtherGame> {
  protected override dataChanged(): void {
    this.lbl_name.text = this.item.name;
    this.img_icon.src = PathMgr.getRes(`moreGame/${this.item.icon}`);
  }
}
