import type { Feature } from './feature';
import type { Player } from './Player';

/** Pushes the message on which a red point depends: at each login while it is due, and whenever it becomes due. */
export function pushWhenDue(
  isDue: (player: Player) => boolean,
  push: (player: Player) => void,
): Pick<Feature, 'enter' | 'tick'> {
  const due = new WeakSet<Player>();
  const check = (player: Player): void => {
    const wasDue = due.has(player);
    if (!isDue(player)) due.delete(player);
    else if (!wasDue) {
      due.add(player);
      push(player);
    }
  };
  return {
    enter(player) {
      due.delete(player);
      check(player);
    },
    tick(game) {
      for (const player of game.online) check(player);
    },
  };
}
