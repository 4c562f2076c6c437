import { AView } from '#core/base/AView';

/** Stands where a page of the main menu is still being built. */
export class EmptyPage extends AView {
  override $viewName = 'EmptyPage';

  protected override onCreate(): void {
    this.left = this.right = this.top = this.bottom = 0;
  }
}
