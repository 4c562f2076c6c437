import { type Ease, easing, type Node, type Point, Script, tweens } from '#engine';
import { R } from '../R';
import { AEase } from '../utils/AEase';

/** Where a node slides to: one that moves left comes in at the right edge. */
export enum MoveDir {
  Left = 'Left',
  Right = 'Right',
  Top = 'Top',
  Bottom = 'Bottom',
}

/** How a slide runs. */
export enum MoveEaseType {
  /** A little past its end, and back. */
  BackOutEx = 'backOutEx',
  BackOut = 'backOut',
  BackIn = 'backIn',
  BounceIn = 'BounceIn',
  BounceOut = 'BounceOut',
}

const CURVES: Record<MoveEaseType, Ease> = {
  [MoveEaseType.BackOutEx]: AEase.backOut,
  [MoveEaseType.BackOut]: easing.back.out,
  [MoveEaseType.BackIn]: easing.back.in,
  [MoveEaseType.BounceIn]: easing.bounce.in,
  [MoveEaseType.BounceOut]: easing.bounce.out,
};

/** Lets its node slide to its place from beyond an edge of the stage. */
export class SHMoveTw extends Script {
  moveDir = MoveDir.Left;
  moveTime = 300;
  moveType = MoveEaseType.BackOutEx;
  private _isPlay = false;
  private _isEn = false;
  /** The node's final position, during the slide. */
  private goal: Point | null = null;

  static createTW(node: Node, moveDir: MoveDir, moveTime?: number, moveType?: MoveEaseType): SHMoveTw {
    const script = node.getScript(SHMoveTw) ?? node.addScript(SHMoveTw);
    return script.setDetail(moveDir, moveTime, moveType);
  }

  setDetail(moveDir: MoveDir, moveTime = this.moveTime, moveType = this.moveType): this {
    return Object.assign(this, { moveDir, moveTime, moveType });
  }

  override onEnable(): void {
    this._isEn = true;
  }

  /** Does nothing before the node is on the stage. `once` is for entrances that are not repeated. */
  play(once = false): void {
    if (!this._isEn || (once && this._isPlay)) return;
    this._isPlay = true;
    this.finish();
    const { owner, moveTime, moveType } = this;
    const { x, y } = owner;
    this.goal = { x, y };
    owner.visible = true;
    Object.assign(owner, this.start());
    tweens.to(owner, { x, y }, moveTime, { ease: CURVES[moveType], done: () => this.finish() });
  }

  /** Puts the node in its place at once. */
  finish(): void {
    const { owner, goal } = this;
    tweens.clearAll(owner);
    if (goal) owner.moveTo(goal.x, goal.y);
    this.goal = null;
  }

  private start(): { x: number } | { y: number } {
    const { width, height } = this.owner;
    switch (this.moveDir) {
      case MoveDir.Left:
        return { x: R.app.stage.width };
      case MoveDir.Right:
        return { x: -width };
      case MoveDir.Top:
        return { y: -height };
      case MoveDir.Bottom:
        return { y: R.app.stage.height };
    }
  }
}
