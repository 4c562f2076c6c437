import { at, clip, group, path, type Svg, sheet } from '../draw/svg';
import { bust } from '../heroes/bust';
import { CARD, campGround, cardPicture } from '../heroes/portrait';
import { type Hero, ROSTER } from '../heroes/roster';
import { skillSign } from '../icons/skill';
import { ITEM_SIZE, opening, qualityRing } from '../kit/quality';
import { iconPicture } from './icons';
import type { Picture } from './pictures';

/** Whoever has no picture of their own. */
const STRANGER: Hero = {
  name: '',
  camp: 6,
  job: 1,
  quality: 0,
  stars: 0,
  level: 1,
  look: {
    gear: 'hood',
    outfit: 'robe',
    face: 'firm',
    skin: '#3a4468',
    iris: '#cfe0ff',
    marks: ['glow'],
    colour: '#5a6a94',
  },
};

/** A face that fills the frame of an item. */
const face = ({ camp, look }: Hero): Svg => {
  const size = ITEM_SIZE;
  const picture = campGround(size, size, camp) + at(-8, 2, bust(look), 0.58);
  return at(-size / 2, -size / 2, group(picture, { clipPath: clip(path(opening(size, size))) }));
};

const SKILLS = 4;
const heroPictures = (hero: Hero, id: number): Picture[] => [
  iconPicture(`itemIcon/hero${id}`, face(hero)),
  {
    address: `res/assets/icon/heroIcon/hero${id}.png`,
    svg: sheet(CARD.width, CARD.height, cardPicture(hero)),
    scale: 1.5,
  },
];

/** The frames around players' heads: they reach 15 above the head and 5 to its sides. */
const headFrame = (quality: number): Picture => {
  const ring = at(5, 15, qualityRing(ITEM_SIZE, ITEM_SIZE, quality), 121 / ITEM_SIZE);
  return { address: `res/assets/icon/itemIcon/K_gh${quality}.png`, svg: sheet(131, 138, ring), scale: 1.5 };
};

/** Pictures of heroes by their place in the roster, from 1; 0 is a stranger. */
export const rosterPictures = (): Picture[] => [
  ...[STRANGER, ...ROSTER].flatMap(heroPictures),
  ...ROSTER.flatMap((hero, i) =>
    Array.from({ length: SKILLS }, (_, n) => iconPicture(`skillIcon/skill_${i + 1}_${n + 1}`, skillSign(hero, i, n))),
  ),
  ...[1, 2, 3, 4, 5, 6, 7].map(headFrame),
];
