import { centred, type Sprites, sprite } from '../draw/sprite';
import { at, ellipse, radial, type Svg } from '../draw/svg';
import { goldText } from '../draw/text';
import {
  captionedRound,
  chest,
  fatigueSign,
  honourBanner,
  leagueShield,
  lockedChest,
  riseMark,
  ship,
  sideRow,
} from '../guild/modeParts';
import { type IconName, icon } from '../icons/icon';
import { stamp } from '../kit/word';
import { glow } from '../scenery/sky';

const WOOD = '#9a5c30';
const GOLD = '#f0bd55';

const button = (face: IconName, words: string) => centred(100, 100, captionedRound(icon(face, 58), words));
const smallBox = (art: Svg) => centred(104, 92, at(0, 0, art, 0.72));
const largeBox = (art: Svg) => centred(160, 144, at(0, -2, art, 1.1));

const guild = (): Sprites => ({
  guild_battleBg1: { ...sprite(60, 60, sideRow('#2c5596')), stretches: true },
  guild_battleBg2: { ...sprite(60, 60, sideRow('#8a3440')), stretches: true },
});

const risk = (): Sprites => ({
  guild_risk_box_1: smallBox(chest(WOOD, '#a9b2c8')),
  guild_risk_box_2: smallBox(chest('#8a3cb4', GOLD)),
  guild_risk_box_3: smallBox(chest(WOOD, GOLD, true)),
  guild_risk_box_closed: largeBox(chest('#8a3cb4', GOLD)),
  guild_risk_box_lock: largeBox(lockedChest()),
  box_light: centred(190, 190, glow(0, 0, 94, '#8fb4ff', 0.45)),
  btn_reward: button('gift', '奖励'),
  defeated: centred(
    190,
    110,
    ellipse(0, 0, 92, 52, {
      fill: radial([
        [0.6, '#14163a', 0.85],
        [1, '#14163a', 0],
      ]),
    }) + stamp('已击败', '#ff8a70', 40),
  ),
  swords: centred(72, 72, icon('swords', 68)),
});

const explore = (): Sprites => ({
  ship: sprite(250, 250, at(124, 226, ship())),
  fatigue: centred(48, 48, fatigueSign()),
  btn_rank: button('crown', '排行'),
  btn_reward: button('cup', '奖励'),
});

const battle = (): Sprites => ({
  battle_levelRank: button('banner', '联赛分组'),
  battle_lvbox: button('chest', '联赛宝箱'),
  battle_rankReward: button('cup', '排名奖励'),
  battle_king: button('crown', '王者荣誉'),
  battle_battleInfo: button('scroll', '战报'),
  battle_box2: largeBox(chest('#b8323c', GOLD)),
  battle_box3_lock: largeBox(lockedChest()),
  battle_uplvflog1: centred(86, 36, riseMark('晋级', '#3f9f3a', 'M0 -9L9 2H4V9H-4V2H-9Z')),
  battle_uplvflog2: centred(86, 36, riseMark('保级', '#3a7fd8', 'M-8 -6H8V-2H-8ZM-8 2H8V6H-8Z')),
  battle_uplvflog3: centred(86, 36, riseMark('降级', '#d8443a', 'M0 9L9 -2H4V-9H-4V-2H-9Z')),
  guild_honour_bg1: sprite(310, 450, honourBanner('#c8343c', GOLD)),
  guild_honour_bg2: sprite(310, 450, honourBanner('#7a3cb4', '#c3cad8')),
  guild_honour_bg3: sprite(310, 450, honourBanner('#2f6cc4', '#d08a50')),
  ...Object.fromEntries([1, 2, 3, 4].map(league => [`league_${league}`, centred(124, 124, leagueShield(league))])),
  honour_title: centred(380, 100, goldText(0, 0, '王者荣誉', { size: 72 })),
  versus: centred(150, 150, icon('swords', 124) + goldText(0, 4, 'VS', { size: 56 })),
  trophy: centred(250, 250, glow(0, 0, 124, '#ffd873', 0.6) + icon('cup', 190)),
});

export default { guild, 'guild/risk': risk, 'guild/explore': explore, 'guild/battle': battle };
