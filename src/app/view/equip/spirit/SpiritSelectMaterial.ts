import { HeroPicker, type Offer } from '#app/components/pop/HeroPicker';
import { HeroData, type HeroInfo } from '#app/data/HeroData';
import { GetCanSelectMaterialList } from '#app/data/hero/materials';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Need } from '#formats/records';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.SpiritSelectMaterialSucc]: { arrSelected: HeroInfo[] };
  }
}

interface MaterialRequest {
  /** The hero who is cast. */
  id: number;
  arrMaterial: readonly HeroInfo[];
  arrSelected: readonly HeroInfo[];
  maxNum: number;
  needCardJson: Need;
}

/** Chooses the heroes that an unlock consumes. It edits a copy, which only its confirm button hands over. */
export class SpiritSelectMaterial extends HeroPicker<MaterialRequest> {
  override $viewName = 'SpiritSelectMaterial';

  protected override makeOffer({ id, arrMaterial, arrSelected, maxNum, needCardJson }: MaterialRequest): Offer {
    return {
      entries: GetCanSelectMaterialList(arrMaterial, arrSelected, [], id),
      order: (a, b) => a.level - b.level || a.team - b.team || b.cardId - a.cardId,
      chosen: [...arrSelected],
      needNum: maxNum,
      need: needCardJson,
      cardId: HeroData.getHeroById(id)?.cardId ?? 0,
    };
  }

  protected override onConfirmed(): void {
    R.notifyView(EEvent.SpiritSelectMaterialSucc, { arrSelected: this.offer.chosen });
  }
}
