import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { Server } from '../../Server';
import { Refusal } from '../../tables/errors';
import { gold, prop } from '../../tables/give';
import { Item } from '../../tables/items';
import { receive } from '../goods';
import type { Player } from '../Player';
import { TestClient } from '../TestClient';
import { replay, train } from './fight';
import { heroesOf } from './heroes';
import { setLevel } from './purse';
import { totemsOf } from './totem';

const formationId = FormationType.THRESHOLD_ATK;

let server: Server;
let client: TestClient;
let player: Player;
const start = async (isNew: boolean, isTest = true) => {
  // No tick of the server's clock pushes anything.
  vi.useFakeTimers({ toFake: ['setInterval', 'clearInterval'] });
  server = await Server.start({ isNew, isTest });
  client = await TestClient.enter(server, 'ann');
  [player] = server.game.everybody();
};
beforeEach(() => start(true));
afterEach(async () => {
  await server.stop();
  vi.useRealTimers();
});

test('a formation has six places, and takes only the player’s own heroes', async () => {
  const ask = () => client.ask(ProtoDef.onFormationReq, { formationId });
  const save = async (...heroIds: number[]) =>
    (await client.ask(ProtoDef.onFormationSave, { formationId, heroIds, totemId: 2 })).result;
  expect(await ask()).toEqual({ formationId, heroIds: [0, 0, 0, 0, 0, 0], totemId: 0 });
  const [{ id }, other] = heroesOf(player);
  expect([await save(0, id), await save(0, 0), await save(id, id), await save(7)]).toEqual([0, 1, 1, 1]);
  expect(await ask()).toEqual({ formationId, heroIds: [0, id, 0, 0, 0, 0], totemId: 2 });
  await save(other.id, id);
  heroesOf(player).splice(0, 1);
  expect((await ask()).heroIds).toEqual([other.id, 0, 0, 0, 0, 0]);
});

test('the reward message is sent before the fight report; a fight without heroes sends neither', async () => {
  expect(await client.ask(ProtoDef.FightResult)).toEqual({ error: Refusal.NoHero });
  await server.stop();
  await start(false);
  const pushes = await client.during(() => train(player, 0, 2));
  const results = pushes.filter(([name]) => ['FightResult', 'onAwardShowResp'].includes(name));
  expect(results.map(([name]) => name)).toEqual(['FightResult', 'onAwardShowResp', 'FightResult']);
  expect(results[2][1]).toMatchObject({ t: 2, o: 2, a: { r: { r: player.rid }, w: true }, b: { w: false } });
  const lost = await client.during(() => train(player, 9));
  expect(lost.map(([name]) => name)).toEqual(['FightResult', 'SendActiveTaskResp']);
  expect(await client.during(() => replay(player))).toEqual([['BattleReport', { result: lost[0][1] }]]);
});

test('the console’s battle pays only on a server for tests', async () => {
  await server.stop();
  await start(false, false);
  expect(await client.ask(ProtoDef.FightResult)).toEqual({ error: Refusal.NoRight });
});

test("totems unlock with the player’s level, and their talents with the totem's level", async () => {
  expect(await client.ask(ProtoDef.onTotemListReq)).toEqual({ totems: [] });
  setLevel(player, 25);
  expect(await client.ask(ProtoDef.onTotemListReq)).toMatchObject({ totems: [{ id: 1, activeLv: 1 }] });
  expect(await client.ask(ProtoDef.onUpTotemReq, { id: 2 })).toEqual({ error: Refusal.NotReached });
  expect(await client.ask(ProtoDef.onUpTotemPassiveReq, { id: 1, order: 2 })).toEqual({ error: Refusal.NotReached });
  await server.stop();
  await start(false);
  const rise = () => client.ask(ProtoDef.onUpTotemReq, { id: 3 });
  totemsOf(player)[2].activeLv = 29;
  receive(player, [gold(20_000_000), prop(Item.TotemBlood, 6000)]);
  expect(await rise()).toMatchObject({ id: 3, activeLv: 30, passives: [{ order: 1 }, { order: 2, level: 1 }] });
  for (let level = 31; level <= 100; level++) expect(await rise()).toMatchObject({ activeLv: level });
  expect(await rise()).toEqual({ error: Refusal.MaxLevel });
  expect(await client.ask(ProtoDef.onTotemRebirthReq, { id: 3 })).toEqual({ id: 3 });
  expect(await client.ask(ProtoDef.onTotemRebirthReq, { id: 3 })).toEqual({ error: Refusal.NotReached });
  await client.ask(ProtoDef.onTotemRecordReq_1200006, { id: 3 });
  expect(await client.ask(ProtoDef.onTotemRecordReq_1200006)).toEqual({ id: 3 });
});
