import { TowerData } from '#app/data/TowerData';
import { AView } from '#core/base/AView';
import type { Nodes } from '#generated/nodes';

export interface TowerFriendView extends Nodes<'tower/TowerFriendView'> {}

/** The friends and guild members on a floor. */
export class TowerFriendView extends AView<number> {
  protected override onCreate(): void {
    this.m_list.array = TowerData.getTowerFData(this.data) ?? [];
  }
}
