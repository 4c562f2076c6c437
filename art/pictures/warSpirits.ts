import { at, type Svg, sheet } from '../draw/svg';
import { glyphIcon, squareBadge } from '../icons/glyphIcon';
import { glow } from '../scenery/sky';
import { PART_GLYPHS, quarter, SPIRITS } from '../warSpirit/emblems';
import * as scenery from '../warSpirit/scenery';
import { iconPicture } from './icons';
import { type Picture, withMargin } from './pictures';

const QUARTER = 140;

const picture = (file: string, width: number, height: number, art: Svg, scale = 1): Picture => ({
  address: `res/assets/aimages/warSpirit/${file}`,
  svg: sheet(width, height, art),
  scale,
});
const backdrop = (name: string, art: Svg): Picture => picture(`${name}.jpg`, scenery.WIDTH, scenery.HEIGHT, art);

const suitPictures = (): Picture[] =>
  SPIRITS.flatMap((spirit, i) => [
    iconPicture(`warSpiritIcon/ws_suit_${i + 1}`, glyphIcon(spirit.glyph, spirit.material)),
    iconPicture(`skillIcon/ws_suit_${i + 1}`, squareBadge(spirit.glyph, spirit.colour, 48)),
    ...PART_GLYPHS.flatMap((glyph, n) => [
      iconPicture(
        `warSpiritIcon/warSpirit_${n + 1}_${i + 1}`,
        glyphIcon(glyph, [spirit.material, 'gold', 0.62], { size: 82 }),
      ),
      picture(`ws_suit_${i + 1}_0${n + 1}.png`, QUARTER, QUARTER, quarter(spirit, n + 1, QUARTER), 1.5),
    ]),
  ]);

export default (): Picture[] => [
  ...suitPictures(),
  ...PART_GLYPHS.map((glyph, i) =>
    iconPicture(`warSpiritIcon/icon_warSpirit_default_${i + 1}`, glyphIcon(glyph, 'night', { size: 80 })),
  ),
  iconPicture('itemIcon/spirit_soul', glow(0, 0, 48, '#7af0e0', 0.7) + glyphIcon('spark-spirit', 'sea')),
  picture('tab_bg.jpg', 702, 442, scenery.heroTab(702, 442)),
  picture('spring.png', 620, 240, scenery.spring(620, 240)),
  picture('stall.png', 630, 170, scenery.stall(630, 170)),
  picture('lantern.png', 380, 380, at(190, 190, scenery.lantern(188))),
  picture('risk_head.png', scenery.WIDTH, 330, scenery.trialHead(330)),
  ...[0, 1, 2, 3, 4, 5].map(i => ({
    address: `res/assets/aimages/warSpirit/ws_risk_${i + 1}.png`,
    ...withMargin(660, 180, scenery.chapterCard(i, 660, 180)),
    scale: 1,
  })),
  backdrop('risk_bg', scenery.trialBackdrop()),
  backdrop('chapter_bg', scenery.chapterBackdrop()),
  backdrop('pray_bg', scenery.prayerBackdrop()),
  backdrop('compose_bg', scenery.composeBackdrop()),
];
