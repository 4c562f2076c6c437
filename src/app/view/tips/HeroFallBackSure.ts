import { HeroModel } from '#app/model/HeroModel';
import { AView } from '#core/base/AView';
import { ViewMgr } from '#core/view/ViewMgr';
import type { Nodes } from '#generated/nodes';

export interface HeroFallBackSure extends Nodes<'tips/HeroFallBackSure'> {}

/** Asks before a rollback. */
export class HeroFallBackSure extends AView<{ heroId: number }> {
  override $viewName = 'HeroFallBackSure';

  protected override onCreate(): void {
    this.btn_cancel.on('click', this, () => ViewMgr.history(this));
    this.btn_sure.on('click', this, () => {
      HeroModel.backHeroReq(this.data.heroId);
      ViewMgr.history(this);
    });
  }
}
