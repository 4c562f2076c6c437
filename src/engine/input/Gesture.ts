import type { Point } from '../base/geometry';
import type { Node } from '../tree/Node';
import { type Axis, type Drag, DragPriority, drags } from './drags';

/** A finger that moves less than this still taps. In stage units: about 10 pixels of a phone's page. */
export const TAP_SLACK = 20;

/** One press, from touch-down to release. */
export class Gesture {
  /** Whether the press scrolled something or stopped a scroll; then it is not a click. */
  scrolled = false;
  /** The node that is being dragged. */
  dragged: Node | null = null;
  hasMoved = false;
  private readonly held: readonly Node[];
  /** The latest point of a drag. */
  private at: Point;

  constructor(
    /** From the node that is pressed up to the stage. */
    readonly path: readonly Node[],
    /** The same from the node under the finger, which is another one beside a small control. It may scroll. */
    under: readonly Node[],
    readonly start: Point,
    /** Whether it may become a tap. Every press may scroll. */
    readonly counts: boolean,
    /** When it began. */
    readonly time: number,
  ) {
    this.at = start;
    this.held = under.filter(node => drags.has(node));
    for (const node of this.held) if (dragOf(node).hold()) this.scrolled = true;
  }

  /** Whether another finger must not end the press: it drags something, or holds a button that repeats. */
  get isBusy(): boolean {
    // A button that repeats has to hear when the finger leaves it. Other nodes are dragged by their own listeners.
    const event = this.hasMoved ? 'down' : 'out';
    return this.dragged !== null || this.path.some(node => node.parent && node.hasListener(event));
  }

  /** Where the finger has touched down, as long as it only trembles there. */
  pressedAt({ x, y }: Point): Point | null {
    this.hasMoved ||= Math.hypot(x - this.start.x, y - this.start.y) >= TAP_SLACK;
    return this.hasMoved ? null : this.start;
  }

  move(to: Point): void {
    if (!this.dragged) this.begin(to.x - this.start.x, to.y - this.start.y);
    if (!this.dragged) return;
    const { x, y } = distanceIn(this.dragged, this.at, to);
    dragOf(this.dragged).follow(x, y);
    this.at = to;
  }

  end(): void {
    for (const node of this.held) dragOf(node).release();
  }

  /** The first clear direction picks the dragged node: the innermost that can move that way. */
  private begin(dx: number, dy: number): void {
    const distance = { x: Math.abs(dx), y: Math.abs(dy) };
    const axes: Axis[] = distance.x > distance.y ? ['x', 'y'] : ['y', 'x'];
    for (const axis of axes.filter(axis => distance[axis] >= TAP_SLACK)) {
      for (const wish of [DragPriority.Move, DragPriority.Spring]) {
        const node = this.held.find(each => dragOf(each).isHeld && dragOf(each).wish(axis) === wish);
        if (!node) continue;
        this.dragged = node;
        this.scrolled = true;
        // It goes on from where the finger stopped tapping. Otherwise it would leap at first.
        const share = TAP_SLACK / distance[axis];
        this.at = { x: this.start.x + dx * share, y: this.start.y + dy * share };
        const { x, y } = distanceIn(node, this.start, this.at);
        dragOf(node).skip(x, y);
        return;
      }
    }
  }
}

const dragOf = (node: Node): Drag => drags.get(node)!;

/** How far the finger has gone, in the node's own units, which are smaller on a page that has shrunk. */
function distanceIn(node: Node, from: Point, to: Point): Point {
  const start = node.fromStage(from.x, from.y);
  const end = node.fromStage(to.x, to.y);
  return { x: end.x - start.x, y: end.y - start.y };
}
