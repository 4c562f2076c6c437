import { JJCTeamData } from '#app/data/JJCTeamData';
import { AComponent } from '#core/component/AComponent';
import type { NotificationName } from '#core/notifications';
import { TimeUtils } from '#core/utils/TimeUtils';
import { EEvent } from '#enums/event/EEvent';
import type { Nodes } from '#generated/nodes';

export interface JJCTeamChallenges extends Nodes<'jjc/team/JJCTeamChallenges'> {}

/** The challenges left, and the time to the next one as the main screen counts it. */
export class JJCTeamChallenges extends AComponent {
  protected override onCreate(): void {
    this.showCount();
  }

  override getObservers(): NotificationName[] {
    return [EEvent.jjc_1171005, EEvent.jjc_team_1, EEvent.jjc_team_2];
  }

  override handleMessage(name: string, body: { diff: number }): void {
    this.showCount();
    if (name === EEvent.jjc_team_1) this.lbl_clock.text = TimeUtils.format(body.diff);
    if (name !== EEvent.jjc_1171005) this.box_clock.visible = name === EEvent.jjc_team_1;
  }

  private showCount(): void {
    this.lbl_count.text = JJCTeamData.baseData?.challengeNum ?? 0;
  }
}
