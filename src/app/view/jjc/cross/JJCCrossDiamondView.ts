import { JJCCrossData } from '#app/data/JJCCrossData';
import { JJCCrossModel } from '#app/model/JJCCrossModel';
import { AView } from '#core/base/AView';
import { L } from '#core/config/L';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { BracketKind, DIAMOND_GROUPS } from '#enums/arenas';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface JJCCrossDiamondView extends Nodes<'jjc/cross/JJCCrossDiamond'> {}

const TEXT_NO_GROUP = 1091068;
const TEXT_GROUP = 1091069;

/** The diamond groups. The player's own has a red mark. */
export class JJCCrossDiamondView extends AView {
  protected override onCreate(): void {
    this.showBack();
    this.list.on('tap', this, (index: number) =>
      R.notifyView(EEvent.jjc_cross_diamond_group, { type: BracketKind.Diamond, teamId: index + 1 }),
    );
    this.showGroups(0);
    JJCCrossModel.ArenaGetGroupInfoReq_261015();
  }

  protected override reactions(): Reactions {
    return { [EEvent.jjc_261015]: () => this.showOwnGroup() };
  }

  private showOwnGroup(): void {
    const { groupId } = JJCCrossData;
    this.lbl_des.text = groupId ? L.getLanFM(TEXT_GROUP, groupId) : L.getLan(TEXT_NO_GROUP);
    this.showGroups(groupId);
  }

  private showGroups(own: number): void {
    this.list.update(Array.from({ length: DIAMOND_GROUPS }, (_, i) => ({ id: i + 1, isOwn: i + 1 === own })));
  }
}
