import { easing, type Node, tweens } from '#engine';
import { WHEEL_POSITIONS } from '#formats/draws';

const OPENING_MS = 600;
const REFRESH_MS = 2000;
const DRAW_MS = 3000;
const SECTOR = 360 / WHEEL_POSITIONS;
const THREE_TURNS = 1080;
/** Degrees and milliseconds of the idle sway. */
const SWAY = [
  [20, 3000],
  [-20, 6000],
  [0, 3000],
];

/** The movements of the wishing pool's wheel and of its arrow. Each ends in the idle sway. */
export class Wheel {
  /** True during the spin of a refresh. */
  isRefAni = false;
  /** True during the spin of a draw. */
  isTurnAni = false;

  constructor(
    private readonly table: Node,
    private readonly hand: Node,
  ) {}

  open(): void {
    this.stop();
    this.hand.rotation = 0;
    this.table.rotation = -180;
    tweens.to(this.table, { rotation: 0 }, OPENING_MS, { ease: easing.quart.out, done: () => this.idleTween() });
  }

  refAni(done: () => void): void {
    this.spin(-720, REFRESH_MS, done);
    this.isRefAni = true;
  }

  /** The arrow comes to rest on the middle of a position, from 1. */
  turnTo(position: number, done: () => void): void {
    this.spin(SECTOR * (position - 0.5) - 360 - THREE_TURNS, DRAW_MS, done);
    this.isTurnAni = true;
  }

  stop(): void {
    this.isRefAni = this.isTurnAni = false;
    for (const node of [this.table, this.hand]) tweens.clearAll(node);
  }

  private spin(handDegrees: number, ms: number, done: () => void): void {
    const ease = easing.quart.inOut;
    this.stop();
    tweens.to(this.hand, { rotation: handDegrees }, ms, { ease });
    tweens.to(this.table, { rotation: THREE_TURNS }, ms, {
      ease,
      done: () => {
        this.idleTween();
        this.hand.rotation = ((handDegrees % 360) + 360) % 360;
        done();
      },
    });
  }

  private idleTween(): void {
    this.stop();
    this.table.rotation = 0;
    this.sway(0);
  }

  private sway(step: number): void {
    const [rotation, ms] = SWAY[step];
    tweens.to(this.table, { rotation }, ms, { done: () => this.sway((step + 1) % SWAY.length) });
  }
}
