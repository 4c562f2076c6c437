import { HeroWarSpiritData } from '#app/data/HeroWarSpiritData';
import { AView } from '#core/base/AView';
import { C, rowsOf } from '#core/config/C';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { WarSpiritFrom } from '#enums/warSpirits';
import type { Nodes } from '#generated/nodes';
import type { PieceCell } from './WarSpiritItem';

export interface WarSpiritTujianBag extends Nodes<'warSpirit/WarSpiritTujianBag'> {}

/** The album: every kind of piece of the best quality, by its star. */
export class WarSpiritTujianBag extends AView {
  protected override onCreate(): void {
    this.list.on('tap', this, (index: number) => {
      const tid = this.list.getItem<PieceCell>(index)!.equipId;
      R.notifyView(EEvent.WarSpiritTips, { heroInfo: null, propCode: null, tid, from: WarSpiritFrom.Album });
    });
    this.sortType.init(TypeSort.WarSpiritTuJian, 1, EFuncType.BagWarSpiritTuJian);
    this.showStar(1);
  }

  protected override reactions(): Reactions {
    return {
      // A piece's card may lead to a second album.
      [EEvent.Bag_ChangeType]: ({ funType, type }) => {
        if (funType === EFuncType.BagWarSpiritTuJian && ViewMgr.isLastOfKind(this)) this.showStar(type);
      },
    };
  }

  private showStar(star: number): void {
    this.list.array = rowsOf(C.WarSpiritEquipCfg)
      .filter(({ quality, starLevel }) => quality === HeroWarSpiritData.MaxQuality_5 && starLevel === star)
      .map(({ equipId }): PieceCell => ({ equipId, propCode: null }));
  }
}
