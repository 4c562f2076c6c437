import { EActTierState, EActivityType as Kind } from '#enums/activity';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { Refusal } from '../../tables/errors';
import { activityKind } from '../activityKind';
import { claimedTiers, nonePaid } from '../activityPrizes';
import type { Feature } from '../feature';
import { reward } from '../goods';
import type { Player } from '../Player';
import { PlayerAction } from '../playerActions';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { startOfDay } from '../time/calendar';

const todayOf = ({ game }: Player): number => startOfDay(game.now);

// --- One reward a day ------------------------------------------------------------------------

const login = activityKind(Kind.LoginActivity, 'LoadRewardsCfg', () => ({ claimedDay: 0 }));

const loginInfo = (player: Player, activityId: number) => ({
  isRec: login.get(player, activityId).state.claimedDay !== todayOf(player),
});

// --- Levels ----------------------------------------------------------------------------------

const levels = activityKind(Kind.LevelActivity, 'BluntClassActivitCfg', nonePaid);
const levelTiers = claimedTiers(levels, ({ level }, _, player) => roleOf(player).level >= level);

function levelInfo(player: Player, activityId: number) {
  const activity = levels.get(player, activityId);
  return { msgRewState: activity.rows.map(row => ({ id: row.id, state: levelTiers.stateOf(player, activity, row) })) };
}

function pushNewLevels(player: Player, gained: number): void {
  const now = roleOf(player).level;
  const passed = levels
    .running(player)
    .flatMap(({ rows }) => rows.filter(({ level }) => level > now - gained && level <= now));
  if (passed.length)
    player.push(ProtoDef.SendGradeActiRewResp, {
      msgRewState: passed.map(({ id }) => ({ id, state: EActTierState.Ready })),
    });
}

// --- Days with a login -----------------------------------------------------------------------

/** The state begins on a day on which the player is there. */
const days = activityKind(Kind.ContinuousLogin, 'ContinuousLoginCfg', player => ({
  ...nonePaid(),
  loginDays: 1,
  lastDay: todayOf(player),
}));
const dayTiers = claimedTiers(days, (row, { loginDays }) => loginDays >= row.days);

function daysInfo(player: Player, activityId: number) {
  const { rows, state } = days.get(player, activityId);
  return {
    activityId,
    loginDays: state.loginDays,
    cells: rows.map(({ id }) => ({ id, isGet: state.paid.includes(id) })),
  };
}

function countLogin(player: Player): void {
  for (const { state } of days.running(player)) {
    if (state.lastDay !== todayOf(player)) state.loginDays++;
    state.lastDay = todayOf(player);
  }
}

export default {
  answers: {
    [ProtoDef.SignInActiDataReq]: (player, { activityId }) => loginInfo(player, activityId),
    [ProtoDef.RecSignInActiRewReq]: (player, { activityId }) => {
      const { rows, state } = login.get(player, activityId);
      if (state.claimedDay === todayOf(player)) refuse(Refusal.Received);
      state.claimedDay = todayOf(player);
      reward(player, RewardType.GET_ITEM, rows[0].reward);
      return { isRec: false };
    },
    [ProtoDef.GradeActiDataReq]: (player, { activityId }) => levelInfo(player, activityId),
    [ProtoDef.GradeActiRewRecReq]: (player, { activityId, id }) => {
      levelTiers.claim(player, activityId, id);
      return { msgRewState: { id, state: EActTierState.Claimed } };
    },
    [ProtoDef.TotalLoginDataReq]: (player, { activityId }) => daysInfo(player, activityId),
    [ProtoDef.TotalGetAwardReq]: (player, { activityId, id }) => {
      dayTiers.claim(player, activityId, id);
      return { activityId, id };
    },
  },
  activityFlags: {
    [Kind.LoginActivity]: (player, { activityId }) => loginInfo(player, activityId).isRec,
    [Kind.LevelActivity]: levelTiers.isAnyReady,
    [Kind.ContinuousLogin]: dayTiers.isAnyReady,
  },
  onAction(player, { kind, amount }) {
    if (kind === PlayerAction.Login) countLogin(player);
    else if (kind === PlayerAction.LevelUp) pushNewLevels(player, amount);
  },
} satisfies Feature;
