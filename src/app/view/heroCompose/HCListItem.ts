import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import { Skeleton } from '#engine';
import type { Nodes } from '#generated/nodes';

export interface HCListItem extends Nodes<'heroCompose/HCListItem'> {}

export interface ComposeTarget {
  cardId: number;
  star: number;
  /** Usable heroes, and how many the recipe takes. */
  have: number;
  need: number;
}

/** A card that can be composed, with how much of its materials the player has. */
export class HCListItem extends ItemBox<ComposeTarget> {
  private light: Skeleton | null = null;

  protected override dataChanged(): void {
    const { cardId, star, have, need } = this.item;
    this.icon.setData({ cardId, star });
    this.progress.max = need;
    this.progress.value = have;
    this.progress.setText();
    const showRed = have >= need;
    if (showRed)
      this.light ??= this.box_light.addChild(new Skeleton(PathMgr.getDragonbone('LightEff'))).play('2', true);
    this.box_light.active = this.img_red.visible = showRed;
  }

  protected override showSelected(selected: boolean): void {
    this.box_selected.visible = selected;
  }
}
