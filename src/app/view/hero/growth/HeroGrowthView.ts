import type { Nodes } from '#generated/nodes';
import { GrowthPopup } from './GrowthPopup';

export interface HeroGrowthView extends Nodes<'hero/HeroGrowth'> {}

const STEP_X = 120;
const ICON_HEIGHT = 121;
const GAP_Y = 12;
const FRAME_RIM = 40;

/** Any growth path, in up to three columns. */
export class HeroGrowthView extends GrowthPopup {
  protected override onCreate(): void {
    const [first, second, third] = this.stages;
    this.place([this.hero_left], first);
    this.place([this.hero_mid_0, this.hero_mid_1, this.hero_mid_2, this.hero_mid_3], second);
    this.place([this.hero_right_0, this.hero_right_1, this.hero_right_2, this.hero_right_3], third);
    for (const [frame, { length }] of [
      [this.img_mid, second],
      [this.img_right, third],
    ] as const) {
      frame.visible = length > 1;
      frame.height = Math.min(length, 4) * (ICON_HEIGHT + GAP_Y) - GAP_Y + FRAME_RIM;
    }
    const stages = third.length ? 3 : second.length ? 2 : 1;
    for (const [i, node] of [
      this.hero_left,
      this.img_arrow1,
      this.box_mid,
      this.img_arrow2,
      this.box_right,
    ].entries()) {
      node.visible = i < 2 * stages - 1;
      node.centerX = (i - stages + 1) * STEP_X;
    }
    this.lbl_none.visible = stages === 1;
  }
}
