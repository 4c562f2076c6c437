import { CROSS_TEAMS } from '#enums/arenas';
import { CAMPS } from '#enums/camps';
import { EFuncType as F } from '#enums/EFuncType';
import { MineSetting } from '#enums/MineEnums';
import { Setting } from '#enums/settings';
import { HEROES_PER_MEMBER, TEAM_SIZE } from '#enums/teamDungeon';
import { inWords, starText } from './lines';
import { INSCRIPTION_LEVEL } from './rules';
import { NUMBERS } from './settings';

/** Functions that the level-up window announces, with their icon and description. */
export const ANNOUNCED_FUNCTIONS: Partial<Record<F, readonly [sign: string, words: string]>> = {
  [F.Shop]: ['shop', '集市每天都有新货，早到的旅人先挑'],
  [F.FZ_FenJie]: ['potion', '不再同行的英雄，会把力量留给你'],
  [F.FZ_HeCheng]: ['shard', '把重复的英雄合成更高星级的同伴'],
  [F.Tower]: ['castle', '一层比一层更高，看看你的队伍能走到哪里'],
  [F.JJC]: ['cup', '与其他旅人切磋，赢得荣誉与奖励'],
  [F.Daily]: ['chest', '每天都能挑战，带回金币与养成材料'],
  [F.XuanShang]: ['quest', '派出空闲的英雄，完成旅人们的委托'],
  [F.Fountain]: ['gem', '投下一枚幸运币，听听泉水的回答'],
  [F.Totem]: ['egg', '图腾积攒力量，在关键时刻扭转战局'],
  [F.Dungeon]: ['key', '血色神殿限时开放，补给有限，量力而行'],
  [F.EMengDiGong]: ['helm', `${inWords(TEAM_SIZE)}人组队深入地宫，每人派出${inWords(HEROES_PER_MEMBER)}名英雄`],
  [F.YuanZheng]: ['banner', '穿过虚空的长途远征，伤势会带到下一战'],
  [F.WorldBoss]: ['crown', '全服的旅人一起讨伐沉睡的巨像'],
  [F.FZ_XuKong]: ['spark', '在虚空法阵中，召唤指定阵营的英雄'],
  [F.SuperTask]: ['swords', '只有同一阵营的英雄，才能踏入的试炼'],
  [F.SingleMine]: ['coin', '占领迷雾中的矿脉，当心前来掠夺的人'],
  [F.TeamMine]: ['friends', `${inWords(NUMBERS[MineSetting.T_TeamMemberCount])}人结伴下矿，产出人人有份`],
  [F.HeroFetter]: ['book', '让并肩作战的英雄结下羁绊，好友的英雄也能来帮忙'],
  [F.ShengWu]: ['gem', `${inWords(CAMPS.length)}件圣器各守护一个阵营，唤醒它们的力量`],
  [F.JJC_CROSS]: ['cup', `带上${inWords(CROSS_TEAMS)}支队伍，与各个服务器的旅人一决高下`],
  [F.JJC_TEAM]: ['friends', '找两位队友，一起在组队赛中争夺名次'],
  [F.HeroMing]: [
    'scroll',
    `${INSCRIPTION_LEVEL}级、${starText(NUMBERS[Setting.InscriptionStar])}以上的英雄可以镶嵌铭文，获得新的力量`,
  ],
  [F.WarSpirit]: ['spark', '集齐战灵套装，让英雄在战斗中触发套装效果'],
};
