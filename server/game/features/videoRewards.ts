import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { Setting } from '#enums/settings';
import { Refusal } from '../../tables/errors';
import { VIDEO_REWARDS } from '../../tables/onlineRewards';
import type { Feature } from '../feature';
import { checkOpen } from '../functions';
import { reward } from '../goods';
import { keep, type Player } from '../Player';
import { PlayerAction } from '../playerActions';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { setting } from '../setting';
import { MINUTE } from '../time/calendar';
import { keepDaily } from '../time/periodic';
import { levelPrizes } from './purse';

// The host shows the videos, so the server can only limit how often they pay.

const COOLDOWN_SECONDS = 5 * MINUTE;

const todayOf = keepDaily('videoRewards', () => ({ recNum: 0, cdTime: 0 }));
/** A video doubles the rewards of the levels above this one: those that the last level-up window lists. */
const doubledOf = keep('videoLevel', player => ({ level: roleOf(player).level - 1 }));

function infoOf(player: Player) {
  const { recNum, cdTime } = todayOf(player);
  return { recNum, cdTime, rew: [VIDEO_REWARDS[recNum % VIDEO_REWARDS.length]] };
}

export default {
  answers: {
    [ProtoDef.AdvOnlineData]: infoOf,
    [ProtoDef.AdvOnlineRew]: player => {
      checkOpen(player, EFuncType.Adv);
      const { recNum, cdTime, rew } = infoOf(player);
      if (recNum >= setting(Setting.VideosPerDay)) refuse(Refusal.Times);
      if (player.game.now < cdTime) refuse(Refusal.Waiting);
      Object.assign(todayOf(player), { recNum: recNum + 1, cdTime: player.game.now + COOLDOWN_SECONDS });
      reward(player, RewardType.GET_ITEM, rew);
      return infoOf(player);
    },
    [ProtoDef.AdvLevelUpRew]: player => {
      checkOpen(player, EFuncType.Adv);
      const { level } = roleOf(player);
      const doubled = doubledOf(player);
      if (doubled.level >= level) refuse(Refusal.Received);
      const prizes = levelPrizes(doubled.level, level);
      doubled.level = level;
      reward(player, RewardType.LevelUpAdvRew, prizes);
      return {};
    },
  },
  onAction(player, { kind, amount }) {
    if (kind === PlayerAction.LevelUp) doubledOf(player).level = roleOf(player).level - amount;
  },
} satisfies Feature;
