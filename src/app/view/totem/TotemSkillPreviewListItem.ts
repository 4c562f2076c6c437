import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';
import type { Talent } from './talents';

export interface TotemSkillPreviewListItem extends Nodes<'totem/TotemSkillPreviewListItem'> {}

export class TotemSkillPreviewListItem extends ItemBox<Talent> {
  protected override dataChanged(): void {
    const { icon, level, des } = this.item;
    this.img_icon.src = icon;
    this.lbl_level.text = `Lv.${level}`;
    this.lbl_des.text = des;
  }
}
