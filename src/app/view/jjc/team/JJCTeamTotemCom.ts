import { TotemData } from '#app/data/TotemData';
import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import type { GArenaTeamTotem } from '#formats/messages/teamArena';
import type { Nodes } from '#generated/nodes';

export interface JJCTeamTotemCom extends Nodes<'jjc/team/JJCTeamTotemCom'> {}

const LOWEST_QUALITY = 4;

/** The totem of any member, to look at. */
export class JJCTeamTotemCom extends AComponent {
  setTotemId(totem?: GArenaTeamTotem): void {
    const { img_frame, img_icon } = this;
    img_frame.src = PathMgr.getItemFrame(
      `item_frame_${totem ? TotemData.getQuality(totem.level) || LOWEST_QUALITY : 'gray'}`,
    );
    img_icon.src = totem ? PathMgr.getTotemIcon(TotemData.getPic(totem.id, true)) : '';
  }

  /** The place in the fight order, from 1. */
  setTeam(order: number): void {
    this.img_team.src = PathMgr.getRes(`jjc/jjc_team_${order}.png`);
  }
}
