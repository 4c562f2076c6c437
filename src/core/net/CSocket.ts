import { GameConst } from '#client/GameConst';
import { nextId, Socket, timeouts } from '#engine';
import { unanswered } from '#generated/messages';
import { alog, sayError } from '../common/log';
import { ports } from '../ports';
import type { Message } from './message';
import { ServiceBuilder } from './ServiceBuilder';
import { StreamMgr } from './StreamMgr';

enum INetState {
  None,
  Connecting,
  Active,
}

const CONNECT_TIMEOUT_MS = 10_000;

/** How long a reply may take before the waiting indicator shows. */
const WAIT_SIGN_DELAY_MS = 1000;
/** After this time the connection itself is in doubt. */
const PROBE_DELAY_MS = 5000;

/** The one connection to the game server. It reports its own events as messages 1000, 2000 and 3000. */
export class CSocket {
  static readonly CONNECTED_LOGIN = 1000;
  static readonly CONNECTED_CLOSE = 2000;
  static readonly CONNECTED_ERROR = 3000;
  private static instance: CSocket | null = null;

  readonly hashCode = nextId();
  m_state = INetState.None;
  private m_pSocket: Socket | null = null;
  private m_pIp = '';
  private m_iPort = 0;
  /** True from a request until the next message from the server. */
  private isAwaited = false;

  static get ins(): CSocket {
    CSocket.instance ??= new CSocket();
    return CSocket.instance;
  }

  setConnectInfo(host: string, port: number): void {
    this.m_pIp = host;
    this.m_iPort = port;
  }

  isConnected(): boolean {
    return this.m_state === INetState.Active;
  }

  connect(): void {
    if (this.m_state !== INetState.None) return;
    // The host may hold a path, by which the server knows who reconnects. It is as secret as the login ticket.
    alog('#connect', this.m_pIp.split('/')[0], this.m_iPort);
    this.m_state = INetState.Connecting;
    this.m_pSocket = new Socket();
    this.m_pSocket.on('open', this, this.onConnected);
    this.m_pSocket.on('message', this, this.onReceive);
    this.m_pSocket.on('close', this, this.onClose);
    this.m_pSocket.on('error', this, this.onError);
    timeouts.once(CONNECT_TIMEOUT_MS, this, this.onError);
    this.m_pSocket.connect(`${GameConst.isHttps ? 'wss' : 'ws'}://${this.m_pIp}:${this.m_iPort}`);
  }

  close(): void {
    this.onClose();
  }

  /** Sends a message; while the connection is not open it is dropped. */
  sendData(id: number, message: Message): void {
    if (this.m_state !== INetState.Active) return;
    alog('sendData', id, withoutSecrets(message));
    const stream = ServiceBuilder.encode(id, message);
    if (!stream) return;
    this.m_pSocket!.send(stream.buffer!.content);
    stream.onDestory();
    if (this.isAwaited || unanswered.has(id)) return;
    this.isAwaited = true;
    timeouts.once(WAIT_SIGN_DELAY_MS, this, this.onSilence);
    timeouts.once(PROBE_DELAY_MS, this, this.probe);
  }

  private onSilence(): void {
    ports.waiting.show(true);
  }

  private probe(): void {
    ports.heartbeat.beat();
  }

  private endSilence(): void {
    this.isAwaited = false;
    timeouts.clear(this, this.onSilence);
    timeouts.clear(this, this.probe);
    ports.heartbeat.endBeat();
    ports.waiting.show(false);
  }

  private onConnected(): void {
    timeouts.clear(this, this.onError);
    StreamMgr.resetSid();
    this.m_state = INetState.Active;
    ServiceBuilder.notifyProtoHandler(CSocket.CONNECTED_LOGIN);
  }

  private onReceive(frame: Uint8Array): void {
    this.endSilence();
    const pack = ServiceBuilder.decode(frame);
    if (!pack) return;
    ServiceBuilder.notifyProtoHandler(pack.protocol, pack.data);
    alog('receive', pack.protocol, pack.data);
  }

  private onClose(): void {
    sayError('onClose');
    const open = this.m_state !== INetState.None;
    this.drop();
    this.m_state = INetState.None;
    if (open) ServiceBuilder.notifyProtoHandler(CSocket.CONNECTED_CLOSE);
  }

  private onError(): void {
    sayError('onError');
    // Dropped first: a handler of the failure may already open the next connection.
    this.drop();
    this.m_state = INetState.None;
    ServiceBuilder.notifyProtoHandler(CSocket.CONNECTED_ERROR);
  }

  private drop(): void {
    timeouts.clear(this, this.onError);
    this.endSilence();
    this.m_pSocket?.offAll();
    this.m_pSocket?.close();
    this.m_pSocket = null;
  }
}

/** The login ticket gives access to the account, so it is never logged. */
function withoutSecrets({ sign, ...message }: Message): Message {
  return message;
}
