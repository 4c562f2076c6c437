import { randomUUID } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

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
  /** In seconds. */
  time: number;
  stage: 'open' | 'paid' | 'delivered';
}

/** A role as the game server keeps it. */
export interface PlayerRecord {
  rid: number;
  openId: string;
  serverId: number;
  /** In seconds. */
  created: number;
  /** Where the last accepted login came from; without it there is no session to take up again. */
  address?: string;
  /** What each feature of the game keeps, by its name. */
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

/** Everything the local server knows, in memory and in one file. Without a file it lives as long as the server. */
export class State {
  /** By open id. */
  readonly accounts: Map<string, Account>;
  readonly orders: Order[];
  /** By role id. */
  readonly players: Map<number, PlayerRecord>;
  /** What each feature of the game keeps for all players together, by its name. */
  readonly kept: Record<string, unknown>;
  /** Signs the tickets that lead from the platform into the game. */
  readonly secret: string;
  readonly clock: ClockState;
  private lastId: number;
  private isPending = false;

  /** With `isNew` accounts have played nothing before, and the guide leads every new player. */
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

  /** A number that nothing else bears: a role, a hero, a stack of props, a line of chat. */
  nextId(): number {
    return ++this.lastId;
  }

  /** Writes the file soon; changes that come together are written together. */
  changed(): void {
    if (!this.file || this.isPending) return;
    this.isPending = true;
    setImmediate(() => this.save());
  }

  /** Writes what is still to be written. */
  save(): void {
    if (!this.isPending) return;
    this.isPending = false;
    const { secret, lastId, clock, orders, kept } = this;
    const lists = { accounts: [...this.accounts], orders, players: [...this.players.values()] };
    const saved: Saved = { secret, lastId, clock, ...lists, kept };
    mkdirSync(dirname(this.file!), { recursive: true });
    // In two steps: a process that ends meanwhile leaves the old file whole.
    writeFileSync(`${this.file}.new`, JSON.stringify(saved, null, 1));
    renameSync(`${this.file}.new`, this.file!);
  }
}

function read(file?: string): Saved {
  return file && existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : {};
}
