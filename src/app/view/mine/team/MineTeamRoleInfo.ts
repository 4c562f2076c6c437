import type { HeroIcon } from '#app/components/extend/HeroIcon';
import { showHero } from '#app/view/jjc/team/showTeam';
import { AComponent } from '#core/component/AComponent';
import { R } from '#core/R';
import { EEvent } from '#enums/event/EEvent';
import type { MsgMineDefenseHero, MTMemberInfo } from '#formats/messages/mine';
import type { Nodes } from '#generated/nodes';

export interface MineTeamRoleInfo extends Nodes<'mine/team/MineTeamRoleInfo'> {}

declare module '#core/notifications' {
  interface Bodies {
    [EEvent.Mine_Team_Show_HeroInfo]: { rid: number; info: MsgMineDefenseHero };
  }
}

/** A player, and the heroes that the player offers to a team. */
export class MineTeamRoleInfo extends AComponent {
  setData({ rid, nick, head, level, power, msgMineDefenseRanks: defence }: MTMemberInfo): void {
    this.com_head.setHead(head, level);
    this.lbl_name.text = nick;
    this.lbl_id.text = `ID:${rid}`;
    this.com_power.text = power;
    this.box_power.visible = this.box_lineUp.visible = Boolean(defence);
    this.lbl_none.visible = !defence;
    for (const [pos, icon] of (this.box_heroes.children as HeroIcon[]).entries()) {
      const info = defence?.msgMineDefenseHero.find(entry => entry.pos === pos);
      showHero(icon, info?.hero);
      if (info?.hero.cardId) icon.on('click', this, () => R.notifyView(EEvent.Mine_Team_Show_HeroInfo, { rid, info }));
    }
  }
}
