import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface GearPicker<Data> extends AView<Data>, Nodes<'hero/HeroEquipSelect'> {}

/** Lists the bag's gear for one slot. A tap opens the piece's tips, which offer to wear it. */
export abstract class GearPicker<Data> extends AView<Data> {
  protected abstract get pieces(): GItem[];
  protected abstract openTips(id: number): void;

  protected override onCreate(): void {
    this.list.on('tap', this, (index: number) => this.openTips(this.list.getItem<GItem>(index)!.id));
    this.closeWhenDone(ProtoDef.onHeroWear);
    this.onRefresh();
  }

  /** Another hero may just have taken off the piece that is wanted. */
  protected override reactions(): Reactions {
    const refresh = () => this.onRefresh();
    return { [EEvent.Bag_UpdateEquip]: refresh, [EEvent.Bag_UpdateShenqi]: refresh };
  }

  override onRefresh(): void {
    this.list.update(this.pieces.sort((a, b) => b.id - a.id));
  }
}
