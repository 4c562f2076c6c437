import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

/** A player's role on one server. */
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
}

export interface Order {
  order_id: string;
  rid: string;
  goods_id: string;
  /** In seconds. */
  time: number;
}

/** Everything the local server knows, in memory and in one file. Without a file it lives as long as the server. */
export class State {
  /** By open id. */
  readonly accounts: Map<string, Account>;
  readonly orders: Order[];
  private isPending = false;

  constructor(private readonly file?: string) {
    const { accounts = [], orders = [] } = read(file);
    this.accounts = new Map(accounts);
    this.orders = orders;
  }

  /** Writes the file soon; changes that come together are written together. */
  changed(): void {
    if (!this.file || this.isPending) return;
    this.isPending = true;
    setImmediate(() => this.save());
  }

  private save(): void {
    this.isPending = false;
    mkdirSync(dirname(this.file!), { recursive: true });
    writeFileSync(this.file!, JSON.stringify({ accounts: [...this.accounts], orders: this.orders }, null, 1));
  }
}

function read(file?: string): { accounts?: [string, Account][]; orders?: Order[] } {
  try {
    return file ? JSON.parse(readFileSync(file, 'utf8')) : {};
  } catch {
    return {};
  }
}
