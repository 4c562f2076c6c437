import { type Header, headerPicture } from '../activity/parts';
import { at, type Svg } from '../draw/svg';
import { closedGift, heart } from '../friends/signs';
import { icon } from '../icons/icon';
import { heather } from '../scenery/plants';
import { lamp } from '../scenery/square';
import { traveller } from '../scenery/start';
import type { Picture } from './pictures';

const standing = (hero: number, x: number, mirrored = false): Svg =>
  at(x, 12, traveller({ hero, x: 0, y: 0, scale: 0.5, mirrored }));

const flowers = (): Svg => at(110, 22, heather(90, 4), 0.7);

const HEADERS = (): Record<string, Header> => ({
  friends: {
    title: '结伴同行',
    place: 'moor',
    colour: '#e0607a',
    subject: standing(1, -60, true) + standing(0, 110) + at(26, -84, heart(), 1.1) + at(2, -126, heart(), 0.45, -18),
  },
  search: {
    title: '寻找旅伴',
    place: 'street',
    colour: '#3f8fea',
    subject: standing(8, -50, true) + at(50, 6, lamp(96)) + standing(5, 124),
  },
  applications: {
    title: '有客来访',
    place: 'forest',
    colour: '#4aa83a',
    subject: standing(3, 100) + at(-20, -70, icon('mail', 84), 1, -12) + at(-96, -40, icon('mail', 50), 1, 14),
  },
  goodNews: {
    title: '欧气满满',
    place: 'night',
    colour: '#f0a02c',
    subject:
      at(-62, -22, closedGift('#3f8fea'), 0.8, -8) +
      at(14, -42, closedGift(), 1.35) +
      standing(6, 124) +
      at(-50, -100, icon('spark', 40)),
  },
});

export default (): Picture[] =>
  Object.entries(HEADERS()).map(([name, header]) => ({
    ...headerPicture(name, { ...header, subject: header.subject + flowers(), width: 642, height: 170 }),
    address: `res/assets/aimages/friend/${name}.jpg`,
  }));
