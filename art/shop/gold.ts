import { line } from '../draw/ink';
import { at, clipped, linear, path, type Svg } from '../draw/svg';
import { goldText } from '../draw/text';
import { figure } from '../heroes/figure';
import { heroNamed } from '../heroes/roster';
import { icon } from '../icons/icon';
import { bronze, cutCorners } from '../kit/outline';
import { glow } from './stall';

export const GOLD_TOUCH_HEADER = { width: 568, height: 220 };

/** A pyramid of coins; 0,0 is the middle of its lowest row. */
export function coinHeap(rows: number, size = 34): Svg {
  const coins: Svg[] = [];
  for (let count = 1; count <= rows; count++)
    for (let i = 0; i < count; i++)
      coins.push(
        at(
          (i - (count - 1) / 2) * size * 0.72,
          (count - rows) * size * 0.45,
          icon('coin', size),
          1,
          i * 50 - count * 25,
        ),
      );
  return coins.join('');
}

/** What he touches turns to gold. */
const toucher = (): Svg => at(372, 214, figure(heroNamed('金穗'), 'offer', { scale: 0.62, turn: 28, holds: '' }));

export function goldTouchHeader(): Svg {
  const outline = cutCorners(3, 3, GOLD_TOUCH_HEADER.width - 6, GOLD_TOUCH_HEADER.height - 6, 16);
  const sparks = [
    [448, 62, 30],
    [530, 44, 44],
    [420, 112, 20],
  ].map(([x, y, size]) => at(x, y, icon('spark', size)));
  return (
    path(outline, { fill: linear(['#2a1c4c', '#5a2c58', '#a8541c'], 20) }) +
    clipped([glow(462, 130, 190, 0.9), at(484, 212, coinHeap(6, 50)), ...sparks, toucher()], outline) +
    goldText(24, 62, '点石成金', { size: 60, anchor: 'start' }) +
    path(outline, { fill: 'none', ...line(5, bronze()) })
  );
}
