import { headerPicture } from '../activity/parts';
import { heroAt, standingIcon as thing } from '../activity/subjects';
import { type Colour, dark, light } from '../draw/colour';
import { line } from '../draw/ink';
import { rng } from '../draw/random';
import { at, circle, clip, ellipse, group, linear, linearXY, rect, type Svg, sheet, times } from '../draw/svg';
import { goldText } from '../draw/text';
import { inHand } from '../heroes/hero';
import { ROSTER } from '../heroes/roster';
import { bronze } from '../kit/outline';
import { tower } from '../scenery/castle';
import { PLACES, type Place } from '../scenery/places/places';
import { glow, mist, rays, ridge, sky } from '../scenery/sky';
import { archeryTarget } from '../tasks/parts';
import type { Picture } from './pictures';

const FOLDER = 'res/assets/aimages/';
/** The ground of the full screens, into which their headers fade. */
export const NIGHT = '#1b2548';

/** The heroes of the seven-day login, by day. `index` is their place in the roster. */
export const LOGIN_HEROES = {
  2: { index: 24, colour: '#8a5cf0', when: '第二天登录', strength: '暮影强攻', place: 'night' },
  7: { index: 32, colour: '#e0a02c', when: '第七天登录', strength: '曦光法术', place: 'hall' },
} as const;

const picture = (file: string, width: number, height: number, art: Svg | Svg[]): Picture => ({
  address: FOLDER + file,
  svg: sheet(width, height, art),
  scale: 1.5,
});

const banner = (file: string, title: string, place: Place, colour: Colour, subject: Svg): Picture =>
  headerPicture(`${file}.jpg`, { title, place, colour, subject, width: 640, height: 170 });

/** A whole window: `art` inside a bronze border. */
const framed = (width: number, height: number, art: Svg[]): Svg =>
  group([rect(0, 0, width, height, 0, { fill: linear(['#2f2868', '#171236']) }), ...art], {
    'clip-path': clip(rect(4, 4, width - 8, height - 8, 22)),
  }) +
  rect(5, 5, width - 10, height - 10, 22, { fill: 'none', ...line(10, '#120c1c') }) +
  rect(5, 5, width - 10, height - 10, 22, { fill: 'none', stroke: bronze(), 'stroke-width': 6 });

const fadeTo = (width: number, top: number, bottom: number, colour: Colour): Svg =>
  rect(0, top, width, bottom - top, 0, {
    fill: linearXY(0, top, 0, bottom, [
      [0, colour, 0],
      [1, colour, 1],
    ]),
  });

/** Darkens the left, where the words stand. */
const textShade = (height: number): Svg =>
  rect(0, 0, 440, height, 0, {
    fill: linearXY(0, 0, 440, 0, [
      [0, '#1c1030', 0.7],
      [1, '#1c1030', 0],
    ]),
  });

/** Where a 3D hero stands. */
const dais = (x: number, y: number, colour: Colour): Svg =>
  ellipse(x, y + 14, 132, 34, { fill: dark(colour, 0.7), ...line(3) }) +
  ellipse(x, y, 132, 34, { fill: linear([light(colour, 0.4), dark(colour, 0.3)]), ...line(3) }) +
  ellipse(x, y, 104, 24, { fill: 'none', ...line(2, light(colour, 0.8)) });

function stars(width: number, height: number): Svg {
  const random = rng(7);
  const star = () =>
    circle(random() * width, random() * height, 0.8 + random() * 1.6, { fill: '#fff', opacity: 0.3 + random() * 0.6 });
  return times(70, star);
}

const bootCamp = (): Picture =>
  picture('tasks/bootCamp.jpg', 750, 400, [
    at(560, 346, PLACES.camp('#d8383c'), 1.2),
    textShade(400),
    at(
      0,
      376,
      heroAt('烬羽', 546, 0.58, 'charge') +
        heroAt('凌峰', 446, 0.58, 'charge') +
        heroAt('铁翎', 672, 0.84, 'point', { holds: '' }),
    ),
    fadeTo(750, 350, 400, NIGHT),
    goldText(36, 182, '新手训练营', { size: 58, anchor: 'start' }),
  ]);

/** Its top 120 units show only beside a notch. */
const targets = (): Picture =>
  picture('qiri/qiri_bg.jpg', 750, 560, [
    at(560, 400, PLACES.castle('#d8587a'), 1.25),
    at(686, 290, archeryTarget(), 1.6),
    textShade(560),
    at(
      0,
      430,
      heroAt('听风', 404, 0.56, 'cheer', { turn: 28, holds: '' }) + heroAt('石楠', 524, 0.84, 'aim', { turn: 28 }),
    ),
    fadeTo(750, 370, 450, NIGHT),
    rect(0, 449, 750, 111, 0, { fill: NIGHT }),
    goldText(36, 258, '七日目标', { size: 62, anchor: 'start' }),
  ]);

const darkWalk = (): Picture =>
  picture(
    'tasks/darkWalk.png',
    710,
    1050,
    framed(710, 1050, [
      sky(710, 560, ['#0c0a28', [0.55, '#34226c'], '#6a44a8']),
      stars(710, 380),
      glow(520, 220, 280, '#b9a4ff', 0.7),
      circle(520, 220, 140, { fill: linear(['#fff6de', '#c4b4f4']) }),
      ...[
        [470, 170, 24],
        [580, 250, 32],
        [500, 290, 14],
      ].map(([x, y, r]) => circle(x, y, r, { fill: '#a494dc', opacity: 0.4 })),
      group([at(330, 470, tower(54, 150)), at(670, 470, tower(64, 200))], { opacity: 0.35 }),
      ridge(710, 450, 26, 5, '#221a4c', 560),
      mist(710, 430, 90, '#8a6cd8', 0.4),
      textShade(560),
      fadeTo(710, 500, 562, '#221c4c'),
      dais(520, 510, '#6a54b4'),
      goldText(40, 96, '暗影行者', { size: 66, anchor: 'start' }),
    ]),
  );

const loginHero = ([day, { index, colour, when, place }]: [string, (typeof LOGIN_HEROES)[2 | 7]]): Picture[] => [
  picture(`sevenLogin/sevenLogin_modelBg${day}.png`, 682, 480, [
    at(486, 380, PLACES[place](colour), 1.2),
    stars(682, 200),
    glow(486, 260, 240, light(colour, 0.7), 0.8),
    rays(486, 300, 520, '#fff0c8', 16, 0.16),
    textShade(480),
    dais(486, 420, colour),
  ]),
  picture(`sevenLogin/sevenLogin_desc${day}.png`, 320, 220, [
    goldText(160, 30, `${when}即送`, { size: 34 }),
    goldText(160, 112, ROSTER[index].name, { size: 88 }),
    goldText(160, 192, '五星英雄', { size: 34 }),
  ]),
];

const sevenLogin = (): Picture =>
  picture(
    'sevenLogin/sevenLogin_bg.png',
    710,
    970,
    framed(710, 970, [
      rect(0, 0, 710, 120, 0, { fill: linear(['#c8402c', '#6a1430']) }),
      rays(355, 130, 420, '#ffd98a', 18, 0.18),
      rect(0, 116, 710, 488, 0, { fill: bronze() }),
      rect(0, 120, 710, 480, 0, { fill: NIGHT }),
      at(0, 112, thing('gift', 96, 84) + thing('chest', 614, 84)),
      goldText(355, 62, '七日登录豪礼', { size: 60 }),
    ]),
  );

const allDone = (): Picture =>
  picture('tasks/allDone.png', 640, 150, [
    rect(2, 2, 636, 146, 16, { fill: linear(['#fff0b8', '#f6c860']), ...line(4, '#b8741c') }),
    glow(70, 96, 60, '#ffffff', 0.9),
  ]);

export default (): Picture[] => [
  banner(
    'tasks_daily',
    '日常任务',
    'castle',
    '#3a88ee',
    heroAt('浅汐', 0, 0.58, 'offer', { holds: inHand('quest', 104) }) + thing('chest', 116, 76),
  ),
  banner(
    'tasks_weekly',
    '周常任务',
    'forest',
    '#2fa87c',
    thing('calendar', -90, 96) + heroAt('狐灯', 16, 0.42, 'run') + thing('gift', 116, 76),
  ),
  banner(
    'tasks_achievements',
    '冒险成就',
    'hall',
    '#e0a02c',
    heroAt('曦冠', 0, 0.44, 'lift', { holds: inHand('cup', 108) }) + thing('crown', 116, 76),
  ),
  headerPicture('sign_header.jpg', {
    title: '每日签到',
    place: 'castle',
    colour: '#e07a4c',
    subject: thing('gift', 126, 96) + thing('calendar', -70, 140) + heroAt('落墨', 46, 0.92, 'offer'),
  }),
  allDone(),
  bootCamp(),
  targets(),
  darkWalk(),
  sevenLogin(),
  ...Object.entries(LOGIN_HEROES).flatMap(loginHero),
];
