import { HeroChangeData } from '#app/data/HeroChangeData';
import type { HeroInfo } from '#app/data/HeroData';
import { HeroSelectType } from '#app/data/hero/materials';
import { R } from '#core/R';
import { HeroNav } from '#enums/event/HeroNav';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { showAnim } from './choice/blink';
import { type HeroOffer, HeroOfferCell } from './choice/HeroOfferCell';

declare module '#core/notifications' {
  interface Bodies {
    [HeroNav.onHeroChangeSelect]: SwapOffer | undefined;
  }
}

export interface HeroChangeListItem extends Pick<Nodes<'hero/HeroChangeItem'>, 'img_light'> {}

/** A card to swap for, or a hero to give up. */
export type SwapOffer = HeroOffer<Cfg<'HeroCfg'> | HeroInfo>;

const isOwn = (hero: SwapOffer['heroData']): hero is HeroInfo => 'lock' in hero;

export class HeroChangeListItem extends HeroOfferCell<SwapOffer> {
  protected override dataChanged(): void {
    super.dataChanged();
    const { heroData, state } = this.item;
    const chosen = isOwn(heroData) ? HeroChangeData.IHeroResSelect : HeroChangeData.ITargetResSelect;
    showAnim(this.img_light, state === HeroSelectType.CAN_SELECT && !chosen);
  }

  protected override toggle(offer: SwapOffer, selected: boolean): void {
    const { heroData } = offer;
    if (isOwn(heroData)) HeroChangeData.IHeroResSelect = selected ? heroData : null;
    else if (selected) HeroChangeData.addHeroToTarget(heroData);
    else HeroChangeData.setChangeData();
    R.notifyView(HeroNav.onHeroChangeSelect, selected ? offer : undefined);
  }
}
