import { RoleData } from '#app/data/RoleData';
import { AComponent } from '#core/component/AComponent';
import type { AthleteInfo } from '#formats/messages/crossArena';
import type { Nodes } from '#generated/nodes';
import { showAthlete, showTeams, TeamsKind } from './showAthlete';

export interface JJCCrossPlayerView extends Nodes<'jjc/cross/JJCCrossPlayer'> {}

/** A player in a bracket, or an empty place. A tap on the head shows the player's teams. */
export class JJCCrossPlayerView extends AComponent {
  private athlete?: AthleteInfo;

  protected override onCreate(): void {
    this.head.on('click', this, () => this.athlete && showTeams({ info: this.athlete, type: TeamsKind.Player }));
  }

  setData(athlete: AthleteInfo | undefined): void {
    this.athlete = athlete;
    this.box_player.visible = athlete !== undefined;
    this.img_empty.visible = !athlete;
    if (!athlete) return;
    showAthlete(this, { ...athlete, level: 0 });
    this.img_red.visible = RoleData.checkIsMy(athlete.rid);
  }

  getData(): AthleteInfo | undefined {
    return this.athlete;
  }

  setGray(isGray: boolean): void {
    this.gray = isGray;
  }
}
