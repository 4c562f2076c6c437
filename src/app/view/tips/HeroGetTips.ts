import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';
import { fillCentred } from '../hero/choice/fillCentred';
import type { CardAtLevel } from '../hero/HeroResTipsItem2';

export interface HeroGetTips extends Nodes<'tips/HeroGetTips'> {}

/** Heroes that the player has gained. */
export class HeroGetTips extends AView<CardAtLevel[]> {
  override $viewName = 'HeroGetTips';

  protected override onCreate(): void {
    this.height += fillCentred(this.list, this.data, { width: 110, height: 110 });
    this.btn_sure.on('click', this, this.close);
  }
}
