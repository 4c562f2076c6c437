import { HeroPicker, type Offer } from '#app/components/pop/HeroPicker';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { GetCanSelectMaterialList } from '#app/data/hero/materials';
import { R } from '#core/R';
import { HeroNav } from '#enums/event/HeroNav';
import type { Need } from '#formats/records';

declare module '#core/notifications' {
  interface Bodies {
    [HeroNav.upStarMaterialUpdate]: { id: number; arrSelected: HeroInfo[]; index: number };
  }
}

export interface UpStarPickerData {
  /** The hero that is raised. */
  id: number;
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
export type UpStarPick = Pick<UpStarPickerData, 'id' | 'arrSelected' | 'index'>;

/** Chooses the heroes of one star-up slot. */
export class HeroUpStarMaterialSelectView extends HeroPicker<UpStarPickerData> {
  override $viewName = 'HeroUpStarMaterialSelectView';

  protected override makeOffer(data: UpStarPickerData): Offer {
    const { id, arrMaterial, arrSelected, arrOtherSelected, maxNum, needCardJson } = data;
    return {
      entries: GetCanSelectMaterialList(arrMaterial, arrSelected, arrOtherSelected, id),
      order: (a, b) => a.level - b.level || a.team - b.team || b.cardId - a.cardId,
      chosen: arrSelected,
      needNum: maxNum,
      need: needCardJson,
      cardId: HeroData.getHeroById(id)?.cardId ?? 0,
    };
  }

  override toDestroy(): void {
    const { id, arrSelected, index } = this.data;
    R.notifyView(HeroNav.upStarMaterialUpdate, { id, arrSelected, index } satisfies UpStarPick);
  }
}
