import { HeroSkinData } from '#app/data/HeroSkinData';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { TypeSort } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import type { Cfg } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { lookAtSkin } from '../../hero/skin/lookAtSkin';

export interface HeroSkinTujianBag2 extends Nodes<'bag/verson2/HeroSkinTujianBag'> {}

/** Every skin of the game, the finest first. */
export class HeroSkinTujianBag2 extends AView {
  protected override onCreate(): void {
    this.list.on('tap', this, (index: number) => lookAtSkin(this.list.getItem<Cfg<'HeroSkinCfg'>>(index)!.skinId));
    this.sortType.init(TypeSort.Team, 0, EFuncType.HeroSkinTuJian);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Bag_ChangeType]: ({ funType, type }) => {
        if (funType !== EFuncType.HeroSkinTuJian) return;
        const skins = [...(HeroSkinData.mapTujianConfig[type] ?? [])];
        this.list.array = skins.sort((a, b) => b.quality - a.quality || a.order - b.order);
      },
    };
  }
}
