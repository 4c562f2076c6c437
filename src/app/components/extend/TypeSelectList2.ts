import { R } from '#core/R';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FilterBar } from './FilterBar';

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Bag_ChangeType]: FilterChoice;
  }
}

/** Functions in which something is always chosen. */
const WITHOUT_ALL: readonly EFuncType[] = [
  EFuncType.HeroTuJian,
  EFuncType.FZ_HeCheng,
  EFuncType.BagMingTujian,
  EFuncType.HeroMingBatchResolve,
  EFuncType.ShengWu,
  EFuncType.BagMing,
];
/** Functions that keep to their kind. */
const WITHOUT_CHANGE: readonly EFuncType[] = [
  EFuncType.BagHeroPiece,
  EFuncType.HeroSkinTuJian,
  EFuncType.BagMingTujian,
  EFuncType.HeroMingBatchResolve,
  EFuncType.HeroFetter,
  EFuncType.FZ_HeCheng,
  EFuncType.ShengWu,
  EFuncType.YuanZheng_Rebirth,
  EFuncType.HeroSkin,
];
const HEROES: readonly TypeSort[] = [TypeSort.Team, TypeSort.Job];

/** The body of `Bag_ChangeType`. Each page reacts only to its own function. */
export interface FilterChoice {
  sortType: TypeSort;
  /** The chosen value; 0 is all. */
  type: number;
  funType: number;
}

/** The filter of the bag's pages and the albums. Posts `Bag_ChangeType`. */
export class TypeSelectList2 extends FilterBar {
  init(sortType: TypeSort, type = 0, funType = 0): void {
    this.visible = sortType !== TypeSort.None;
    if (!this.visible) return;
    const isSpirits = sortType === TypeSort.WarSpirit || sortType === TypeSort.WarSpiritTuJian;
    this.withAll = !isSpirits && !WITHOUT_ALL.includes(funType);
    const changes = HEROES.includes(sortType) && !WITHOUT_CHANGE.includes(funType);
    const others = changes ? HEROES.filter(other => other !== sortType) : [];
    let kind = sortType;
    const post = (chosen: number): void => {
      const choice: FilterChoice = { sortType: kind, type: chosen, funType };
      R.notifyView(EEvent.Bag_ChangeType, choice);
    };
    this.start([sortType, ...others], type, post, next => {
      kind = next;
    });
  }

  setType(type: number): void {
    this.choose(type);
  }

  /** Shows a red point on each slot whose number maps to 1, and returns whether there is any. */
  showRed(marks: Readonly<Record<number, number | undefined>>): boolean {
    for (const [i, slot] of this.slots.entries()) slot.showRed(marks[i] === 1);
    return this.slots.some((_, i) => marks[i] === 1);
  }

  hideAllRed(): void {
    this.showRed({});
  }

  /** Lets the slots roll out, as an entrance. */
  onlyTweenOnce(): void {
    this.rollOut();
  }
}
