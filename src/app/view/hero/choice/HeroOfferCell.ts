import { HeroChoiceCell, PADLOCK, TICK } from '#app/components/extend/HeroChoiceCell';
import type { HeroIconData } from '#app/components/extend/HeroIcon';
import { MsgTips } from '#app/components/pop/MsgTips';
import { HeroSelectType } from '#app/data/hero/materials';

export interface HeroOffer<Hero = HeroIconData> {
  heroData: Hero;
  state: HeroSelectType;
}

const REFUSALS: Partial<Record<HeroSelectType, string>> = {
  [HeroSelectType.LOCK]: '英雄锁定不可选择',
  [HeroSelectType.IN_ARENA]: '英雄在竞技场防守阵营 不可选择',
  [HeroSelectType.SOME]: '不能置换相同的英雄',
};

/** Base of the cells of resolve, swap and rollback. */
export abstract class HeroOfferCell<Offer extends HeroOffer> extends HeroChoiceCell<Offer> {
  /** The player has tapped a hero that can be chosen or released. */
  protected abstract toggle(offer: Offer, selected: boolean): void;

  protected refusalOf(state: HeroSelectType): string | undefined {
    return REFUSALS[state];
  }

  protected override onCreate(): void {
    this.soundClose = false;
    this.on('click', this, this.onTap);
  }

  protected override dataChanged(): void {
    const { heroData, state } = this.item;
    const mark = state === HeroSelectType.SELECTED ? TICK : PADLOCK;
    this.showHero(heroData, state === HeroSelectType.CAN_SELECT ? undefined : mark);
  }

  private onTap(): void {
    const offer = this.item;
    const refusal = this.refusalOf(offer.state);
    if (refusal) MsgTips.tipsError(refusal);
    else this.toggle(offer, offer.state !== HeroSelectType.SELECTED);
  }
}
