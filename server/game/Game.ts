import type { IncomingMessage } from 'node:http';
import type { Duplex } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import { type RawData, type WebSocket, WebSocketServer } from 'ws';
import { ProtoDef } from '#enums/ProtoDef';
import { InjectedFaults } from '../InjectedFaults';
import type { State } from '../State';
import { Refusal } from '../tables/errors';
import { Connection, type Request } from './Connection';
import type { GameFault } from './faults';
import type { Handler, Store } from './feature';
import { FEATURES } from './features';
import { Player } from './Player';
import { Refused } from './refuse';
import { beginSession, endSession, Offline, resumeSession } from './session';

export interface GameOptions {
  /** Chat lines may command the server. */
  isTest?: boolean;
}

/** Longer than any request that the frame can tell. */
const LONGEST = 1 << 17;
const SECOND = 1000;

const ENTRIES: ReadonlySet<number> = new Set([ProtoDef.onLogin, ProtoDef.onTryLine]);

/** The game server: it holds the connections, knows the players, and hands each request to its feature. */
export class Game {
  readonly faults = new InjectedFaults<GameFault>();
  readonly stores = new Map<number, Store>();
  readonly redPoints = new Map<number, (player: Player) => boolean>();
  private readonly answers = new Map<number, Handler>();
  private readonly players = new Map<number, Player>();
  private readonly links = new WebSocketServer({ noServer: true, maxPayload: LONGEST });
  private readonly clock: NodeJS.Timeout;
  private now = Math.floor(Date.now() / SECOND);

  constructor(
    readonly state: State,
    readonly options: GameOptions = {},
  ) {
    for (const { answers = {}, stores = {}, redPoints = {} } of FEATURES) {
      for (const [id, answer] of Object.entries(answers)) this.answers.set(Number(id), answer);
      for (const [kind, store] of Object.entries(stores)) this.stores.set(Number(kind), store);
      for (const [id, isRed] of Object.entries(redPoints)) this.redPoints.set(Number(id), isRed);
    }
    for (const record of state.players.values()) this.players.set(record.rid, new Player(record, this));
    this.clock = setInterval(() => this.tick(), SECOND).unref();
  }

  stop(): void {
    clearInterval(this.clock);
    this.drop();
  }

  private tick(): void {
    const before = this.now;
    this.now = Math.floor(Date.now() / SECOND);
    for (const feature of FEATURES) guard(() => feature.tick?.(this, this.now, before));
  }

  // --- Players -----------------------------------------------------------------------------

  find(rid: number): Player | undefined {
    return this.players.get(rid);
  }

  add(player: Player): void {
    this.players.set(player.rid, player);
    this.state.players.set(player.rid, player.record);
  }

  /** Everybody who has a role on a server, or on any. */
  everybody(serverId?: number): Player[] {
    return [...this.players.values()].filter(({ record }) => !serverId || record.serverId === serverId);
  }

  /** Nobody enters with the account before that time, in seconds. */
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
    else this.links.handleUpgrade(request, socket, head, link => this.connect(link, addressOf(request)));
  }

  private connect(link: WebSocket, address: string): void {
    const connection = new Connection(link, address);
    link.on('message', data => this.hear(connection, data));
    link.on('close', () => {
      if (connection.player?.connection === connection) connection.player.connection = null;
    });
    // A close follows.
    link.on('error', reason => console.error(reason.message));
  }

  /** Breaks every connection, as a failing network does. */
  drop(): void {
    for (const link of this.links.clients) link.terminate();
  }

  // --- Messages ----------------------------------------------------------------------------

  /** Tells something unasked. */
  send(connection: Connection, id: ProtoDef, body: object): void {
    const fault = this.faults.take(ProtoDef[id]);
    connection.send(id, { ...body, ...fault.reply }, fault);
  }

  private async hear(connection: Connection, data: RawData): Promise<void> {
    const request = connection.isOpen && connection.read(data);
    if (!request) return;
    const fault = this.faults.take(ProtoDef[request.id]);
    if (fault.delay) await wait(fault.delay);
    if (!connection.isOpen) return;
    if (fault.drop || fault.lose) connection.drop();
    if (fault.drop) return;
    this.answer(connection, request, fault);
    if (ENTRIES.has(request.id) && connection.player) this.greet(connection.player);
    this.state.changed();
  }

  /** Tells the client all that it does not ask for. After a reconnect it may have missed something. */
  private greet(player: Player): void {
    for (const feature of FEATURES) guard(() => feature.enter?.(player));
  }

  private answer(connection: Connection, request: Request, fault: GameFault): void {
    try {
      if (fault.refuse) throw new Refused(fault.refuse);
      const answer = this.run(connection, request);
      const body = answer === undefined ? fault.reply : answer;
      if (body) connection.send(request.id, { ...body, ...fault.reply }, fault);
      else if (body === undefined) connection.send(ProtoDef.onSuccessResq, { protocal: request.id }, fault);
    } catch (reason) {
      if (!(reason instanceof Refused)) console.error(reason);
      const error = reason instanceof Refused ? reason.code : Refusal.Failed;
      connection.send(ProtoDef.onErrorResq, { error }, fault);
    }
  }

  private run(connection: Connection, { id, body }: Request): ReturnType<Handler> {
    if (id === ProtoDef.onHeartbeat) return { time: Date.now() };
    if (id === ProtoDef.onLogin) return beginSession(this, connection, body);
    if (id === ProtoDef.onTryLine) return resumeSession(this, connection, body);
    const answer = this.answers.get(id);
    // Whoever lost the place to another login has been told so.
    if (connection.player?.connection !== connection) return null;
    if (!answer) throw new Refused(Refusal.NotOpen);
    return answer(connection.player, body);
  }
}

/** A fault of one feature is no reason for the others to stop. */
function guard(run: () => void): void {
  try {
    run();
  } catch (reason) {
    console.error(reason);
  }
}

/** The same address, whether it comes as IPv4 or within IPv6. */
const addressOf = ({ socket }: IncomingMessage): string => (socket.remoteAddress ?? '').replace('::ffff:', '');
