import { ItemBox } from '#core/component/ItemBox';
import type { Nodes } from '#generated/nodes';

export interface FetterSelectListItem extends Nodes<'fetter/FetterSelectListItem'> {}

/** A hero to lend or to place; a borrowed one bears its owner's name. */
export class FetterSelectListItem extends ItemBox<{ cardId: number; lv: number; nick?: string; isChosen: boolean }> {
  protected override dataChanged(): void {
    const { cardId, lv, nick = '', isChosen } = this.item;
    this.icon_choice.setHeroCardId(cardId, lv);
    this.icon_choice.showHeroTips(false);
    this.lbl_owner.text = nick;
    this.img_mark.visible = isChosen;
  }
}
