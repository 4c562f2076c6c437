import { HeroPicker, type Offer, strongestFirst } from '#app/components/pop/HeroPicker';
import type { HeroInfo } from '#app/data/HeroData';
import { GetCanSelectMaterialList } from '#app/data/hero/materials';
import { R } from '#core/R';
import { ESelectMaterial } from '#enums/ComEnums';
import type { HeroNav } from '#enums/event/HeroNav';
import type { Need } from '#formats/records';

export interface SelectHeroData {
  /** The candidates, the chosen ones included. */
  heroMS: readonly HeroInfo[];
  /** The heroes chosen so far. The picker changes this list, also when it is closed without confirming. */
  useHero?: HeroInfo[];
  needNum: number;
  needCardJson: Need;
  cardId: number;
  /** Posted with the chosen heroes when the player confirms. */
  backEvent: HeroNav.onHeroChangeSave;
}

/** The hero picker for any screen that spends heroes. */
export class SelectHeroView extends HeroPicker<SelectHeroData> {
  override $viewName = 'SelectHeroView';

  protected override get refusals() {
    return { locked: '该英雄已上锁', defending: '该英雄处于竞技场中', full: '已满足条件' };
  }

  protected override makeOffer({ heroMS, useHero = [], needNum, needCardJson, cardId }: SelectHeroData): Offer {
    const entries = GetCanSelectMaterialList(heroMS, useHero, []);
    return { entries, order: strongestFirst, chosen: useHero, needNum, need: needCardJson, cardId };
  }

  protected override onConfirmed(): void {
    const chosen = this.offer.entries.filter(({ state }) => state === ESelectMaterial.STATE_SELECTED);
    R.notifyView(
      this.data.backEvent,
      chosen.map(({ heroData }) => heroData),
    );
  }
}
