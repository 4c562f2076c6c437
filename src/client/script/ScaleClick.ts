import { Script, tweens } from '#engine';

const MS = 100;

/** Makes a button shrink a little while it is pressed. */
export class ScaleClick extends Script {
  /** Follows presses anywhere on the stage: for a small button with much room around it. */
  set stageOn(on: boolean) {
    this.listensToStage = on;
  }

  override onDown(): void {
    this.scaleTo(0.9);
  }
  override onUp(): void {
    this.scaleTo(1);
  }
  override onOut(): void {
    this.scaleTo(1);
  }
  override onStageDown(): void {
    this.scaleTo(0.9);
  }
  override onStageUp(): void {
    this.scaleTo(1);
  }

  private scaleTo(scale: number): void {
    tweens.clearAll(this.owner);
    tweens.to(this.owner, { scaleX: scale, scaleY: scale }, MS);
  }
}
