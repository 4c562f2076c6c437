import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { getBaptizeCost } from '#app/data/warSpiritPieces';
import { WarSpiritModel } from '#app/model/WarSpiritModel';
import { AView } from '#core/base/AView';
import { itemOfSetting } from '#core/config/setting';
import { PathMgr } from '#core/utils/PathMgr';
import { Image, Label } from '#engine';
import { ProtoDef } from '#enums/ProtoDef';
import { WarSpiritSetting } from '#enums/warSpirits';
import type { WarSpiritInfo } from '#formats/messages/warSpirits';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface WarSpiritResolve extends Nodes<'warSpirit/WarSpiritResolve'> {}

/** The piece's sale. The entry of the refunded currency also holds a part of what its baptisms cost. */
function proceedsOf({ tid, restitution }: WarSpiritInfo): GItem[] {
  const refund = itemOfSetting(WarSpiritSetting.Refund) as (GItem & { scale: number }) | undefined;
  const isRefunded = ({ attr, id }: GItem) => attr === refund?.attr && id === refund.id;
  const spent = restitution * (getBaptizeCost(tid)?.find(isRefunded)?.num ?? 0);
  const sale = HeroWarSpiritData.getCfg(tid)?.sale ?? [];
  return sale.map(entry => (isRefunded(entry) ? { ...entry, num: entry.num + (spent * refund!.scale) / 100 } : entry));
}

/** Shows what resolving a piece returns, and asks for confirmation. */
export class WarSpiritResolve extends AView<{ id: number }> {
  protected override onCreate(): void {
    const { id } = this.data;
    const piece = HeroWarSpiritData.getInfoById(id);
    for (const entry of piece ? proceedsOf(piece) : []) this.showProceeds(entry);
    this.btn_cancel.on('click', this, this.close);
    this.btn_sure.on('click', this, () => WarSpiritModel.WarSpiritResolveReq_1362009([id]));
    this.dimWhileWaiting(this.btn_sure, ProtoDef.onWarSpiritResolveReq_1362009);
    this.closeWhenOwnDone(ProtoDef.onWarSpiritResolveReq_1362009);
  }

  private showProceeds({ attr, id, num }: GItem): void {
    this.box_items.addChild(new Image(PathMgr.getIconJSON(attr, id))).resize(80, 80);
    Object.assign(this.box_items.addChild(new Label()), { text: `x${num}  `, fontSize: 28, color: '#533926' });
  }
}
