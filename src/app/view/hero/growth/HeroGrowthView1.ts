import type { Nodes } from '#generated/nodes';
import { GrowthPopup } from './GrowthPopup';

export interface HeroGrowthView1 extends Nodes<'hero/HeroGrowth1'> {}

/** A growth path of one or two cards. */
export class HeroGrowthView1 extends GrowthPopup {
  protected override onCreate(): void {
    const [first, second] = this.stages;
    this.place([this.hero_0, this.hero_1], [...first, ...second]);
    const grows = second.length > 0;
    this.lbl_none.visible = !grows;
    this.img_arrow.visible = this.img_crown.visible = grows;
    if (!grows) this.hero_0.centerX = 0;
  }
}
