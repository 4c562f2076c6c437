import { beastHead, medalPicture, TOTEMS } from '../battle/beasts';
import { friends } from '../battle/outcome';
import { at } from '../draw/svg';
import { type IconName, icon } from '../icons/icon';
import { activityRing } from '../kit/activity';
import { iconPicture } from './icons';
import { type Picture, picture } from './pictures';

const numbers = (count: number): number[] => Array.from({ length: count }, (_, i) => i + 1);

/** Icons of the advice after a defeat. */
const HINTS: Record<string, IconName> = {
  hero: 'helm',
  gear: 'swords',
  summon: 'scroll',
  first: 'gift',
  charge: 'gem',
};

const battlePictures = (): Picture[] => [
  ...numbers(TOTEMS).flatMap(totem => [
    iconPicture(`totemIcon/totem_${totem}`, at(0, 0, beastHead(totem), 0.88)),
    iconPicture(`totemIcon/totem_${totem}_1`, at(0, 0, medalPicture(totem), 52 / 33)),
  ]),
  ...Object.entries(HINTS).map(([name, sign]) =>
    iconPicture(`failTipsIcon/tips_${name}`, at(0, 0, activityRing() + icon(sign, 57), 1.35)),
  ),
  ...Object.entries(friends()).map(([name, friend]) => picture(`aimages/battle/${name}.png`, friend, friend.art, 1.5)),
];

export default battlePictures;
