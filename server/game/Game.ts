import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import { type RawData, type WebSocket, WebSocketServer } from 'ws';
import { ProtoDef } from '#enums/ProtoDef';
import type { Given, RequestId, ResponseId, ResponseOf } from '#formats/messages';
import { MESSAGES } from '#formats/schema';
import { InjectedFaults } from '../InjectedFaults';
import type { State } from '../State';
import { Refusal } from '../tables/errors';
import { readRequest } from './bodies';
import { Connection, type Request } from './Connection';
import type { ChatGroups } from './chat/channels';
import type { Command } from './commands';
import { COMPUTER_PLAYERS, computerRecord } from './computerPlayers';
import type { GameFault } from './faults';
import type { Store } from './feature';
import { FEATURES } from './features';
import { Player } from './Player';
import { PushCheck } from './pushes';
import { Refused } from './refuse';
import type { Sale } from './sales';
import { beginSession, endSession, Offline, resumeSession } from './session';
import { parseTime } from './time/calendar';

export interface GameOptions {
  /** Turns on the console commands. */
  isTest?: boolean;
  /** Computer players chat unasked. Off in tests, which want a quiet screen. */
  hasChatter?: boolean;
}

/** More than the length field of a frame can express. */
const MAX_FRAME_BYTES = 1 << 17;
const SECOND_MS = 1000;
/** The machine's clock was set forward, or the machine has slept, if so much time passes between two ticks. */
const LEAP_MS = 60 * SECOND_MS;

/** The requests after which every feature's `enter` runs. */
const ENTRIES: ReadonlySet<number> = new Set([ProtoDef.onLogin, ProtoDef.onTryLine]);

/** The game server: keeps connections and players, and routes each request to its feature. */
export class Game {
  readonly faults = new InjectedFaults<GameFault>();
  readonly stores = new Map<number, Store>();
  readonly redPoints = new Map<number, (player: Player) => boolean>();
  readonly sales = new Map<number, Sale>();
  readonly answers = new Map<number, (player: Player, request: never) => object | null | undefined>();
  readonly commands = new Map<string, Command>();
  readonly attributeSources = FEATURES.flatMap(feature => feature.attributeSources ?? []);
  readonly powerListeners = FEATURES.flatMap(feature => feature.beforePower ?? []);
  readonly actionListeners = FEATURES.flatMap(feature => feature.onAction ?? []);
  readonly activityFlags = new Map(FEATURES.flatMap(feature => Object.entries(feature.activityFlags ?? {})));
  readonly guildRedPoints = FEATURES.flatMap(feature => Object.entries(feature.guildRedPoints ?? {}));
  readonly chatGroups: ChatGroups = Object.assign({}, ...FEATURES.map(feature => feature.chatGroups));
  readonly relations = FEATURES.find(feature => feature.relations)?.relations;
  private readonly pushCheck = new PushCheck();
  private readonly players = new Map<number, Player>();
  private readonly links = new WebSocketServer({ noServer: true, maxPayload: MAX_FRAME_BYTES });
  private readonly ticker: NodeJS.Timeout;
  /** The machine's time at the last tick. */
  private machineMs = Date.now();
  /** By how much the machine's clock was set back. */
  private heldMs = 0;

  constructor(
    readonly state: State,
    readonly options: GameOptions = {},
  ) {
    for (const { answers = {}, stores = {}, redPoints = {}, sales = {} } of FEATURES) {
      for (const [id, answer] of Object.entries(answers)) this.answers.set(Number(id), answer);
      for (const [kind, store] of Object.entries(stores)) this.stores.set(Number(kind), store);
      for (const [id, isRed] of Object.entries(redPoints)) this.redPoints.set(Number(id), isRed);
      for (const [id, sale] of Object.entries(sales)) this.sales.set(Number(id), sale);
    }
    for (const [name, run] of FEATURES.flatMap(({ commands = {} }) => Object.entries(commands))) {
      if (this.commands.has(name)) throw new Error(`two features have the command @${name}`);
      this.commands.set(name, run);
    }
    for (const record of state.players.values()) this.players.set(record.rid, new Player(record, this));
    for (const rid of COMPUTER_PLAYERS.keys())
      if (!this.players.has(rid)) this.add(new Player(computerRecord(rid, this.now), this));
    state.clock.lastTick ??= this.now;
    this.heldMs = Math.max(0, state.clock.lastTick * SECOND_MS - this.nowMs);
    this.ticker = setInterval(() => this.tick(), SECOND_MS).unref();
  }

  stop(): void {
    clearInterval(this.ticker);
    this.drop();
  }

  // --- Time --------------------------------------------------------------------------------

  /** The server's time in seconds. Nothing else in the server reads the machine's clock. */
  get now(): number {
    return Math.floor(this.nowMs / SECOND_MS);
  }

  get nowMs(): number {
    return Date.now() + this.leadMs;
  }

  /** How far the clock is ahead of the machine's. */
  get leadMs(): number {
    return this.state.clock.offsetMs + this.heldMs;
  }

  /**
   * Moves the clock forward, to a time in seconds or to a text that `parseTime` reads, and pushes the new time.
   * False, and nothing moves, for a time that is past or unreadable.
   */
  moveClock(to: number | string): boolean {
    const { now } = this;
    const time = typeof to === 'string' ? parseTime(to, now) : to;
    if (time === null || time < now) return false;
    this.state.clock.offsetMs += (time - now) * SECOND_MS;
    this.pushTime();
    this.tick();
    this.state.changed();
    return true;
  }

  private pushTime(): void {
    for (const player of this.players.values()) player.push(ProtoDef.onHeartbeat, { time: this.nowMs });
  }

  /**
   * Where the machine's clock was set back, the game's goes on while anybody plays. Once the machine's is set right, or
   * nobody plays, the game's stands still until they agree again.
   */
  private followMachine(): void {
    const passed = Date.now() - this.machineMs;
    this.machineMs += passed;
    if (passed >= 0 && passed < LEAP_MS && this.links.clients.size) return;
    this.heldMs = Math.max(0, this.heldMs - passed);
    this.pushTime();
  }

  /** Runs the features' `tick` for the time since the last one. */
  tick(): void {
    this.followMachine();
    const { now } = this;
    const before = this.state.clock.lastTick ?? now;
    if (now <= before) return;
    this.state.clock.lastTick = now;
    this.pushCheck.during(null, () => {
      for (const feature of FEATURES) guard(() => feature.tick?.(this, now, before));
    });
  }

  // --- Players -----------------------------------------------------------------------------

  find(rid: number): Player | undefined {
    return this.players.get(rid);
  }

  /** Leaves out who is no player any more. */
  findAll(rids: readonly number[]): Player[] {
    return rids.flatMap(rid => this.find(rid) ?? []);
  }

  add(player: Player): void {
    this.players.set(player.rid, player);
    this.state.players.set(player.rid, player.record);
  }

  /** The people with a role on a server, or on any, then the computer players, who are on every server. */
  everybody(serverId?: number): Player[] {
    const people = [...this.players.values()].filter(({ isComputer }) => !isComputer);
    return [...people.filter(({ record }) => !serverId || record.serverId === serverId), ...this.computers];
  }

  /** The people whom a push reaches. */
  get online(): Player[] {
    return this.everybody().filter(({ connection }) => connection);
  }

  get computers(): Player[] {
    return [...this.players.values()].filter(({ isComputer }) => isComputer);
  }

  /** Ends the account's session and refuses its logins until a time in seconds. */
  ban(openId: string, until: number, remark: string): void {
    const account = this.state.accounts.get(openId);
    if (!account) return;
    account.ban = { until, remark };
    this.state.changed();
    for (const player of this.everybody()) if (player.record.openId === openId) endSession(player, Offline.Other);
  }

  // --- Connections -------------------------------------------------------------------------

  async upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): Promise<void> {
    const { delay, drop } = this.faults.take('connect');
    if (delay) await wait(delay);
    if (drop) socket.destroy();
    else this.links.handleUpgrade(request, socket, head, link => this.connect(link, request.url!));
  }

  private connect(link: WebSocket, path: string): void {
    const connection = new Connection(link, path);
    link.on('message', data => this.receive(connection, data));
    link.on('close', () => {
      if (connection.player?.connection === connection) connection.player.connection = null;
    });
    // A close event follows every error.
    link.on('error', reason => console.error(reason.message));
  }

  /** Breaks every connection, as a failing network does. */
  drop(): void {
    for (const link of this.links.clients) link.terminate();
  }

  // --- Messages ----------------------------------------------------------------------------

  /** Sends a push. */
  send<Id extends ResponseId>(connection: Connection, id: Id, body: Given<ResponseOf<Id>>): void {
    this.pushCheck.check(connection, id);
    connection.send(id, body, this.faults.take(ProtoDef[id]));
  }

  private async receive(connection: Connection, data: RawData): Promise<void> {
    const request = connection.isOpen && connection.read(data);
    if (!request) return;
    const fault = this.faults.take(ProtoDef[request.id]);
    if (fault.delay) await wait(fault.delay);
    if (!connection.isOpen) return;
    if (fault.drop || fault.lose) connection.drop();
    if (fault.drop) return;
    this.pushCheck.during(connection, () => this.answer(connection, request, fault));
    if (ENTRIES.has(request.id) && connection.player)
      this.pushState(connection.player, request.id === ProtoDef.onTryLine);
    this.state.changed();
  }

  /** Pushes all state that the client does not ask for. Also after a reconnect: it may have missed messages. */
  private pushState(player: Player, isReconnect: boolean): void {
    this.pushCheck.during(null, () => {
      for (const feature of FEATURES) guard(() => feature.enter?.(player, isReconnect));
    });
  }

  /**
   * Runs `show` when the player's client listens, unless it has to reconnect first. A phone that wakes reads all that was
   * sent to it, even if the server has given its connection up meanwhile: what is shown again then would come twice.
   */
  whenAwake(player: Player, show: () => void): void {
    const { connection } = player;
    connection?.whenAwake(() => {
      if (player.connection === connection) this.pushCheck.during(null, () => guard(show));
    });
  }

  private answer(connection: Connection, request: Request, fault: GameFault): void {
    try {
      if (fault.refuse) throw new Refused(fault.refuse);
      const answer = this.run(connection, request);
      if (MESSAGES[request.id]?.hasNoReply) return;
      const body = answer === undefined && fault.reply ? {} : answer;
      if (body) connection.send(request.id, body, fault);
      else if (body === undefined) connection.send(ProtoDef.onSuccessResq, { protocal: request.id }, fault);
    } catch (reason) {
      if (!(reason instanceof Refused)) console.error(reason);
      const error = reason instanceof Refused ? reason.code : Refusal.Failed;
      connection.send(ProtoDef.onErrorResq, { error }, { ...fault, reply: undefined });
    }
  }

  private run(connection: Connection, { id, body }: Request): object | null | undefined {
    if (id === ProtoDef.onHeartbeat) return { time: this.nowMs };
    if (id === ProtoDef.onLogin) return beginSession(this, connection, readRequest(id, body));
    if (id === ProtoDef.onTryLine) return resumeSession(this, connection, body);
    const answer = this.answers.get(id);
    // Not logged in, or replaced by another login.
    if (connection.player?.connection !== connection) return null;
    if (!answer) throw new Refused(Refusal.NotOpen);
    return answer(connection.player, readRequest(id as RequestId, body) as never);
  }
}

/** Logs an error of one feature, so that the others still run. */
function guard(run: () => void): void {
  try {
    run();
  } catch (reason) {
    console.error(reason);
  }
}
