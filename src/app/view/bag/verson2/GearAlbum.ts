import type { FilterChoice } from '#app/components/extend/TypeSelectList2';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import type { TypeSort } from '#enums/ComEnums';
import type { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface GearAlbum extends Nodes<'bag/verson2/MingTujianBag'> {}

/** Every item of a kind that the game has, owned or not, behind a filter bar. */
export abstract class GearAlbum extends AView {
  protected abstract readonly kind: RoleAttrEnum;
  /** The filter's kind, its first value, and the album's function. */
  protected abstract readonly filter: readonly [TypeSort, number, EFuncType];
  /** Another filter value leaves the list where the player has scrolled to. Otherwise it starts at the top. */
  protected readonly keepsScroll: boolean = false;

  /** Filter value 0 is all. */
  protected abstract idsOf(value: number): number[];
  protected abstract openTips(id: number): void;

  protected override onCreate(): void {
    this.list.on('tap', this, (index: number) => this.openTips(this.list.getItem<GItem>(index)!.id));
    this.sortType.init(...this.filter);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Bag_ChangeType]: choice => this.onSortTypeChange(choice),
    };
  }

  private onSortTypeChange({ funType, type }: FilterChoice): void {
    if (funType === this.filter[2]) this.updateList(type);
  }

  private updateList(type: number): void {
    const items = this.idsOf(type).map(id => ({ attr: this.kind, id, num: 0 }));
    if (this.keepsScroll) this.list.update(items);
    else this.list.array = items;
  }
}
