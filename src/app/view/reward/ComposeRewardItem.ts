import { getStarByCardId } from '#app/data/hero/cards';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface ComposeRewardItem extends Nodes<'reward/ComposeRewardItem'> {}

/** A list cell with one composed item. Heroes show their stars, and their level if the entry has one. */
export class ComposeRewardItem extends ItemBox<GItem & { level?: number }> {
  protected override dataChanged(): void {
    const { attr, id, num, level } = this.item;
    const isHero = attr === RoleAttrEnum.Hero;
    this.hero.visible = isHero;
    this.icon.visible = !isHero;
    if (isHero) this.hero.setData({ cardId: id, star: getStarByCardId(id), level });
    else this.icon.setItem(attr, id, 0);
    this.lbl_num.text = `X ${AUtils.numberFormat(num)}`;
  }
}
