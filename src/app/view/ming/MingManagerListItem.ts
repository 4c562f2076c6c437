import type { HeroInfo } from '#app/data/HeroData';
import { getNameByCardId } from '#app/data/hero/cards';
import { ItemData } from '#app/data/ItemData';
import { MingModel } from '#app/model/MingModel';
import { ItemBox } from '#core/component/ItemBox';
import { ALL_SLOTS } from '#enums/gear';
import type { Nodes } from '#generated/nodes';
import { showMingSlots } from './MingIcon';
import { mingSlots } from './rules';

export interface MingManagerListItem extends Nodes<'ming/MingManagerListItem'> {}

export class MingManagerListItem extends ItemBox<HeroInfo> {
  protected override onCreate(): void {
    this.btn_wear.on('click', this, () => MingModel.EpigraphWearReq_1320001(this.item.id, ALL_SLOTS));
    this.btn_takeOff.on('click', this, () => MingModel.EpigraphOffReq_1320002(this.item.id, ALL_SLOTS));
  }

  protected override dataChanged(): void {
    const hero = this.item;
    this.icon_hero.setData(hero);
    this.lbl_name.text = getNameByCardId(hero.cardId);
    showMingSlots(this.box_slots, hero);
    this.btn_wear.redPoint = mingSlots(hero).some(id => id !== 0 && ItemData.checkMingChange(id, hero.star));
  }
}
