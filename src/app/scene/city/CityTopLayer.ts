import { GameConst } from '#client/GameConst';
import { PathMgr } from '#core/utils/PathMgr';
import { Image, Node, Skeleton, timers } from '#engine';

/** The foreground at both ends of the city. It is the last to come, and moves faster than all else. */
export class CityTopLayer extends Node {
  /** At the lower right. */
  private corner: Image | null = null;

  constructor() {
    super();
    this.mouseEnabled = false;
    timers.once(2500, this, this.addAll);
  }

  private addAll(): void {
    this.addPicture('city_l0', -18, 200);
    this.addPicture('city_l2', -18, 1110, 2.5, 3);
    this.addPicture('city_r0', 2300, 135, 1.25);
    this.corner = this.addPicture('city_r1', 2370, 0, 2, 1.5);
    this.fit();
    this.addLeaves(250, 0);
    this.addLeaves(2700, 1);
  }

  private addPicture(name: string, x: number, y: number, scaleX = 1, scaleY = scaleX): Image {
    const picture = this.addChild(new Image(PathMgr.getUnRes(`a__scene/main/${name}.png`))).moveTo(x, y);
    picture.setScale(scaleX, scaleY);
    return picture;
  }

  private addLeaves(x: number, clip: number): void {
    const leaves = new Skeleton(PathMgr.getUnRes('a__dragonbone/builds/LuoYe.sk'));
    this.addChild(leaves.play(clip, true)).moveTo(x, 250);
  }

  /** The height of the stage has changed. */
  fit(): void {
    if (this.corner) this.corner.y = GameConst.isTall ? 1190 : 1140;
  }

  onChange(_value: number, change: number): void {
    this.x -= 0.2 * change;
  }
}
