import { AComponent } from '#core/component/AComponent';
import { PathMgr } from '#core/utils/PathMgr';
import { Skeleton } from '#engine';
import type { GuildIconType } from '#enums/guild';
import type { Nodes } from '#generated/nodes';
import { BUILDINGS, openBuilding } from './buildings';

export interface GuildBuildIcon extends Nodes<'guild/comp/GuildBuildIcon'> {}

/** A building on the guild map: a picture, an animation, or both. */
export class GuildBuildIcon extends AComponent {
  private buildType?: GuildIconType;
  private skeleton?: Skeleton;

  protected override onCreate(): void {
    this.on('click', this, () => openBuilding(this.buildType));
  }

  setBuildType(type: GuildIconType): void {
    const { img_icon, box_effect } = this;
    const { hasNoPicture, skeletonScale } = BUILDINGS[type];
    this.buildType = type;
    img_icon.src = hasNoPicture ? '' : PathMgr.getRes(`guild/map/guildIcon_${type}.png`);
    if (!skeletonScale) return;
    this.skeleton ??= box_effect.addChild(
      new Skeleton(PathMgr.getDragonbone(`GuildBuilding/GuildBuilding_${type}`, false)),
    );
    this.skeleton.setScale(skeletonScale);
    this.skeleton.play(0, true);
  }
}
