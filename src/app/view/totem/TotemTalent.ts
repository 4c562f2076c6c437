import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';
import type { Talent } from './talents';

export interface TotemTalent extends Nodes<'totem/TotemTalent'> {}

/** One of the four passive talents. */
export class TotemTalent extends ItemBox<Talent & { isOpen: boolean; isChosen: boolean }> {
  protected override dataChanged(): void {
    const { icon, level, des, isOpen, isChosen } = this.item;
    this.img_bg.src = PathMgr.getRes(`totem/totem_bg${isOpen ? 2 : 3}.png`);
    this.img_icon.src = icon;
    this.img_icon.gray = !isOpen;
    this.img_selected.visible = isChosen;
    this.lbl_level.text = isOpen ? `Lv.${level}` : '';
    this.lbl_des.text = des;
  }
}
