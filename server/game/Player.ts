import type { Given, ResponseId, ResponseOf } from '#formats/messages';
import type { PlayerRecord } from '../State';
import type { Connection } from './Connection';
import { COMPUTER_PLAYERS } from './computerPlayers';
import type { Game } from './Game';

/** List entries per message in `pushPages`. */
const PAGE_SIZE = 50;

type PagedId = { [Id in ResponseId]: ResponseOf<Id> extends { isEnd: boolean } ? Id : never }[ResponseId];
type ListField<Id extends ResponseId, Body = ResponseOf<Id>> = string &
  { [K in keyof Body]: Body[K] extends unknown[] ? K : never }[keyof Body];

/** A player of the game server, online or not. */
export class Player {
  /** Null while the player is offline. */
  connection: Connection | null = null;

  constructor(
    readonly record: PlayerRecord,
    readonly game: Game,
  ) {}

  get rid(): number {
    return this.record.rid;
  }

  /** A computer player is an ordinary player who never connects. */
  get isComputer(): boolean {
    return COMPUTER_PLAYERS.has(this.rid);
  }

  /** Whether the player starts from nothing. The sample player and computer players start well into the game. */
  get isBeginner(): boolean {
    return this.game.state.isNew && !this.isComputer;
  }

  /** Sends a push. It is dropped while the player is offline. */
  push<Id extends ResponseId>(id: Id, body: Given<ResponseOf<Id>>): void {
    if (this.connection) this.game.send(this.connection, id, body);
  }

  /** Pushes the list `field` of a body in pages. The last one has `isEnd`; there is one even for an empty list. */
  pushPages<Id extends PagedId>(id: Id, field: ListField<Id>, body: Given<Omit<ResponseOf<Id>, 'isEnd'>>): void {
    const list = (body as Record<string, unknown>)[field] as readonly unknown[];
    for (let from = 0; from === 0 || from < list.length; from += PAGE_SIZE) {
      const page = { ...body, [field]: list.slice(from, from + PAGE_SIZE), isEnd: from + PAGE_SIZE >= list.length };
      this.push(id, page as never);
    }
  }
}

const storeNames = new Set<string>();

/** Two stores with one name would overwrite each other's saved state. */
function claimStoreName(name: string): void {
  if (storeNames.has(name)) throw new Error(`the store name ${name} is used twice`);
  storeNames.add(name);
}

/** Declares saved state for each player, and returns its accessor. `begin` makes it at first use. Plain JSON only. */
export function keep<T extends object>(name: string, begin: (player: Player) => T): (player: Player) => T {
  claimStoreName(`'${name}' (of a player)`);
  return player => {
    const { kept } = player.record;
    kept[name] ??= begin(player);
    return kept[name] as T;
  };
}

/** Like `keep`, for state that all players share. */
export function share<T extends object>(name: string, begin: (game: Game) => T): (game: Game) => T {
  claimStoreName(`'${name}' (of all players)`);
  return game => {
    const { kept } = game.state;
    kept[name] ??= begin(game);
    return kept[name] as T;
  };
}
