import type { HeroInfo } from '#app/data/HeroData';
import { HeroFallBackData } from '#app/data/HeroFallBackData';
import { R } from '#core/R';
import { HeroNav } from '#enums/event/HeroNav';
import { type HeroOffer, HeroOfferCell } from './choice/HeroOfferCell';

declare module '#core/notifications' {
  interface Bodies {
    [HeroNav.onHeroFallBackSelect]: HeroOffer<HeroInfo> | undefined;
  }
}

export class HeroFallBackListItem extends HeroOfferCell<HeroOffer<HeroInfo>> {
  protected override toggle(offer: HeroOffer<HeroInfo>, selected: boolean): void {
    if (selected) HeroFallBackData.addHeroToSelect(offer.heroData);
    else HeroFallBackData.resetView();
    R.notifyView(HeroNav.onHeroFallBackSelect, selected ? offer : undefined);
  }
}
