import { type Pointer, Script, tweens } from '#engine';

const MS = 100;

/** Shrinks its node while it is pressed. */
export class ScaleClick extends Script {
  scaleNum = 0.9;
  /** The scale at rest: that of the node when the script wakes. */
  baseScale = 1;

  /** Follows presses anywhere on the stage, for a button that hangs outside its view. */
  set stageOn(on: boolean) {
    this.listensToStage = on;
  }

  override onAwake(): void {
    this.baseScale = this.owner.scaleX;
  }

  override onDown(): void {
    this.scaleTo(this.baseScale * this.scaleNum);
  }
  override onUp(): void {
    this.scaleTo(this.baseScale);
  }
  override onOut(): void {
    this.scaleTo(this.baseScale);
  }

  override onStageDown(pointer: Pointer): void {
    if (this.holds(pointer)) this.onDown();
  }
  override onStageUp(pointer: Pointer): void {
    if (this.holds(pointer)) this.onUp();
  }
  override onStageMove(pointer: Pointer): void {
    if (!this.holds(pointer)) this.onOut();
  }

  private holds({ x, y }: Pointer): boolean {
    const { owner } = this;
    const at = owner.fromStage(x, y);
    return at.x >= 0 && at.y >= 0 && at.x <= owner.width && at.y <= owner.height;
  }

  private scaleTo(scale: number): void {
    const { owner } = this;
    if (owner.scaleX === scale && !tweens.has(owner)) return;
    tweens.clearAll(owner);
    tweens.to(owner, { scaleX: scale, scaleY: scale }, MS);
  }
}
