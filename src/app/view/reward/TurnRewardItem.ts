import { getStarByCardId } from '#app/data/hero/cards';
import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import { Skeleton } from '#engine';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';
import { flipIcon } from './draws/flipIcon';

export interface TurnRewardItem extends Nodes<'reward/SummonRewardItem'> {}

/** A cell of a draw's table. It lies face down until `showAni`. */
export class TurnRewardItem extends AComponent {
  constructor(
    private readonly item?: GItem,
    private readonly hasLight = false,
  ) {
    super();
  }

  showAni(): void {
    const { icon, img_back } = this;
    const item = this.item!;
    img_back.visible = false;
    icon.setItemJSON(item);
    if (item.attr === RoleAttrEnum.Hero) {
      icon.hideNum();
      icon.hideJobIcon();
      icon.showStars(getStarByCardId(item.id));
    }
    flipIcon(icon, () => this.showLight());
  }

  private showLight(): void {
    if (!this.hasLight) return;
    const light = this.addChildAt(new Skeleton(PathMgr.getDragonbone('LightEff')), 0);
    light.moveTo(this.width / 2, this.height / 2).play('2', true);
    light.setScale(0.6);
  }
}
