import type { Method } from '#engine';
import type { MessageId, Reply } from '#formats/messages';
import { ANotification } from '../observer/ANotification';
import { HandlerObserver } from '../observer/HandlerObserver';
import { Observer, type Observing } from '../observer/Observer';
import { CSocket } from './CSocket';
import { Heartbeat } from './Heartbeat';
import type { Message, PackData } from './message';
import { OpeningRequests } from './OpeningRequests';
import { ParseFactory } from './parse/ParseFactory';
import { completeResponse } from './parse/Reader';
import { RequestGuard } from './RequestGuard';
import type { StreamMgr } from './StreamMgr';

/** The notification that the callbacks of an id get. */
export type MessageNote<Id extends MessageId> = { getBody(): Reply<Id> } & ANotification;
export type MessageCallback<Id extends MessageId> = (note: MessageNote<Id>, other: never) => void;

/** A model class, as the dispatcher sees it. */
export interface MessageModel {
  execute(note: ANotification): void;
}

/**
 * Every message of the server passes here: the model registered for its id comes first, then the callbacks
 * for that id, in the order in which they were first registered.
 *
 * A callback belongs to its target and not to one request: it runs for every later message of the id until
 * the target is destroyed.
 */
export class ServiceBuilder {
  private static readonly m_pProtocolMap = new Map<number, MessageModel>();
  private static m_pObserver = new HandlerObserver();
  /** The ids for which a target holds a callback. */
  private static readonly m_pViewEvents = new Map<number, Set<number>>();

  static register(): void {
    ServiceBuilder.m_pObserver = new HandlerObserver();
  }

  static addProto(id: number, model: MessageModel): void {
    ServiceBuilder.m_pProtocolMap.set(id, model);
  }
  static getProtoModel(id: number): MessageModel | undefined {
    return ServiceBuilder.m_pProtocolMap.get(id);
  }

  /** Delivers a message, or an event of the connection itself. */
  static notifyProtoHandler(id: number, body?: unknown): void {
    RequestGuard.settle(id, body);
    Heartbeat.onReceived(id);
    try {
      ServiceBuilder.notifyModel(id, body);
    } finally {
      RequestGuard.onHandled();
    }
  }
  /** Runs the handler and the callbacks of an id. */
  static notifyModel(id: number, body?: unknown): void {
    const note = new ANotification(String(id), body ?? completeResponse(id, body));
    const model = ServiceBuilder.m_pProtocolMap.get(id);
    if (model) model.execute(note);
    else ServiceBuilder.notifyProxy(note);
  }
  static notifyProxy(note: ANotification): void {
    ServiceBuilder.m_pObserver.notifyObservers(note);
  }

  static registerProxy<Id extends MessageId>(
    id: Id,
    callback: MessageCallback<Id> | null | undefined,
    target: Observing,
    other?: unknown,
    once = false,
  ): void {
    if (!callback) return;
    const ids = ServiceBuilder.m_pViewEvents.get(target.hashCode) ?? new Set();
    ServiceBuilder.m_pViewEvents.set(target.hashCode, ids.add(id));
    ServiceBuilder.m_pObserver.replaceObserver(String(id), new Observer(callback, target, other, once));
  }

  /** Removes all callbacks of a target. */
  static removeProxy(target: Observing): void {
    for (const id of ServiceBuilder.m_pViewEvents.get(target.hashCode) ?? [])
      ServiceBuilder.removeProxy2Event(target, id);
    ServiceBuilder.m_pViewEvents.delete(target.hashCode);
  }
  /** Removes a target's callback for one id. */
  static removeProxy2Event(target: Observing, id: number): void {
    ServiceBuilder.m_pObserver.removeObserver(String(id), target);
    ServiceBuilder.m_pViewEvents.get(target.hashCode)?.delete(id);
  }

  static newClazz(id: number): Message {
    return ParseFactory.reader.newClazz(id);
  }
  static encode(id: number, message: Message): StreamMgr | null {
    return ParseFactory.reader.encode(id, message);
  }
  static decode(frame: Uint8Array): PackData | null {
    return ParseFactory.reader.decode(frame);
  }
  static decodeByProtocol(id: number, body: unknown): unknown {
    return ParseFactory.reader.decodeByProtocol(id, body as never);
  }

  static sendMessage(
    message: Message,
    callback?: Method | null,
    target?: Observing | null,
    other?: unknown,
    once?: boolean,
  ): boolean {
    const id = Number(message.protocol);
    if (target)
      ServiceBuilder.registerProxy(id as MessageId, callback as MessageCallback<MessageId>, target, other, once);
    if (!OpeningRequests.note(message)) return false;
    if (!RequestGuard.admit(id, CSocket.ins.isConnected(), message)) return false;
    Heartbeat.onSent(id);
    CSocket.ins.sendData(id, message);
    return true;
  }

  /** Sends a message without fields. */
  static requestWithProtocol(id: number, callback?: Method | null, target?: Observing | null): void {
    ServiceBuilder.sendMessage(ServiceBuilder.newClazz(id), callback, target);
  }
}
