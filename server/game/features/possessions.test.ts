import { expect, test } from 'vitest';
import { EFuncType } from '#enums/EFuncType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { give, hero, prop } from '../../tables/give';
import { Item } from '../../tables/items';
import { pay, reward } from '../goods';
import { client, player, server, useBeginner } from '../useBeginner';
import { heroesOf } from './heroes';

useBeginner();

test("a locked hero can't be consumed", async () => {
  const [{ id: heroId, cardId }] = heroesOf(player);
  expect(await client.ask(ProtoDef.HeroToggleLockReq, { heroId })).toEqual({ protocal: ProtoDef.HeroToggleLockReq });
  expect(client.received[0]).toMatchObject({ id: ProtoDef.onUpdateHero, body: { hero: [{ id: heroId, lock: true }] } });
  expect(() => pay(player, [hero(cardId)])).toThrow();
  await client.ask(ProtoDef.HeroToggleLockReq, { heroId });
  const [[name, { hero: gone }]] = await client.during(() => pay(player, [hero(cardId)]));
  expect([name, gone[0].id, heroesOf(player).length]).toEqual(['onCostHero', heroId, 2]);
});

test('the price of hero slots comes from the table, not from the request', async () => {
  const buy = (count: number) => client.ask(ProtoDef.PackageCapacityBuyReq, { count });
  expect([await buy(-1), await buy(0), await buy(7)]).toEqual([
    { error: Refusal.BadRequest },
    { error: Refusal.BadRequest },
    { error: Refusal.TooPoor },
  ]);
  expect(await buy(6)).toEqual({ isBuy: true });
  expect(client.received[1].body).toEqual({ num: 130, buyCount: 6 });
  expect(await buy(100)).toEqual({ error: Refusal.SoldOut });
});

test('a new hero unlocks its album entry, which can be claimed once', async () => {
  const card = [...tables.HeroCfg.values()].find(({ reward }) => reward.num && !reward.id)!;
  const red = (hasRedPoint: boolean) => ({
    infos: expect.arrayContaining([{ type: EFuncType.HeroTuJian, hasRedPoint }]),
  });
  expect(await client.ask(ProtoDef.onLoadRedDotReq)).toEqual(red(true));
  expect(await client.ask(ProtoDef.onHeroMapAllRewardResp_1250004)).toEqual({});
  expect(await client.ask(ProtoDef.onLoadRedDotReq)).toEqual(red(false));
  const pushes = await client.during(() => reward(player, RewardType.GET_ITEM, [hero(card.cardId)]));
  expect(pushes).toContainEqual(['onAddHeroMapResp_1250003', { data: [{ cardId: card.cardId, reward: false }] }]);
  server.game.moveClock(server.game.now + 1);
  expect((await client.next(ProtoDef.onUpdateRedDotSystemResp)).body).toEqual(red(true));
  const claim = () => client.ask(ProtoDef.onHeroMapRewardReq_1250002, { cardId: card.cardId });
  expect([await claim(), await claim()]).toEqual([{ cardId: card.cardId }, { error: Refusal.Received }]);
});

test('props are taken from the stack that expires first, and never after their expiry', async () => {
  const stacks = player.record.kept.props as { list: { propId: number; num: number; overDueTime: number }[] };
  const [spirit] = stacks.list.filter(({ propId }) => propId === Item.Spirit);
  const soon = Math.floor(Date.now() / 1000) + 100;
  stacks.list.push({ ...spirit, num: 3, overDueTime: soon }, { ...spirit, num: 9, overDueTime: 1 });
  const [[, { list }]] = await client.during(() => pay(player, [prop(Item.Spirit, 5)]));
  expect(list.map(({ num }: { num: number }) => num)).toEqual([3, 2]);
  expect(() => pay(player, [prop(Item.Spirit, 4999)])).toThrow(`refused: ${Refusal.TooPoor}`);
});

const equip = (num: number) => ({ equip: [{ equip: { equipId: 5, num } }] });
const inscription = (num: number) => ({ epigraphData: [{ temId: 5, num }] });

test.each([
  [RoleAttrEnum.Equip, ['onGetEquip', equip(3)], ['onCostEquip', equip(2)]],
  [
    RoleAttrEnum.Ming,
    ['onEpigraphUpdateResp_1320050', inscription(3)],
    ['onEpigraphUpdateResp_1320050', inscription(1)],
  ],
])('gear of the kind %i is pushed as the changed pieces, or as the rest of a stack', async (kind, won, paid) => {
  expect(await client.during(() => reward(player, RewardType.GET_ITEM, [give(kind, 3, 5)]))).toMatchObject([won, {}]);
  expect(await client.during(() => pay(player, [give(kind, 2, 5)]))).toMatchObject([paid]);
  expect(() => pay(player, [give(kind, 2, 5)])).toThrow(`refused: ${Refusal.TooPoor}`);
});
