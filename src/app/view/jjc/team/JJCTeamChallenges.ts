import { JJCTeamData } from '#app/data/JJCTeamData';
import { AComponent } from '#core/component/AComponent';
import type { Reactions } from '#core/notifications';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface JJCTeamChallenges extends Nodes<'jjc/team/JJCTeamChallenges'> {}

/** The challenges left, and the time to the next one as the main screen counts it. */
export class JJCTeamChallenges extends AComponent {
  protected override onCreate(): void {
    this.showCount();
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.jjc_1171005]: () => this.showCount(),
      [EEvent.jjc_team_1]: ({ diff }) => {
        this.showCount();
        this.lbl_clock.text = TimeUtils.format(diff);
        this.box_clock.visible = true;
      },
      [EEvent.jjc_team_2]: () => {
        this.showCount();
        this.box_clock.visible = false;
      },
    };
  }

  private showCount(): void {
    this.lbl_count.text = JJCTeamData.baseData?.challengeNum ?? 0;
  }
}
