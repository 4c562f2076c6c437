import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import { type Callback, callBack, timers, tweens } from '#engine';
import { TypeSort } from '#enums/ComEnums';
import { FRAMES } from '#formats/kit';
import type { Nodes } from '#generated/nodes';
import { ALL, type Choice, choicesOf } from './sort/kinds';

export interface FilterBar extends Nodes<'prefabs/comp/SortTypeSelect'> {}

export type FilterListener = Callback<[value: number]>;

const FIRST_SLOT_X = 37.5;
const SLOT_STEP = 80;
/** The width with the button at the end. */
const FULL_WIDTH = 640;
const SWITCH_MS = 200;

const SIGNS: Partial<Record<TypeSort, string>> = {
  [TypeSort.Team]: PathMgr.getComMainPath('com_team'),
  [TypeSort.Job]: PathMgr.getComMainPath('com_job'),
  [TypeSort.Star]: PathMgr.getComUiPath('com_sortStar'),
};

/** Slots to filter a list by one value of a kind, the first one for all; a button at the end leads to another kind. */
export abstract class FilterBar extends AComponent {
  /** Without the "all" slot, one value is always selected. */
  protected withAll = true;
  /** Stars begin after this one. */
  protected starBase = 0;

  private kind = TypeSort.None;
  private kinds: readonly TypeSort[] = [];
  private value = 0;
  /** By slot; the slots follow the values, so some may have nothing to offer. */
  private choices: (Choice | undefined)[] = [];
  private onSelect: FilterListener = null;
  private onKind: FilterListener = null;

  /** Offers one kind of filter, or two to switch between. Both handlers are called at once with the initial state. */
  protected start(
    kinds: readonly TypeSort[],
    value: number,
    onSelect: FilterListener,
    onKind: FilterListener = null,
  ): void {
    this.kinds = kinds;
    this.onSelect = onSelect;
    this.onKind = onKind;
    this.stopMoving();
    this.img_change.visible = kinds.length > 1;
    this.offer(kinds[0], value);
  }

  private offer(kind: TypeSort, value: number): void {
    const { starBase } = this;
    this.kind = kind;
    this.choices = this.withAll ? [{ ...ALL, value: starBase }] : [];
    for (const choice of choicesOf(kind, starBase)) this.choices[choice.value - starBase] = choice;
    for (const [i, slot] of this.slots.entries()) {
      const choice = this.choices[i];
      slot.visible = choice !== undefined;
      if (choice) slot.show(choice);
      slot.x = this.placeOf(i);
    }
    this.width = this.kinds.length > 1 ? FULL_WIDTH : this.placeOf(this.slots.length) - SLOT_STEP + FIRST_SLOT_X;
    this.img_change.src = SIGNS[kind] ?? '';
    callBack(this.onKind, kind);
    this.choose(value);
  }

  protected get slots() {
    const { item_0, item_1, item_2, item_3, item_4, item_5, item_6 } = this;
    return [item_0, item_1, item_2, item_3, item_4, item_5, item_6];
  }

  /** Slots without a choice leave no gap. */
  private placeOf(slot: number): number {
    return FIRST_SLOT_X + SLOT_STEP * this.slots.slice(0, slot).filter(({ visible }) => visible).length;
  }

  protected override onCreate(): void {
    for (const [i, slot] of this.slots.entries()) slot.on('click', this, this.onSlot, [i]);
    this.img_change.on('click', this, this.onChange);
  }

  private onSlot(slot: number): void {
    // There are no choices while the owner still waits for its data.
    const choice = this.choices[slot];
    if (choice) this.choose(choice.value);
  }

  protected choose(value: number): void {
    this.value = value;
    for (const [i, slot] of this.slots.entries()) slot.selected = this.choices[i]?.value === value;
    callBack(this.onSelect, value);
  }

  // --- Movement ----------------------------------------------------------------------------

  /** Plays the switch animation. Taps are ignored meanwhile. */
  protected onChange(): void {
    this.setMoving(true);
    for (const slot of this.slots) tweens.to(slot, { x: FIRST_SLOT_X, rotation: -360 }, SWITCH_MS);
    timers.once(2 * SWITCH_MS, this, this.change);
  }

  private change(): void {
    this.changeKind();
    this.rollOut();
  }

  protected changeKind(): void {
    const kind = this.kinds.find(other => other !== this.kind) ?? this.kind;
    const last = choicesOf(kind, this.starBase).at(-1)?.value ?? 0;
    this.offer(kind, this.withAll ? this.starBase : Math.min(this.value, last));
  }

  protected rollOut(): void {
    this.setMoving(true);
    for (const [i, slot] of this.slots.entries()) {
      Object.assign(slot, { x: FIRST_SLOT_X, rotation: -360 });
      tweens.to(slot, { x: this.placeOf(i), rotation: 0 }, SWITCH_MS);
    }
    timers.once(SWITCH_MS, this, this.setMoving, [false]);
  }

  /** A switch under way belongs to what was offered before. */
  private stopMoving(): void {
    if (this.mouseEnabled !== false) return;
    timers.clearAll(this);
    for (const slot of this.slots) {
      tweens.clearAll(slot);
      slot.rotation = 0;
    }
    this.setMoving(false);
  }

  /** Red points would whirl about with their slots. */
  private setMoving(isMoving: boolean): void {
    this.mouseEnabled = isMoving ? false : null;
    for (const { img_red } of this.slots) img_red.alpha = isMoving ? 0 : 1;
  }

  protected override doDestroy(): void {
    this.onSelect = this.onKind = null;
  }

  /** Whether it lies on parchment. Screens set it with `paperFilter`. */
  set isOnPaper(isOnPaper: boolean) {
    const { file } = isOnPaper ? FRAMES.insetPaper : FRAMES.inset;
    Object.assign(this.img_ground, { src: PathMgr.getCommon(file), alpha: isOnPaper ? 1 : 0.7 });
  }
}
