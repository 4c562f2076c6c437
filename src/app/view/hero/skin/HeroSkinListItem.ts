import { ItemBox } from '#core/component/ItemBox';
import type { Node } from '#engine';
import { tweens } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface HeroSkinListItem extends Nodes<'hero/HeroSkinListItem'> {}

export interface SkinChoice {
  heroId: number;
  skinId: number;
  /** The owned skin of this kind that the hero wears; 0 for none. */
  useSkinId: number;
  /** Otherwise an unworn one; 0 for none. */
  freeSkinId: number;
}

/** A skin in the carousel: grey unless the hero wears it or could. */
export class HeroSkinListItem extends ItemBox<SkinChoice> {
  protected override dataChanged(): void {
    const { heroId, skinId, useSkinId, freeSkinId } = this.item;
    this.visible = Boolean(heroId && skinId);
    if (!this.visible) return;
    this.card.updateCell({ skinId });
    this.card.setGray(!useSkinId && !freeSkinId);
    this.img_use.visible = useSkinId !== 0;
  }

  zoomTo(scale: number, ms = 0): void {
    tweens.clearAll(this);
    if (ms) tweens.to(this as Node, { scaleX: scale, scaleY: scale }, ms);
    else this.scaleX = this.scaleY = scale;
  }
}
