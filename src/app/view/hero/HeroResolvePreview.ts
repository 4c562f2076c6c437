import { HeroResolveData } from '#app/data/HeroResolveData';
import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';
import { fillCentred } from './choice/fillCentred';
import { HeroResPreviewItem } from './choice/HeroResPreviewItem';

export interface HeroResolvePreview extends Nodes<'hero/HeroResolvePreview'> {}

/** Everything that the resolve pool returns. */
export class HeroResolvePreview extends AView {
  override $viewName = 'HeroResolvePreview';

  protected override onCreate(): void {
    this.height += fillCentred(this.list, HeroResolveData.getPreviewProps(), HeroResPreviewItem.SIZE);
  }
}
