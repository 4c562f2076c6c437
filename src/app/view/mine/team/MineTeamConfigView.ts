import { MineTeamData } from '#app/data/MineTeamData';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';
import type { MineTeamCfgComp } from '../comp/team/MineTeamCfgComp';

export interface MineTeamConfigView extends Nodes<'mine/team/MineTeamConfigView'> {}

const CARD_HEIGHT = { leader: 300, member: 255 };
/** From the cards' lower edge to the window's. */
const MARGIN = 45;

/** The members of the team on the map. The leader can hand over. */
export class MineTeamConfigView extends AView {
  protected override onCreate(): void {
    this.show();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.Mine_TeamCfgLeaderUpdate]: () => {
        this.show();
        ViewMgr.resize(this);
      },
    };
  }

  private show(): void {
    const height = MineTeamData.getIsLeader() ? CARD_HEIGHT.leader : CARD_HEIGHT.member;
    for (const [i, card] of (this.box_cards.children as MineTeamCfgComp[]).entries()) {
      card.height = height;
      card.setTeamInfo(MineTeamData.memberList[i]);
    }
    this.height = this.box_cards.y + height + MARGIN;
  }
}
