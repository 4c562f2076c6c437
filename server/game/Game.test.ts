import { afterEach, beforeEach, expect, test } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import { Server } from '../Server';
import { Refusal } from '../tables/errors';
import type { GameFault } from './faults';
import { heroesOf } from './features/heroes';
import { TestClient } from './TestClient';

let server: Server;
beforeEach(async () => {
  server = await Server.start({ isNew: true });
});
afterEach(() => server.stop());

test.each([
  ['that only the server sends', ProtoDef.MineTeamDataResp, {}, Refusal.NotOpen],
  ['that does not exist', 7, {}, Refusal.NotOpen],
  ['with a text for a number', ProtoDef.onHeroUpgrade, { heroCode: 'x' }, Refusal.BadRequest],
  ['with half a number', ProtoDef.onHeroUpgrade, { heroCode: 1.5 }, Refusal.BadRequest],
  ['without a record', ProtoDef.onHeroUpgrade, [], Refusal.NoHero],
])('a request %s is refused without stopping the game', async (_, id, body, error) => {
  const client = await TestClient.enter(server, 'ann');
  expect(await client.askUnchecked(id, body)).toEqual({ error });
  expect(await client.ask(ProtoDef.onGetPrivateRids)).toEqual({ roles: [] });
});

const upgrade = async (client: TestClient) => {
  const [hero] = heroesOf(server.game.everybody()[0]);
  client.send(client.frame(ProtoDef.onHeroUpgrade, { heroCode: hero.id }));
  await Promise.race([client.closed, client.next(ProtoDef.onHeroUpgrade, ProtoDef.onErrorResq)]);
  return hero.level;
};

test.each<[string, GameFault, unknown, number]>([
  ['drops the request', { drop: true }, undefined, 1],
  ['loses the answer', { lose: true }, undefined, 2],
  ['cuts the answer', { garble: true }, undefined, 2],
  ['refuses', { refuse: Refusal.Waiting }, { error: Refusal.Waiting }, 1],
  ['says something else', { reply: { heroLv: 9 } }, { heroCode: expect.any(Number), heroLv: 9 }, 2],
])('a fault %s', async (_, fault, answer, level) => {
  const client = await TestClient.enter(server, 'ann');
  client.received = [];
  server.game.faults.inject('onHeroUpgrade', { ...fault, times: 1 });
  expect(await upgrade(client)).toBe(level);
  expect(client.received.at(-1)?.body).toEqual(answer);
  // The request whose answer was lost was paid once, and the next request sees the hero's new level.
  if (answer === undefined) expect(await upgrade(await TestClient.enter(server, 'ann'))).toBe(level + 1);
});

test('injected faults delay or repeat a response', async () => {
  const client = await TestClient.enter(server, 'ann');
  client.received = [];
  server.game.faults.inject('onGetPrivateRids', { delay: 30 });
  server.game.faults.inject('onGuideStep', { repeat: true });
  for (const id of [ProtoDef.onGetPrivateRids, ProtoDef.onGuideStep]) client.send(client.frame(id));
  await client.next(ProtoDef.onGetPrivateRids);
  expect(client.names).toEqual(['onGuideStep', 'onGuideStep', 'onGetPrivateRids']);
});

test('faults can be injected over HTTP only if the server allows it', async () => {
  const own = await Server.start({ isTest: true });
  const control = async ({ url }: Server, query: string) =>
    (await (await fetch(`${url}/?action=test.${query}`)).json()).code;
  const fault = encodeURIComponent('{"drop":true,"times":1}');
  expect(await control(server, `play&on=connect&fault=${fault}`)).toBe(404);
  expect(await control(own, `play&on=connect&fault=${fault}`)).toBe(200);
  await expect(TestClient.connect(own)).rejects.toThrow();
  const client = await TestClient.connect(own);
  expect(await control(own, 'drop')).toBe(200);
  await client.closed;
  await own.stop();
});
