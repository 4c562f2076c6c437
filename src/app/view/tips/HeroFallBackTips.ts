import { AView } from '#core/base/AView';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { fillCentred } from '../hero/choice/fillCentred';
import { HeroResPreviewItem } from '../hero/choice/HeroResPreviewItem';

export interface HeroFallBackTips extends Nodes<'tips/HeroFallBackTips'> {}

/** Everything that a rollback returns. */
export class HeroFallBackTips extends AView<{ heroList: GItem[]; resList: GItem[] }> {
  override $viewName = 'HeroFallBackTips';

  protected override onCreate(): void {
    const { heroList, resList } = this.data;
    this.height += fillCentred(this.list, [...heroList, ...resList], HeroResPreviewItem.SIZE);
  }
}
