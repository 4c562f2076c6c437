import { randomUUID } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { UserError } from '#formats/UserError';

/** A player's role on one server, as the list of servers shows it. */
export interface Role {
  nick: string;
  level: number;
  head: string;
  /** In seconds. */
  last_login_time: number;
}

export interface Account {
  /** By server id. */
  roles: Record<number, Role>;
  /** `until` in seconds. */
  ban?: { until: number; remark: string };
}

export interface Order {
  order_id: string;
  rid: string;
  goods_id: string;
  /** The offer: its function, its row, and its activity or 0. */
  fun_id: string;
  menu_id: string;
  act_id: string;
  /** In seconds. */
  time: number;
  stage: 'open' | 'delivered' | 'refused';
}

/** A role as the game server keeps it. */
export interface PlayerRecord {
  rid: number;
  openId: string;
  serverId: number;
  /** In seconds. */
  created: number;
  /** The path of the connection that logged in last. Without it there is no session to resume. */
  path?: string;
  /** The features' state for this player, by store name (see `keep`). */
  kept: Record<string, unknown>;
}

interface ClockState {
  /** How far the server's clock is ahead of the machine's. */
  offsetMs: number;
  /** Up to when the features' `tick` has run, in seconds. */
  lastTick?: number;
}

interface Saved {
  accounts?: [string, Account][];
  orders?: Order[];
  players?: PlayerRecord[];
  kept?: Record<string, unknown>;
  secret?: string;
  lastId?: number;
  clock?: ClockState;
}

/** A save writes the whole state, and players wait for it. A killed process loses what changed in this time. */
const SAVE_DELAY_MS = 5000;

/** All state of the local server, in memory and in one JSON file. Without a file nothing is saved. */
export class State {
  /** By open id. */
  readonly accounts: Map<string, Account>;
  readonly orders: Order[];
  /** By role id. */
  readonly players: Map<number, PlayerRecord>;
  /** The features' state for all players together, by store name (see `share`). */
  readonly kept: Record<string, unknown>;
  /** The key that signs login tickets. */
  readonly secret: string;
  readonly clock: ClockState;
  private lastId: number;
  private isDirty = false;
  private hasFailed = false;
  private scheduled?: NodeJS.Timeout;

  /** With `isNew` accounts have no sample roles, and every new role is a beginner. */
  constructor(
    private readonly file?: string,
    readonly isNew = false,
  ) {
    const saved = read(file);
    const { accounts = [], orders = [], players = [], kept = {}, secret = randomUUID(), lastId = 100_000 } = saved;
    this.accounts = new Map(accounts);
    this.orders = orders;
    this.players = new Map(players.map(player => [player.rid, player]));
    this.kept = kept;
    this.secret = secret;
    this.clock = saved.clock ?? { offsetMs: 0 };
    this.lastId = lastId;
  }

  /** A unique id: for a role, a hero, a stack of props, a line of chat. */
  nextId(): number {
    return ++this.lastId;
  }

  /** Saves soon, together with what changes until then. */
  changed(): void {
    if (!this.file) return;
    this.isDirty = true;
    this.scheduled ??= setTimeout(() => this.save(), SAVE_DELAY_MS);
  }

  /** Saves now, if anything has changed. A failure is logged once; the game goes on, and each change tries again. */
  save(): void {
    clearTimeout(this.scheduled);
    this.scheduled = undefined;
    if (!this.file || !this.isDirty) return;
    try {
      this.write(this.file);
      this.isDirty = false;
      this.hasFailed = false;
    } catch (reason) {
      if (!this.hasFailed) console.error(`The state cannot be saved to ${this.file}: ${(reason as Error).message}`);
      this.hasFailed = true;
    }
  }

  private write(file: string): void {
    const { secret, lastId, clock, orders, kept } = this;
    const accounts = [...this.accounts];
    const players = [...this.players.values()];
    const saved: Saved = { secret, lastId, clock, accounts, orders, players, kept };
    mkdirSync(dirname(file), { recursive: true });
    // Write to the disk, then rename: a process or a machine that fails meanwhile leaves the old file whole.
    writeFileSync(`${file}.new`, JSON.stringify(saved, null, 1), { flush: true });
    renameSync(`${file}.new`, file);
  }
}

/** A damaged file ends the start, and is left as it is. */
function read(file?: string): Saved {
  if (!file || !existsSync(file)) return {};
  try {
    const saved = JSON.parse(readFileSync(file, 'utf8'));
    if (!isSaved(saved)) throw new Error('it does not have the expected form');
    return saved;
  } catch (reason) {
    const { message } = reason as Error;
    throw new UserError(`The state file ${file} cannot be read: ${message}. Repair it, or delete it to start anew.`);
  }
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

function isSaved(value: unknown): value is Saved {
  if (!isRecord(value)) return false;
  const { accounts = [], orders = [], players = [] } = value;
  const isListOf = (list: unknown, fits: (entry: unknown) => boolean) => Array.isArray(list) && list.every(fits);
  return (
    isListOf(accounts, Array.isArray) &&
    isListOf(orders, isRecord) &&
    isListOf(players, player => isRecord(player) && isRecord(player.kept))
  );
}
