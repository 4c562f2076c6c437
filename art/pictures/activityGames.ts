import { tokens } from '../activity/gameParts';
import { acornGrove, cardTable, demonPeak, sanctuaryHall, seaBed, starRing } from '../activity/gameScenes';
import { headerPicture } from '../activity/parts';
import { smithy } from '../activity/subjects';
import { at } from '../draw/svg';
import { hero, inHand } from '../heroes/hero';
import { moon, pageSheet } from '../offers/scenery';
import { heap, showpiece } from '../offers/treasure';
import { glow } from '../scenery/sky';
import { iconPicture } from './icons';
import type { Picture } from './pictures';

const BACKDROPS = {
  6018: acornGrove,
  6210: demonPeak,
  6222: seaBed,
  6223: cardTable,
  6209: starRing,
  6012: sanctuaryHall,
};

const hangingLantern = (x: number, y: number) => glow(x, y, 70, '#ffb45c', 0.8) + at(x, y, tokens.lantern(78));

const headers = (): Picture[] => [
  headerPicture('act_bg_6011_1.jpg', {
    title: '活动商店',
    place: 'street',
    colour: '#e08a2c',
    subject:
      at(80, 0, showpiece('shop', 200)) +
      at(-40, 6, hero('渡船人', 0.8, 'offer', { holds: inHand('potion', 88) })) +
      at(120, 4, heap(['coin', 'gem'], 3, 42)),
  }),
  headerPicture('act_bg_6011_2.jpg', {
    title: '神秘商人',
    place: 'forest',
    colour: '#3c4cb0',
    subject:
      at(130, -190, moon(40, '#fff3cf')) +
      at(20, 6, hero('枯诵', 0.78, 'offer', { holds: inHand('crystal_ball', 92) })) +
      at(120, 0, showpiece('chest', 116)) +
      at(-110, 0, heap(['potion', 'scroll', 'gem'], 2, 52)),
  }),
  headerPicture('act_bg_6010_1.jpg', {
    title: '节日兑换',
    place: 'street',
    colour: '#d8383c',
    subject:
      hangingLantern(-90, -196) +
      hangingLantern(140, -206) +
      at(30, 6, hero('琴歌', 0.8, 'offer', { holds: at(0, -34, tokens.cake(84)) })) +
      at(130, 0, showpiece('gift', 104)),
  }),
  headerPicture('act_bg_6202_1.jpg', {
    title: '矮人锻炉',
    place: 'forge',
    colour: '#c8501c',
    subject: smithy(30),
  }),
];

export default (): Picture[] => [
  ...headers(),
  ...Object.entries(BACKDROPS).map(([kind, draw]) => ({
    address: `res/assets/aimages/activity/activityBg/act_bg_${kind}_1.jpg`,
    svg: pageSheet(draw()),
    scale: 1,
  })),
  ...Object.entries(tokens).map(([name, draw]) => iconPicture(`itemIcon/act_${name}`, draw(86))),
];
