import type { HeroInfo } from '#app/data/HeroData';
import { getEquipSpiritLv2 } from '#app/data/hero/worn';
import { AView } from '#core/base/AView';
import { TOP_CASTING } from '#enums/gear';
import type { Nodes } from '#generated/nodes';
import { skillAt } from './casting';
import type { PreviewRow } from './SpiritPreviewItem';

export interface SpiritPreview extends Nodes<'equip/spirit/SpiritPreview'> {}

/** The skill of one part at each casting level. The level that counts now is green. */
export class SpiritPreview extends AView<{ heroInfo: HeroInfo; part: number }> {
  override $viewName = 'SpiritPreview';

  protected override onCreate(): void {
    const { heroInfo, part } = this.data;
    const current = getEquipSpiritLv2(heroInfo, part);
    this.list.array = Array.from({ length: TOP_CASTING }, (_, i): PreviewRow => {
      const level = i + 1;
      return { level, skillId: skillAt(heroInfo, part, level), isCurrent: level === current };
    });
  }
}
