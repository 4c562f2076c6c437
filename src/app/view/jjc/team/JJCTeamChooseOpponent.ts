import { JJCTeamData } from '#app/data/JJCTeamData';
import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import { TeamInfoKind } from '#enums/teamArena';
import type { GArenaTeamRank } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';
import { shuffle } from '../shuffle';

export interface JJCTeamChooseOpponent extends Nodes<'jjc/team/JJCTeamChooseOpponent'> {}

const SHOWN_OPPONENTS = 3;

/** Three of the teams that the server offers to the captain. */
export class JJCTeamChooseOpponent extends AView {
  protected override onCreate(): void {
    this.lbl_myPower.text = JJCTeamData.myTeamPower;
    this.btn_refresh.on('click', this, this.drawOpponents);
    this.list.on('tap', this, this.onOpponent);
    JJCTeamModel.ArenaTeamOpponentReq_1171030();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.jjc_1171030]: () => this.drawOpponents(),
      [EEvent.jjc_team_tInfo_show]: () => {
        this.visible = false;
      },
      [EEvent.jjc_team_tInfo_hide]: () => {
        this.visible = true;
      },
    };
  }

  private drawOpponents(): void {
    const { opponents } = JJCTeamData;
    shuffle(opponents);
    this.list.array = opponents.slice(0, SHOWN_OPPONENTS).sort((a, b) => a.point - b.point);
  }

  private onOpponent(index: number): void {
    R.notifyView(EEvent.jjc_team_tInfo, {
      type: TeamInfoKind.Fight,
      teamRank: this.list.array[index] as GArenaTeamRank,
    });
  }
}
