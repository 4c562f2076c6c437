import type { HeroInfo } from '#app/data/HeroData';
import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { PathMgr } from '#core/utils/PathMgr';
import { TypeSort } from '#enums/ComEnums';
import type { Nodes } from '#generated/nodes';

export interface HeroBagItem extends Nodes<'bag/verson2/HeroBagItem'> {}

export interface HeroBagEntry {
  heroInfo: HeroInfo;
  /** What the list is filtered by: the card bears that mark. */
  sortType: TypeSort;
  type: number;
  showRed: boolean;
}

/** A hero of the player's as a card. */
export class HeroBagItem extends ItemBox<HeroBagEntry> {
  static readonly SizeWidth = 134;

  protected override onCreate(): void {
    this.soundClose = false;
  }

  protected override dataChanged(): void {
    const { heroInfo, sortType, showRed } = this.item;
    const { cardId, level, star, job, guiseTemId, guiseShow } = heroInfo;
    this.card.setHeroData({ cardId, level, star, job: sortType === TypeSort.Job ? job : 0 });
    const skin = guiseShow && C.HeroSkinCfg[guiseTemId];
    if (skin) this.card.img_head.src = PathMgr.getHeroBagItemIcon(skin.skinIcon);
    this.img_red.visible = showRed;
  }
}
