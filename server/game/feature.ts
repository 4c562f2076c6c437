import type { EFuncType } from '#enums/EFuncType';
import type { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { GItem } from '#formats/records';
import { Refusal } from '../tables/errors';
import type { Command } from './commands';
import type { Game } from './Game';
import type { Player } from './Player';
import type { AttributeSource } from './power';
import { refuse } from './refuse';

/**
 * Does what a request asks. A record is the answer; nothing at all is a bare success; null is said by those who
 * have told the client everything already.
 */
export type Handler = (player: Player, body: unknown) => object | null | undefined;

/** Goods of a kind that players own. Every change tells the client. */
export interface Store {
  /** What the player could pay with. */
  count(player: Player, id: number, kind: number): number;
  add(player: Player, goods: readonly GItem[]): void;
  take(player: Player, goods: readonly GItem[]): void;
}

/** What a feature gives to the game server. */
export interface Feature {
  /** Its requests, by the ids of `ProtoDef`. */
  answers?: Readonly<Record<number, Handler>>;
  /** The kinds of goods that it keeps. */
  stores?: { readonly [K in RoleAttrEnum]?: Store };
  /** What it adds to the attributes of heroes, in fights and in their power. */
  attributeSources?: readonly AttributeSource[];
  /** The functions on which the client shows a red point while this is true. */
  redPoints?: { readonly [F in EFuncType]?: (player: Player) => boolean };
  /** Its console commands, by name without the "@". */
  commands?: Readonly<Record<string, Command>>;
  /** What it pushes after each login and each reconnect. By then the client has the player's possessions. */
  enter?(player: Player): void;
  /** Runs every second. After a restart or a move of the clock, `before` may lie days behind `now`; both in seconds. */
  tick?(game: Game, now: number, before: number): void;
}

type Field = number | string | boolean | readonly Field[] | { readonly [name: string]: Field };
type Fields = Readonly<Record<string, Field>>;

/**
 * The fields of a request, as an example describes them: `{ heroId: 0, names: [''] }`. A field that is missing is as
 * in the example, a list is empty then. One of another type refuses the request.
 */
export const fields = <T extends Fields>(body: unknown, example: T): T => shape(body, example) as T;

/** A handler of a request with fields. */
export const asks =
  <T extends Fields>(example: T, handle: (player: Player, fields: T) => ReturnType<Handler>): Handler =>
  (player, body) =>
    handle(player, fields(body, example));

function shape(value: unknown, example: Field): Field {
  if (Array.isArray(example)) {
    const list = value ?? [];
    return Array.isArray(list) ? list.map(one => shape(one, example[0])) : refuse(Refusal.BadRequest);
  }
  if (typeof example === 'object') {
    if (typeof value !== 'object' || !value) refuse(Refusal.BadRequest);
    return Object.fromEntries(
      Object.entries(example).map(([name, one]) => [name, shape((value as Record<string, unknown>)[name], one)]),
    );
  }
  if (value === undefined || value === null) return example;
  // Ids travel as text, too.
  const found = typeof example === 'number' && typeof value === 'string' ? Number(value) : value;
  const fits = typeof example === 'number' ? Number.isSafeInteger(found) : typeof found === typeof example;
  return fits ? (found as Field) : refuse(Refusal.BadRequest);
}
