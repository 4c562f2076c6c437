import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface XuKongCampItem extends Nodes<'xukongFZ/XuKongCampItem'> {}

/** An entry of the camp filter; `type` 0 is all camps. */
export class XuKongCampItem extends ItemBox<{ type: number; isChosen: boolean }> {
  protected override dataChanged(): void {
    const { type, isChosen } = this.item;
    this.img_icon.src = type ? PathMgr.getHeroTeamIcon(type, true) : PathMgr.getHeroHaloIcon('type_all.png');
    this.img_icon.alpha = isChosen ? 1 : 0.6;
    this.img_chosen.visible = isChosen;
  }
}
