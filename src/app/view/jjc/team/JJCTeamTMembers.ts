import { sayError } from '#core/common/log';
import { AComponent } from '#core/component/AComponent';
import type { GArenaTeam, GArenaTeamFormation, GArenaTeamMember } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';
import { openMember, showLineUp, showMember } from './showTeam';

export interface JJCTeamTMembers extends Nodes<'jjc/team/JJCTeamTMembers'> {}

/** A team's members in fight order. The third line-up is a secret. */
export class JJCTeamTMembers extends AComponent {
  private members: GArenaTeamMember[] = [];

  setData(team: GArenaTeam, formations: readonly GArenaTeamFormation[]): void {
    if (!team.members.length) {
      sayError('members.length == 0');
      return;
    }
    this.visible = true;
    this.members = [...team.members].sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
    // A record holds the order of its day, and the line-ups come in the order of today.
    const placeOf = ({ rid }: GArenaTeamMember) => formations.findIndex(formation => formation.rid === rid);
    if (this.members.every(member => placeOf(member) >= 0)) this.members.sort((a, b) => placeOf(a) - placeOf(b));
    for (const i of [0, 1, 2] as const) {
      const member = this.members[i];
      this[`row_${i}`].visible = member !== undefined;
      this[`lbl_name_${i}`].text = member?.nick ?? '';
      showMember(this[`head_${i}`], member);
    }
    showLineUp(this.box_heroes_0, formations[0]?.heros);
    showLineUp(this.box_heroes_1, formations[1]?.heros);
  }

  /** Lets a tap on the first two heads show the member. */
  openMemberInfo(): void {
    const { head_0, head_1 } = this;
    for (const [i, head] of [head_0, head_1].entries()) head.on('click', this, () => openMember(this.members[i]));
  }
}
