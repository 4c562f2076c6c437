import type { BattleRole } from '#app/battle/report/looks';
import { AComponent } from '#core/component/AComponent';
import type { Nodes } from '#generated/nodes';
import { showRole } from './showRole';

export interface BattleFriendVsResultView extends Nodes<'a__battle/BattleFriendVsResult'> {}

/** Two players who fought each other. */
export class BattleFriendVsResultView extends AComponent {
  setData(myRole: BattleRole, beRole: BattleRole): void {
    const { head_my, head_be, lbl_myName, lbl_beName } = this;
    showRole(head_my, myRole);
    showRole(head_be, beRole);
    lbl_myName.text = myRole.nick;
    lbl_beName.text = beRole.nick;
  }
}
