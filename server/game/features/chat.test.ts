import { afterEach, expect, test } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { Server } from '../../Server';
import { Refusal } from '../../tables/errors';
import { roleOf } from '../role';
import { TestClient } from '../TestClient';

let server: Server;
afterEach(() => server.stop());

const WORLD = 2;
const say = (chatData: string, rids: number[] = []) => ({ type: WORLD, chatData, monitor: 1, rids });

test('everybody on the server hears the world, and whoever comes later reads it', async () => {
  server = await Server.start();
  const ann = await TestClient.enter(server, 'ann', 12);
  const bob = await TestClient.enter(server, 'bob', 12);
  const far = await TestClient.enter(server, 'cat', 13);
  const [{ rid }, { rid: mentioned }] = server.game.everybody(12);
  const line = await ann.ask(ProtoDef.onChatGroup, say('@bob 你好', [mentioned]));
  expect(line).toEqual({
    type: WORLD,
    chatMsg: {
      role: { rid, nick: '夜读的旅人', serverId: 12, level: 100, vipLevel: 5, head: 10001, headFrame: 0 },
      chatData: '@bob 你好',
      time: expect.any(Number),
      id: expect.any(Number),
    },
  });
  expect((await bob.next(ProtoDef.onChatRemind)).body).toEqual(line);
  expect(await far.ask(ProtoDef.onChatGroupLog, { type: WORLD })).toMatchObject({ chatMsg: [] });
  expect(far.names).not.toContain('onChatGroup');
  expect(await bob.ask(ProtoDef.onChatGroupLog, { type: WORLD })).toMatchObject({ chatMsg: [line.chatMsg] });
});

test.each([
  [true, '@addItem 7 0 500', 'onGMSuccessResp_100003'],
  [true, '@addItem 2 999 1', 'onErrorResq'],
  [true, '@addItem', 'onErrorResq'],
  [false, '@addItem 7 0 500', 'onChatGroup'],
])('a server with the test switch %s takes "%s" as %s', async (isTest, text, answer) => {
  server = await Server.start({ isTest, isNew: true });
  const client = await TestClient.enter(server, 'ann');
  roleOf(server.game.everybody()[0]).level = 10;
  client.send(client.frame(ProtoDef.onChatGroup, say(text)));
  const { id } = await client.next(ProtoDef.onChatGroup, ProtoDef.onGMSuccessResp_100003, ProtoDef.onErrorResq);
  expect(ProtoDef[id]).toBe(answer);
  const purse = client.heard.findLast(message => message.id === ProtoDef.onPropertyUpdate);
  const diamonds = purse?.body.pro.find((one: { id: number }) => one.id === RoleAttrEnum.Diamond).num;
  expect(diamonds ?? 300).toBe(answer === 'onGMSuccessResp_100003' ? 800 : 300);
});

test('the guild hears nobody who is not in one', async () => {
  server = await Server.start();
  const client = await TestClient.enter(server, 'ann');
  expect(await client.ask(ProtoDef.onChatGroup, { type: 4, chatData: 'hi' })).toEqual({ error: Refusal.NoGuild });
});
