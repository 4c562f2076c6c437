import type { ItemIcon } from '#app/components/extend/ItemIcon';
import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import type { Image } from '#engine';
import { EItemCilckType } from '#enums/EItemCilckType';
import type { RoleAttrEnum } from '#enums/RoleAttrEnum';

/** What the scene of every slot has. */
export interface GearSlot {
  icon: ItemIcon;
  img_outline: Image;
  img_add: Image;
  img_red: Image;
}

/** A place on a hero for one piece of gear. */
export abstract class GearSlot extends AComponent {
  protected override onCreate(): void {
    this.icon.clickType = EItemCilckType.None;
    this.on('click', this, this.onTap);
  }

  protected abstract onTap(): void;

  get isRed(): boolean {
    return this.img_red.visible;
  }

  /** Id 0 is an empty slot, which shows the outline of that name. */
  protected showPiece(kind: RoleAttrEnum, id: number, outline = '', num = 0): void {
    const { icon, img_outline } = this;
    if (id) icon.setItem(kind, id, num);
    else icon.setEmpty();
    img_outline.visible = !id && outline !== '';
    if (img_outline.visible) img_outline.src = PathMgr.getEquipIcon(outline);
  }

  protected showMarks(showAdd: boolean, showRed: boolean): void {
    this.img_add.visible = showAdd;
    this.img_red.visible = showRed;
  }
}
