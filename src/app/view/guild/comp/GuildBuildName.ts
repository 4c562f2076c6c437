import { AComponent } from '#core/component/AComponent';
import { L } from '#core/config/L';
import type { GuildIconType } from '#enums/guild';
import type { Nodes } from '#generated/nodes';
import { BUILDINGS, openBuilding } from './buildings';

export interface GuildBuildName extends Nodes<'guild/comp/GuildBuildName'> {}

/** The name plate of a building on the guild map. */
export class GuildBuildName extends AComponent {
  private buildType?: GuildIconType;

  protected override onCreate(): void {
    this.on('click', this, () => openBuilding(this.buildType));
  }

  setBuildType(type: GuildIconType): void {
    const { img_bg, lbl_name, img_red } = this;
    const { text, isMirrored } = BUILDINGS[type];
    this.buildType = type;
    lbl_name.text = L.getLan(text);
    img_bg.scaleX = isMirrored ? -1 : 1;
    img_bg.x = isMirrored ? this.width : 0;
    img_red.centerX = (this.width / 2 - 10) * (isMirrored ? -1 : 1);
  }

  setRedPoint(isRed: boolean): void {
    this.img_red.visible = isRed;
  }
}
