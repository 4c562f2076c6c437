import { at, type Svg, sheet } from '../draw/svg';
import { CARD, cardPicture } from '../heroes/portrait';
import { ROSTER } from '../heroes/roster';
import { SKINS } from '../heroes/skins';
import { BAD_LUCK, badLuck } from '../summon/badLuck';
import { moor, rareSky, resultNight, SCENE, voidRift, wishingPond } from '../summon/scenes';
import { luckTrack, wheel } from '../summon/wheel';
import { type Picture, pictureWithMargin } from './pictures';

const scene = (name: string, art: Svg): Picture => ({
  address: `res/assets/aimages/bg/${name}.jpg`,
  svg: sheet(SCENE.width, SCENE.height, art),
  scale: 1,
});

const disc = (name: string, size: number, art: Svg): Picture => ({
  address: `res/assets/aimages/fountain/${name}.png`,
  svg: sheet(size, size, at(size / 2, size / 2, art)),
  scale: 1.5,
});

const skinCards = (): Picture[] =>
  SKINS.map(({ hero, look }, i) => {
    const own = ROSTER[hero - 1];
    return {
      address: `res/assets/icon/heroIcon/skin${i + 1}.png`,
      svg: sheet(CARD.width, CARD.height, cardPicture({ ...own, look: { ...own.look, ...look } })),
      scale: 1.5,
    };
  });

export default (): Picture[] => [
  scene('matrix_bg', moor()),
  scene('draw_bg', resultNight()),
  scene('rare_bg', rareSky()),
  scene('xukong_bg', voidRift()),
  scene('fountain_bg', wishingPond()),
  disc('foun_bg1', 540, wheel('#2f7ad0')),
  disc('foun_bg2', 540, wheel('#8040c8')),
  disc('ring', 620, luckTrack()),
  pictureWithMargin('aimages/rank/badLuck.png', BAD_LUCK, badLuck()),
  ...skinCards(),
];
