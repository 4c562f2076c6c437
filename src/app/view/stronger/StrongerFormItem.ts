import type { HeroIcon } from '#app/components/extend/HeroIcon';
import { getStarByCardId } from '#app/data/hero/cards';
import { monstersOf } from '#app/data/monsters';
import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface StrongerFormItem extends Nodes<'stronger/StrongerFormItem'> {}

declare module '#engine/base/Events' {
  interface EventArguments {
    view: [];
  }
}

/** A recommended formation. Event: `view`, when its description is opened. */
export class StrongerFormItem extends ItemBox<Cfg<'StrenghzrtjCfg'>> {
  private members: { cardId: number; level: number; star: number }[] = [];

  protected override onCreate(): void {
    for (const [i, icon] of this.box_heroes.children.entries())
      icon.on('click', this, () => R.notifyView(EEvent.FormCheckHero, { heroInfo: this.members[i] }));
    this.btn_view.on('click', this, () => {
      const { nameId: title, desId: content } = this.item;
      R.notifyView(EEvent.RulesView, { title, content });
      this.emit('view');
    });
  }

  protected override dataChanged(): void {
    const { nameId, desId, monsterId } = this.item;
    this.lbl_name.text = L.getLan(nameId);
    this.lbl_des.text = L.getLan(desId);
    this.members = monstersOf(monsterId).map(({ cardId, lel }) => ({
      cardId,
      level: lel,
      star: getStarByCardId(cardId),
    }));
    for (const [i, icon] of (this.box_heroes.children as HeroIcon[]).entries()) {
      icon.visible = i < this.members.length;
      if (icon.visible) icon.setHeroCardId(this.members[i].cardId, this.members[i].level);
    }
  }
}
