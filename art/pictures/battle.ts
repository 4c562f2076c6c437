import { beastHead, medalPicture, TOTEMS } from '../battle/beasts';
import { at, linear, radialXY, rect, type Svg, sheet } from '../draw/svg';
import { type IconName, icon } from '../icons/icon';
import { activityRing } from '../kit/activity';
import { BIOMES, type Biome } from '../models/field/biomes';
import { VENUE_LOOKS } from '../models/field/venues';
import { iconPicture } from './icons';
import type { Picture } from './pictures';

const numbers = (count: number): number[] => Array.from({ length: count }, (_, i) => i + 1);

/** Icons of the advice after a defeat. */
const HINTS: Record<string, IconName> = {
  hero: 'helm',
  gear: 'swords',
  summon: 'scroll',
  first: 'gift',
  charge: 'gem',
};

/** The air behind the field: where the land ends in mist. */
const mist = (w: number, h: number, { fog, grass, lawn }: Biome): Svg =>
  rect(0, 0, w, h, 0, { fill: linear(['#b7a3c4', [0.2, fog], [0.45, grass[3]], lawn]) }) +
  rect(0, 0, w, h, 0, {
    fill: radialXY(w / 2, h * 0.18, w * 0.8, [
      [0, '#fff2dc', 0.75],
      [1, '#fff2dc', 0],
    ]),
  });

const backgrounds = (): [name: string, air: Svg][] => [
  ...Object.entries(BIOMES).map(([name, biome]): [string, Svg] => [name, mist(750, 1700, biome)]),
  ...Object.entries(VENUE_LOOKS).map(([name, { fog, stones }]): [string, Svg] => [
    name,
    rect(0, 0, 750, 1700, 0, { fill: linear([fog, stones[0]]) }),
  ]),
];

const battlePictures = (): Picture[] => [
  ...numbers(TOTEMS).flatMap(totem => [
    iconPicture(`totemIcon/totem_${totem}`, beastHead(totem)),
    iconPicture(`totemIcon/totem_${totem}_1`, at(0, 0, medalPicture(totem), 52 / 33)),
  ]),
  ...Object.entries(HINTS).map(([name, sign]) =>
    iconPicture(`failTipsIcon/tips_${name}`, at(0, 0, activityRing() + icon(sign, 57), 1.35)),
  ),
  ...backgrounds().map(([name, air]) => ({
    address: `res/assets/a__scene/3dbg/${name}.jpg`,
    svg: sheet(750, 1700, air),
    scale: 0.5,
    quality: 80,
  })),
];

export default battlePictures;
