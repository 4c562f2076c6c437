import { HeroModel } from '#app/model/HeroModel';
import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';

export interface HeroFallBackSure extends Nodes<'tips/HeroFallBackSure'> {}

/** Asks before a rollback. */
export class HeroFallBackSure extends AView<{ heroId: number }> {
  override $viewName = 'HeroFallBackSure';

  protected override onCreate(): void {
    this.btn_cancel.on('click', this, this.close);
    this.btn_sure.on('click', this, () => {
      HeroModel.backHeroReq(this.data.heroId);
      this.close();
    });
  }
}
