import { AView } from '#core/base/AView';
import { timers } from '#engine';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';
import { LADDER_ARENA } from './Ladder';

export interface JJCArenaRankUp extends Nodes<'jjc/arena/JJCArenaRankUp'> {}

const OPENING_MS = 300;

/** A new best rank, and the diamonds that it brought. */
export class JJCArenaRankUp extends AView {
  protected readonly ladder = LADDER_ARENA;
  override $viewName = 'JJCArenaRankUp';
  override readonly purpose = 'dialog';

  protected override onCreate(): void {
    const { data } = this.ladder;
    this.lbl_old.text = data.oldRank;
    this.lbl_new.text = data.newRank;
    this.icon.setItem(RoleAttrEnum.Diamond, 0, data.gold);
    data.oldRank = data.newRank = data.gold = 0;
    this.btn_sure.on('click', this, this.close);
    this.opening.play();
    timers.once(OPENING_MS, this, () => (this.box_content.visible = true));
  }
}
