import { type Axis, type Drag, DragPriority } from '../input/drags';
import type { ScrollBar } from './ScrollBar';

/** Forwards a drag on a scroller to its scroll bars. */
export class BarDrag implements Drag {
  constructor(private readonly barOf: (axis: Axis) => ScrollBar | null) {}

  private get bars(): ScrollBar[] {
    return [this.barOf('x') ?? [], this.barOf('y') ?? []].flat();
  }

  get isHeld(): boolean {
    return this.bars.some(bar => bar.isHeld);
  }

  wish(axis: Axis): DragPriority {
    const bar = this.barOf(axis);
    if (!bar?.touch) return DragPriority.None;
    if (bar.max > 0) return DragPriority.Move;
    return bar.elastic > 0 ? DragPriority.Spring : DragPriority.None;
  }

  hold(): boolean {
    return this.bars.map(bar => bar.hold()).includes(true);
  }

  skip(dx: number, dy: number): void {
    this.barOf('x')?.skip(dx);
    this.barOf('y')?.skip(dy);
  }

  follow(dx: number, dy: number): void {
    this.barOf('x')?.follow(dx);
    this.barOf('y')?.follow(dy);
  }

  release(): void {
    for (const bar of this.bars) bar.release();
  }

  push(axis: Axis, distance: number): void {
    this.barOf(axis)!.value += distance;
  }
}
