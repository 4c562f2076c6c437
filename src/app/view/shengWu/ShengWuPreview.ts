import { ShengWuData } from '#app/data/ShengWuData';
import { AView } from '#core/base/AView';
import { GRADES_IN_TIER } from '#formats/campRelics';
import type { Nodes } from '#generated/nodes';
import type { PreviewGrade } from './ShengWuPreviewListItem';

export interface ShengWuPreview extends Nodes<'shengWu/ShengWuPreview'> {}

/** The attributes of each grade, up to the end of the tier that the next grade belongs to. */
export class ShengWuPreview extends AView<{ camp: number; grade: number }> {
  protected override onCreate(): void {
    const { camp, grade: reached } = this.data;
    const tiers = Math.floor(Math.max(0, reached) / GRADES_IN_TIER) + 1;
    const length = Math.min(tiers * GRADES_IN_TIER, ShengWuData.getMaxGrade());
    this.list.array = Array.from({ length }, (_, i): PreviewGrade => ({ camp, grade: i + 1, isReached: i < reached }));
  }
}
