import type { Colour } from '../draw/colour';
import { at, linearXY, rect, type Stop, type Svg, sheet } from '../draw/svg';
import { framed } from '../kit/frame';
import { cutCorners } from '../kit/outline';
import { tower } from '../scenery/castle';
import { cloud, glow, rays, sky } from '../scenery/sky';
import { DOORWAY, doorLight, FLOOR, floor, STONE } from '../tower/floor';
import { DUSK, highSky, NIGHT, SKY } from '../tower/scenery';
import type { Picture } from './pictures';

const CARD = { width: 350, height: 900 };
const STOREY = 0.4;

/** Two pinnacles and a tall roof, on 0,0. */
const roof = (colour: Colour): Svg =>
  [-104, 104]
    .map(x => at(x, 0, tower(44, 40, { wall: '#b8a8d8', roof: colour, roofHeight: 66, windows: 0 })))
    .join('') + tower(130, 66, { wall: '#c8bce0', roof: colour, roofHeight: 170, windows: 1, flag: '#ffd24a' });

/** An entry of the choice screen: a whole tower above the clouds, and room for words at its foot. */
function card(colours: readonly Stop[], stone: Colour, roofColour: Colour, light: Svg): Svg {
  const { width, height } = CARD;
  const outline = cutCorners(6, 6, width - 12, height - 12, 26);
  const storeys = [0, 1, 2, 3].map(i => at(0, i * (FLOOR.height - 1), floor(stone) + at(DOORWAY.x, 0, light)));
  const clouds = { colour: '#fbe8ec', under: '#a884b8' };
  return framed(
    outline,
    [
      sky(width, height, colours),
      glow(width / 2, 420, 330, '#fff0d0', 0.6),
      rays(width / 2, 380, 560, '#fff6e0', 14, 0.12),
      at(-90, 420, cloud(220, 6, clouds)) + at(230, 340, cloud(220, 8, clouds)),
      at(width / 2, 272, roof(roofColour)),
      at(width / 2 - 375 * STOREY, 266, storeys, STOREY),
      at(-110, 760, cloud(340, 4, clouds)) + at(120, 790, cloud(360, 5, clouds)),
      rect(0, 660, width, 240, 0, {
        fill: linearXY(0, 640, 0, 760, [
          [0, '#10142c', 0],
          [1, '#10142c', 0.85],
        ]),
      }),
    ],
    11,
  );
}

const picture = (address: string, { width, height }: { width: number; height: number }, art: Svg): Picture => ({
  address: `res/assets/${address}`,
  svg: sheet(width, height, art),
  scale: 1,
});

export default (): Picture[] => [
  picture('aimages/bg/tower_bg.jpg', SKY, highSky(DUSK)),
  picture('aimages/bg/tower_bg2.jpg', SKY, highSky(NIGHT)),
  picture('tower/floor1.png', FLOOR, floor(STONE.endless)),
  picture('tower/floor2.png', FLOOR, floor(STONE.eternity)),
  picture('tower/tower_item1.png', CARD, card(DUSK, STONE.endless, '#d8583c', doorLight('#ffd867', '#e07a24'))),
  picture('tower/tower_item2.png', CARD, card(NIGHT, STONE.eternity, '#3a6ad8', doorLight('#9cf0ff', '#3a7ae0'))),
];
