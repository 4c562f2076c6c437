import { AView } from '#core/base/AView';
import type { Reactions } from '#core/notifications';
import { EEvent } from '#enums/event/EEvent';
import type { MsgMineDefenseHero, MTMemberInfo } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';

export interface MineTeamMemberInfo extends Nodes<'mine/team/MineTeamMemberInfo'> {}

/** A player's saved line-up. A tap on a hero unfolds its details. */
export class MineTeamMemberInfo extends AView<MTMemberInfo> {
  private shownId = -1;

  protected override onCreate(): void {
    this.com_role.setData(this.data);
  }

  protected override reactions(): Reactions {
    return { [EEvent.Mine_Team_Show_HeroInfo]: ({ info }) => this.showCard(info) };
  }

  /** The attributes are the server's: only it has the owner's guild skills, relics and bonds. */
  private showCard({ hero, p }: MsgMineDefenseHero): void {
    if (hero.id === this.shownId) return;
    const attrs = p.map(({ k, v }) => ({ attr: k, value: v }));
    this.shownId = hero.id;
    this.com_role.y = 0;
    this.com_hero.visible = true;
    this.com_hero.setData(hero, { ...hero, rid: hero.id, equips: hero.equipId, epigraphs: hero.epigraphId, attrs });
  }
}
