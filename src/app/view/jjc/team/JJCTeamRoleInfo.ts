import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AComponent } from '#core/component/AComponent';
import type { Reactions } from '#core/notifications';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { GArenaTeamHero, GArenaTeamMember } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';
import { showLineUp, showMember } from './showTeam';

export interface JJCTeamRoleInfo extends Nodes<'jjc/team/JJCTeamRoleInfo'> {}

/** A player, and the six heroes of that player's defence in the team arena. */
export class JJCTeamRoleInfo extends AComponent {
  private rid = 0;
  private heroes: readonly GArenaTeamHero[] = [];

  protected override onCreate(): void {
    for (const [pos, icon] of this.box_heroes.children.entries()) icon.on('click', this, this.onHero, [pos]);
  }

  setData(member: GArenaTeamMember): void {
    this.rid = member.rid;
    showMember(this.head, member);
    this.lbl_name.text = member.nick;
    this.lbl_id.text = `ID:${member.rid}`;
    this.com_power.text = member.power;
    JJCTeamModel.ArenaTeamCampReq_1171020(member.rid);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.jjc_1171020]: ({ formation }) => {
        this.heroes = formation.heros;
        this.box_heroes.visible = true;
        showLineUp(this.box_heroes, this.heroes);
      },
    };
  }

  private onHero(pos: number): void {
    const info = this.heroes.find(hero => hero.pos === pos);
    if (info?.cardId) R.notifyView(EEvent.jjc_team_show_hero_info, { rid: this.rid, info });
  }
}
