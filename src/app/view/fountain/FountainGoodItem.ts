import { flipIcon } from '#app/view/reward/draws/flipIcon';
import { AComponent } from '#core/component/AComponent';
import type { Method } from '#engine';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface FountainGoodItem extends Nodes<'fountain/FountainGoodItem'> {}

/** A prize on the wheel. */
export class FountainGoodItem extends AComponent {
  setData(item: GItem, effect = false): void {
    const { icon } = this;
    icon.setItemJSON(item);
    if (effect) flipIcon(icon);
  }

  setGray(gray: boolean): void {
    this.icon.setGray(gray);
  }

  addClickListener(owner: object, method: Method, param?: unknown): void {
    this.icon.addClickListener(owner, method, param);
  }
}
