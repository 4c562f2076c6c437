import { at, linearXY, path, radialXY, rect, type Stop, type Svg } from '../draw/svg';

const NIGHT: readonly Stop[] = ['#3a4f92', [0.4, '#1d2850'], '#10172f'];
const NIB = 'M0 -20C9 -8 13 2 8 13L0 22L-8 13C-13 2 -9 -8 0 -20Z';

/** Background of screens without scenery: night blue, light from above, and a pattern of faint nibs. */
export function pageGround(w: number, h: number, night = NIGHT): Svg {
  const nibs: Svg[] = [];
  for (let y = 40, odd = false; y < h; y += 96, odd = !odd) {
    for (let x = odd ? 78 : 30; x < w + 10; x += 96) nibs.push(at(x, y, path(NIB, { fill: '#fff', opacity: 0.035 })));
  }
  const glow = radialXY(w / 2, -60, 520, [
    [0, '#a9c4ff', 0.4],
    [1, '#a9c4ff', 0],
  ]);
  return (
    rect(0, 0, w, h, 0, { fill: linearXY(0, 0, 0, h, night) }) + nibs.join('') + rect(0, 0, w, 500, 0, { fill: glow })
  );
}
