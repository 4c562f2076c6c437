import { easing, type Node, Script, tweens } from '#engine';

/** Lets its node pop in: once by itself, and again whenever it is asked to. */
export class SScaleTw extends Script {
  private _isPlay = false;
  private _isEn = false;

  /** Pops a node in. */
  static playTw(node: Node): SScaleTw {
    const script = node.getScript(SScaleTw) ?? node.addScript(SScaleTw);
    script.play();
    return script;
  }

  override onEnable(): void {
    this._isEn = true;
    if (!this._isPlay) this.play();
  }

  play(): void {
    if (!this._isEn) return;
    this._isPlay = true;
    tweens.clearAll(this.owner);
    // A scale would change the size of a node that two margins stretch.
    this.owner.zoom = 0;
    tweens.to(this.owner, { zoom: 1 }, 300, { ease: easing.back.out });
  }

  override onDestroy(): void {
    tweens.clearAll(this.owner);
  }
}
