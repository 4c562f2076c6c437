import { AlbumState, getHeroTujianReward } from '#app/data/hero/album';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface HeroGrowthIcon extends Nodes<'hero/HeroGrowthIcon'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.HeroGrowthIcon]: { cardId: number };
  }
}

/** A card on a growth path: grey until it is collected, with a red point while its album reward waits. */
export class HeroGrowthIcon extends AComponent {
  private cardId = 0;

  protected override onCreate(): void {
    this.on('click', this, () => this.cardId && R.notifyView(EEvent.HeroGrowthIcon, { cardId: this.cardId }));
  }

  setData(cardId: number, isCurrent: boolean): void {
    this.cardId = cardId;
    const state = getHeroTujianReward(cardId);
    const { icon, img_red, img_selected } = this;
    icon.setHeroCardId(cardId);
    icon.setGrayIconOnly(!state);
    img_red.visible = state === AlbumState.Open;
    img_selected.visible = isCurrent;
  }
}
