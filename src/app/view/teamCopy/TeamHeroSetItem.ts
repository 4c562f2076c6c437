import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';
import { iconOf } from './heroIcon';
import type { PickHero } from './TeamPick';

export interface TeamHeroSetItem extends Nodes<'teamCopy/TeamHeroSetItem'> {}

export interface PickEntry {
  hero: PickHero;
  /** Its slot from 1, or 0. */
  pos: number;
}

export class TeamHeroSetItem extends ItemBox<PickEntry> {
  protected override dataChanged(): void {
    const { hero, pos } = this.item;
    this.icon.setData(iconOf(hero));
    this.img_cover.visible = pos > 0;
    this.lbl_pos.text = pos;
  }
}
