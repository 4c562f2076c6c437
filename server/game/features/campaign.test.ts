import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { FormationType } from '#enums/formation';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { GItem } from '#formats/records';
import { FIRST_STAGE, stageId } from '#formats/stage';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { addTestRow } from '../addTestRow';
import { TestClient } from '../TestClient';
import { client, player, server, useBeginner } from '../useBeginner';
import { campaign } from './campaign';
import { formationOf } from './formation';
import { heroesOf, removeHeroes } from './heroes';
import { setLevel } from './purse';

const { mons, dropExp } = tables.MainLineCfg.get(FIRST_STAGE)!;
const FOE = tables.MonsterGroupCfg.get(mons)!.m1;
const ELITE = tables.MonsterGroupCfg.get(mons + 49)!.m1;
const HOUR = 3_600_000;

let now = 0;
// Before the server starts: it reads the time.
beforeEach(() => {
  vi.spyOn(Date, 'now').mockImplementation(() => now);
  now = new Date(2030, 1, 1).getTime();
});
afterEach(() => {
  vi.restoreAllMocks();
});
useBeginner();

/** The messages that answer a request, up to the campaign's new state, which comes last. */
async function request(id: ProtoDef, body?: object): Promise<[string, Record<string, unknown>][]> {
  client.received = [];
  client.send(client.frame(id, body));
  await client.next(ProtoDef.onHangUpInfo, ProtoDef.onErrorResq);
  return client.received.map(({ id, body }) => [ProtoDef[id], body]);
}

async function line(): Promise<void> {
  const heroIds = heroesOf(player).map(({ id }) => id);
  await client.ask(ProtoDef.onFormationSave, { formationId: 10, heroIds, totemId: 0 });
  expect(formationOf(player, 10).heroIds[0]).toBeTruthy();
}

/** Puts the same monster on every stage: one that always loses, or one that always wins. */
function everywhere(monster: number): void {
  for (const { mons } of tables.MainLineCfg.values()) addTestRow('MonsterGroupCfg', { id: mons, m1: monster, type: 1 });
}

test("other modes default to the campaign's line-up until the player saves one, and once nobody of it is left", async () => {
  await line();
  const placesOf = (formationId: number) => client.ask(ProtoDef.onFormationReq, { formationId });
  const { heroIds } = await placesOf(FormationType.THRESHOLD_ATK);
  expect(await placesOf(FormationType.TOWER_ATK)).toMatchObject({ heroIds });
  // A guild member who has never fought in the war defends with them.
  expect(await placesOf(FormationType.FACTION_CROSSWAR_ATK)).toMatchObject({ heroIds });
  const chosen = { formationId: FormationType.TOWER_ATK, heroIds: [0, heroIds[0], 0, 0, 0, 0] };
  await client.ask(ProtoDef.onFormationSave, { ...chosen, totemId: 0 });
  expect(await placesOf(FormationType.TOWER_ATK)).toMatchObject(chosen);
  expect((await placesOf(FormationType.ARENA_DEF)).heroIds.some(Boolean)).toBe(false);
  removeHeroes(player, heroesOf(player).slice(0, 1));
  expect(await placesOf(FormationType.TOWER_ATK)).toMatchObject({ heroIds: [0, ...heroIds.slice(1)] });
});

test("idle earnings count whole hours, up to the chest's limit", async () => {
  const [[, entry]] = await client.during(() => campaign.enter!(player, false));
  expect(entry).toMatchObject({
    mainLineId: FIRST_STAGE,
    hangUpId: FIRST_STAGE,
    maxHangId: FIRST_STAGE,
    isPass: false,
    accumulateSeconds: 0,
    rewardExpTime: now,
    thresholdRewState: [],
  });
  now += 4000;
  expect(await client.ask(ProtoDef.onHangUpGiveCoin)).toEqual({ error: Refusal.Waiting });
  for (const [hours, paid] of [
    [1, 1],
    [30, 12],
  ]) {
    // After a refused claim the idle time keeps counting.
    now += hours * HOUR - (hours === 1 ? 4000 : 0);
    const replies = await request(ProtoDef.onHangUpGiveCoin);
    const { awards } = replies.find(([, { type }]) => type === RewardType.THRESHOLD)![1] as {
      awards: { item: GItem }[];
    };
    const sum = (attr: number, id: number) => awards.find(({ item }) => item.attr === attr && item.id === id)?.item.num;
    expect(dropExp.map(({ attr, id }) => sum(attr, id))).toEqual(dropExp.map(({ num }) => num * 720 * paid));
    expect(replies.at(-1)).toMatchObject(['onHangUpInfo', { accumulateSeconds: 0, rewardExpTime: now }]);
  }
});

test('only a victory unlocks the next stage; at the end of a chapter and of the map the reply names the next step', async () => {
  await line();
  everywhere(ELITE);
  const lost = await request(ProtoDef.onHangUpFight);
  expect(lost.map(([name]) => name)).toEqual(['FightResult', 'onHangUpInfo']);
  expect(lost[1][1]).toMatchObject({ mainLineId: FIRST_STAGE });

  everywhere(FOE);
  setLevel(player, 1);
  const steps: [at: number, from: number, then: object][] = [
    [FIRST_STAGE, 1, { mainLineId: 10_102, hangUpId: 10_101, maxHangId: 10_101, isPass: false }],
    [stageId(1, 10), 5, { mainLineId: 10_201, hangUpId: 10_110, maxHangId: 10_110, isPass: false }],
    [stageId(10, 10), 40, { mainLineId: 11_010, hangUpId: 11_010, maxHangId: 11_010, isPass: true }],
  ];
  for (const [stage, level, then] of steps) {
    setLevel(player, level);
    Object.assign(player.record.kept.campaign as object, { mainLineId: stage, hangUpId: stage, maxHangId: stage });
    const won = await request(ProtoDef.onHangUpFight);
    const names = won.map(([name]) => name).filter(name => /Award|Fight|LevelUp|HangUp/.test(name));
    // The first stage brings a new level, which is celebrated after the fight.
    const rise = stage === FIRST_STAGE ? ['onLevelUp', 'onAwardShowResp'] : [];
    expect(names.slice(-3 - rise.length)).toEqual(['onAwardShowResp', 'FightResult', ...rise, 'onHangUpInfo']);
    expect(won.find(([name]) => name === 'FightResult')![1]).toMatchObject({
      f: 10,
      c: tables.MainLineCfg.get(stage)!.mons,
    });
    expect(won.at(-1)![1]).toMatchObject(then);
  }
  expect(await client.ask(ProtoDef.onHangUpFight)).toEqual({ error: Refusal.Received });
});

test('idle heroes can be moved to any cleared stage, and earn at its rate', async () => {
  expect(await client.ask(ProtoDef.onHangUp, { mainLineId: 10_102 })).toEqual({ error: Refusal.NotReached });
  expect(await client.ask(ProtoDef.onHangUpFight)).toEqual({ error: Refusal.NoHero });
  Object.assign(player.record.kept.campaign as object, { mainLineId: 10_205, hangUpId: 10_204, maxHangId: 10_204 });
  now += HOUR;
  const moved = await request(ProtoDef.onHangUp, { mainLineId: 10_205 });
  expect(moved).toMatchObject([
    ['onHangUp', {}],
    ['onHangUpInfo', { hangUpId: 10_205, maxHangId: 10_205, accumulateSeconds: 3600, rewardExpTime: now }],
  ]);
  const [{ num }] = tables.MainLineCfg.get(10_204)!.dropExp;
  expect((moved[1][1].accumulateRewards as object[])[0]).toMatchObject({ num: num * 720 });
  expect((await request(ProtoDef.onHangUp, { mainLineId: 10_101 }))[1][1]).toMatchObject({
    hangUpId: 10_101,
    maxHangId: 10_205,
  });
});

test('a stage reward can be claimed once', async () => {
  const claim = () => client.ask(ProtoDef.ThresholdRewRecResp, { id: 10_102 });
  expect(await claim()).toEqual({ error: Refusal.NotReached });
  Object.assign(player.record.kept.campaign as object, { mainLineId: 10_103 });
  const owned = heroesOf(player).length;
  expect(await claim()).toEqual({ thresholdRewState: { id: 10_102, state: 2 } });
  expect(heroesOf(player).length).toBe(owned + 1);
  expect(await claim()).toEqual({ error: Refusal.Received });
});

test('who has won the last stage can go on once a chapter is added', async () => {
  const [last, added] = [stageId(10, 10), stageId(11, 1)];
  Object.assign(player.record.kept.campaign as object, { mainLineId: last, isPass: true });
  addTestRow('MainLineCfg', { ...tables.MainLineCfg.get(last), id: added });
  await TestClient.enter(server, 'ann');
  expect(player.record.kept.campaign).toMatchObject({ mainLineId: added, isPass: false });
});
