import { clamp, type Size } from '../base/geometry';
import type { Axis } from '../input/drags';
import type { ScrollBar } from './ScrollBar';

const SHORTEST = 40;

/** Positions and sizes a bar's thumb on the far edge of the viewport. */
export function placeThumb(bar: ScrollBar, axis: Axis, view: Size): void {
  const thumb = bar.thumb!;
  const long = axis === 'x' ? view.width : view.height;
  const length = Math.max(SHORTEST, (long * long) / (long + bar.max));
  const place = ((long - length) * clamp(0, bar.max, bar.value)) / (bar.max || 1);
  thumb.visible = bar.max > 0;
  if (axis === 'x') {
    thumb.width = length;
    thumb.moveTo(place, view.height - thumb.height);
  } else {
    thumb.height = length;
    thumb.moveTo(view.width - thumb.width, place);
  }
}
