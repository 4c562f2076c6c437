import { ItemBox } from '#core/component/ItemBox';
import { L } from '#core/config/L';
import type { Nodes } from '#generated/nodes';

export interface TowerStarFilterItem extends Nodes<'tower/TowerStarFilterItem'> {}

const TEXT_LEVEL = 1083011;

export class TowerStarFilterItem extends ItemBox<number> {
  protected override dataChanged(): void {
    this.lbl_level.text = L.getLanFM(TEXT_LEVEL, this.item);
  }
}
