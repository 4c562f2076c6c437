import type { EEvent } from '#enums/event/EEvent';
import type { HeroNav } from '#enums/event/HeroNav';
import { ProtoDef } from '#enums/ProtoDef';
import type { Given, MessageId, Reply, RequestId, RequestOf } from '#formats/messages';
import { sayError } from '../common/log';
import type { Message } from '../net/message';
import { type GuardOptions, RequestGuard } from '../net/RequestGuard';
import { type MessageCallback, ServiceBuilder } from '../net/ServiceBuilder';
import type { ANotification } from '../observer/ANotification';
import type { Observing } from '../observer/Observer';
import { R } from '../R';

/** One id has two names: the later one names its handler. */
type CatalogueNames = { [Name in Exclude<keyof typeof ProtoDef, 'ConvertVipExp'> as (typeof ProtoDef)[Name]]: Name };

/** The handlers that a model needs in order to register these ids. */
type Handlers<Ids extends MessageId> = { [Id in Ids as CatalogueNames[Id]]: (body: Reply<Id>) => void };

/** A view's callback, as `ServiceBuilder.registerProxy` takes it. */
interface Listener<Id extends MessageId> {
  callback: MessageCallback<Id>;
  target: Observing;
  other?: unknown;
  once?: boolean;
}

/** The fields may be left out where none is required. */
type SendArguments<Id extends RequestId> =
  Record<string, never> extends RequestOf<Id>
    ? [fields?: Given<RequestOf<Id>>, listener?: Listener<Id>]
    : [fields: Given<RequestOf<Id>>, listener?: Listener<Id>];

/** The names of a request's fields; of several requests, those that all have. One without fields has none. */
type FieldOf<Id extends ProtoDef> = [Id] extends [RequestId]
  ? string extends keyof RequestOf<Id>
    ? never
    : keyof RequestOf<Id> & string
  : never;

const handlerOf = (model: object, id: number): unknown => (model as Record<string, unknown>)[ProtoDef[id]];

/**
 * Base of every feature's model: it sends the feature's requests and handles its messages. All members are static.
 * The handler of an id has that id's name in `ProtoDef`, so a function that sends must have a different name.
 */
export class AModel {
  /** The notification to post after each of these messages, with the message as its body. `Relayed` declares them. */
  static readonly relays: { readonly [Id in MessageId]?: EEvent | HeroNav } = {};

  /** Registers ids that this model has handlers for. */
  static addProto<Id extends MessageId>(this: typeof AModel & Handlers<NoInfer<Id>>, ...ids: Id[]): void {
    for (const id of ids) {
      if (typeof handlerOf(this, id) !== 'function') throw new Error(`the handler ${ProtoDef[id]} is missing`);
      ServiceBuilder.addProto(id, this);
    }
  }

  /** Registers ids for which no handler is wanted: `onHandled` and the callbacks still run. */
  static addProtoWithoutHandler(...ids: MessageId[]): void {
    for (const id of ids) {
      if (handlerOf(this, id)) throw new Error(`${ProtoDef[id]} would be called as a handler`);
      ServiceBuilder.addProto(id, this);
    }
  }

  /** Registers the messages that are only passed on. Call it after `addProto`. */
  static addRelays(): void {
    for (const id of Object.keys(this.relays).map(Number))
      if (ServiceBuilder.getProtoModel(id) !== this) this.addProtoWithoutHandler(id);
  }

  /** Marks a request that pays: it is not sent again until it is answered. See `RequestGuard`. */
  static addGuard<Id extends ProtoDef>(id: Id, options?: GuardOptions<FieldOf<Id>>): void {
    RequestGuard.add(id, options);
  }

  /** Marks requests that each claim what their fields name, such as a reward of a list: the next can be claimed at once. */
  static addClaims(...ids: readonly RequestId[]): void {
    for (const id of ids) RequestGuard.add(id, { about: JSON.stringify });
  }

  /** Hands a message to its handler, then to the callbacks. They run even if the handler throws. */
  static execute(note: ANotification): void {
    const id = Number(note.getName());
    const handler = handlerOf(this, id);
    try {
      if (typeof handler === 'function') handler.call(this, note.getBody());
      this.onHandled(id, note.getBody());
    } catch (error) {
      sayError(`the handler ${ProtoDef[id]} failed`, error);
    }
    ServiceBuilder.notifyProxy(note);
  }

  /** Runs after each message's handler, before the callbacks. */
  protected static onHandled(id: number, body: unknown): void {
    const name = this.relays[id as MessageId];
    if (name) R.notifyView(name, body);
  }

  static newClazz(id: RequestId): Message {
    return ServiceBuilder.newClazz(id);
  }

  /**
   * Returns false if the request was held back, or will be sent later. With a listener, its callback runs for every later
   * message of the id, until its target is destroyed.
   */
  static sendMsg<Id extends RequestId>(id: Id, ...[fields, listener]: SendArguments<Id>): boolean {
    const { callback, target, other, once } = listener ?? {};
    return ServiceBuilder.sendMessage(Object.assign(AModel.newClazz(id), fields), callback, target, other, once);
  }
}
