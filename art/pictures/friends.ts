import { type Header, headerPicture } from '../activity/parts';
import { heroAt } from '../activity/subjects';
import { at, type Svg } from '../draw/svg';
import { closedGift, heart } from '../friends/signs';
import { inHand } from '../heroes/hero';
import { icon } from '../icons/icon';
import { heather } from '../scenery/plants';
import { lamp } from '../scenery/square';
import type { Picture } from './pictures';

const flowers = (): Svg => at(110, 22, heather(90, 4), 0.7);

const HEADERS = (): Record<string, Header> => ({
  friends: {
    title: '结伴同行',
    place: 'moor',
    colour: '#e0607a',
    subject:
      heroAt('潮音', -36, 0.48, 'greet', { turn: 24, holds: '' }) +
      heroAt('烬羽', 62, 0.48, 'greet', { turn: -24, holds: '' }) +
      at(13, -136, heart(), 0.7) +
      at(120, -104, heart(), 0.5, 18),
  },
  search: {
    title: '寻找旅伴',
    place: 'street',
    colour: '#3f8fea',
    subject:
      heroAt('狐灯', -50, 0.5, 'greet', { turn: 24, weapon: 'lantern' }) +
      at(50, 6, lamp(96)) +
      heroAt('铁翎', 124, 0.48, 'greet', { holds: '' }),
  },
  applications: {
    title: '有客来访',
    place: 'forest',
    colour: '#4aa83a',
    subject: heroAt('曦冠', 60, 0.45, 'offer', { holds: inHand('mail', 96) }) + at(-70, -46, icon('mail', 50), 1, 14),
  },
  goodNews: {
    title: '欧气满满',
    place: 'night',
    colour: '#f0a02c',
    subject:
      at(-74, -42, closedGift(), 1.3) +
      heroAt('赤獠', 40, 0.4, 'lift', { holds: inHand('clover', 92) }) +
      at(126, -22, closedGift('#3f8fea'), 0.8, 8),
  },
});

export default (): Picture[] =>
  Object.entries(HEADERS()).map(([name, header]) => ({
    ...headerPicture(name, { ...header, subject: header.subject + flowers(), width: 642, height: 170 }),
    address: `res/assets/aimages/friend/${name}.jpg`,
  }));
