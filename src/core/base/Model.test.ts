import { afterEach, expect, test, vi } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import type { Reply } from '#formats/messages';
import { CSocket } from '../net/CSocket';
import { ServiceBuilder } from '../net/ServiceBuilder';
import { AModel } from './Model';

const view = { hashCode: -1 };

afterEach(() => {
  ServiceBuilder.removeProxy(view);
  vi.restoreAllMocks();
});

test('registering a model fails if a handler is missing or unexpected', () => {
  class Misnamed extends AModel {
    static onUpTotem(): void {}
    static onShowTotemReq(): void {}
  }
  // @ts-expect-error: the handler is `onUpTotemReq`
  expect(() => Misnamed.addProto(ProtoDef.onUpTotemReq)).toThrow('onUpTotemReq');
  expect(() => Misnamed.addProtoWithoutHandler(ProtoDef.onShowTotemReq)).toThrow('onShowTotemReq');
  Misnamed.addProtoWithoutHandler(ProtoDef.onUpTotemReq);
  expect(ServiceBuilder.getProtoModel(ProtoDef.onUpTotemReq)).toBe(Misnamed);
});

test('a message without a body is an empty one; after an error in the handler the callbacks still run', () => {
  const logged = vi.spyOn(console, 'error').mockReturnValue();
  const seen: unknown[] = [];
  class Totems extends AModel {
    static onTotemListReq({ totems }: Reply<ProtoDef.onTotemListReq>): void {
      seen.push(totems);
      throw new Error('broken');
    }
  }
  Totems.addProto(ProtoDef.onTotemListReq);
  Totems.sendMsg(ProtoDef.onTotemListReq, {}, { callback: note => seen.push(note.getBody()), target: view });
  ServiceBuilder.notifyModel(ProtoDef.onTotemListReq);
  expect(seen).toEqual([[], { totems: [] }]);
  expect(logged).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('onTotemListReq'), new Error('broken'));
});

// The compiler runs this test: it fails where an expected error is none.
test('messages with wrong fields do not compile', () => {
  vi.spyOn(CSocket.ins, 'sendData').mockReturnValue();
  class Wrong extends AModel {
    static onShowTotemReq(_: { totemId: number }): void {}
  }
  // @ts-expect-error: the reply has no `totemId`
  Wrong.addProto(ProtoDef.onShowTotemReq);
  // @ts-expect-error: the fields are missing
  Wrong.sendMsg(ProtoDef.onShowTotemReq);
  // @ts-expect-error: a text for a number
  Wrong.sendMsg(ProtoDef.onShowTotemReq, { id: '1' });
  // @ts-expect-error: a misspelt optional field
  Wrong.sendMsg(ProtoDef.onChatGroupLog, { type: 2, subType: 1 });
  // @ts-expect-error: the request has no fields
  Wrong.sendMsg(ProtoDef.onTotemListReq, { id: 1 });
  // @ts-expect-error: a push cannot be sent
  Wrong.sendMsg(ProtoDef.onLevelUp);
  // @ts-expect-error: the callback reads a field that the reply lacks
  Wrong.sendMsg(ProtoDef.onShowTotemReq, { id: 1 }, { callback: note => note.getBody().totemId, target: view });
});
