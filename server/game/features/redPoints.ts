import { ProtoDef } from '#enums/ProtoDef';
import type { Feature } from '../feature';
import { keep, type Player } from '../Player';

interface Flag {
  /** The function id. */
  type: number;
  hasRedPoint: boolean;
}

/** The flags last sent to the client, by function id. */
const sentOf = keep('redPoints', (): Record<number, boolean> => ({}));

const flags = (player: Player): Flag[] =>
  [...player.game.redPoints].map(([type, isRed]) => ({ type, hasRedPoint: isRed(player) }));

function remember(player: Player, infos: readonly Flag[]): { infos: readonly Flag[] } {
  for (const { type, hasRedPoint } of infos) sentOf(player)[type] = hasRedPoint;
  return { infos };
}

/** Sends all red points on request, and pushes each later change. */
const redPoints: Feature = {
  answers: { [ProtoDef.onLoadRedDotReq]: player => remember(player, flags(player)) },
  tick(game) {
    for (const player of game.online) {
      const sent = sentOf(player);
      const changed = flags(player).filter(({ type, hasRedPoint }) => type in sent && sent[type] !== hasRedPoint);
      if (changed.length) player.push(ProtoDef.onUpdateRedDotSystemResp, remember(player, changed));
    }
  },
};

export default redPoints;
