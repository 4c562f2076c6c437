import { AUtils } from '#app/utils/AUtils';
import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import type { FBattleHonour } from '#formats/messages/guildWar';
import type { Nodes } from '#generated/nodes';

export interface GuildHonourComp extends Nodes<'guild/comp/GuildHonourComp'> {}

const PLACES = [
  { strokeColor: '#8b313c', fontSize: 40 },
  { strokeColor: '#4c0595', fontSize: 35 },
  { strokeColor: '#15539e', fontSize: 30 },
];

/** A banner of the honour roll, for the places 1 to 3. */
export class GuildHonourComp extends AComponent {
  setPlace(place: number): void {
    const { lbl_place, lbl_server, lbl_name, lbl_leader, lbl_power } = this;
    const { strokeColor, fontSize } = PLACES[place - 1];
    this.img_bg.src = PathMgr.getRes(`guild/battle/guild_honour_bg${place}.png`);
    lbl_place.text = place;
    lbl_place.fontSize = fontSize;
    for (const label of [lbl_place, lbl_server, lbl_name, lbl_leader, lbl_power]) label.strokeColor = strokeColor;
  }

  /** Without a record the place is vacant. */
  setData(honour?: FBattleHonour): void {
    this.box_info.visible = honour !== undefined;
    this.lbl_vacant.visible = !honour;
    if (!honour) return;
    this.com_flag.setFlogIcon(honour.faction.flagId);
    this.lbl_server.text = `S.${honour.serverId}`;
    this.lbl_name.text = honour.faction.factionName;
    this.lbl_leader.text = `会长:${honour.rname}`;
    this.lbl_power.text = `总战力:${AUtils.numberFormat(honour.power)}`;
  }
}
