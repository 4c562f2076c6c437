import { JJCData } from '#app/data/JJCData';
import { AView } from '#core/base/AView';
import { ViewMgr } from '#core/view/ViewMgr';
import { timers } from '#engine';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Nodes } from '#generated/nodes';

export interface JJCArenaRankUp extends Nodes<'jjc/arena/JJCArenaRankUp'> {}

const OPENING_MS = 300;

/** A new best rank, and the diamonds that it brought. */
export class JJCArenaRankUp extends AView {
  override $viewName = 'JJCArenaRankUp';

  protected override onCreate(): void {
    this.lbl_old.text = JJCData.oldRank;
    this.lbl_new.text = JJCData.newRank;
    this.icon.setItem(RoleAttrEnum.Diamond, 0, JJCData.gold);
    JJCData.oldRank = JJCData.newRank = JJCData.gold = 0;
    this.btn_sure.on('click', this, () => ViewMgr.history(this));
    this.opening.play();
    timers.once(OPENING_MS, this, () => (this.box_content.visible = true));
  }
}
