import { FetterData } from '#app/data/FetterData';
import { getStarByCardId } from '#app/data/hero/cards';
import { getStrByAttrJson } from '#app/data/hero/strength';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface FetterStep extends Nodes<'fetter/FetterStep'> {}

const TEXT_ANY_STAR = 2030007;
const TEXT_OF_STAR = 2030008;
const GREY = '#8e8e8e';

/** What a step of a bond asks for, and what it gives. */
export class FetterStep extends ItemBox<{ step: Cfg<'HeroFetterCfg'>; isActive: boolean }> {
  protected override dataChanged(): void {
    const { step, isActive } = this.item;
    const { type, num, star } = step;
    const count = FetterData.getFetter(type).helpHero.filter(({ cardId }) => getStarByCardId(cardId) >= star).length;
    this.lbl_title.text = star === 1 ? L.getLanFM(TEXT_ANY_STAR, num) : L.getLanFM(TEXT_OF_STAR, num, star);
    this.lbl_count.text = ` ( ${Math.min(count, num)}/${num} )`;
    this.lbl_count.color = isActive ? '#00a20b' : GREY;
    this.lbl_attrs.text = step.attr.map(getStrByAttrJson).join('      ');
    this.lbl_attrs.color = isActive ? '#ff0000' : GREY;
  }
}
