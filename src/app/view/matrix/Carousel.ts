import type { Node, Pointer } from '#engine';
import { Ring } from './Ring';

const STEP_MS = 500;
/** A drag of at most so many degrees turns back. */
const SNAP_BACK = 15;
/** A drag that never went this far moves on by one platform. */
const HALF_STEP = 60;

export interface CarouselListener {
  /** False while the platforms must stay as they are. */
  canChoose(): boolean;
  /** A drag or a tap has chosen another platform. */
  onChosen(index: number): void;
}

/** The ring of summon platforms under the player's finger. */
export class Carousel extends Ring {
  /** The guide forbids dragging at times. */
  isMovable = true;
  private index = 0;
  private drag: { angle: number; offset: number; hasCrossed: boolean } | null = null;

  /** `screen` is the node over which a drag may go on. */
  constructor(
    private readonly platforms: Node,
    screen: Node,
    private readonly listener: CarouselListener,
  ) {
    const far = (platforms.width - platforms.height) / platforms.width;
    super(platforms, depth => far + (1 - far) * depth, STEP_MS);
    for (const [index, platform] of this.items.entries()) {
      platform.on('down', this, this.onPress);
      platform.on('click', this, () => this.onTap(index));
    }
    screen.on('move', this, this.onMove);
    screen.on('up', this, this.onRelease);
    screen.on('out', this, this.onRelease);
  }

  override jumpTo(index: number): void {
    this.index = index;
    super.jumpTo(index);
  }

  override turnTo(index: number): void {
    this.index = index;
    super.turnTo(index);
  }

  private angleOf(pointer: Pointer): number {
    const { width, height } = this.platforms;
    const { x, y } = this.platforms.fromStage(pointer.x, pointer.y);
    return (Math.atan2(y + height / 2, x - width / 2) * 180) / Math.PI;
  }

  private onPress(pointer: Pointer): void {
    if (!this.isMovable || this.isTurning || !this.listener.canChoose()) return;
    this.drag = { angle: this.angleOf(pointer), offset: this.offset, hasCrossed: false };
  }

  private onMove(pointer: Pointer): void {
    const { drag } = this;
    if (!drag || this.isTurning) return;
    const moved = this.angleOf(pointer) - drag.angle;
    drag.hasCrossed ||= Math.abs(moved) > HALF_STEP;
    this.offset = drag.offset + moved;
  }

  /** The turn starts here, so the click that follows finds `isTurning` set. */
  private onRelease({ hasMoved }: Pointer): void {
    const { drag } = this;
    this.drag = null;
    if (!drag || this.offset === drag.offset) return;
    const moved = this.offset - drag.offset;
    // A finger that trembles taps. A turn back would still run at its click, and hold it up.
    if (!hasMoved) this.offset = drag.offset;
    else if (Math.abs(moved) <= SNAP_BACK) this.turnTo(this.index);
    else this.choose(drag.hasCrossed ? this.frontIndex : this.wrap(this.index - Math.sign(moved)));
  }

  private onTap(index: number): void {
    if (index !== this.index && !this.isTurning && this.listener.canChoose()) this.choose(index);
  }

  private choose(index: number): void {
    this.turnTo(index);
    this.listener.onChosen(index);
  }
}
