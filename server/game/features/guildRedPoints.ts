import { GuildRedStatus } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import type { Feature } from '../feature';
import { guildOf } from '../guild';
import { keep, type Player } from '../Player';

/** The types last sent to the client. */
const sentOf = keep('guildRedPoints', () => ({ types: [] as number[] }));

/** Computes the current red types, and stores them as sent. */
function refresh(player: Player): number[] {
  const guild = guildOf(player);
  const red = guild ? player.game.guildRedPoints.filter(([, isRed]) => isRed(player, guild)) : [];
  sentOf(player).types = red.map(([type]) => Number(type));
  return sentOf(player).types;
}

function pushChanges(player: Player): void {
  const before = sentOf(player).types;
  const now = refresh(player);
  // The client of a player who has left has dropped its list.
  if (!guildOf(player)) return;
  for (const type of new Set([...before, ...now])) {
    if (before.includes(type) === now.includes(type)) continue;
    const status = now.includes(type) ? GuildRedStatus.Show : GuildRedStatus.Withdraw;
    player.push(ProtoDef.PushFRedPointResp, { type, status });
  }
}

/** The `guildRedPoints` of all features: all of them when they are requested, then each that changes. */
export default {
  answers: { [ProtoDef.FactionRedPointReq]: player => ({ types: refresh(player) }) },
  tick(game) {
    for (const player of game.online) pushChanges(player);
  },
} satisfies Feature;
