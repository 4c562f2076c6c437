import { AUtils } from '#app/utils/AUtils';
import { outcomePicture } from '#app/view/jjc/arena/showOutcome';
import { showHero } from '#app/view/jjc/team/showTeam';
import { AComponent } from '#core/component/AComponent';
import type { VedioRoleInfo } from '#formats/messages/replays';
import type { Nodes } from '#generated/nodes';

export interface VideoStudioSide extends Nodes<'videoStudio/VideoStudioSide'> {}

/** The attacker or the defender of a stored fight. */
export class VideoStudioSide extends AComponent {
  show(role: VedioRoleInfo | undefined, hasWon: boolean): void {
    this.visible = role !== undefined;
    if (!role) return;
    const { icon_0, icon_1, icon_2, icon_3, icon_4, icon_5 } = this;
    for (const [i, icon] of [icon_0, icon_1, icon_2, icon_3, icon_4, icon_5].entries()) showHero(icon, role.heros[i]);
    this.lbl_name.text = role.name;
    this.lbl_level.text = `${role.level}级`;
    this.lbl_power.text = AUtils.numberFormat(role.power);
    this.img_result.src = outcomePicture(hasWon);
  }
}
