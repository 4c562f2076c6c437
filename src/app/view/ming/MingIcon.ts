import { MsgTips } from '#app/components/pop/MsgTips';
import type { HeroInfo } from '#app/data/HeroData';
import { ItemData } from '#app/data/ItemData';
import { AComponent } from '#core/component/AComponent';
import { C } from '#core/config/C';
import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import type { Node } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { MingFrom } from '#enums/gear';
import type { Nodes } from '#generated/nodes';
import { mingSlots, mingWearLevel } from './rules';

export interface MingIcon extends Nodes<'ming/MingIcon'> {}

interface MingSlot {
  heroInfo: HeroInfo;
  mingType: number;
  /** 0 for an empty slot. */
  mingId: number;
}

/** One of a hero's five inscription slots. */
export class MingIcon extends AComponent {
  private slot: MingSlot | null = null;

  protected override onCreate(): void {
    this.on('click', this, this.onTap);
  }

  setData(slot: MingSlot): void {
    this.slot = slot;
    const { mingId, mingType } = slot;
    const { img_bg, box_worn, img_frame, img_icon, lbl_lv, img_add, img_red } = this;
    const row = C.MingCfg[mingId];
    img_bg.src = PathMgr.getRes(`ming/ming_${mingType}.png`);
    img_red.visible = isRed(slot);
    img_add.visible = !row;
    box_worn.visible = row !== undefined;
    if (!row) return;
    img_frame.src = PathMgr.getMingIcon(`icon_ming_bg${row.quality}_${mingType}.png`);
    img_icon.src = PathMgr.getMingIcon(row.icon);
    lbl_lv.text = row.lv;
  }

  private onTap(): void {
    if (!this.slot) return;
    const { heroInfo, mingId, mingType } = this.slot;
    if (heroInfo.level < mingWearLevel()) MsgTips.tipsError(`英雄达到${mingWearLevel()}级可以镶嵌铭文`);
    else if (mingId) R.notifyView(EEvent.Equip_MingInfo, { heroInfo, temId: mingId, from: MingFrom.Worn });
    else R.notifyView(EEvent.Equip_MingSelect, { heroInfo, mingType, type: 0 });
  }
}

function isRed({ heroInfo: { star }, mingId, mingType }: MingSlot): boolean {
  if (mingId) return ItemData.checkMingChange(mingId, star) || ItemData.checkMingUpgrade(mingId, star);
  return ItemData.getMing(mingType).some(({ temId }) => C.MingCfg[temId]!.heroLv <= star);
}

/** Fills a box whose children are the five slots. */
export function showMingSlots(box: Node, heroInfo: HeroInfo): void {
  for (const [i, mingId] of mingSlots(heroInfo).entries())
    (box.childAt(i) as MingIcon).setData({ heroInfo, mingId, mingType: i + 1 });
}
