import { ItemBox } from '#core/component/ItemBox';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { EItemCilckType } from '#enums/EItemCilckType';
import { EEvent } from '#enums/event/EEvent';
import { PropType } from '#enums/ItemEnums';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Cfg, GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface GiftPreviewItem extends Nodes<'tips/GiftPreviewItem'> {}

/** The hero that pieces make; nothing for any other item. */
function heroOf({ attr, id }: GItem): Cfg<'HeroCfg'> | undefined {
  const prop = attr === RoleAttrEnum.Prop ? C.PropCfg[id] : undefined;
  return prop?.type === PropType.HeroPiece ? C.HeroCfg[prop.value[0]?.cardId] : undefined;
}

/** One possible content of a gift. Hero pieces show the hero, whose tip a tap opens. */
export class GiftPreviewItem extends ItemBox<GItem> {
  protected override onCreate(): void {
    this.hero.mouseEnabled = false;
    this.on('click', this, this.onTap);
  }

  protected override dataChanged(): void {
    const card = heroOf(this.item);
    this.hero.visible = card !== undefined;
    this.icon.visible = !card;
    this.icon.clickType = card ? EItemCilckType.None : EItemCilckType.Click;
    if (card) this.hero.setData({ cardId: card.cardId, star: card.star });
    else this.icon.setItemJSON(this.item);
  }

  private onTap(): void {
    const card = heroOf(this.item);
    if (card) R.notifyView(EEvent.FormCheckHero, { heroInfo: { ...card } });
  }
}
