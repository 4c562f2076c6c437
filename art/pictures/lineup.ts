import { stroke } from '../draw/ink';
import { clipped, ellipse, linearXY, path, radialXY, rect, type Svg, sheet } from '../draw/svg';
import { bronze, cutCorners } from '../kit/outline';
import type { Picture } from './pictures';

const WIDTH = 682;
const HEIGHT = 384;
/** The middle of the stone ring. */
const X = WIDTH * 0.38;
const Y = HEIGHT * 0.5;

const ring = (rx: number, ry: number, strokeWidth: number, opacity: number): Svg =>
  ellipse(X, Y, rx, ry, { fill: 'none', stroke: '#d9c7e6', strokeWidth, opacity });

function spokes(): string {
  const point = (turn: number, rx: number, ry: number) =>
    `${(X + Math.cos(turn) * rx).toFixed(0)} ${(Y + Math.sin(turn) * ry).toFixed(0)}`;
  const turns = Array.from({ length: 18 }, (_, i) => (i * Math.PI) / 9 + 0.1);
  return turns.map(turn => `M${point(turn, 150, 92)}L${point(turn, 262, 166)}`).join('');
}

/** Background of the formation editor: a stone ring at night. */
const muster = (): Svg =>
  path(cutCorners(0, 0, WIDTH, HEIGHT, 12), { fill: '#3a2012' }) +
  path(cutCorners(1.6, 1.6, WIDTH - 3.2, HEIGHT - 3.2, 11.4), { fill: bronze() }) +
  clipped(
    [
      rect(0, 0, WIDTH, HEIGHT, 0, {
        fill: radialXY(X, HEIGHT * 0.45, WIDTH * 0.72, ['#6b6aa6', [0.4, '#444a86'], [0.8, '#262f60'], '#171d40']),
      }),
      ellipse(X, Y, 270, 172, { fill: '#8f7fb4', opacity: 0.28 }),
      ring(268, 170, 5, 0.28),
      ring(150, 92, 4, 0.24),
      stroke(spokes(), '#d9c7e6', 3, 0.16),
      rect(0, 0, WIDTH, 60, 0, {
        fill: linearXY(0, 0, 0, 60, [
          [0, '#0a0d22', 0.4],
          [1, '#0a0d22', 0],
        ]),
      }),
      rect(0, 318, WIDTH, 61, 0, { fill: '#0a0d22', opacity: 0.5 }),
    ],
    cutCorners(4.6, 4.6, WIDTH - 9.2, HEIGHT - 9.2, 10),
  );

const lineupPictures = (): Picture[] => [
  { address: 'res/assets/aimages/bg/bs_ground.png', svg: sheet(WIDTH, HEIGHT, muster()), scale: 1.25 },
];

export default lineupPictures;
