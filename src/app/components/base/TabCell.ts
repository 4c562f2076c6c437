import { ItemBox } from '#core/component/ItemBox';
import type { TabInfo } from './TabInfo';

/** A tab cell: plays the click sound, shows the selected state, and can't be selected while locked. */
export abstract class TabCell<Tab extends TabInfo = TabInfo> extends ItemBox<Tab> {
  constructor() {
    super();
    this.soundClose = false;
  }

  override get selected(): boolean {
    return this._isSelect;
  }
  override set selected(selected: boolean) {
    if (selected && this.itemData?.isLock) return;
    this._isSelect = selected;
    if (this.isCreated && this.isAwaked) this.restyle();
  }

  protected override onCreate(): void {
    this.restyle();
  }

  /** Shows whether the tab is chosen. */
  protected abstract restyle(): void;
}
