import { tweens } from '#engine';
import type { Nodes } from '#generated/nodes';
import { HeroMainTabItem } from '../hero/HeroMainTabItem';

export interface TotemTabItem extends Pick<Nodes<'totem/TotemTabItem'>, 'box'> {}

/** A tab of the totem screen. It rises from below when the screen opens. */
export class TotemTabItem extends HeroMainTabItem {
  private hasRisen = false;

  protected override dataChanged(): void {
    super.dataChanged();
    if (this.hasRisen) return;
    this.hasRisen = true;
    this.box.y = 2 * this.height;
    tweens.to(this.box, { y: 0 }, 200, { delay: 500 + 100 * this.index });
  }
}
