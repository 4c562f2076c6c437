import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import type { RandomAttr } from '#app/data/warSpiritPieces';
import { attrName, attrValue } from '#app/utils/attrText';
import { TextUtils } from '#app/utils/TextUtils';
import { ItemBox } from '#core/component/ItemBox';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface WarSpiritComposeRandomItem extends Nodes<'warSpirit/compose/WarSpiritComposeRandomItem'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.WarSpiritComposeSelAttr]: OfferedAttr;
  }
}

/** A random attribute of a material piece. */
export interface OfferedAttr {
  pieceId: number;
  attr: RandomAttr;
  isChosen: boolean;
}

export class WarSpiritComposeRandomItem extends ItemBox<OfferedAttr> {
  protected override onCreate(): void {
    this.on('click', this, () => R.notifyView(EEvent.WarSpiritComposeSelAttr, this.item));
  }

  protected override dataChanged(): void {
    const { attr, isChosen } = this.item;
    const [gain] = HeroWarSpiritData.getAttrValue([attr]);
    this.lbl_attr.text = gain ? `${attrName(gain)}: ${TextUtils.setColorString(attrValue(gain), '5dd035')}` : '';
    this.img_tick.visible = isChosen;
  }
}
