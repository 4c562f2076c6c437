import { light } from '../draw/colour';
import { at, clipped, type Svg } from '../draw/svg';
import { goldText } from '../draw/text';
import { floorFoes } from '../expedition/floors';
import { airship, citadel, cloudSea, isle, LANDMARKS, THEMES, type VoidTheme, voidSky } from '../expedition/void';
import { hero } from '../heroes/hero';
import { bronzeEdge, textShade } from '../kit/frame';
import { cutCorners } from '../kit/outline';
import { glow, rays } from '../scenery/sky';
import { type Picture, picture } from './pictures';

const SKY = { width: 750, height: 1624 };
const CARD = { width: 690, height: 250 };
/** The room for what rises above a card. */
const CARD_TOP = 60;
const FOE = { width: 236, height: 180 };

const backdrop = (theme: VoidTheme): Svg => voidSky(SKY.width, SKY.height, theme) + cloudSea(1480, theme);

/** Banks of clouds that rise towards the light behind the citadel. */
const wayUp = (theme: VoidTheme): Svg =>
  [
    voidSky(SKY.width, SKY.height, theme),
    glow(540, 420, 420, light(theme.nebula, 0.5), 0.85),
    rays(540, 420, 980, light(theme.nebula, 0.7), 15, 0.15),
    ...[640, 850, 1070, 1290, 1500].map((y, i) => at(i % 2 ? -70 : 0, 0, cloudSea(y, theme))),
  ].join('');

const GUARDIANS = ['影尾', '月镰', '骨闸'];

/** A difficulty: its isle floats before the frame, and rises above it. */
function card(theme: VoidTheme, landmark: Svg, guardian: string): Svg {
  const outline = cutCorners(6, 6, CARD.width - 12, CARD.height - 12, 20);
  const ground = [
    voidSky(CARD.width, CARD.height, theme),
    glow(530, 120, 260, light(theme.nebula, 0.4), 0.7),
    rays(530, 120, 420, '#ffffff', 14, 0.12),
    cloudSea(196, theme),
    textShade(CARD.width, CARD.height, 0.5),
  ];
  return at(0, CARD_TOP, [
    clipped(ground, outline),
    bronzeEdge(outline, 11),
    at(330, 62, airship('#f0e0c0'), 0.4),
    at(536, 98, isle(landmark), 1.95),
    at(458, 110, hero(guardian, 0.42, 'guard')),
    goldText(126, 76, theme.name, { size: 68 }),
  ]);
}

/** What floats behind the choice of a difficulty, above and below its cards. */
const isles = (): Svg =>
  [
    at(116, 356, isle(citadel()), 1.7),
    at(560, 200, airship('#f0e0c0'), 0.7),
    at(676, 296, isle(LANDMARKS[3]()), 1.2),
    at(590, 1392, isle(LANDMARKS[1]()), 2),
    at(130, 1404, isle(LANDMARKS[2]()), 1.7),
  ].join('');

/** The ship lies moored at the citadel. */
const closed = (): Svg =>
  backdrop(THEMES[1]) +
  at(130, 480, isle(LANDMARKS[1]()), 0.8) +
  at(470, 870, isle(citadel()), 3.2) +
  at(330, 900, hero('晴翼', 0.5, 'guard')) +
  at(592, 906, hero('霜鬃', 0.5, 'greet')) +
  at(190, 690, airship('#f0e0c0'), 1.15);

export default (): Picture[] => [
  ...THEMES.flatMap((theme, i) => [
    picture(`aimages/bg/yuanZheng_bg${i + 1}.jpg`, SKY, wayUp(theme)),
    picture(
      `aimages/bg/yuanZheng_diff${i + 1}.png`,
      { ...CARD, height: CARD.height + CARD_TOP },
      card(theme, [LANDMARKS[1], LANDMARKS[0], citadel][i](), GUARDIANS[i]),
    ),
  ]),
  ...floorFoes().map((foe, i) =>
    picture(`yuanZheng/foe_${i + 1}.png`, FOE, at(FOE.width / 2, FOE.height - 12, foe), 1.25),
  ),
  picture('aimages/bg/yuanZheng_isles.png', SKY, isles()),
  picture('aimages/bg/yuanZheng_closed.jpg', SKY, closed()),
];
