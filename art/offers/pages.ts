import { PAGE_SIDE } from '#formats/activityPage';
import { PAGE_TEXT_X } from '../activity/parts';
import { type Colour, dark } from '../draw/colour';
import { shape, stroke } from '../draw/ink';
import { at, linear, rect, type Svg } from '../draw/svg';
import { goldText } from '../draw/text';
import { hero, inHand } from '../heroes/hero';
import { icon } from '../icons/icon';
import { bronze } from '../kit/outline';
import { tower } from '../scenery/castle';
import { heather, pine } from '../scenery/plants';
import { cloud, glow, peak, rays, sky } from '../scenery/sky';
import {
  across,
  awning,
  diamondTree,
  headline,
  inPlaque,
  landscape,
  memberCard,
  moon,
  PAGE,
  pageGround,
  type SkyColours,
} from './scenery';
import { glints, heap, showpiece } from './treasure';

// The grounds of the offers' tabs. Each header is as high as its screen expects.

/** The landscape of a header. The rays come from `sunX`. */
const mountains = (height: number, mood: SkyColours, sunX: number): Svg =>
  across(width => landscape(width, height, mood, sunX + PAGE_SIDE));

/** Where the goods end, and the hoard below them begins. */
const CHARGE_END = 962;

const hoard = (): Svg =>
  [
    glow(375, 130, 400, '#c890ff', 0.5),
    shape(`M-130 ${PAGE.height - CHARGE_END}V184Q375 132 880 184V${PAGE.height - CHARGE_END}Z`, '#3c2680', 4, 90),
    at(78, 206, heap(['gem', 'coin'], 5, 60, 3)) + at(664, 206, heap(['gem', 'coin', 'gem'], 5, 60, 9)),
    at(216, 212, showpiece('chest', 132)),
    at(532, 214, heap(['coin'], 4, 54, 5)),
    at(380, 214, hero('炉心', 0.66, 'cheer', { holds: inHand('gem', 92) })),
    across(width => glints(width, 200, 20, 7)),
  ].join('');

export const chargePage = (): Svg =>
  pageGround(
    [
      mountains(232, { sky: '#4a2f9a', light: '#e9a8ff' }, 560),
      at(430, 232, heap(['gem', 'gem', 'coin'], 4, 50, 2)),
      at(592, 314, hero('潮音', 0.92, 'offer', { holds: inHand('gem', 96) })),
      at(700, 236, showpiece('chest', 104)),
      headline(PAGE_TEXT_X, 76, '钻石宝库', '每周首充，额外赠送等量钻石'),
    ].join(''),
    232,
    '#5a3aa8',
  ) + at(0, CHARGE_END, hoard());

/** Where the cards end. Only tall stages show what lies below them. */
const CARDS_END = 970;

interface LakeColours {
  sky: [Colour, Colour];
  /** Of the mountains, and of their lit sides. */
  peaks: [Colour, Colour];
  /** From the far shore on. */
  water: [Colour, Colour, Colour];
  meadow: Colour;
}

const MOONLIGHT: LakeColours = {
  sky: ['#1c2f78', '#7f9fe8'],
  peaks: ['#34508f', '#a8c8f0'],
  water: ['#7fa8e8', '#2f55a8', '#101a4a'],
  meadow: '#3f7a6a',
};
const SUNSET: LakeColours = {
  sky: ['#8a3a3c', '#ffc070'],
  peaks: ['#8f4a48', '#ffd8a0'],
  water: ['#ffc078', '#b8583c', '#4a1c2c'],
  meadow: '#8a7a3a',
};

/** A village on the far shore of a lake, and treasure on the near one. */
function lake({ sky: [zenith, horizon], peaks: [rock, lit], water: [far, middle, near], meadow }: LakeColours): Svg {
  const height = PAGE.height - CARDS_END;
  const shore = 96;
  const light = '#ffe9a6';
  return [
    across(width => sky(width, shore, [zenith, horizon])),
    at(-60, shore, peak(320, 84, rock, 4, lit)) + at(480, shore, peak(340, 74, rock, 6, lit)),
    ...VILLAGE.map(([x, w, h, roof]) =>
      at(x, shore, tower(w, h, { wall: '#c8b8dc', roof, roofHeight: h, windows: 1 })),
    ),
    across(width => rect(0, shore, width, height - shore, 0, { fill: linear([far, [0.14, middle], near]) })),
    ...Array.from({ length: 9 }, (_, i) =>
      stroke(`M${312 + i * 5 + (i % 2) * 12} ${shore + 8 + i * 8}h${116 - i * 10}`, light, 3.5, 0.75 - i * 0.06),
    ),
    ...VILLAGE.map(([x]) => stroke(`M${x - 12} ${shore + 10}h24M${x - 7} ${shore + 20}h14`, light, 3, 0.45)),
    shape(`M-130 ${height}V216Q120 158 375 196Q630 234 880 176V${height}Z`, meadow, 4, 90),
    at(20, 226, heather(210, 2)) + at(520, 226, heather(220, 5)),
    at(112, 226, heap(['gem', 'coin'], 4, 46, 3)) + at(640, 226, heap(['gem', 'gem', 'coin'], 4, 46, 6)),
    at(232, 228, showpiece('chest', 92)) + at(528, 228, showpiece('chest', 92)),
    across(width => glints(width, 200, 16, 5)),
    across(width => rect(0, 0, width, 7, 0, { fill: bronze(), stroke: '#2a1710', strokeWidth: 1.5 })),
  ].join('');
}

/** Its towers: place, width, height, and the colour of the roof. */
const VILLAGE: [x: number, width: number, height: number, roof: Colour][] = [
  [290, 26, 26, '#d8583c'],
  [322, 30, 40, '#3a6ad8'],
  [360, 34, 30, '#d8583c'],
  [398, 28, 44, '#7a4ac8'],
  [432, 28, 24, '#3a6ad8'],
];

export const monthCardPage = (): Svg =>
  pageGround(
    [
      mountains(190, { sky: '#1f3f8e', light: '#8fd0ff' }, 600),
      at(704, 58, moon(40, '#ffe9a6')),
      at(380, 150, cloud(170, 3, { opacity: 0.35 })),
      at(516, 192, heap(['gem'], 4, 44, 3)) + at(690, 194, heap(['gem'], 3, 46, 7)),
      at(612, 192, showpiece('chest', 132)),
      headline(PAGE_TEXT_X, 62, '超值月卡', '一次激活，连续30天每日送钻石'),
    ].join(''),
    190,
    '#2c4a9a',
  ) + at(0, CARDS_END, lake(MOONLIGHT));

export const goldCardPage = (): Svg =>
  pageGround(
    [
      mountains(520, { sky: '#8a3a3c', light: '#ffd060' }, 330),
      at(70, 524, heap(['coin'], 5, 58, 3)),
      at(330, 526, heap(['coin', 'coin', 'gem'], 4, 52, 8)),
      at(610, 540, hero('昼王', 1.5, 'offer', { holds: '' })),
      at(270, 290, memberCard('#f5c04a', '#b8741c', icon('crown', 86), '荣耀'), 1.3, -8),
      at(60, 160, glints(440, 260, 9, 4)),
      headline(PAGE_TEXT_X, 72, '荣耀卡', '', 66),
    ].join(''),
    520,
    '#8a4a2c',
  ) + at(0, CARDS_END, lake(SUNSET));

export const growthFundPage = (): Svg =>
  pageGround(
    [
      mountains(300, { sky: '#1f6a78', light: '#d6ffa0' }, 570),
      at(24, 300, pine(1, '#2a5a4a')),
      at(574, 300, diamondTree(), 0.98),
      at(460, 302, heap(['gem'], 3, 40, 3)),
      at(672, 306, hero('鹿鸣', 0.62, 'lift', { holds: inHand('gem', 84) })),
      at(250, 306, heather(150, 2)),
      headline(PAGE_TEXT_X, 68, '成长基金'),
    ].join(''),
    300,
    '#1f6a5a',
  );

export const privilegeMallPage = (): Svg =>
  pageGround(
    [
      mountains(232, { sky: '#8a2c5a', light: '#ffc080' }, 570),
      at(580, 324, hero('琴歌', 0.98, 'offer', { holds: inHand('gift', 92) })),
      at(696, 234, showpiece('chest', 104)),
      across(width => awning(width, '#d8453c')),
      headline(PAGE_TEXT_X, 108, '特权商城', '限量好货，售完即止'),
    ].join(''),
    232,
    '#7a2c56',
  );

export const MONTH_CARD = { width: 726, height: 376 };

/** The ground of one month card: who brings it at the left, a dark field for the rewards at the right. */
export function monthCardGround(name: string, colour: Colour, metal: Colour, bearer: Svg): Svg {
  const { width, height } = MONTH_CARD;
  return inPlaque(
    width,
    height,
    [
      rect(0, 0, width, height, 0, { fill: linear([dark(colour, 0.45), colour, dark(colour, 0.5)], 30) }),
      glow(100, 170, 210, metal, 0.8),
      rays(100, 170, 420, '#ffffff', 16, 0.16),
      rect(214, 18, 496, 216, 14, { fill: '#100c28', opacity: 0.6 }),
      rect(0, 246, width, 130, 0, {
        fill: linear([
          [0, '#100c28', 0],
          [1, '#100c28', 0.6],
        ]),
      }),
      bearer,
      at(112, 54, goldText(0, 0, name, { size: 44 })),
    ].join(''),
  );
}

/** Holds a month card up to the words at the right. */
export const cardBearer = (name: string, scale: number, metal: Colour, emblem: Svg): Svg =>
  at(
    80,
    294,
    hero(name, scale, 'offer', {
      turn: 28,
      holds: at(0, -44, memberCard(metal, dark(metal, 0.1), emblem), 0.32 / scale, 10),
    }),
  );
