import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import { PathMgr } from '#core/utils/PathMgr';
import type { Nodes } from '#generated/nodes';

export interface HeroNameComp extends Nodes<'hero/HeroNameComp'> {}

/** Plate on both sides of the name, with room for the camp. */
const ROOM = 150;

/** A hero's name on its plate, with the camp to the left of it. */
export class HeroNameComp extends AComponent {
  /** The id of the name's text. */
  setData(team: number, name: number): void {
    this.setData2(team, name ? L.getLan(name) : '');
  }

  setData2(team: number, name: string): void {
    const { img_bg, img_team, lbl_name } = this;
    lbl_name.text = name;
    img_team.src = PathMgr.getHeroTeamIcon(team);
    img_team.centerX = -Math.floor(lbl_name.textWidth / 2) - Math.floor(img_team.width / 2);
    img_bg.width = lbl_name.textWidth + ROOM;
  }
}
