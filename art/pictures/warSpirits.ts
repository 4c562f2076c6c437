import { at, type Svg } from '../draw/svg';
import { glyphIcon } from '../icons/glyphIcon';
import { skillGround } from '../icons/skill';
import { PART_GLYPHS, quarter, SPIRITS, suitSign } from '../warSpirit/emblems';
import * as scenery from '../warSpirit/scenery';
import { iconPicture } from './icons';
import { type Picture, picture, pictureWithMargin } from './pictures';

const QUARTER = { width: 140, height: 140 };
const CHAPTER = { width: 660, height: 180 };
const FOLDER = 'aimages/warSpirit/';

const backdrop = (name: string, art: Svg): Picture =>
  picture(`${FOLDER}${name}.jpg`, { width: scenery.WIDTH, height: scenery.HEIGHT }, art);

const piece = ({ material }: (typeof SPIRITS)[number], glyph: (typeof PART_GLYPHS)[number]): Svg =>
  glyphIcon(glyph, [material, 'gold', 0.62], { size: 82 });

const suitPictures = (): Picture[] =>
  SPIRITS.flatMap((spirit, i) => [
    iconPicture(`warSpiritIcon/ws_suit_${i + 1}`, suitSign(spirit)),
    iconPicture(`skillIcon/ws_suit_${i + 1}`, skillGround(spirit.colour, true) + suitSign(spirit)),
    ...PART_GLYPHS.flatMap((glyph, n) => [
      iconPicture(`warSpiritIcon/warSpirit_${n + 1}_${i + 1}`, piece(spirit, glyph)),
      picture(`${FOLDER}ws_suit_${i + 1}_0${n + 1}.png`, QUARTER, quarter(spirit, n + 1, QUARTER.width), 1.5),
    ]),
  ]);

export default (): Picture[] => [
  ...suitPictures(),
  iconPicture('itemIcon/war_spirit', piece(SPIRITS[0], PART_GLYPHS[0])),
  ...PART_GLYPHS.map((glyph, i) =>
    iconPicture(`warSpiritIcon/icon_warSpirit_default_${i + 1}`, glyphIcon(glyph, 'night', { size: 80 })),
  ),
  picture(`${FOLDER}tab_bg.jpg`, { width: 702, height: 442 }, scenery.heroTab(702, 442)),
  picture(`${FOLDER}spring.png`, { width: 620, height: 240 }, scenery.spring(620, 240)),
  picture(`${FOLDER}stall.png`, { width: 630, height: 170 }, scenery.stall(630, 170)),
  picture(`${FOLDER}lantern.png`, { width: 380, height: 380 }, at(190, 190, scenery.lantern(188))),
  picture(`${FOLDER}risk_head.png`, { width: scenery.WIDTH, height: 330 }, scenery.trialHead(330)),
  ...[0, 1, 2, 3, 4, 5].map(i =>
    pictureWithMargin(`${FOLDER}ws_risk_${i + 1}.png`, CHAPTER, scenery.chapterCard(i, CHAPTER.width, CHAPTER.height)),
  ),
  backdrop('risk_bg', scenery.trialBackdrop()),
  backdrop('chapter_bg', scenery.chapterBackdrop()),
  backdrop('pray_bg', scenery.prayerBackdrop()),
  backdrop('compose_bg', scenery.composeBackdrop()),
];
