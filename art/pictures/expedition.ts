import { at, clip, group, path, type Svg, sheet } from '../draw/svg';
import { goldText } from '../draw/text';
import { airship, citadel, cloudSea, isle, LANDMARKS, THEMES, type VoidTheme, voidSky } from '../expedition/void';
import { bronzeEdge } from '../kit/frame';
import { cutCorners } from '../kit/outline';
import type { Picture } from './pictures';

const SKY = { width: 750, height: 1624 };
const CARD = { width: 620, height: 240 };

const picture = (file: string, { width, height }: typeof SKY, art: Svg): Picture => ({
  address: `res/assets/aimages/bg/yuanZheng_${file}`,
  svg: sheet(width, height, art),
  scale: 1,
});

const backdrop = (theme: VoidTheme): Svg => voidSky(SKY.width, SKY.height, theme) + cloudSea(1480, theme);

function card(theme: VoidTheme, landmark: Svg): Svg {
  const outline = cutCorners(6, 6, CARD.width - 12, CARD.height - 12, 20);
  const foreground = [
    at(350, 84, airship('#f0e0c0'), 0.42),
    at(524, 116, isle(landmark), 1.15),
    goldText(112, 72, theme.name, { size: 62 }),
  ];
  return (
    group(voidSky(CARD.width, CARD.height, theme), { clipPath: clip(path(outline)) }) +
    foreground.join('') +
    bronzeEdge(outline, 11)
  );
}

/** The ship lies moored at the citadel. */
const closed = (): Svg =>
  backdrop(THEMES[1]) +
  at(130, 480, isle(LANDMARKS[1]()), 0.8) +
  at(470, 870, isle(citadel()), 3.2) +
  at(190, 690, airship('#f0e0c0'), 1.15);

export default (): Picture[] => [
  ...THEMES.flatMap((theme, i) => [
    picture(`bg${i + 1}.jpg`, SKY, backdrop(theme)),
    picture(`diff${i + 1}.png`, CARD, card(theme, [LANDMARKS[1], LANDMARKS[0], citadel][i]())),
  ]),
  picture('closed.jpg', SKY, closed()),
];
