import { EOnlineRewardType } from '#enums/activity';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { Cfg } from '#formats/records';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import type { Feature } from '../feature';
import { checkOpen, isOpen } from '../functions';
import { reward } from '../goods';
import { keep, type Player } from '../Player';
import { PlayerAction } from '../playerActions';
import { refuse } from '../refuse';
import { roleOf } from '../role';
import { MINUTE, startOfWeek } from '../time/calendar';

/** The client counts by itself, the server at its next tick. */
const TOLERANCE_SECONDS = 2;

/** `taken` rewards of `week` are claimed; the next needs `secondsLeft` online. A player's very first is ready at once. */
const ownOf = keep('onlineRewards', ({ game }) => ({ week: startOfWeek(game.now), taken: 0, secondsLeft: 0 }));

function rowsOf(player: Player): Cfg<'OnlineRewardsCfg'>[] {
  const { level } = roleOf(player);
  return [...tables.OnlineRewardsCfg.values()].filter(
    ({ minLevel, maxLevel }) => minLevel <= level && level <= maxLevel,
  );
}

function waitFor(player: Player, taken: number): void {
  const secondsLeft = (rowsOf(player)[taken]?.lenRequi ?? 0) * MINUTE;
  Object.assign(ownOf(player), { week: startOfWeek(player.game.now), taken, secondsLeft });
}

const isOfEarlierWeek = (player: Player): boolean => ownOf(player).week !== startOfWeek(player.game.now);

/** A new week begins with the first reward, unless one of the week before is ready: that is claimed first. */
function beginWeek(player: Player): void {
  const { taken, secondsLeft } = ownOf(player);
  const isReady = taken < rowsOf(player).length && secondsLeft === 0;
  if (isOfEarlierWeek(player) && !isReady) waitFor(player, 0);
}

function infoOf(player: Player) {
  beginWeek(player);
  const { taken, secondsLeft } = ownOf(player);
  const rows = isOpen(player, EFuncType.OnlineReward) ? rowsOf(player) : [];
  const info = rows.map(({ id: tid }, i) => {
    if (i === taken) return { tid, type: EOnlineRewardType.Unlocked, time: player.game.now + secondsLeft };
    return { tid, type: i < taken ? EOnlineRewardType.Received : EOnlineRewardType.Lock, time: 0 };
  });
  return { info };
}

const pushInfo = (player: Player): void => player.push(ProtoDef.OnlineRewardInfoReq, infoOf(player));

export default {
  answers: {
    [ProtoDef.OnlineRewardInfoReq]: infoOf,
    [ProtoDef.OnlineRewardReq]: (player, { tid }) => {
      checkOpen(player, EFuncType.OnlineReward);
      beginWeek(player);
      const { taken, secondsLeft } = ownOf(player);
      const row = rowsOf(player)[taken];
      if (row?.id !== tid || secondsLeft > TOLERANCE_SECONDS) refuse(Refusal.NotReached);
      waitFor(player, isOfEarlierWeek(player) ? 0 : taken + 1);
      reward(player, RewardType.GET_ITEM, [row.rewards]);
      player.push(ProtoDef.OnlineRewardReq, { resp: true });
      pushInfo(player);
      return null;
    },
  },
  // The wait stood still while the connection was lost.
  enter(player, isReconnect) {
    if (isReconnect) pushInfo(player);
  },
  // A new level may have other rewards.
  onAction(player, { kind }) {
    if (kind === PlayerAction.LevelUp) pushInfo(player);
  },
  // The count is saved with the player's next request.
  tick(game, now, before) {
    for (const player of game.online) {
      const own = ownOf(player);
      own.secondsLeft = Math.max(0, own.secondsLeft - (now - before));
      if (startOfWeek(now) !== startOfWeek(before)) pushInfo(player);
    }
  },
} satisfies Feature;
