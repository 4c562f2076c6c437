import type { HeroInfo } from '#app/data/HeroData';
import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { WarSpiritFrom } from '#enums/warSpirits';
import type { Nodes } from '#generated/nodes';
import type { PieceCell } from './WarSpiritItem';

export interface HeroWarSpiritUseSelect extends Nodes<'warSpirit/WarSpiritUseSelect'> {}

interface Slot {
  heroInfo: HeroInfo;
  part: number;
  /** 0 fills an empty slot, 1 replaces a piece. The server treats both alike. */
  type: number;
  /** The quality to show first. */
  quality?: number;
}

/** The unworn pieces that fit a hero's slot. */
export class HeroWarSpiritUseSelect extends AView<Slot> {
  protected override onCreate(): void {
    const { heroInfo, quality } = this.data;
    this.list.on('tap', this, (index: number) => {
      const { equipId: tid, propCode } = this.list.getItem<PieceCell>(index)!;
      R.notifyView(EEvent.WarSpiritTips, { heroInfo, propCode, tid, from: WarSpiritFrom.Choice });
    });
    const first = quality || HeroWarSpiritData.MinQuality_3;
    this.sortType.init(TypeSort.WarSpirit, first, EFuncType.WarSpirit);
    this.showQuality(first);
    this.closeWhenDone(ProtoDef.onWarSpiritUseReq_1362011);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Bag_ChangeType]: ({ funType, type }) => funType === EFuncType.WarSpirit && this.showQuality(type),
    };
  }

  private showQuality(quality: number): void {
    const { getInfoByQuailty, getStar } = HeroWarSpiritData;
    this.list.array = getInfoByQuailty(quality, this.data.part)
      .sort((a, b) => getStar(b.tid) - getStar(a.tid) || a.tid - b.tid)
      .map(({ tid, id }): PieceCell => ({ equipId: tid, propCode: id }));
  }
}
