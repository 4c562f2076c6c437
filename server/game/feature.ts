import type { EActivityType } from '#enums/activity';
import type { EFuncType } from '#enums/EFuncType';
import type { GuildRedPointType } from '#enums/guild';
import type { RoleAttrEnum } from '#enums/RoleAttrEnum';
import type { Given, RequestId, RequestOf, ResponseOf } from '#formats/messages';
import type { GItem } from '#formats/records';
import type { ActivityPeriod } from './activityPeriods';
import type { ChatGroups, Relations } from './chat/channels';
import type { Command } from './commands';
import type { Game } from './Game';
import type { Guild } from './guild';
import type { Player } from './Player';
import type { ActionRecord } from './playerActions';
import type { AttributeSource } from './power';
import type { Sale } from './sales';

/**
 * Handles a request whose fields are already checked. Returns the reply, nothing for a bare success, or null
 * when the client has been sent everything already.
 */
type Handler<Id extends RequestId> = (
  player: Player,
  request: RequestOf<Id>,
) => Given<ResponseOf<Id>> | null | undefined;

/** Holds one kind of goods for `pay` and `reward`. It pushes every change to the client. */
export interface Store {
  /** The amount that the player can spend. */
  count(player: Player, id: number, kind: number): number;
  /** `type` is that of the reward, where the goods come as one. */
  add(player: Player, goods: readonly GItem[], type?: number): void;
  take(player: Player, goods: readonly GItem[]): void;
}

/** A feature of the game server: the default export of a file in `features/`. */
export interface Feature {
  /** Its requests, by the ids of `ProtoDef`. */
  answers?: { readonly [Id in RequestId]?: Handler<Id> };
  /** The kinds of goods that it keeps. */
  stores?: { readonly [K in RoleAttrEnum]?: Store };
  /** What it adds to the attributes of heroes, in fights and in their power. */
  attributeSources?: readonly AttributeSource[];
  /** Runs before the player's power is sent: heroes may have changed or gone. */
  beforePower?(player: Player): void;
  /** The functions on which the client shows a red point while this is true. */
  redPoints?: { readonly [F in EFuncType]?: (player: Player) => boolean };
  /** The guild's own red points, for a member of a guild. Changes are pushed. */
  guildRedPoints?: { readonly [Type in GuildRedPointType]?: (player: Player, guild: Guild) => boolean };
  /** What it sells for real money, by the function id that an order names. */
  sales?: { readonly [F in EFuncType]?: Sale };
  /** The server's red flag of the activities of a kind. Changes are pushed. */
  activityFlags?: { readonly [Kind in EActivityType]?: (player: Player, activity: ActivityPeriod) => boolean };
  /** Runs after each `recordAction`, to count the progress of tasks and activities. */
  onAction?(player: Player, action: ActionRecord): void;
  /** The members of the guild or team channels that it owns. */
  chatGroups?: ChatGroups;
  /** How players stand to each other, for private lines, mentions and gifts. */
  relations?: Relations;
  /** Its console commands, by name without the "@". */
  commands?: Readonly<Record<string, Command>>;
  /** What it pushes after each login and each reconnect. By then the client has the player's possessions. */
  enter?(player: Player, isReconnect: boolean): void;
  /** Runs every second. After a restart or a move of the clock, `before` may lie days behind `now`; both in seconds. */
  tick?(game: Game, now: number, before: number): void;
}
