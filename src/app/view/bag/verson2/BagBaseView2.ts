import type { BaseList } from '#app/components/base/BaseList';
import { ItemIcon } from '#app/components/extend/ItemIcon';
import type { FilterChoice } from '#app/components/extend/TypeSelectList2';
import { AView } from '#core/base/AView';
import type { NotificationName, Reactions } from '#core/notifications';
import { clamp } from '#engine';
import { TypeSort } from '#enums/ComEnums';
import { EEvent } from '#enums/event/EEvent';
import type { EmptyKind } from '#formats/emptyKinds';
import type { Nodes } from '#generated/nodes';

export interface BagBaseView2 extends Nodes<'bag/verson2/BagBase2'> {}

const COLUMNS = 5;

/**
 * A page of the bag: a filtered list of owned items. It is refilled each time it shows, and follows the store only
 * while on screen.
 */
export class BagBaseView2 extends AView {
  /** Its function: the bar names the one whose page it filters. */
  readonly funType: number = 0;
  /** What the filter offers; `None` hides it. */
  m_pSortType = TypeSort.None;
  /** What it is set to, and what to when the player comes back. */
  m_pType = 0;
  defaultType = 0;

  protected readonly cellWidth: number = ItemIcon.SizeWidth;
  protected readonly emptyKind: EmptyKind = 'goods';
  /** The notifications on which it refills. */
  protected readonly changes: readonly NotificationName[] = [];

  /** For the guide. */
  get list(): BaseList {
    return this.m_pList;
  }

  protected override onCreate(): void {
    const { m_pList: list } = this;
    list.gapX = Math.floor((list.width - this.cellWidth * COLUMNS) / (COLUMNS - 1));
    // Also the cell that was tapped last: what it opened has closed since.
    list.on('tap', this, (index: number) => this.onItemSelect(index));
    list.on('scroll', this, this.showFade).on('rendered', this, this.showFade);
  }

  /** The strip fades out the rows at the foot, but not the last one. */
  private showFade(): void {
    const { scrollBar } = this.m_pList;
    this.img_fade.alpha = clamp(0, 1, (scrollBar.max - scrollBar.value) / this.img_fade.height);
  }

  // --- Filling -----------------------------------------------------------------------------

  updateList(): void {}

  protected override reactions(): Reactions {
    return {
      ...Object.fromEntries(this.changes.map(name => [name, () => this.updateList()])),
      [EEvent.Bag_ChangeType]: choice => choice.funType === this.funType && this.onSortTypeChange(choice),
    };
  }

  override handleMessage(name: NotificationName, body: unknown): void {
    if (this.isLive) super.handleMessage(name, body);
  }

  onSortTypeChange({ sortType, type }: FilterChoice): void {
    const isOther = type !== this.m_pType || sortType !== this.m_pSortType;
    this.m_pSortType = sortType;
    this.m_pType = type;
    this.updateList();
    if (isOther) this.m_pList.scrollTo(0);
  }

  /** Shows the entries at the current scroll position, or the empty notice. */
  protected fill(entries: unknown[]): void {
    this.m_pList.update(entries);
    this.checkListEmpty(entries);
  }

  checkListEmpty(entries: readonly unknown[]): void {
    if (entries.length) this.hideItemEmpty();
    else this.showItemEmpty();
  }
  showItemEmpty(): void {
    this.com_itemEmpty.kind = this.emptyKind;
    this.com_itemEmpty.visible = true;
    this.m_pList.visible = false;
  }
  hideItemEmpty(): void {
    this.com_itemEmpty.visible = false;
    this.m_pList.visible = true;
  }

  /** Runs at each tap on a cell. */
  onItemSelect(_index: number): void {}
}
