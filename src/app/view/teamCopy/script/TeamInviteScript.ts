import { R } from '#core/R';
import { Script } from '#engine';
import { type Invitation, TeamInviteItem } from '../TeamInviteItem';
import { CardColumn } from './CardColumn';

const MAX_CARDS = 5;
const FROM_RIGHT = 488;
const LOWER_EDGE = 554;

/** The invitations into dungeon teams, on the top layer: the newest of each inviter. */
export class TeamInviteScript extends Script {
  private column: CardColumn | null = null;

  static showInviteInfo(invitation: Invitation): void {
    const { topLayer } = R.app;
    (topLayer.getScript(TeamInviteScript) ?? topLayer.addScript(TeamInviteScript)).add(invitation);
  }

  static remove(): void {
    const script = R.app.topLayer.getScript(TeamInviteScript);
    if (script) R.app.topLayer.removeScript(script);
  }

  private add(invitation: Invitation): void {
    this.column ??= this.owner.addChild(new CardColumn('teamInvite', R.app.stage.width - FROM_RIGHT, LOWER_EDGE));
    const { column } = this;
    column.put(invitation.rid, new TeamInviteItem().setInfo(invitation));
    if (column.rids.length > MAX_CARDS) column.drop(column.rids[0]);
  }

  override onDestroy(): void {
    this.column?.destroy();
  }
}
