import { GuildLevel } from '#enums/guild';
import { defineRefusals } from './errors';
import { diamonds, gold, prop } from './give';
import { guildCoins, scaled } from './guildBosses';
import { idsOf } from './ids';
import { Item } from './items';
import { mailRow } from './mail';
import type { Seeds } from './seeds';

const id = idsOf('guildWar');

/** Its values are the season, the league's name and the rank. */
const SEASON_MAIL = id(1);

/** Lines of the battle log. Their values are the attacker, the other guild, the defender and the points. */
export enum WarLogText {
  AttackWon = 5000601,
  AttackLost = 5000602,
  DefenceLost = 5000603,
  DefenceHeld = 5000604,
}

export const warRefusals = defineRefusals('guildWar', {
  NotFighting: '现在不是交战时间',
  NoFighter: '非出战成员不可挑战',
  Beaten: '对方已被击败',
  NoDefences: '对方的防守次数已用完',
  BoxTaken: '这个宝箱已经被别人打开了',
});

export const LEAGUE_NAMES = ['', '青铜', '白银', '铂金', '王者'];

const { Bronze, Silver, Platinum, King } = GuildLevel;
const LAST_RANK = 999;

const war: Seeds = {
  // The first of a group rises and the fourth falls, where there is a league to go to.
  SociatyMathCfg: [
    { groupId: Bronze, upMin: 1, upMax: 1, keepMin: 2, keepMax: LAST_RANK },
    { groupId: Silver, upMin: 1, upMax: 1, keepMin: 2, keepMax: 3 },
    { groupId: Platinum, upMin: 1, upMax: 1, keepMin: 2, keepMax: 3 },
    { groupId: King, upMin: -1, upMax: -1, keepMin: 1, keepMax: 3 },
  ],
  SociatyBattleBodCfg: [Silver, Platinum, King].flatMap(league =>
    [diamonds(10), guildCoins(60), gold(40_000), prop(Item.BreakStone, 40)].map((item, i) => ({
      battleBoxId: league * 10 + i,
      battleBoxType: league,
      battleBoxReward: scaled([item], league),
    })),
  ),
  SociatyBattleCraftCfg: [King, Platinum, Silver, Bronze].flatMap((league, order) =>
    [1, 2, 3].map(rank => ({
      id: order * 3 + rank,
      gradType: league,
      maxRank: rank,
      minRank: rank < 3 ? rank : LAST_RANK,
      des: `${LEAGUE_NAMES[league]}联赛第${rank}名${rank < 3 ? '' : '及以后'}`,
      reward: scaled([diamonds(50), guildCoins(200), gold(100_000)], league * 3 - rank + 1),
      mailId: SEASON_MAIL,
    })),
  ),
  MailCfg: [mailRow(SEASON_MAIL, '公会争霸奖励', '本届争霸落幕，你的公会获得{name:%s联赛}第{key:%s}名。')],
};

export default [war, warRefusals.seeds];
