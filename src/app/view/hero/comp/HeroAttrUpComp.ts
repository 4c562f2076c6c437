import { getStrByAttrJson } from '#app/data/hero/strength';
import { GameConst } from '#client/GameConst';
import { ATween } from '#core/utils/ATween';
import { tweens } from '#engine';
import type { Gain } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { FloatingNotice } from './FloatingNotice';

export interface HeroAttrUpComp extends Nodes<'hero/HeroAttrUpComp'> {}

const LINE = 52;

/** Shows attribute gains. */
export class HeroAttrUpComp extends FloatingNotice {
  static Show(gains: readonly Gain[]): void {
    HeroAttrUpComp.getInstance().showGains(gains);
  }

  protected override onCreate(): void {
    this.centerX = 0;
    this.y = GameConst.isIphoneX ? 460 : 400;
  }

  private showGains(gains: readonly Gain[]): void {
    const lines = [this.img_0, this.img_1, this.img_2, this.img_3];
    const labels = [this.lbl_add_0, this.lbl_add_1, this.lbl_add_2, this.lbl_add_3];
    for (const [i, line] of lines.entries()) {
      const gain = gains[i];
      const label = labels[i];
      for (const node of [line, label]) ATween.removeAll(node);
      line.visible = gain !== undefined;
      if (!gain) continue;
      label.text = getStrByAttrJson(gain);
      Object.assign(label, { centerX: -100, alpha: 0 });
      tweens.to(label, { centerX: 0, alpha: 1 }, 200, { delay: 100 * i });
      const y = i * LINE;
      Object.assign(line, { y, alpha: 1 });
      ATween.get(line)
        .wait(500 + 100 * i)
        .to({ y: y - 10, alpha: 0 }, 300);
    }
    this.stay();
  }
}
