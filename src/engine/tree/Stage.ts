import { drawing } from '../draw';
import { pressTime, subjects } from '../input/subjects';
import { clock } from '../time';
import { Node } from './Node';

/** The design size. The width never changes, the height follows the screen. */
export const DESIGN = { width: 750, height: 1334 } as const;

/**
 * The root of everything that is drawn.
 *
 * Events: `resize`; `focus`, `blur`, `shown`, `hidden` of the page; `online` when the device has a network again, where
 * the host tells.
 */
export class Stage extends Node {
  /** How many of the page's pixels one unit of the stage takes. */
  clientScale = 1;
  /** How much of the upper edge a camera or the host's own buttons cover. 0 where the host does not tell. */
  topInset = 0;
  /** The player does not see the game: another page or app is in front, or the device sleeps. */
  isHidden = false;
  #awaited: { isReady: () => boolean; latest: number } | null = null;

  constructor() {
    super();
    this.name = 'stage';
    this.resize(DESIGN.width, DESIGN.height);
    this.wake();
    // The canvas was cleared, so there is no last picture to go on showing.
    this.on('resize', this, () => {
      this.#awaited = null;
    });
  }

  /** Connects the stage to the renderer. Call it after `setDrawing` and before any node is added. */
  appear(): void {
    this.shape = this.makeShape();
  }

  /**
   * The player goes on seeing what was drawn last until something is ready, so that a new view does not build itself up
   * before their eyes. After `ms` it appears as it is.
   */
  await(isReady: () => boolean, ms = 400): void {
    this.#awaited = { isReady, latest: clock.now + ms };
  }

  /** Whether the player still sees an older picture. What they press then is not what it shows. */
  get #isAwaiting(): boolean {
    return this.#awaited !== null && clock.now < this.#awaited.latest && !this.#awaited.isReady();
  }

  /** Whether the player had noticed by then what the node stands for now. */
  isNoticed(node: Node = this, at = pressTime()): boolean {
    return !this.#isAwaiting && !subjects.newSince(at, node).length;
  }

  /** Draws everything once, unless the player still sees the last picture. */
  render(): void {
    if (this.#isAwaiting) return;
    this.#awaited = null;
    try {
      drawing().render(this.shape);
    } finally {
      subjects.drawn();
    }
  }
}
