import type { ATabView } from '#app/components/base/ATabView';
import { AView } from '#core/base/AView';

/** A page of the player's window. It has no close button, but a hint line below. */
export class RolePage extends AView {
  override onTabSelect(): void {
    (this.tabView as ATabView | null)?.showTouchTips(true);
  }
}
