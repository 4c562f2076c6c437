import type { HeroInfo } from '#app/data/HeroData';
import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';

export interface XuKongChangeItem extends Nodes<'xukongFZ/XuKongChangeItem'> {}

export interface ChangeRow {
  /** `defTeam` is 1 for a hero of the arena's defence. */
  data: HeroInfo & { defTeam: number };
  select: boolean;
}

export class XuKongChangeItem extends ItemBox<ChangeRow> {
  protected override dataChanged(): void {
    const { data, select } = this.item;
    const isBarred = Boolean(data.lock || data.defTeam);
    this.icon.setData(data);
    this.icon.showHeroTips(false);
    this.img_cover.visible = select || isBarred;
    this.img_lock.visible = isBarred && !select;
    this.img_select.visible = select;
  }
}
