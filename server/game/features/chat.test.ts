import { afterEach, expect, test } from 'vitest';
import { ChatType, GiftTarget } from '#enums/chat';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { Server } from '../../Server';
import { tables } from '../../tables';
import { chatRefusals } from '../../tables/chat';
import { COUPONS } from '../../tables/coupons';
import { Refusal } from '../../tables/errors';
import { prop } from '../../tables/give';
import { reward } from '../goods';
import { roleOf } from '../role';
import { TestClient } from '../TestClient';

let server: Server;
afterEach(() => server.stop());

const WORLD = 2;
const say = (chatData: string, rids: number[] = []) => ({ type: WORLD, chatData, monitor: 1, rids });

test('a world chat line is pushed only to players of the same server, and kept in the log', async () => {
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
  const purse = client.received.findLast(message => message.id === ProtoDef.onPropertyUpdate);
  const diamonds = purse?.body.pro.find((one: { id: number }) => one.id === RoleAttrEnum.Diamond).num;
  expect(diamonds ?? 300).toBe(answer === 'onGMSuccessResp_100003' ? 800 : 300);
});

test('line breaks become blanks, so that no line or comment fills the screen', async () => {
  server = await Server.start();
  const client = await TestClient.enter(server, 'ann');
  const line = await client.ask(ProtoDef.onChatGroup, say('a\n\r\n\nb'));
  expect(line).toMatchObject({ chatMsg: { chatData: 'a b' } });
  const [heroId] = tables.HeroBaseCfg.keys();
  const comment = await client.ask(ProtoDef.onDisscussionAddReq_263004, { heroId: Number(heroId), commont: 'a\n\nb' });
  expect(comment).toMatchObject({ disscussion: { commont: 'a b' } });
});

test('a player without a guild cannot write in the guild channel', async () => {
  server = await Server.start();
  const client = await TestClient.enter(server, 'ann');
  await client.ask(ProtoDef.QuitFactionReq, {});
  expect(await client.ask(ProtoDef.onChatGroup, { type: 4, chatData: 'hi' })).toEqual({ error: Refusal.NoGuild });
});

test.each([
  ['a read-only channel', { type: 4, subtype: 1, chatData: 'hi' }, Refusal.BadRequest],
  ['the system channel', { type: 1, chatData: 'hi' }, Refusal.BadRequest],
  ['a team without being in one', { type: 5, subtype: 2, chatData: 'hi' }, chatRefusals.codes.NoTeam],
  ['a line that is too long', say('长'.repeat(61)), Refusal.BadRequest],
  ['a line within the cool-down', say('again'), chatRefusals.codes.TooFast],
])('refuses %s', async (_, request, error) => {
  server = await Server.start();
  const client = await TestClient.enter(server, 'ann');
  await client.ask(ProtoDef.onChatGroup, say('first'));
  expect(await client.ask(ProtoDef.onChatGroup, { monitor: 1, ...request })).toEqual({ error });
});

test('a gift in the guild chat goes to the first claimer and keeps its expiry', async () => {
  server = await Server.start();
  const clients = [];
  for (const account of ['ann', 'bob', 'cat', 'outsider']) clients.push(await TestClient.enter(server, account));
  const [ann, bob, cat, outsider] = clients;
  await outsider.ask(ProtoDef.QuitFactionReq, {});
  reward(server.game.everybody()[0], RewardType.GET_ITEM, [prop(COUPONS.fund.id)]);
  const [coupon] = (await ann.next(ProtoDef.onAddProp)).body.list;
  const gift = { propCode: coupon.propCode, type: GiftTarget.Picked, rid: server.game.everybody()[3].rid };
  expect(await ann.ask(ProtoDef.onSendProp, gift)).toEqual({ error: chatRefusals.codes.Stranger });
  await ann.ask(ProtoDef.onSendProp, { ...gift, type: GiftTarget.Guild });
  server.game.moveClock('+1h');

  const { chatMsg } = (await bob.next(ProtoDef.onChatGroup)).body;
  const claim = { propCode: Number(chatMsg.templateFiters[0].split('_')[3]) };
  const answers = [];
  for (const client of [ann, outsider, bob, cat]) answers.push(await client.ask(ProtoDef.onGetSendProp, claim));
  const { OwnGift, GiftGone } = chatRefusals.codes;
  expect(answers).toEqual([{ error: OwnGift }, { error: Refusal.NoRight }, {}, { error: GiftGone }]);
  expect(bob.bodies(ProtoDef.onAddProp)).toMatchObject([{ list: [{ overDueTime: coupon.overDueTime }] }]);
  expect(outsider.names).not.toContain('onChatGroup');
});

test.each([
  ['the sample player', false, 3],
  ['a beginner', true, 0],
])('with computer chat on, %s is invited once to each open team mode', async (_, isNew, count) => {
  server = await Server.start({ isNew, hasChatter: true });
  // The team arena is in season.
  server.game.moveClock('wed 10:00');
  const client = await TestClient.enter(server, 'ann', 12);
  for (const step of ['+1m', '+1m']) {
    server.game.moveClock(step);
    server.game.tick();
  }
  expect((await client.ask(ProtoDef.onChatGroupLog, { type: ChatType.Team })).chatMsg).toHaveLength(count);
});
