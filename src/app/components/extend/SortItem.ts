import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import { Skeleton } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface SortItem extends Nodes<'bag/SortItem'> {}

interface Slot {
  icon: string;
  showRed?: boolean;
  index?: number;
}

/** A round button that filters a list, with light around it while it is chosen. */
export class SortItem extends ItemBox<Slot> {
  override soundClose = false;
  private light: Skeleton | null = null;

  protected override dataChanged(): void {
    this.show(this.item);
    this.showRed(this.item.showRed ?? false);
  }

  show({ icon, index }: Slot): void {
    this.setIcon(icon);
    if (index) this.setIndex(index);
    else this.hideIndex();
  }

  setIcon(path: string): void {
    this.img_typeIcon.src = path;
  }

  setIndex(index: number): void {
    const { lbl_index } = this;
    lbl_index.text = index;
    lbl_index.visible = true;
  }

  hideIndex(): void {
    this.lbl_index.visible = false;
  }

  showRed(on: boolean): void {
    this.img_red.visible = on;
  }

  get select(): boolean {
    return this._isSelect;
  }

  override get selected(): boolean {
    return this._isSelect;
  }
  override set selected(on: boolean) {
    if (on === this._isSelect) return;
    this._isSelect = on;
    if (on) this.light ??= this.makeLight();
    if (this.light) this.light.visible = on;
    if (on) this.light?.play(0, true);
    else this.light?.stop();
  }

  private makeLight(): Skeleton {
    const light = this.addChild(new Skeleton(PathMgr.getDragonbone('XuanZhong1')));
    light.setScale(0.4);
    return light.moveTo(this.width / 2, this.height / 2);
  }
}
