import { HeroPicker, type Offer } from '#app/components/pop/HeroPicker';
import type { HeroInfo } from '#app/data/HeroData';
import { GetCanSelectMaterialList } from '#app/data/hero/materials';
import { R } from '#core/R';
import { HeroNav } from '#enums/event/HeroNav';
import type { Need } from '#formats/records';

declare module '#core/notifications' {
  interface Bodies {
    [HeroNav.upStarMaterialUpdate]: UpStarPick;
  }
}

export interface UpStarPickerData {
  /** The hero that is raised, and the card that is raised. */
  id: number;
  cardId: number;
  arrMaterial: readonly HeroInfo[];
  /** The panel's own list, changed in place. */
  arrSelected: HeroInfo[];
  arrOtherSelected: readonly HeroInfo[];
  maxNum: number;
  /** The slot, from 1. */
  index: number;
  needCardJson: Need;
}

/** The body of `upStarMaterialUpdate`. */
export type UpStarPick = Pick<UpStarPickerData, 'id' | 'cardId' | 'arrSelected' | 'index'>;

/** Chooses the heroes of one star-up slot. */
export class HeroUpStarMaterialSelectView extends HeroPicker<UpStarPickerData> {
  override $viewName = 'HeroUpStarMaterialSelectView';

  protected override makeOffer(data: UpStarPickerData): Offer {
    const { id, cardId, arrMaterial, arrSelected, arrOtherSelected, maxNum, needCardJson } = data;
    return {
      entries: GetCanSelectMaterialList(arrMaterial, arrSelected, arrOtherSelected, id),
      order: (a, b) => a.level - b.level || a.team - b.team || b.cardId - a.cardId,
      chosen: arrSelected,
      needNum: maxNum,
      need: needCardJson,
      cardId,
    };
  }

  override toDestroy(): void {
    const { id, cardId, arrSelected, index } = this.data;
    R.notifyView(HeroNav.upStarMaterialUpdate, { id, cardId, arrSelected, index });
  }
}
