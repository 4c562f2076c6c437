import { RoleData } from '#app/data/RoleData';
import { RoleSetData } from '#app/data/RoleSetData';
import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import { Skeleton } from '#engine';
import { HeadClickType } from '#enums/common';
import type { Nodes } from '#generated/nodes';

export interface MapFriend extends Nodes<'prefabs/MapFriend'> {}

/** The player's head on the map, where the heroes are idle. */
export class MapFriend extends AComponent {
  protected override onCreate(): void {
    const { level, nick, rid } = RoleData;
    this.head.cusClick = HeadClickType.NONE;
    this.head.setHead(RoleSetData.getHead(), level, nick, rid);
    this.head.setHeadFrameId(RoleSetData.getFrame());
    this.head.setLvShow(false);
    this.swordPos.addChild(new Skeleton(PathMgr.getDragonbone('HeadSword')).play(1, true));
  }
}
