import { MathUtils } from 'three';
import { crossingsAt } from '../mesh/outline';
import { onHead } from './FacePaint';
import { linesOf } from './pathData';
import { HEAD_Y } from './proportions';
import type { Column } from './shell';

/** A card's head: its middle, and half its breadth without and with what lies around it. */
const MIDDLE = 98;
const HALF = 41;
const WHOLE = 47;

/** Angle from the face up to which hair and headgear end as on the card. */
const FRONT = 78;
/** Hair that ends lower beside the head also hangs down in front of the ears. */
const LONG = -0.35;
/** The third one is the gap between two large locks. */
const BEHIND = [98, 118, 131, 150];
const GAP = 2;
/** A column is left out if its neighbours describe the line so exactly. */
const PRECISION = 0.016;
const WIDEST = 24;

interface Edge {
  /** Heights at which it ends beside and behind the head. */
  side: number;
  back: number;
  /** Depth of the gaps between the locks behind. */
  tips?: number;
  /** The shape surrounds the face. */
  around?: boolean;
}

/** The lower edge of a drawn shape that lies around the head, with all its tips. */
export function edgeOf(path: string, { side, back, tips = 0, around = false }: Edge): Column[] {
  const [outline] = linesOf(path, 10);
  const front: Column[] = [];
  for (let angle = -FRONT; angle <= FRONT; angle += 3) {
    const x = MIDDLE + (around ? WHOLE : HALF) * Math.sin(angle * MathUtils.DEG2RAD);
    const crossings = crossingsAt(outline, x);
    const [, end] = onHead([x, crossings[around ? 1 : crossings.length - 1]]);
    const hangs = side < LONG && !around && Math.abs(angle) === FRONT;
    front.push([angle, hangs ? side : end - HEAD_Y]);
  }
  const behind = BEHIND.map((angle, i): Column => {
    const share = Math.sin(((angle - BEHIND[0]) / (180 - BEHIND[0])) * (Math.PI / 2));
    return [angle, side + (back - side) * share + (i === GAP ? tips : 0)];
  });
  const left = behind.map(([angle, end]): Column => [360 - angle, end]);
  return [...thinned(front), ...behind, [180, back], ...left.reverse()];
}

/** Leaves out points of a line that lie on the way between others. */
function thinned(line: Column[]): Column[] {
  const [first, last] = [line[0], line[line.length - 1]];
  const off = line.map(([angle, end]) =>
    Math.abs(end - first[1] - ((last[1] - first[1]) * (angle - first[0])) / (last[0] - first[0])),
  );
  const farthest = Math.max(...off);
  if (farthest < PRECISION && last[0] - first[0] <= WIDEST) return [first, last];
  const middle = farthest < PRECISION ? line.length >> 1 : off.indexOf(farthest);
  return [...thinned(line.slice(0, middle + 1)), ...thinned(line.slice(middle)).slice(1)];
}
