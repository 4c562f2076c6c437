import type { HeroIconData } from '#app/components/extend/HeroIcon';
import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface HeroChoiceCell<Item> extends ItemBox<Item>, Nodes<'heroCompose/HeroMaterialItem'> {}

export const TICK = PathMgr.getRes('battleSet/bs_g.png');
export const PADLOCK = PathMgr.getComUiPath('com_lock2');

/** Base of the cells in which heroes are chosen. */
export abstract class HeroChoiceCell<Item> extends ItemBox<Item> {
  /** With a mark, the hero is dimmed under it. */
  protected showHero(hero: HeroIconData, mark?: string): void {
    this.icon.setData(hero);
    this.img_mask.visible = this.img_mark.visible = mark !== undefined;
    if (mark) this.img_mark.src = mark;
  }
}
