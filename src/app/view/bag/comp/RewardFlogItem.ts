import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import type { GItem } from '#formats/records';
import type { Nodes } from '#generated/nodes';

export interface RewardFlogItem extends Nodes<'bag/RewardFlogItem'> {}

interface MarkedReward {
  item: GItem;
  showFlog: boolean;
  /** The mark, when it is not a tick. */
  flogPath?: string;
}

/** A reward that can be marked: reached, taken, used up. */
export class RewardFlogItem extends ItemBox<MarkedReward> {
  static getFlogRewardList(items: readonly GItem[], showFlog: boolean, flogPath?: string): MarkedReward[] {
    return items.map(item => ({ item, showFlog, flogPath }));
  }

  protected override dataChanged(): void {
    const { item, showFlog, flogPath } = this.item;
    this.icon.setItemJSON(item);
    this.m_imgFlog.visible = showFlog;
    this.m_imgPic.src = flogPath ?? PathMgr.getRes('battleSet/bs_g.png');
  }
}
