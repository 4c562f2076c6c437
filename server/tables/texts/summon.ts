/** The summon, the void array and the wishing pool. The odds are those by which the server draws. */
import { SummonPool } from '#enums/summon';
import {
  BOX_PER_WISH,
  FILLER_POSITION,
  FREE_REFRESH_HOURS,
  GRAND_POSITION,
  LUCK_PER_WISH,
  POSITIONS,
} from '../fountain';
import { lines, numbered } from '../lines';
import { DIRECTED_ODDS, LUCKY_HERO_PERCENT, type Odds, SUMMON_ODDS } from '../summon';

const head = (text: string): string => `<color=#ec8811>${text}</color>`;

const starOdds = (odds: Odds): string[] =>
  Object.entries(odds)
    .reverse()
    .map(([star, percent]) => `${'零一二三四五'[Number(star)]}星英雄 ${percent}%`);

const wheelOdds = lines(
  '从转盘正上方起，顺时针各格的概率：',
  ...POSITIONS.map(({ percent }, i) => `第${i + 1}格 ${percent}%`),
  `已抽完的奖励由第${FILLER_POSITION}格代替。幸运值集满时必得第${GRAND_POSITION}格，即使它已被抽走。`,
  '刷新奖池时，每一格从几种奖励中选出一种，机会均等。',
);
const WHEEL_RULES = [
  `每次许愿增加${LUCK_PER_WISH}点幸运值。集满后，下一次许愿必得第${GRAND_POSITION}格的大奖，即使它已被抽走；获得大奖后幸运值清零。`,
  `珍贵的奖励有数量限制，抽完后变灰，刷新奖池即可补充。每${FREE_REFRESH_HOURS}小时可以免费刷新一次，每天零点奖池重置。`,
];
const HERO_LINK = '<clk=%s><color=#b0500a>%s星%s</color></clk>';

export default {
  1020010: numbered(
    '普通召唤和高级召唤每隔一段时间可以免费一次。',
    '高级召唤券不足时，可以用钻石进行高级召唤。每次高级召唤都附赠虚空之尘。',
    '高级召唤十连必得四星或五星英雄。',
    '友情召唤消耗好友赠送的爱心。',
  ),
  1020012: lines(
    head('高级召唤'),
    starOdds(SUMMON_ODDS[SummonPool.High]).join('，'),
    '首次召唤、首次十连必得五星英雄；每次十连至少有一名四星或五星英雄。',
    `“幸运英雄”活动期间，抽到的五星英雄有${LUCKY_HERO_PERCENT}%的概率直接变为一名幸运英雄（每名机会均等），各星级的概率不变。`,
    head('普通召唤'),
    starOdds(SUMMON_ODDS[SummonPool.Normal]).join('，'),
    head('友情召唤'),
    starOdds(SUMMON_ODDS[SummonPool.Love]).join('，'),
  ),
  1020014: '%s 后免费',
  1020017: `%s <color=#1c62b8>%s</color> 召唤出 ${HERO_LINK}`,
  1020020: `%s 召唤出 ${HERO_LINK}`,
  1030008: '额外获得 %s ×%s',
  1030013: lines(...starOdds(DIRECTED_ODDS), '同一星级的英雄概率相同。'),
  1030015: numbered(
    '放入一名四星或五星英雄，消耗虚空之尘，随机换成同阵营、同星级的另一名英雄，每名机会均等。',
    '保存后等级和装备不变；取消则保留原来的英雄，虚空之尘不退还。',
  ),
  1030017: '今日剩余定向召唤次数不足',
  1130001: '%s 后免费',
  1130002: '%s 后重置',
  1130011: '<color=#15539e>%s</color> 获得了 %s ×%s',
  1130012: '获得了 %s ×%s',
  1130014: numbered(
    '每次许愿消耗幸运币，随机获得转盘上的一件奖励，并附赠金币。',
    ...WHEEL_RULES,
    `每次许愿增加${BOX_PER_WISH}点宝箱进度，集满后可以打开幸运宝箱。`,
  ),
  1130016: numbered('高级许愿消耗高级幸运币，奖励更加珍贵。', ...WHEEL_RULES),
  1130017: '宝箱进度达到%s后可以打开',
  1130024: wheelOdds,
  1130026: wheelOdds,
  1130029: '本次登录不再提示',
  2090005: '厄运榜',
  2090006: numbered(
    '本周高级召唤中，连续没有得到五星英雄的次数越多，排名越靠前。',
    '每周一零点结算，上榜玩家的安慰奖通过邮件发放。',
  ),
};
