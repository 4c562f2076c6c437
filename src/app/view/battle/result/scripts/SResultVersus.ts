import type { BattleRole } from '#app/battle/report/looks';
import { sayError } from '#core/common/log';
import type { Node } from '#engine';
import { BattleFriendVsResultView } from '../BattleFriendVsResultView';
import { BattleJJResult } from '../BattleJJResult';
import { SResultBase } from './SResultBase';

/** Fights between players show both of them. */
abstract class SResultVersus extends SResultBase {
  battleType = 0;
  myRole: BattleRole | null = null;
  beRole: BattleRole | null = null;
  private panel: Node | null = null;

  protected abstract makePanel(myRole: BattleRole, beRole: BattleRole): Node;

  protected override doStart(): void {
    this.doStyle1();
    const { myRole, beRole, owner } = this;
    if (!myRole || !beRole) {
      sayError('the result lacks a player', myRole, beRole);
      return;
    }
    owner.box_div.visible = true;
    this.panel = owner.box_div.addChild(this.makePanel(myRole, beRole));
  }

  protected override doDestroy(): void {
    if (this.panel && !this.panel.destroyed) this.panel.destroy();
  }
}

export class SResultFriend extends SResultVersus {
  protected override makePanel(myRole: BattleRole, beRole: BattleRole): Node {
    const panel = new BattleFriendVsResultView();
    panel.setData(myRole, beRole);
    return panel;
  }
}

export class SResultJJ extends SResultVersus {
  isShowScore = false;

  protected override makePanel(myRole: BattleRole, beRole: BattleRole): Node {
    const panel = new BattleJJResult();
    panel.setData(myRole, beRole, this.isShowScore, this.battleType);
    return panel;
  }
}
