import type { HeroInfo } from '#app/data/HeroData';
import { getEquipSpiritLv2 } from '#app/data/hero/worn';
import { AView } from '#core/base/AView';
import { TOP_CASTING } from '#enums/gear';
import type { Nodes } from '#generated/nodes';
import { skillAt } from './casting';
import { SpiritPreviewItem } from './SpiritPreviewItem';

export interface SpiritPreview extends Nodes<'equip/spirit/SpiritPreview'> {}

/** The skill of one part at each casting level. The level that counts now is green. */
export class SpiritPreview extends AView<{ heroInfo: HeroInfo; part: number }> {
  override $viewName = 'SpiritPreview';

  protected override onCreate(): void {
    const { heroInfo, part } = this.data;
    const current = getEquipSpiritLv2(heroInfo, part);
    for (let level = 1; level <= TOP_CASTING; level++) {
      const row = this.box_rows.addChild(new SpiritPreviewItem());
      row.updateCell({ level, skillId: skillAt(heroInfo, part, level), isCurrent: level === current });
    }
    this.panel.on('scroll', this, this.showHint);
    this.box_rows.on('resize', this, this.showHint);
    this.showHint();
  }

  /** Tells that there is more below. */
  private showHint(): void {
    this.img_more.visible = !this.panel.scrollBar.atEnd;
  }
}
