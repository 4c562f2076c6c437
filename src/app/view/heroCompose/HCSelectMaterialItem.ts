import { HeroChoiceCell, PADLOCK, TICK } from '#app/components/extend/HeroChoiceCell';
import type { MaterialEntry } from '#app/data/hero/materials';
import { ESelectMaterial } from '#enums/ComEnums';

const MARKS: Partial<Record<ESelectMaterial, string>> = {
  [ESelectMaterial.STATE_SELECTED]: TICK,
  [ESelectMaterial.STATE_LOCK]: PADLOCK,
  [ESelectMaterial.STATE_FIRGHT]: PADLOCK,
};

/** A hero in a picker. */
export class HCSelectMaterialItem extends HeroChoiceCell<MaterialEntry> {
  protected override dataChanged(): void {
    const { heroData, state } = this.item;
    this.showHero(heroData, MARKS[state]);
  }
}
