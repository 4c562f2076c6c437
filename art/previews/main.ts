import { COLOUR } from '../draw/palette';
import { at, linearXY, rect, type Svg } from '../draw/svg';
import { text } from '../draw/text';
import { roundHead } from '../heroes/portrait';
import { ROSTER } from '../heroes/roster';
import { type IconName, icon } from '../icons/icon';
import { activity } from '../kit/activity';
import { plus } from '../kit/control';
import { CELL, cell, chosenCell, navigationGround } from '../kit/navigation';
import { inset } from '../kit/panel';
import { namePlate } from '../kit/plate';
import { redPoint } from '../kit/point';
import { city } from '../scenery/city';
import type { Preview } from './preview';

const place = (x: number, y: number, words: string): Svg => {
  const width = words.length * 25 + 62;
  const name = text(width / 2, 18, words, {
    size: 23,
    anchor: 'middle',
    fill: '#fff3cf',
    stroke: '#10162e',
    edge: 2.4,
  });
  return at(x - width / 2, y - 18, namePlate(width) + name);
};
const waits = (x: number, y: number, art: IconName, words: string, red = false): Svg =>
  at(
    x,
    y,
    activity(art) +
      text(0, 37, words, { size: 19, anchor: 'middle', stroke: '#141026', edge: 3 }) +
      (red ? at(27, -27, redPoint(), 0.9) : ''),
  );
const currency = (x: number, art: IconName, amount: string): Svg =>
  at(x, 18, [
    at(12, 0, inset(128, 36, { opacity: 0.92 })),
    at(18, 18, icon(art, 38)),
    text(73, 18, amount, { size: 19, anchor: 'middle' }),
    at(127, 18, plus()),
  ]);

const PAGES: readonly (readonly [IconName, string])[] = [
  ['castle', '城市'],
  ['helm', '英雄'],
  ['swords', '战役'],
  ['bag', '背包'],
  ['banner', '公会'],
];
const navigation = (chosen: number): Svg =>
  navigationGround(750) +
  PAGES.map(([art, words], i) => {
    const on = i === chosen;
    const caption = { size: on ? 27 : 24, anchor: 'middle', stroke: on ? '#5D2A08' : '#0c1124', edge: 3.4 } as const;
    const picture = at(75, on ? 59 : 64, icon(art, on ? 84 : 74)) + text(75, 118, words, caption);
    return at(i * CELL.width, 0, (on ? chosenCell() : cell(i)) + picture);
  }).join('');

/** The main screen with the city page. */
export const main: Preview = {
  width: 750,
  height: 1334,
  draw: () =>
    [
      city(),
      place(400, 578, '王城'),
      place(150, 744, '魔法塔'),
      place(560, 762, '竞技场'),
      place(172, 926, '酒馆'),
      place(606, 920, '铁匠铺'),
      place(375, 1116, '许愿泉'),
      rect(0, 0, 750, 190, 0, {
        fill: linearXY(0, 0, 0, 190, [
          [0, '#0a1024', 0.85],
          [0.5, '#0a1024', 0.45],
          [1, '#0a1024', 0],
        ]),
      }),
      at(60, 18, inset(246, 36, { opacity: 0.85 })),
      text(120, 36, '沼地的旅人', { size: 21 }),
      at(62, 62, roundHead(ROSTER[0])),
      currency(314, 'coin', '86.2万'),
      currency(459, 'gem', '12,480'),
      currency(604, 'spark', '96/120'),
      waits(378, 106, 'gift', '首充礼', true),
      waits(460, 106, 'wheel', '幸运盘'),
      waits(542, 106, 'calendar', '签到', true),
      waits(624, 106, 'crown', '远征令'),
      waits(706, 106, 'shop', '商城'),
      waits(48, 232, 'quest', '任务', true),
      waits(48, 332, 'mail', '邮件', true),
      waits(48, 432, 'friends', '好友'),
      waits(702, 232, 'cup', '排行'),
      waits(702, 332, 'chest', '宝藏', true),
      waits(702, 432, 'egg', '灵宠'),
      at(12, 1148, inset(726, 42, { opacity: 0.78 })),
      at(38, 1168, icon('chat', 38)),
      text(66, 1169, '[世界]', { size: 21, fill: COLOUR.infoLight }),
      text(132, 1169, '今晚公会战，八点集合！', { size: 21 }),
      at(0, 1192, navigation(0)),
    ].join(''),
};
