import { at, type Stop, type Svg, sheet } from '../draw/svg';
import { framed, textShade } from '../kit/frame';
import { cutCorners } from '../kit/outline';
import { cloud, sky } from '../scenery/sky';
import { DOORWAY, doorLight, FLOOR, floor, STONE } from '../tower/floor';
import { DUSK, highSky, NIGHT, SKY } from '../tower/scenery';
import type { Picture } from './pictures';

const CARD = { width: 680, height: 340 };

/** An entry of the choice screen: the tower on the right, room for words on the left. */
function card(colours: readonly Stop[], stone: string, light: Svg): Svg {
  const outline = cutCorners(6, 6, CARD.width - 12, CARD.height - 12, 26);
  const storeys = [-1, 0, 1].map(i => at(0, i * (FLOOR.height - 1), floor(stone) + (i ? '' : at(DOORWAY.x, 0, light))));
  return framed(
    outline,
    [
      sky(CARD.width, CARD.height, colours),
      at(150, 340, cloud(300, 4, { colour: '#fbe8ec', under: '#a884b8' })),
      textShade(CARD.width, CARD.height),
      at(315, 110, storeys, 0.5),
    ],
    11,
  );
}

const picture = (address: string, { width, height }: typeof CARD, art: Svg): Picture => ({
  address: `res/assets/${address}`,
  svg: sheet(width, height, art),
  scale: 1,
});

export default (): Picture[] => [
  picture('aimages/bg/tower_bg.jpg', SKY, highSky(DUSK)),
  picture('aimages/bg/tower_bg2.jpg', SKY, highSky(NIGHT)),
  picture('tower/floor1.png', FLOOR, floor(STONE.endless)),
  picture('tower/floor2.png', FLOOR, floor(STONE.eternity)),
  picture('tower/tower_item1.png', CARD, card(DUSK, STONE.endless, doorLight('#ffd867', '#e07a24'))),
  picture('tower/tower_item2.png', CARD, card(NIGHT, STONE.eternity, doorLight('#9cf0ff', '#3a7ae0'))),
];
