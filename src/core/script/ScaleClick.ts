import { covers, type Pointer, Script, tweens } from '#engine';

const TWEEN_MS = 100;

/** Shrinks its node while it is pressed. The node's own scale, and its neighbours, stay as they are. */
export class ScaleClick extends Script {
  scaleNum = 0.9;

  /** Follows presses anywhere on the stage, for a button that hangs outside its view. */
  set stageOn(on: boolean) {
    this.listensToStage = on;
  }

  override onDown(): void {
    this.zoomTo(this.scaleNum);
  }
  override onUp(): void {
    this.zoomTo(1);
  }
  override onOut(): void {
    this.zoomTo(1);
  }

  override onStageDown(pointer: Pointer): void {
    if (covers(this.owner, pointer)) this.onDown();
  }
  override onStageUp(pointer: Pointer): void {
    if (covers(this.owner, pointer)) this.onUp();
  }
  override onStageMove(pointer: Pointer): void {
    if (!covers(this.owner, pointer)) this.onOut();
  }

  /** A separate tween target, so that other tweens on the node are not cleared. */
  private readonly press = { zoom: 1 };

  private zoomTo(zoom: number): void {
    const { press, owner } = this;
    if (press.zoom === zoom && !tweens.has(press)) return;
    tweens.clearAll(press);
    tweens.to(press, { zoom }, TWEEN_MS, { update: () => Object.assign(owner, press) });
  }

  override onDestroy(): void {
    tweens.clearAll(this.press);
  }
}
