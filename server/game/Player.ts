import type { Given, ResponseId, ResponseOf } from '#formats/messages';
import type { PlayerRecord } from '../State';
import type { Connection } from './Connection';
import { COMPUTER_PLAYERS } from './computerPlayers';
import type { Game } from './Game';

/** Entries of one message, when a whole store is told. */
const PAGE = 50;

type PagedId = { [Id in ResponseId]: ResponseOf<Id> extends { isEnd: boolean } ? Id : never }[ResponseId];
type ListField<Id extends ResponseId, Body = ResponseOf<Id>> = string &
  { [K in keyof Body]: Body[K] extends unknown[] ? K : never }[keyof Body];

/** A player of the game server, present or not. */
export class Player {
  /** Nothing while the player is away. */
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

  /** Tells the client something; nobody hears it while the player is away. */
  push<Id extends ResponseId>(id: Id, body: Given<ResponseOf<Id>>): void {
    if (this.connection) this.game.send(this.connection, id, body);
  }

  /** Pushes the list `field` of a body in pages. The last one has `isEnd`; there is one even for an empty list. */
  pushPages<Id extends PagedId>(id: Id, field: ListField<Id>, body: Given<Omit<ResponseOf<Id>, 'isEnd'>>): void {
    const list = (body as Record<string, unknown>)[field] as readonly unknown[];
    for (let from = 0; from === 0 || from < list.length; from += PAGE) {
      const page = { ...body, [field]: list.slice(from, from + PAGE), isEnd: from + PAGE >= list.length };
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

/** What a feature keeps of each player under a name of its own. It begins when it is first asked for. */
export function keep<T extends object>(name: string, begin: (player: Player) => T): (player: Player) => T {
  claimStoreName(`'${name}' (of a player)`);
  return player => {
    const { kept } = player.record;
    kept[name] ??= begin(player);
    return kept[name] as T;
  };
}

/** What a feature keeps for all players together. */
export function share<T extends object>(name: string, begin: () => T): (game: Game) => T {
  claimStoreName(`'${name}' (of all players)`);
  return ({ state: { kept } }) => {
    kept[name] ??= begin();
    return kept[name] as T;
  };
}
