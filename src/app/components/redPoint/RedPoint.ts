import type { RedKey } from '#app/data/RedPointData';
import { RedPointMgr } from '#app/manager/RedPointMgr';
import { PathMgr } from '#core/utils/PathMgr';
import { type Callback, callBack, type Ease, Image, timers, tweens } from '#engine';

/** From time to time it hops a little, so that it is noticed. */
const HOP = { every: 4000, ms: 260, height: 6 };
const upAndDown: Ease = (t, _from, _change, ms) => HOP.height * Math.sin((Math.PI * t) / ms);

/** A red point. Its name in a scene is its key. */
export class ARedPoint extends Image {
  private _key: RedKey | null = null;
  private _cb: Callback<[visible: boolean]> = null;

  constructor() {
    super(PathMgr.getComMainPath('com_red'));
  }

  get key(): RedKey | null {
    return this._key;
  }

  /** Binds it to a key. The callback runs on each check, even without a change. */
  setKey(key: RedKey, callback: Callback<[visible: boolean]> = null): void {
    if (String(key) === String(this._key)) return;
    this.setKeyEmpty();
    this._key = key;
    this._cb = callback;
    RedPointMgr.setNode(key, this);
  }

  /** Unbinds it from its key, and keeps its visibility. */
  setKeyEmpty(): void {
    RedPointMgr.remove2Node(this);
    this._key = null;
  }

  setVisible(visible: boolean): void {
    this.visible = visible;
    callBack(this._cb, visible);
  }

  protected override onAwake(): void {
    this.setVisible(false);
    // Checks again: an earlier result was not shown.
    if (this._key !== null) RedPointMgr.updateRedPoint(this._key);
    else if (this.name) this.setKey(this.name);
  }

  protected override onEnable(): void {
    timers.loop(HOP.every, this, this.hop);
  }

  protected override onDisable(): void {
    timers.clear(this, this.hop);
  }

  private hop(): void {
    if (this.visible) tweens.to(this, { lift: 0 }, HOP.ms, { ease: upAndDown });
  }

  /** Raises the picture; the marker keeps its place in its parent. */
  set lift(height: number) {
    this.shape.move(this.x, this.y - height);
  }

  protected override onDestroy(): void {
    this._cb = null;
    this.setKeyEmpty();
  }
}

export { ARedPoint as RedPoint };
