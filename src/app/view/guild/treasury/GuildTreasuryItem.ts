import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import { GuildTreasuryType } from '#enums/guild';
import type { FBodBox } from '#formats/messages/guild';
import type { Nodes } from '#generated/nodes';
import { Ink } from '../rows';

export interface GuildTreasuryItem extends Nodes<'guild/treasury/GuildTreasuryItem'> {}

interface Look {
  /** The numbers of its pictures. */
  box: number;
  stamp?: number;
  text?: number;
}

const LOOKS: Partial<Record<number, Look>> = {
  [GuildTreasuryType.CanReceive]: { box: 1, text: 5000289 },
  [GuildTreasuryType.Received]: { box: 2, stamp: 1, text: 5000290 },
  [GuildTreasuryType.Overdue]: { box: 1, stamp: 2, text: 5000291 },
};

/** A box in the treasury. */
export class GuildTreasuryItem extends ItemBox<FBodBox> {
  protected override dataChanged(): void {
    const { rname, type } = this.item;
    const { box, stamp, text } = LOOKS[type] ?? { box: 1 };
    const canOpen = type === GuildTreasuryType.CanReceive;
    this.img_box.src = PathMgr.getRes(`guild/treasury/guild_treasuryBox${box}.png`);
    this.img_stamp.src = stamp ? PathMgr.getRes(`guild/treasury/guild_treasuryState${stamp}.png`) : '';
    this.lbl_name.text = rname;
    this.lbl_state.text = text ? L.getLan(text) : '';
    this.lbl_state.color = canOpen ? Ink.Green : Ink.Plain;
    this.img_red.visible = canOpen;
    this.img_spent.visible = !canOpen;
  }
}
