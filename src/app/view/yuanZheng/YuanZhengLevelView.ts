import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import { FLOORS } from '#enums/expedition';
import type { Nodes } from '#generated/nodes';

export interface YuanZhengLevelView extends Nodes<'yuanZheng/YuanZhengLevel'> {}

const NEXT_SCALE = 1.3;

/** A floor on the map: a floating isle, grey and without its number while it is locked. */
export class YuanZhengLevelView extends AComponent {
  private floor = 0;

  setNum(floor: number): void {
    this.floor = floor;
    const { img_bg, lbl_num } = this;
    img_bg.src = PathMgr.getRes(`yuanZheng/isle_${floor}.png`);
    lbl_num.text = floor;
  }

  setGray(isLocked: boolean): void {
    const { img_bg, img_plate } = this;
    img_bg.gray = isLocked;
    img_plate.visible = !isLocked;
  }

  /** The floor to fight next is larger, and its guard awaits the ship. */
  setNext(isNext: boolean): void {
    const { img_bg, img_foe, box_next } = this;
    box_next.visible = img_foe.visible = isNext;
    img_bg.setScale(isNext && this.floor < FLOORS ? NEXT_SCALE : 1);
    if (isNext) img_foe.src = PathMgr.getUnRes(`yuanZheng/foe_${this.floor}.png`);
  }
}
