import type { BaseList } from '#app/components/base/BaseList';
import { ActivityData, type ButtonEntry } from '#app/data/ActivityData';
import { MainMoreData } from '#app/data/MainMoreData';
import { C, rowsOf } from '#core/config/C';
import { type Node, timers, tweens } from '#engine';
import { EAcButtonPos as Slot } from '#enums/activity';
import { MainActItem } from './MainActItem';
import type { MainMenu } from './MainMenu';

/** These fold away at a tap on the arrow, all but the first button on the right. */
const FOLDING = [Slot.Right, Slot.Top2, Slot.Top2Two, Slot.Top2Three] as const;
const ROWS = [Slot.Top2, Slot.Top2Two, Slot.Top2Three] as const;
const canFold = (slot: Slot): boolean => (FOLDING as readonly Slot[]).includes(slot);

/** How far the ground of the left column reaches above its first button. */
const GROUND_ABOVE = 14;
const FOLD_MS = 190;
/** Where the arrow stands when nothing is left beside it. */
const FOLDED_RIGHT = 115;

/** The lists of buttons around the city. */
export class ButtonLists {
  readonly ListMap: Partial<Record<Slot, BaseList>>;
  /** Each folding list's previous buttons: a new one unfolds all lists. */
  private readonly known = new Map<Slot, readonly ButtonEntry[]>();
  private isFolded = false;
  private readonly folding: { cell: Node; x: number; y: number }[] = [];

  constructor(private readonly menu: MainMenu) {
    const { list_left, list_right, list_top, list_top2, list_top3, list_top4 } = menu;
    this.ListMap = {
      [Slot.Left]: list_left,
      [Slot.Right]: list_right,
      [Slot.Top]: list_top,
      [Slot.Top2]: list_top2,
      [Slot.Top2Two]: list_top3,
      [Slot.Top2Three]: list_top4,
    };
    menu.boxArrow.on('click', this, this.onArrow);
  }

  /** Visible only on the city page. */
  set visible(on: boolean) {
    for (const list of Object.values(this.ListMap)) list.visible = on;
    this.menu.boxArrow.visible = this.menu.img_left.visible = on;
  }

  // --- Filling -----------------------------------------------------------------------------

  /** Shows every list anew. */
  readonly fill = (): void => {
    this.settle();
    const fetched = this.slots.map(slot => [slot, this.fetch(slot)] as const);
    for (const [slot, buttons] of fetched) this.show(slot, buttons);
    this.placeArrow();
  };

  /** Shows the list of one button anew. */
  refresh(rowId: number): void {
    const slot = C.MainUiBtnTempalte[rowId]?.pos as Slot | undefined;
    if (slot === undefined || !this.ListMap[slot]) return;
    const wasFolded = this.isFolded;
    const buttons = this.fetch(slot);
    if (wasFolded && !this.isFolded) this.fill();
    else this.show(slot, buttons);
    if (slot === Slot.Top2) this.placeArrow();
  }

  private get slots(): Slot[] {
    return Object.keys(this.ListMap).map(Number);
  }

  private fetch(slot: Slot): readonly ButtonEntry[] {
    const buttons = ActivityData.getButtonsByPos(slot);
    if (slot === Slot.Left) return MainMoreData.takeOverflow(buttons);
    if (!canFold(slot)) return buttons;
    const before = this.known.get(slot);
    this.known.set(slot, buttons);
    if (this.isFolded && before && buttons.length > before.length) this.setFolded(false);
    return buttons;
  }

  private show(slot: Slot, buttons: readonly ButtonEntry[]): void {
    const list = this.ListMap[slot]!;
    const shown = this.isFolded && canFold(slot) ? buttons.slice(0, slot === Slot.Right ? 1 : 0) : [...buttons];
    list.update(shown);
    ActivityData.updateListWH(list, slot, shown.length);
    if (slot === Slot.Left) this.menu.img_left.height = shown.length && list.height + GROUND_ABOVE;
  }

  // --- Folding -----------------------------------------------------------------------------

  private setFolded(on: boolean): void {
    this.isFolded = on;
    this.menu.img_arrow.rotation = on ? 0 : 180;
  }

  private placeArrow(): void {
    const { boxArrow, list_top2 } = this.menu;
    tweens.clearAll(boxArrow);
    boxArrow.right = (list_top2.right ?? 0) + list_top2.width;
  }

  private onArrow(): void {
    this.setFolded(!this.isFolded);
    if (!this.isFolded) {
      this.fill();
      return;
    }
    this.settle();
    for (const slot of ROWS) {
      const list = this.ListMap[slot]!;
      for (const cell of list.cells) this.fold(cell, { x: list.width - cell.width });
    }
    for (const cell of this.ListMap[Slot.Right]!.cells.slice(1)) this.fold(cell, { y: cell.height });
    tweens.to(this.menu.boxArrow, { right: FOLDED_RIGHT }, FOLD_MS);
    timers.once(FOLD_MS + 5, this.menu, this.fill);
  }

  private fold(cell: Node, place: { x?: number; y?: number }): void {
    this.folding.push({ cell, x: cell.x, y: cell.y });
    tweens.to(cell, { ...place, alpha: 0 }, FOLD_MS);
  }

  /** Resets folded cells to their positions before they are reused. */
  private settle(): void {
    for (const { cell, x, y } of this.folding.splice(0)) {
      tweens.clearAll(cell);
      cell.moveTo(x, y);
      cell.alpha = 1;
    }
  }

  // --- Finding -----------------------------------------------------------------------------

  /** The button of a function, and the list in which it stands. */
  find(func: number): { node: MainActItem; pos: Slot } | null {
    const pos = rowsOf(C.MainUiBtnTempalte).find(row => row.pos && row.funId.includes(func))?.pos as Slot;
    const node = this.ListMap[pos]?.cells.find(cell => cell instanceof MainActItem && cell.row?.funId.includes(func));
    return node ? { node: node as MainActItem, pos } : null;
  }
}
