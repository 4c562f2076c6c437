import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import { ShopPagePoint } from './ShopPagePoint';

export interface ShopPageCom extends Nodes<'shop/ShopPageCom'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.ShopChangePage]: { page: number; selector: ShopPageCom };
  }
}

/**
 * Page dots between two arrows. It posts `ShopChangePage` for each choice, also from `setData`. Two shops can be open, so
 * each checks that the `selector` is its own.
 */
export class ShopPageCom extends AComponent {
  private count = 1;
  private page = 0;

  protected override onCreate(): void {
    this.btn_left.on('click', this, () => this.select((this.page + this.count - 1) % this.count));
    this.btn_right.on('click', this, () => this.select((this.page + 1) % this.count));
  }

  setData(count: number, page = 0): void {
    const { box_points } = this;
    this.count = count;
    for (let i = box_points.numChildren; i < count; i++)
      box_points.addChild(new ShopPagePoint()).on('click', this, () => this.select(i));
    this.select(Math.min(page, count - 1));
  }

  private select(page: number): void {
    this.page = page;
    for (const [i, point] of (this.box_points.children as ShopPagePoint[]).entries()) {
      point.visible = i < this.count;
      point.selected = i === page;
    }
    R.notifyView(EEvent.ShopChangePage, { page, selector: this });
  }
}
