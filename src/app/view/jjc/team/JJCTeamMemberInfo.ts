import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { GArenaTeamHero, GArenaTeamMember } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';
import type { TeamHeroDetail } from './JJCTeamHeroInfo';

export interface JJCTeamMemberInfo extends Nodes<'jjc/team/JJCTeamMemberInfo'> {}

/** A player of the team arena. A tap on a hero of the defence unfolds its details. */
export class JJCTeamMemberInfo extends AView<GArenaTeamMember> {
  /** By hero id, so that a late reply never shows under another hero. */
  private readonly details = new Map<number, TeamHeroDetail>();
  private chosen?: GArenaTeamHero;

  protected override onCreate(): void {
    this.com_role.setData(this.data);
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.jjc_team_show_hero_info]: ({ rid, info }) => {
        this.chosen = info;
        if (this.details.has(info.heroId)) this.showChosen();
        else JJCTeamModel.ArenaTeamHeroReq_1171028(rid, info.heroId);
      },
      [EEvent.jjc_1171028]: detail => {
        this.details.set(detail.heroId, detail);
        this.showChosen();
      },
    };
  }

  private showChosen(): void {
    const { chosen } = this;
    const detail = chosen && this.details.get(chosen.heroId);
    if (!detail) return;
    this.com_role.y = 0;
    this.com_hero.visible = true;
    this.com_hero.setData(chosen, detail);
  }
}
