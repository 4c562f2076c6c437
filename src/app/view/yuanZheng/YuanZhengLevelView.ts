import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface YuanZhengLevelView extends Nodes<'yuanZheng/YuanZhengLevel'> {}

/** A floor on the map: a floating isle, grey and without its number while it is locked. */
export class YuanZhengLevelView extends AComponent {
  setNum(floor: number): void {
    const { img_bg, lbl_num } = this;
    img_bg.src = PathMgr.getRes(`yuanZheng/isle_${floor}.png`);
    lbl_num.text = floor;
  }

  setGray(isLocked: boolean): void {
    const { img_bg, img_plate } = this;
    img_bg.gray = isLocked;
    img_plate.visible = !isLocked;
  }

  /** Lights up the floor to fight next. */
  setNext(isNext: boolean): void {
    this.img_next.visible = isNext;
  }
}
