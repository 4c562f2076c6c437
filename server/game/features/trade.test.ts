import { afterEach, expect, test, vi } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum as Kind } from '#enums/RoleAttrEnum';
import { tables } from '../../tables';
import { Refusal } from '../../tables/errors';
import { diamonds, give, gold, prop } from '../../tables/give';
import { Item } from '../../tables/items';
import { canPay, reward } from '../goods';
import { client, player, useBeginner } from '../useBeginner';
import { heroesOf } from './heroes';

const CHEST = 12_002;
const CHOICE = 12_003;
const FIREWORK = 12_004;
/** Bosses are rows of `HeroCfg`, too, but have no pieces. */
const PIECES = [...tables.HeroCfg.values()]
  .map(({ cardId, star }) => (star === 5 ? Number(cardId) : 0))
  .find(cardId => tables.PropCfg.has(cardId))!;
const SWORD = 1010;

afterEach(() => {
  vi.restoreAllMocks();
});
useBeginner();

/** Gives a prop, and returns the code of its stack. */
async function own(id: number, num: number): Promise<number> {
  const pushes = await client.during(() => reward(player, RewardType.GET_ITEM, [prop(id, num)]));
  return pushes.find(([name]) => name === 'onAddProp')![1].list[0].propCode;
}
const use = (configId: number, propCode: number, num: number, selects: number[] = []) =>
  client.ask(ProtoDef.onUseProp, { configId, propCode, num, selects });
const won = async () => (await client.next(ProtoDef.onAwardShowResp)).body;
const count = (id: number) => [0, 1, 2, 3, 4, 5, 50, 51].findLast(num => canPay(player, [prop(id, num)]));

test('several chests open in one request, with one combined reward', async () => {
  const code = await own(CHEST, 5);
  vi.spyOn(Math, 'random').mockReturnValue(0.999);
  await use(CHEST, code, 3);
  expect(await won()).toMatchObject({ type: RewardType.ItemUsedReward, awards: [{ item: prop(Item.Spirit, 6000) }] });
  expect(count(CHEST)).toBe(2);
});

test('a whole stack opens at once, however large', async () => {
  const code = await own(CHEST, 3000);
  await use(CHEST, code, 3000);
  expect((await won()).awards.length).toBeGreaterThan(0);
  expect(count(CHEST)).toBe(0);
});

test('a refused use keeps the items: too many, another stack, wrong choices or a full bag', async () => {
  const chests = await own(CHEST, 5);
  const choices = await own(CHOICE, 1);
  const pieces = await own(PIECES, 51);
  const refusals = [
    await use(CHEST, chests, 6),
    await use(CHEST, choices, 1),
    await use(CHEST, chests, -1),
    await use(CHOICE, choices, 1, [1, 1]),
    await use(CHOICE, choices, 1, [1]),
    await use(PIECES, pieces, 51),
  ];
  const room = heroesOf(player);
  while (room.length < 100) room.push({ ...room[0] });
  refusals.push(await use(PIECES, pieces, 50));
  expect(refusals.map(({ error }) => Refusal[error!])).toEqual([
    ...['NoItem', 'BadRequest', 'BadRequest', 'BadRequest', 'BadRequest', 'BadRequest', 'BagFull'],
  ]);
  expect([count(CHEST), count(CHOICE), count(PIECES)]).toEqual([5, 1, 51]);
});

test('hero pieces are composed into a hero; a choice gift gives the chosen item', async () => {
  const pieces = await own(PIECES, 51);
  await use(PIECES, pieces, 50);
  expect([(await won()).awards[0].item, count(PIECES)]).toEqual([give(Kind.Hero, 1, PIECES), 1]);
  await use(CHOICE, await own(CHOICE, 1), 1, [1, 4]);
  expect((await won()).awards).toMatchObject([{ item: prop(Item.BreakStone, 100) }, { item: { num: 50 } }]);
});

test('props are bought and gear is sold at the prices of the tables', async () => {
  const buy = (itemId: number, num: number) => client.ask(ProtoDef.onQuickItemBuy, { itemId, num });
  const sell = (num: number) => client.ask(ProtoDef.onEquipSell, { equip: { equipId: SWORD, num } });
  reward(player, RewardType.GET_ITEM, [diamonds(99), give(Kind.Equip, 3, SWORD)]);
  const before = player.game.stores.get(Kind.Diamond)!.count(player, 0, Kind.Diamond);
  const most = Math.floor(before / 50);
  const answers = [await buy(Item.Spirit, 1), await buy(Item.ArenaTicket, most + 1), await buy(Item.ArenaTicket, -1)];
  expect(answers.map(({ error }) => Refusal[error!])).toEqual(['BadRequest', 'TooPoor', 'BadRequest']);
  await buy(Item.ArenaTicket, 1);
  expect([
    count(Item.ArenaTicket),
    canPay(player, [diamonds(before - 50)]),
    canPay(player, [diamonds(before - 49)]),
  ]).toEqual([1, true, false]);
  expect(await sell(4)).toEqual({ error: Refusal.TooPoor });
  await sell(3);
  expect((await won()).awards[0].item).toEqual(gold(300));
});

test("expired items can't be used, only thrown away", async () => {
  const old = await own(FIREWORK, 1);
  await own(FIREWORK, 1);
  const later = Date.now() + 4 * 86_400_000;
  const now = vi.spyOn(Date, 'now').mockReturnValue(later);
  const late = await own(FIREWORK, 1);
  expect(await use(FIREWORK, old, 1)).toEqual({ error: Refusal.NoItem });
  await client.ask(ProtoDef.onRemoveTimeItem, { propCode: [old, late] });
  const gone = (await client.next(ProtoDef.onSubProp)).body.list;
  now.mockRestore();
  expect([gone.length, gone[0].propCode, count(FIREWORK)]).toEqual([1, old, 2]);
});
