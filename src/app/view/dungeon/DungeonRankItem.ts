import { showMedalTint } from '#app/components/ranking/RankBadge';
import { RoleData } from '#app/data/RoleData';
import { AUtils } from '#app/utils/AUtils';
import { ItemBox } from '#core/component/ItemBox';
import type { TempleRank } from '#formats/messages/temple';
import type { Nodes } from '#generated/nodes';
import { levelKindOf } from './templeUi';

export interface DungeonRankItem extends Nodes<'dungeon/DungeonRankItem'> {}

export class DungeonRankItem extends ItemBox<TempleRank> {
  protected override dataChanged(): void {
    const { rank, head, level, name, rid, power, maxLevel } = this.item;
    this.badge.rank = rank;
    showMedalTint(this.img_tint, rank);
    this.head.setHead(head, level, name, rid);
    this.lbl_name.text = name;
    this.lbl_name.color = rid === RoleData.rid ? '#008409' : '#362d22';
    this.lbl_power.text = `战力 ${AUtils.numberFormat(power)}`;
    this.lbl_level.text = maxLevel;
    this.lbl_kind.text = levelKindOf(maxLevel);
  }
}
