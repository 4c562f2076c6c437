import { AlbumState, getHeroTujianReward } from '#app/data/hero/album';
import { AComponent } from '#core/component/AComponent';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { HeroNav } from '#enums/event/HeroNav';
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

  protected override reactions(): Reactions {
    return { [HeroNav.onHeroMapInfoReq_1250001]: () => this.showState() };
  }

  setData(cardId: number, isCurrent: boolean): void {
    this.cardId = cardId;
    this.icon.setHeroCardId(cardId);
    this.img_selected.visible = isCurrent;
    this.showState();
  }

  private showState(): void {
    const state = getHeroTujianReward(this.cardId);
    this.icon.setGrayIconOnly(!state);
    this.img_red.visible = state === AlbumState.Open;
  }
}
