import type { Colour } from '../draw/colour';
import { at, clip, group, linear, rect, type Stop, type Svg } from '../draw/svg';
import { figure, type Pose } from '../heroes/figure';
import { heroNamed } from '../heroes/roster';
import { framed } from '../kit/frame';
import { cutCorners } from '../kit/outline';
import { tower } from '../scenery/castle';
import { cloud, glow, rays, ridge, sky } from '../scenery/sky';
import { banner } from '../scenery/town/props';
import { DOORWAY, doorLight, FLOOR, floor, STONE } from '../tower/floor';
import { DUSK, highSky, NIGHT, SKY } from '../tower/scenery';
import { SUMMIT, summit } from '../tower/summit';
import { type Picture, picture, pictureWithMargin } from './pictures';

/** On most stages its end lies behind the bar at the foot. On the tallest, the screen continues its last row. */
const CARD = { width: 350, height: 1460 };
const CARD_FOOT = { width: 350, height: 400 };
const STOREY = 0.42;
const CLOUDS = { colour: '#fbe8ec', under: '#a884b8' };

/** Two pinnacles and a tall roof, on 0,0. */
const roof = (colour: Colour): Svg =>
  [-106, 106]
    .map(x => at(x, 0, tower(46, 44, { wall: '#b8a8d8', roof: colour, roofHeight: 74, windows: 0 })))
    .join('') + tower(136, 74, { wall: '#c8bce0', roof: colour, roofHeight: 190, windows: 1, flag: '#ffd24a' });

interface Tower {
  sky: readonly Stop[];
  stone: Colour;
  roof: Colour;
  light: Svg;
  /** How much smaller each storey is than the one below it. */
  taper: number;
  /** Who fights in the doorways, from the top one down. */
  fighters: readonly (readonly [name: string, pose: Pose, turn: number])[];
}

const ROOF_Y = 336;

const inDoorway = (name: string, pose: Pose, turn: number): Svg => figure(heroNamed(name), pose, { scale: 0.86, turn });

/** From the top one down to below the clouds. */
function storeys({ stone, light, taper, fighters }: Tower): Svg {
  const drawn: Svg[] = [];
  const heroes: Svg[] = [];
  let y = ROOF_Y - 6;
  for (let scale = STOREY - 9 * taper; y < CARD.height - 10; scale = Math.min(STOREY, scale + taper)) {
    drawn.push(at(CARD.width / 2 - 375 * scale, y, floor(stone) + at(DOORWAY.x, 0, light), scale));
    const fighter = fighters[drawn.length - 1];
    if (fighter) heroes.push(at(CARD.width / 2, y + 250 * scale, inDoorway(...fighter), scale));
    y += (FLOOR.height - 1) * scale;
  }
  return drawn.join('') + heroes.join('');
}

/** An entry of the choice screen: a whole tower, from its flag down to the clouds. */
function card(tower: Tower): Svg {
  const { width, height } = CARD;
  const outline = cutCorners(6, 6, width - 12, height + 40, 26);
  return framed(
    outline,
    [
      sky(width, height, tower.sky),
      glow(width / 2, 300, 330, '#fff0d0', 0.55),
      rays(width / 2, 300, 620, '#fff6e0', 14, 0.12),
      at(-110, 250, cloud(220, 6, CLOUDS)) + at(240, 170, cloud(200, 8, CLOUDS)),
      at(-100, 700, cloud(200, 3, CLOUDS)) + at(250, 860, cloud(220, 5, CLOUDS)),
      at(width / 2, ROOF_Y, roof(tower.roof), 1 - (9 * tower.taper) / STOREY),
      storeys(tower),
      at(-130, 640, cloud(210, 9, CLOUDS)) + at(260, 560, cloud(190, 2, CLOUDS)),
    ],
    11,
  );
}

/** The clouds at the foot of a card, and the shade behind its words. */
function cardFoot(): Svg {
  const { width, height } = CARD_FOOT;
  const inside = rect(12, 0, width - 24, height, 0);
  return group(
    [
      at(-90, 130, cloud(330, 4, CLOUDS)) + at(130, 160, cloud(340, 5, CLOUDS)) + at(-60, 210, cloud(440, 7, CLOUDS)),
      rect(0, 60, width, height - 60, 0, {
        fill: linear([
          [0, '#10142c', 0],
          [0.42, '#10142c', 0.95],
          [1, '#10142c', 0.98],
        ]),
      }),
    ],
    { clipPath: clip(inside) },
  );
}

const ENEMIES = { width: 640, height: 176 };
/** Below the power and the cards of enemies: their standards on a burning field, high enough for a full row of cards. */
function enemies(): Svg {
  const { width, height } = ENEMIES;
  const standards = [
    at(38, 134, banner('#5a3a8a'), 0.92),
    at(128, 130, banner('#5a3a8a'), 0.86),
    at(80, 140, banner('#b8303c'), 1.14),
  ];
  return framed(
    cutCorners(5, 5, width - 10, height - 10, 16),
    [
      sky(width, height, ['#2a1440', [0.5, '#7a2a4c'], '#e0703a']),
      glow(width / 2, 140, 260, '#ffb050', 0.5),
      ridge(width, 128, 40, 5, '#4a1c44', height, 50),
      ridge(width, 156, 14, 2, '#2a1230', height, 40),
      ...standards,
      at(width, 0, standards.join(''), [-1, 1]),
    ],
    7,
  );
}

const towerCard = (n: number, art: Svg): Picture => pictureWithMargin(`tower/tower_item${n}.png`, CARD, art);

export default (): Picture[] => [
  picture('aimages/bg/tower_bg.jpg', SKY, highSky(DUSK)),
  picture('aimages/bg/tower_bg2.jpg', SKY, highSky(NIGHT)),
  pictureWithMargin('tower/summit.png', SUMMIT, summit()),
  picture('aimages/bg/enemies.png', ENEMIES, enemies()),
  picture('tower/floor1.png', FLOOR, floor(STONE.endless)),
  picture('tower/floor2.png', FLOOR, floor(STONE.eternity)),
  picture('tower/tower_foot.png', CARD_FOOT, cardFoot()),
  towerCard(
    1,
    card({
      sky: DUSK,
      stone: STONE.endless,
      roof: '#d8583c',
      light: doorLight('#ffd867', '#e07a24'),
      taper: 0,
      fighters: [
        ['骨闸', 'guard', -24],
        ['墨隐', 'strike', -28],
        ['烬羽', 'charge', 28],
        ['石楠', 'run', 28],
      ],
    }),
  ),
  towerCard(
    2,
    card({
      sky: NIGHT,
      stone: STONE.eternity,
      roof: '#3a6ad8',
      light: doorLight('#9cf0ff', '#3a7ae0'),
      taper: 0.014,
      fighters: [
        ['月镰', 'cast', -24],
        ['赤獠', 'guard', 24],
        ['晴翼', 'leap', 28],
        ['凌峰', 'run', 28],
      ],
    }),
  ),
];
