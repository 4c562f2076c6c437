import type { Nodes } from '#generated/nodes';
import { GrowthPopup } from './GrowthPopup';

export interface HeroGrowthView2 extends Nodes<'hero/HeroGrowth2'> {}

/** A growth path of six cards. */
export class HeroGrowthView2 extends GrowthPopup {
  protected override onCreate(): void {
    const icons = [this.hero_0, this.hero_1, this.hero_2, this.hero_3, this.hero_4, this.hero_5];
    this.place(icons, this.stages.flat());
  }
}
