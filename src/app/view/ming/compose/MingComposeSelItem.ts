import { ItemData } from '#app/data/ItemData';
import { MingRosolveItem } from '#app/view/ming/MingRosolveItem';
import { type Point, type Pointer, timers } from '#engine';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';

const HOLD_MS = 700;
const MAX_MOVE = 10;

/** Holding the cell opens the inscription's details. */
export class MingComposeSelItem extends MingRosolveItem {
  private pressedAt: Point = { x: 0, y: 0 };

  protected override onCreate(): void {
    this.on('down', this, ({ x, y }: Pointer) => {
      this.pressedAt = { x, y };
      timers.once(HOLD_MS, this, this.onHeld);
    });
    this.on('move', this, ({ x, y }: Pointer) => {
      if (Math.hypot(x - this.pressedAt.x, y - this.pressedAt.y) > MAX_MOVE) this.cancelHold();
    });
    this.on('up', this, this.cancelHold);
    this.on('out', this, this.cancelHold);
  }

  private cancelHold(): void {
    timers.clear(this, this.onHeld);
  }

  private onHeld(): void {
    ItemData.showItemInfo(RoleAttrEnum.Ming, this.itemData!.row.mingId);
  }
}
