import type { HeadComp } from '#app/components/extend/HeadComp';
import { AUtils } from '#app/utils/AUtils';
import type { Label } from '#engine';
import { HeadClickType } from '#enums/common';
import type { ArenaOpponentInfo } from '#formats/messages/ladder';

interface PlayerNodes {
  head: HeadComp;
  lbl_name: Label;
  lbl_power: Label;
}

/** Fills the nodes of `arenaPlayer`. The head opens nothing by itself. */
export function showPlayer({ head, lbl_name, lbl_power }: PlayerNodes, player: ArenaOpponentInfo): void {
  head.setHead(player.head, player.level || 1, player.name, player.id);
  head.setHeadFrameId(player.headFrame);
  head.cusClick = HeadClickType.NONE;
  lbl_name.text = player.name;
  lbl_power.text = AUtils.numberFormat(player.power);
}
