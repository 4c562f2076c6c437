import { AlbumState, getHeroTujianReward } from '#app/data/hero/album';
import { getHeroJobByCardId, getHeroMaxLevelByCardId } from '#app/data/hero/cards';
import { ItemBox } from '#core/component/ItemBox';
import { TypeSort } from '#enums/ComEnums';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface HeroTuJianItem extends Nodes<'bag/verson2/HeroTujianItem'> {}

export interface AlbumEntry {
  heroCfg: Cfg<'HeroCfg'>;
  sortType: TypeSort;
}

/** A card of the album, at its highest level. It is grey until the player has owned it. */
export class HeroTuJianItem extends ItemBox<AlbumEntry> {
  protected override dataChanged(): void {
    const { heroCfg, sortType } = this.item;
    const { cardId, star } = heroCfg;
    const job = sortType === TypeSort.Job ? getHeroJobByCardId(cardId) : 0;
    const state = getHeroTujianReward(cardId);
    this.card.setHeroData({ cardId, star, job, level: getHeroMaxLevelByCardId(cardId) });
    this.card.setGray(!state);
    this.img_red.visible = state === AlbumState.Open;
  }
}
