import { C } from '#app/config/C';
import { PathMgr } from '#core/utils/PathMgr';
import { Image, Label, Node } from '#engine';

/** The player's own head, until the common one is there. */
export class PlayerHead extends Node {
  private readonly picture = this.addChild(new Image());
  private readonly level = this.addChild(new Label());

  constructor() {
    super();
    this.addChildAt(new Image(PathMgr.getItemFrame('item_frame')), 0).resize(121, 121);
    this.picture.resize(104, 104).moveTo(8, 8);
    Object.assign(this.level, {
      fontSize: 26,
      stroke: 4,
      strokeColor: '#101524',
      color: '#ffffff',
      right: 14,
      bottom: 12,
    });
  }

  setLv(level: number): void {
    this.level.text = level;
  }
  setHeadId(id: number): void {
    const icon = C.HeroCfg[C.CharIconCfg[id]?.mateId ?? 0]?.icon;
    this.picture.src = icon ? PathMgr.getHeroIcon(icon) : '';
  }
  setHeadFrameId(_id: number): void {}
}
