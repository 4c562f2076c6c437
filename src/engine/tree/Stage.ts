import { drawing } from '../draw';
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

  constructor() {
    super();
    this.name = 'stage';
    this.resize(DESIGN.width, DESIGN.height);
    this.wake();
  }

  /** Connects the stage to the renderer. Call it after `setDrawing` and before any node is added. */
  appear(): void {
    this.shape = this.makeShape();
  }

  /** Draws everything once. */
  render(): void {
    drawing().render(this.shape);
  }
}
