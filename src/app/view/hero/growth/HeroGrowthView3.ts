import type { Nodes } from '#generated/nodes';
import { GrowthPopup } from './GrowthPopup';

export interface HeroGrowthView3 extends Nodes<'hero/HeroGrowth3'> {}

/** A growth path of nine cards. */
export class HeroGrowthView3 extends GrowthPopup {
  protected override onCreate(): void {
    const icons = [
      this.hero_0,
      this.hero_1,
      this.hero_2,
      this.hero_3,
      this.hero_4,
      this.hero_5,
      this.hero_6,
      this.hero_7,
      this.hero_8,
    ];
    this.place(icons, this.stages.flat());
  }
}
