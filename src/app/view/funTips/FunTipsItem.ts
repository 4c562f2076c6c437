import { AComponent } from '#core/component/AComponent';
import type { Reactions } from '#core/notifications';
import { ports } from '#core/ports';
import { R } from '#core/R';
import { ScaleClick } from '#core/script/ScaleClick';
import { ATools } from '#core/utils/ATools';
import { PathMgr } from '#core/utils/PathMgr';
import { openScene, tweens } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { SkinEnum } from '#enums/SkinEnum';
import type { Nodes } from '#generated/nodes';

export interface FunTipsItem extends Nodes<'funTips/FunTipsItem'> {}

const SWINGS = [-25, 15, -15, 5, 0];
const SWING_MS = 80;
const PAUSE_MS = 2000;

/** The tips bubble on a building. */
export class FunTipsItem extends AComponent {
  /** Makes a bubble; the owner gets it when its scene is there. */
  static createItem(owner: object, callback: (item: FunTipsItem) => void): void {
    openScene(PathMgr.getAppSkin(SkinEnum.FunTipsItem), owner, view => {
      if (view instanceof FunTipsItem) callback.call(owner, view);
    });
  }

  protected override reactions(): Reactions {
    return {
      [EEvent.IsGuiding]: () => this.updateTouch(),
      // All that is posted when the player leaves an optional guide.
      [EEvent.GuideSkin]: () => this.updateTouch(),
    };
  }

  /** While a guide runs, touches go through to the building below. */
  private updateTouch(): void {
    this.mouseEnabled = !ports.guide.isGuiding;
  }

  initView(): void {
    this.updateTouch();
    this.img_bg.addScript(ScaleClick);
    this.img_bg.on('click', this, this.onTap);
    ATools.loop(SWINGS.length * SWING_MS + PAUSE_MS, this, this.wobble);
  }

  private wobble(): void {
    for (const [i, rotation] of SWINGS.entries())
      tweens.to(this.img_bg, { rotation }, SWING_MS, { delay: i * SWING_MS });
  }

  private onTap(): void {
    R.notifyView(EEvent.FunTipsView);
  }
}
