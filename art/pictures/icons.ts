/** Icons of everything that can be owned, in one size, for the frames of items. */
import { QUALITY } from '../draw/palette';
import { at, type Svg, sheet } from '../draw/svg';
import { CLASSES, classPiece, GEAR_PARTS, gearPiece } from '../icons/gear';
import { glyphIcon, type Materials } from '../icons/glyphIcon';
import { ICON, type IconName, icon } from '../icons/icon';
import { inscription, inscriptionSign } from '../icons/inscription';
import { itemIcons } from '../icons/itemIcons';
import { heroSoul, spiritFlame, spiritSoul } from '../icons/souls';
import type { Picture } from './pictures';

const SIZE = 104;
/** An icon by its address below the icons' folder, drawn round 0,0. */
export const iconPicture = (address: string, art: Svg): Picture => ({
  address: `res/assets/icon/${address}.png`,
  svg: sheet(SIZE, SIZE, at(SIZE / 2, SIZE / 2, art)),
  scale: 1.5,
});

const built = (name: IconName, colour?: string): Svg => icon(name, 82, colour);
/** Icons that are drawn once for each quality. */
const COLOURED: readonly IconName[] = ['potion', 'scroll', 'book', 'shard', 'egg'];

/** Icons of rewards that are not items, by the reward's kind. */
const MONEY: Record<number, IconName> = {
  1: 'helm',
  2: 'gift',
  3: 'swords',
  4: 'crown',
  5: 'shard',
  6: 'coin',
  7: 'gem',
  8: 'potion',
  9: 'banner',
  10: 'bag',
  11: 'cup',
  12: 'crown',
  13: 'key',
  14: 'spark',
  15: 'scroll',
  16: 'calendar',
  17: 'book',
  18: 'wheel',
  19: 'egg',
};

const ARTIFACTS: readonly (readonly [glyph: string, matter: Materials])[] = [
  ['crystal-wand', ['sea', 'gold', 0.5]],
  ['jeweled-chalice', 'gold'],
  ['crown-of-thorns', 'leaf'],
  ['dragon-orb', 'ember'],
  ['harp', ['gold', 'wood', 0.55]],
  ['winged-shield', ['steel', 'gold', 0.6]],
  ['moon-orbit', 'violet'],
  ['horned-skull', 'bone'],
  ['feather-necklace', ['gold', 'sea', 0.5]],
  ['orb-wand', ['violet', 'gold', 0.5]],
  ['open-treasure-chest', 'wood'],
  ['star-swirl', 'sea'],
];
const CRYSTALS: readonly Materials[] = ['steel', 'leaf', 'sea', 'violet', 'ember', 'ruby', 'gold'];

const numbers = (count: number): number[] => Array.from({ length: count }, (_, i) => i + 1);
const QUALITIES = numbers(QUALITY.length - 1);

const iconPictures = (): Picture[] => [
  ...(Object.keys(ICON) as IconName[]).map(name => iconPicture(`itemIcon/${name}`, built(name))),
  ...COLOURED.flatMap(name => QUALITIES.map(q => iconPicture(`itemIcon/${name}_${q}`, built(name, QUALITY[q])))),
  ...Object.entries(itemIcons()).map(([name, art]) => iconPicture(`itemIcon/${name}`, art)),
  iconPicture('itemIcon/spirit_flame', spiritFlame(82)),
  iconPicture('itemIcon/hero_soul', heroSoul(82)),
  iconPicture('itemIcon/spirit_soul', spiritSoul(82)),
  ...Object.entries(MONEY).map(([kind, name]) => iconPicture(`itemIcon/icon_item_money_${kind}`, built(name))),
  ...GEAR_PARTS.flatMap((_, i) =>
    QUALITIES.map(quality => iconPicture(`equipIcon/equip_${i + 1}_${quality}`, gearPiece(i + 1, quality))),
  ),
  ...GEAR_PARTS.flatMap((_, i) =>
    numbers(CLASSES).map(job => iconPicture(`equipIcon/class_${i + 1}_${job}`, classPiece(i + 1, job))),
  ),
  // Drawn twice: artifact pieces are props, whose icons are in `itemIcon`.
  ...['shenqiIcon', 'itemIcon'].flatMap(folder =>
    ARTIFACTS.map(([glyph, matter], i) =>
      iconPicture(`${folder}/shenqi_${i + 1}`, glyphIcon(glyph, matter, { size: 86 })),
    ),
  ),
  ...CRYSTALS.map((matter, i) =>
    iconPicture(`crystalIcon/crystal_${i + 1}`, glyphIcon('floating-crystal', matter, { size: 86 })),
  ),
  ...QUALITIES.flatMap(quality =>
    numbers(5).map(type => iconPicture(`mingIcon/icon_ming_bg${quality}_${type}`, inscription(quality, type))),
  ),
  ...numbers(5).flatMap(type =>
    numbers(5).map(sign => iconPicture(`mingIcon/icon_ming_${type}_${sign}`, inscriptionSign(type, sign))),
  ),
];

export default iconPictures;
