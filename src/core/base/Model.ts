import { ProtoDef } from '#enums/ProtoDef';
import type { Message } from '../net/message';
import { type GuardOptions, RequestGuard } from '../net/RequestGuard';
import { ServiceBuilder } from '../net/ServiceBuilder';
import type { ANotification } from '../observer/ANotification';

/**
 * The base of every feature's model: a class of static functions, never an instance. A model registers the
 * ids it handles, and its handler of an id bears the id's name in the message catalogue. So no sender may
 * bear such a name.
 */
export class AModel {
  static addProto(id: number): void {
    ServiceBuilder.addProto(id, this);
  }

  /** Marks a request that pays: it is not sent again until it is answered. See `RequestGuard`. */
  static addGuard(id: ProtoDef, options?: GuardOptions): void {
    RequestGuard.add(id, options);
  }

  /** Hands a message to its handler, then to the callbacks. */
  static execute(note: ANotification): void {
    const id = Number(note.getName());
    const handler = (this as unknown as Record<string, unknown>)[ProtoDef[id]];
    if (typeof handler === 'function') handler.call(this, note.getBody());
    this.onHandled(id, note.getBody());
    ServiceBuilder.notifyProxy(note);
  }

  /** After a message's handler, and before the callbacks. */
  protected static onHandled(_id: number, _body: unknown): void {}

  static newClazz(id: number | string): Message {
    return ServiceBuilder.newClazz(Number(id));
  }

  static sendMsg(id: number, fields?: object): void {
    ServiceBuilder.sendMessage(Object.assign(AModel.newClazz(id), fields));
  }
}
