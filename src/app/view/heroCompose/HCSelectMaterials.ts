import { HeroPicker, type Offer, strongestFirst } from '#app/components/pop/HeroPicker';
import type { HeroInfo } from '#app/data/HeroData';
import { GetCanSelectMaterialList } from '#app/data/hero/materials';
import { R } from '#core/R';
import { ESelectMaterial } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import type { Need } from '#formats/records';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.HCUpdateMaterial]: MaterialChange;
  }
}

export interface ComposePickerData {
  useHero: HeroInfo[];
  needNum: number;
  /** The candidates that are chosen in no slot. */
  heroMS: readonly HeroInfo[];
  /** The slot, from 1. */
  index: number;
  needCardJson: Need;
  cardId: number;
}

/** The body of `HCUpdateMaterial`. */
export interface MaterialChange {
  id: number;
  selected: boolean;
  index: number;
}

const MAIN_SLOT = 1;

export const weakestFirst: Offer['order'] = (a, b) => a.level - b.level || a.cardId - b.cardId;

/** Chooses the heroes of one compose slot. Each toggle reaches the compose screen at once. */
export class HCSelectMaterials extends HeroPicker<ComposePickerData> {
  override $viewName = 'HCSelectMaterials';

  protected override makeOffer({ heroMS, useHero, needNum, index, needCardJson, cardId }: ComposePickerData): Offer {
    const entries = GetCanSelectMaterialList([...heroMS, ...useHero], useHero, []);
    const isMain = index === MAIN_SLOT;
    // The main hero is not consumed, so it may be an arena defender.
    for (const entry of entries)
      if (isMain && entry.state === ESelectMaterial.STATE_FIRGHT) entry.state = ESelectMaterial.STATE_CAN_SELECT;
    const order = isMain ? strongestFirst : weakestFirst;
    return { entries, order, chosen: useHero, needNum, need: needCardJson, cardId };
  }

  protected override onToggled({ id }: HeroInfo, selected: boolean): void {
    const change: MaterialChange = { id, selected, index: this.data.index };
    R.notifyView(EEvent.HCUpdateMaterial, change);
  }
}
