import type { Climber } from '#app/data/TowerData';
import { ItemBox } from '#core/component/ItemBox';
import { PathMgr } from '#core/utils/PathMgr';
import { ClimberType } from '#enums/tower';
import type { Nodes } from '#generated/nodes';

export interface TowerFriendItem extends Nodes<'tower/TowerPlayer'> {}

export function showClimber(
  { com_head, img_relation }: Pick<TowerFriendItem, 'com_head' | 'img_relation'>,
  climber: Climber,
): void {
  com_head.setHead(climber.head, climber.level, climber.name, climber.rid);
  com_head.setHeadFrameId(climber.headFrame);
  img_relation.src = PathMgr.getRes(`tower/tower_${climber.type === ClimberType.GuildMember ? 'guild' : 'friend'}.png`);
}

export class TowerFriendItem extends ItemBox<Climber> {
  protected override dataChanged(): void {
    showClimber(this, this.item);
    this.lbl_name.text = this.item.name;
  }
}
