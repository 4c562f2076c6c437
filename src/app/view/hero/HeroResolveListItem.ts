import { MsgTips } from '#app/components/pop/MsgTips';
import type { HeroInfo } from '#app/data/HeroData';
import { EResHandlerType, HeroResolveData } from '#app/data/HeroResolveData';
import { HeroSelectType } from '#app/data/hero/materials';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { HeroNav } from '#enums/event/HeroNav';
import { type HeroOffer, HeroOfferCell } from './choice/HeroOfferCell';

declare module '#core/notifications' {
  interface Bodies {
    [HeroNav.onHeroResolveSelect]: HeroOffer<HeroInfo>;
  }
}

const TEXT_LOCKED = 1010015;

export class HeroResolveListItem extends HeroOfferCell<HeroOffer<HeroInfo>> {
  protected override refusalOf(state: HeroSelectType): string | undefined {
    return state === HeroSelectType.LOCK ? L.getLan(TEXT_LOCKED) : super.refusalOf(state);
  }

  protected override toggle(offer: HeroOffer<HeroInfo>, selected: boolean): void {
    if (!selected) HeroResolveData.removeHeroAtSelect(offer.heroData);
    else if (!HeroResolveData.addHeroToSelect(EResHandlerType.Manual, offer.heroData))
      MsgTips.tipsError('超出分解池上限');
    R.notifyView(HeroNav.onHeroResolveSelect, offer);
  }
}
