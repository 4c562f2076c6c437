import { BOSS_CAMPS, BOSSES, type Boss } from '#formats/bosses';
import { drawPicture } from '../bake/picture';
import { at, clipped, type Svg, sheet } from '../draw/svg';
import { APPRENTICES, STRANGER } from '../heroes/apprentices';
import { bust } from '../heroes/bust';
import { creatureBust } from '../heroes/creature';
import { HEAD_FRAME, HEAD_FRAMES, headFrame } from '../heroes/headFrames';
import { CARD, campGround, cardWith, emptyPortrait } from '../heroes/portrait';
import { type Hero, ROSTER } from '../heroes/roster';
import { SKINS, SPECIAL_HEADS, skinFace, specialFace } from '../heroes/skins';
import { skillSign } from '../icons/skill';
import { frameOpening, ITEM_SIZE } from '../kit/quality';
import type { Drawing } from '../make';
import { iconPicture } from './icons';
import type { Picture } from './pictures';

/** Clips a picture to the opening of an item frame. */
const framed = (picture: Svg): Svg =>
  at(-ITEM_SIZE / 2, -ITEM_SIZE / 2, clipped(picture, frameOpening(ITEM_SIZE, ITEM_SIZE)));
const faceWith = (camp: number, portrait: Svg): Svg =>
  framed(campGround(ITEM_SIZE, ITEM_SIZE, camp) + at(-8, 2, portrait, 0.58));
const nobody = (): Svg => framed(emptyPortrait(ITEM_SIZE));

const SKILLS = 4;
/** The icon and the card of a fighter. */
const portraits = (camp: number, portrait: Svg, id: number | string): Picture[] => [
  iconPicture(`itemIcon/hero${id}`, faceWith(camp, portrait)),
  {
    address: `res/assets/icon/heroIcon/hero${id}.png`,
    svg: sheet(CARD.width, CARD.height, cardWith(camp, portrait)),
    scale: 1.5,
  },
];
const heroPictures = ({ camp, look }: Hero, id: number | string): Picture[] => portraits(camp, bust(look), id);

const bossPictures = (boss: Boss, portrait: Svg): Picture[] => portraits(BOSS_CAMPS[boss], portrait, `_${boss}`);

export const drawBoss = async (boss: Boss): Promise<Uint8Array[]> =>
  (await Promise.all(bossPictures(boss, creatureBust(boss)).map(drawPicture))).flat();

/** A boss's bust is drawn from its model, which takes long. So these pictures are drawn by a job of their own. */
export const bossDrawings = (): Drawing[] =>
  BOSSES.map(boss => ({
    files: bossPictures(boss, '').map(({ address, scale }) => ({ address, scale })),
    job: 'drawBoss',
    args: [boss],
    sources: ['pictures/heroes.ts'],
  }));

const headFramePicture = (_: unknown, i: number): Picture => ({
  address: `res/assets/icon/itemIcon/K_gh${i + 1}.png`,
  svg: sheet(HEAD_FRAME.width, HEAD_FRAME.height, headFrame(i + 1)),
  scale: 1.5,
});

/** Icon of the item that unlocks a head frame. Has a head in it, since the frame alone looks like an empty item. */
function headFrameProp(_: unknown, i: number): Picture {
  const frame = at(-HEAD_FRAME.width / 2, -HEAD_FRAME.height / 2 - 6, headFrame(i + 1));
  return iconPicture(`itemIcon/head_frame${i + 1}`, at(0, 3, [at(0, 0, nobody(), 1.14), frame], 0.72));
}

/** Pictures of heroes by their index in the roster, from 1. 0 is the placeholder. */
const rosterPictures = (): Picture[] => [
  ...[STRANGER, ...ROSTER].flatMap(heroPictures),
  ...APPRENTICES.flatMap(one => heroPictures(one, `_apprentice${one.camp}`)),
  ...ROSTER.flatMap((hero, i) =>
    Array.from({ length: SKILLS }, (_, n) => iconPicture(`skillIcon/skill_${i + 1}_${n + 1}`, skillSign(hero, i, n))),
  ),
  ...SKINS.map((skin, i) => iconPicture(`itemIcon/skin${i + 1}`, framed(skinFace(skin)))),
  ...SPECIAL_HEADS.map((head, i) => iconPicture(`itemIcon/head_sp${i + 1}`, framed(specialFace(head)))),
  iconPicture('itemIcon/head_empty', nobody()),
  ...Array.from({ length: HEAD_FRAMES }, headFramePicture),
  ...Array.from({ length: HEAD_FRAMES }, headFrameProp),
];

export default rosterPictures;
