import { drawing } from '../draw';
import { Node } from './Node';

/** The design size. The width never changes, the height follows the screen. */
export const DESIGN = { width: 750, height: 1334 } as const;

/**
 * The root of everything that is drawn.
 *
 * Events: `resize`; `focus`, `blur`, `shown`, `hidden` of the page.
 */
export class Stage extends Node {
  /** How many of the page's pixels one unit of the stage takes. */
  clientScale = 1;

  constructor() {
    super();
    this.name = 'stage';
    this.resize(DESIGN.width, DESIGN.height);
    this.wake();
  }

  /** Takes its place on the screen, once the form of drawing is set and before the first node comes. */
  appear(): void {
    this.shape = this.makeShape();
  }

  /** Draws everything once. */
  render(): void {
    drawing().render(this.shape);
  }
}
