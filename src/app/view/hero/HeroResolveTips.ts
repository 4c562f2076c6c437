import { HeroResolveData, type HeroResTipsType } from '#app/data/HeroResolveData';
import { AView } from '#core/base/AView';
import { R } from '#core/R';
import { HeroNav } from '#enums/event/HeroNav';
import type { Nodes } from '#generated/nodes';
import { fillCentred } from './choice/fillCentred';

export interface HeroResolveTips extends Nodes<'hero/HeroResolveTips'> {}

/** Asks before heroes of four stars or more are resolved. */
export class HeroResolveTips extends AView<HeroResTipsType> {
  override $viewName = 'HeroResolveTips';
  override readonly purpose = 'question';

  protected override onCreate(): void {
    const cards = HeroResolveData.getOver4StarHeros().map(cardId => ({ cardId }));
    this.height += fillCentred(this.list, cards, { width: 110, height: 110 });
    this.btn_cancel.on('click', this, this.close);
    this.btn_sure.on('click', this, () => {
      this.close();
      R.notifyView(HeroNav.sendHeroResolveReq);
    });
  }
}
