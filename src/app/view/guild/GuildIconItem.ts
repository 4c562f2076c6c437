import { GuildData } from '#app/data/GuildData';
import { ItemBox } from '#core/component/ItemBox';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface GuildIconItem extends Nodes<'guild/GuildIconItem'> {}

/** A flag in the picker. */
export class GuildIconItem extends ItemBox<Cfg<'SociatyFlagCfg'>> {
  protected override dataChanged(): void {
    this.img_flag.src = GuildData.getGuildFlogPath(this.item.flagId);
  }

  protected override showSelected(isSelected: boolean): void {
    this.img_select.visible = isSelected;
  }
}
