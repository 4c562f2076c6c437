import type { ATabView } from '#app/components/base/ATabView';
import { AView } from '#core/base/AView';

/** A page of the player's window. That has no closing mark: a line below it tells how to leave. */
export class RolePage extends AView {
  override onTabSelect(): void {
    (this.tabView as ATabView | null)?.showTouchTips(true);
  }
}
