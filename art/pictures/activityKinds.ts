import { frontPicture, type Header, headerPicture } from '../activity/parts';
import { CHEST, openChest, type Poster, posterPicture, TERRACE, terrace } from '../activity/posters';
import { heroAt, smithy, standingIcon as thing } from '../activity/subjects';
import { type Colour, dark, light } from '../draw/colour';
import { at, linear, rect, type Svg, sheet } from '../draw/svg';
import { goldText } from '../draw/text';
import type { Pose, Posture } from '../heroes/figure';
import { inHand } from '../heroes/hero';
import { namedIcon } from '../icons/itemIcons';
import { star } from '../kit/point';
import { gate } from '../scenery/altars/moonGate';
import { glow, rays, sky } from '../scenery/sky';
import type { Picture } from './pictures';

const floating = (name: string, x: number, y: number, size: number): Svg =>
  glow(x, y, size * 0.8, '#fff2b0', 0.6) + at(x, y, namedIcon(name, size));

/** A hero beside a large thing, with a small one at its foot. */
const showing = (name: string, large: string, small: string, pose: Pose, posture?: Posture): Svg =>
  thing(large, 98, 150) + heroAt(name, -50, 0.78, pose, posture) + thing(small, 34, 64);

/** By kind and serial. */
const HEADERS: Record<string, Header> = {
  '6002_1': {
    title: '冲级有礼',
    place: 'castle',
    colour: '#3a88ee',
    subject: showing('凌峰', 'chest', 'gem', 'charge'),
  },
  '6004_1': {
    title: '召唤盛典',
    place: 'hall',
    colour: '#e0a02c',
    subject:
      glow(-70, -110, 170, '#fff2b0', 1) +
      rays(-70, -110, 190, '#ffe08a', 16, 0.5) +
      heroAt('晴翼', -70, 0.66, 'float', { rim: '#fff2b0' }) +
      heroAt('昼王', 92, 0.8, 'greet', { mood: 'smile' }),
  },
  '6005_1': {
    title: '命定之约',
    place: 'night',
    colour: '#a24ad8',
    subject:
      heroAt('石楠', -76, 0.8, 'greet', { turn: 28, holds: '' }) +
      heroAt('烬羽', 84, 0.8, 'greet', { holds: '' }) +
      at(4, -208, star('gold', 1.8)),
  },
  '6006_1': {
    title: '虚空回响',
    place: 'abyss',
    colour: '#5a3ad0',
    subject:
      glow(82, -112, 170, '#d8a0ff', 0.7) +
      at(82, -112, gate(), 0.4) +
      heroAt('星杖翁', -84, 0.72, 'cast', { turn: 24 }) +
      thing('crystal_ball', -8, 70),
  },
  '6007_1': {
    title: '营地集结',
    place: 'camp',
    colour: '#e4502f',
    subject: heroAt('绯面', 130, 0.74, 'run') + heroAt('炉心', 30, 0.8, 'charge') + heroAt('烬羽', -76, 0.8, 'charge'),
  },
  '6009_1': {
    title: '许愿狂欢',
    place: 'street',
    colour: '#2fb8a8',
    subject: showing('狐灯', 'wheel', 'clover', 'lift', { holds: at(0, -40, star('gold', 3)) }),
  },
  '6013_1': {
    title: '每日累充',
    place: 'harbour',
    colour: '#d8487a',
    subject: showing('琴歌', 'calendar', 'gem', 'lift', { holds: inHand('gem', 78) }),
  },
  '6014_1': {
    title: '累充好礼',
    place: 'vault',
    colour: '#d8702c',
    subject: showing('晴翼', 'chest', 'coin', 'float', { scale: 0.72, holds: inHand('gem', 84) }),
  },
  '6101_1': {
    title: '每周礼包',
    place: 'harbour',
    colour: '#2f86e8',
    slogan: ['七天一补货', '还有一份免费相送'],
    subject: showing('渡船人', 'chest', 'coin', 'offer', { holds: inHand('gift', 92) }),
  },
  '6101_2': {
    title: '召唤礼包',
    place: 'hall',
    colour: '#c88a1c',
    slogan: ['召唤券整箱到货', '昼王等你迎接'],
    subject: showing('昼王', 'chest', 'crystal_ball', 'offer', { holds: inHand('scroll', 92) }),
  },
  '6105_1': {
    title: '天天豪礼',
    place: 'forest',
    colour: '#4aa83a',
    slogan: ['每天充值任意金额', '满七天得五星古橡'],
    subject: showing('古橡', 'calendar', 'gem', 'offer', { scale: 0.68, holds: inHand('gift', 84) }),
  },
  '6201_1': {
    title: '勇者积分',
    place: 'ring',
    colour: '#3c6ac8',
    subject:
      heroAt('听风', 104, 0.7, 'cheer', { holds: '' }) +
      heroAt('裂浪', -40, 0.66, 'lift', { holds: inHand('trophy', 96) }),
  },
  '6203_1': {
    title: '悬赏达人',
    place: 'forest',
    colour: '#b8782c',
    subject: showing('影尾', 'bag', 'coin', 'run', { holds: inHand('map', 84) }),
  },
  '6204_1': {
    title: '英雄熔炼',
    place: 'forge',
    colour: '#e8601c',
    subject: smithy(40, at(-6, -22, namedIcon('shard', 62)), '焚语', 0.72),
  },
  '6205_1': {
    title: '累计登录',
    place: 'harbour',
    colour: '#2fa3c8',
    subject: showing('深锚', 'calendar', 'coin', 'offer', { scale: 0.68, holds: inHand('gift', 92) }),
  },
  '6205_2': { title: '归营有礼', place: 'camp', colour: '#e08a3c', subject: showing('琴歌', 'lantern', 'gift', 'sit') },
  '6207_1': {
    title: '每日礼包',
    place: 'castle',
    colour: '#e85a5a',
    subject: heroAt('曦冠', 70, 0.75, 'offer', { holds: inHand('gift', 100) }),
  },
  '6208_1': {
    title: '远征先锋',
    place: 'pass',
    colour: '#6a58c8',
    subject: heroAt('逐日', 84, 0.74, 'run') + heroAt('霜鬃', -60, 0.78, 'charge'),
  },
  '6220_1': {
    title: '升星有礼',
    place: 'night',
    colour: '#8a4be0',
    slogan: ['英雄每升一星', '好礼更上一层'],
    subject:
      at(96, -70, star('gold', 1.6), 1, 12) +
      at(134, -150, star('gold', 2.3), 1, -10) +
      heroAt('焚语', 0, 0.78, 'lift', { holds: at(0, -44, star('gold', 3.4)) }),
  },
  '6230_1': {
    title: '竞技之星',
    place: 'ring',
    colour: '#c8323e',
    slogan: ['挑战天梯赛领奖励', '次数越多排名越高'],
    subject: heroAt('沙誓', -40, 0.82, 'lift', { holds: inHand('trophy', 100) }),
  },
  '6240_1': {
    title: '沼地钱庄',
    place: 'vault',
    colour: '#c8a02c',
    subject: showing('金穗', 'chest', 'coin', 'offer', { scale: 0.9, holds: inHand('gold_bar', 92) }),
  },
  // Each activity of this kind has a front of its own.
  '6254_1': { title: '', place: 'hall', colour: '#c84aa8', subject: '' },
};

/** Title and figures that stand before a common header, by kind and serial. */
const FRONTS: Record<string, Pick<Header, 'title' | 'subject'>> = {
  '6254_1': {
    title: '私人定制',
    subject: showing('紫菀', 'chest', 'gem', 'offer', { scale: 0.9, holds: inHand('gift', 88) }),
  },
  '6254_2': {
    title: '养成定制',
    subject: showing('鹿鸣', 'book', 'spark', 'lift', { scale: 0.74, holds: inHand('potion', 92) }),
  },
};

const POSTERS: Record<string, Poster> = {
  '6001_1': {
    title: '登录有礼',
    place: 'street',
    colour: '#e08a3c',
    paving: 'cobbles',
    earth: '#74507a',
    subject: heroAt('浅汐', 24, 1.6, 'offer', { holds: inHand('gift', 96) }) + floating('lantern', 140, -450, 90),
  },
  '6003_1': {
    title: '潮音的补给',
    place: 'harbour',
    colour: '#2f86e8',
    paving: 'planks',
    earth: '#8a5a48',
    subject: heroAt('潮音', 24, 1.4, 'offer', { holds: inHand('bag', 92) }),
  },
  '6003_2': {
    title: '月光宝匣',
    place: 'night',
    colour: '#5a3ad0',
    paving: 'meadow',
    earth: '#3c3f86',
    subject: heroAt('月镰', 20, 1.36, 'offer', { holds: inHand('moon_stone', 92) }),
  },
  '6017_1': {
    title: '幸运英雄',
    place: 'forest',
    colour: '#4aa83a',
    paving: 'meadow',
    earth: '#3f7a48',
    subject: floating('clover', 90, -430, 150),
  },
};

/** Wood, lining and metal. */
const CHESTS: Record<string, [Colour, Colour, Colour]> = {
  chest: ['#a8683c', '#b02f4e', '#f0b548'],
  chest_sea: ['#3c7ab8', '#1f4a8a', '#f0c468'],
  chest_moon: ['#5a4aa8', '#3a2478', '#c8d4f4'],
};

const step = (x: number, top: number, colour: string, place: number): Svg =>
  rect(x - 92, top, 184, 220 - top, 6, { fill: linear([light(colour, 0.2), dark(colour, 0.55)]) }) +
  rect(x - 96, top - 4, 192, 10, 4, { fill: light(colour, 0.5) }) +
  goldText(x, (top + 224) / 2, String(place), { size: 34 });

const podium = (): Picture => ({
  address: 'res/assets/aimages/activity/activityBg/act_podium.jpg',
  svg: sheet(630, 220, [
    sky(630, 220, ['#2a1e5c', '#8a2c4e']),
    glow(315, 70, 240, '#ffd98a', 0.7),
    rays(315, 70, 480, '#fff0c8', 16, 0.14),
    step(115, 162, '#9fb0d0', 2),
    step(515, 176, '#c07a44', 3),
    step(315, 136, '#e8b03c', 1),
  ]),
  scale: 1.5,
});

export default (): Picture[] => [
  ...Object.entries(HEADERS).map(([name, header]) => headerPicture(`act_bg_${name}.jpg`, header)),
  ...Object.entries(FRONTS).map(([name, front]) => frontPicture(`act_front_${name}.png`, front)),
  ...Object.entries(POSTERS).map(([name, poster]) => posterPicture(`act_bg_${name}.jpg`, poster)),
  ...Object.entries(CHESTS).map(([name, colours]) => ({
    address: `res/assets/aimages/activity/${name}.png`,
    svg: sheet(CHEST.width, CHEST.height, openChest(...colours)),
    scale: 1.25,
  })),
  {
    address: 'res/assets/aimages/activity/terrace.png',
    svg: sheet(TERRACE.width, TERRACE.height, terrace('#8a94a8', '#e8b84c')),
    scale: 1.25,
  },
  headerPicture('online_banner.jpg', {
    title: '歇一歇脚',
    place: 'pass',
    colour: '#2fb8a8',
    slogan: ['待得越久，礼物越好'],
    subject: heroAt('雪绒', 0, 0.72, 'sit') + thing('hourglass', 100, 100),
    width: 580,
    height: 200,
  }),
  podium(),
];
