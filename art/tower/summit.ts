import { at, type Svg } from '../draw/svg';
import { hero } from '../heroes/hero';
import { framed } from '../kit/frame';
import { cutCorners } from '../kit/outline';
import { tower, wall } from '../scenery/castle';
import { cloud, glow, rays, sky } from '../scenery/sky';
import { DUSK } from './scenery';

export const SUMMIT = { width: 630, height: 150 };
const STONE = '#c8bce0';

/** Two friends have reached the battlements above the clouds. */
export function summit(): Svg {
  const { width, height } = SUMMIT;
  const turret = (x: number): Svg =>
    at(x, height + 20, tower(56, 72, { wall: STONE, roof: '#c8423c', roofHeight: 54, windows: 1, flag: '#ffd24a' }));
  return framed(
    cutCorners(3, 3, width - 6, height - 6, 14),
    [
      sky(width, height, DUSK),
      glow(150, 90, 230, '#fff0d0', 0.9),
      rays(150, 90, 560, '#fff6e0', 14, 0.2),
      at(-50, 160, cloud(250, 4, { colour: '#fbe8ec', under: '#a884b8' })),
      at(480, 60, cloud(200, 8, { colour: '#fbe8ec', under: '#a884b8' })),
      turret(270) + turret(560),
      at(415, height + 20, wall(240, 50, STONE)),
      at(352, 124, hero('烬羽', 0.31, 'cheer', { turn: -28 })),
      at(474, 124, hero('狐灯', 0.34, 'greet')),
      at(-60, 186, cloud(300, 7, { colour: '#fbe8ec', under: '#a884b8' })),
    ],
    6,
  );
}
