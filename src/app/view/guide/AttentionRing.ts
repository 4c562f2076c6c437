import { R } from '#core/R';
import { PathMgr } from '#core/utils/PathMgr';
import { Image, Node, type Point, tweens } from '#engine';
import { MaskFrame } from './MaskFrame';

/** The side of its hole. */
const SIZE = 554;
/** The size of its dark border, which covers the stage at any scale. */
const REACH = 10;

/** A ring of light that closes in on the target. It lets touches through. */
export class AttentionRing extends Node {
  private readonly dark = this.addChild(new MaskFrame());
  private readonly light = this.addChild(new Image(PathMgr.getUnRes('guild/guide_fro.png')));

  constructor() {
    super();
    this.visible = false;
  }

  get isPlaying(): boolean {
    return this.visible;
  }

  play({ x, y }: Point, done: () => void): void {
    const { stage } = R.app;
    const width = stage.width * REACH;
    const height = stage.height * REACH;
    const hole = { x: (width - SIZE) / 2, y: (height - SIZE) / 2, width: SIZE, height: SIZE };
    this.dark.frame(hole, { width, height });
    this.light.moveTo(hole.x, hole.y).resize(SIZE, SIZE);
    this.setPivot(width / 2, height / 2);
    this.moveTo(x, y);
    this.setScale(1);
    this.alpha = 0;
    this.visible = true;
    tweens.to(this, { alpha: 1 }, 50);
    const end = () => {
      this.visible = false;
      done();
    };
    tweens.to(this, { scaleX: 0.2, scaleY: 0.2, alpha: 0.2 }, 550, { delay: 50, done: end });
  }

  stop(): void {
    tweens.clearAll(this);
    this.visible = false;
  }
}
