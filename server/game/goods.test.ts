import { expect, test } from 'vitest';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { tables } from '../tables';
import { Refusal } from '../tables/errors';
import { diamonds, give, gold, hero, prop } from '../tables/give';
import { Item } from '../tables/items';
import { heroesOf } from './features/heroes';
import { pay, reward } from './goods';
import { client, player, useBeginner } from './useBeginner';

useBeginner();

test("a hero's level-up pushes the payment before the reply", async () => {
  const [{ id }] = heroesOf(player);
  const answer = await client.ask(ProtoDef.onHeroUpgrade, { heroCode: id });
  expect(answer).toEqual({ heroCode: id, heroLv: 2 });
  const [{ num: coins }, { num: spirit }] = tables.HeroUpCfg.get(2)!.cost;
  expect(client.names).toEqual(['onPropertyUpdate', 'onSubProp', 'onUpdateHero', 'TotalPowerResp', 'onHeroUpgrade']);
  expect(client.received[0].body.pro).toContainEqual({ id: RoleAttrEnum.Gold, num: 20_000 - coins });
  expect(client.bodies(ProtoDef.onSubProp)[0].list).toMatchObject([{ propId: Item.Spirit, num: spirit }]);
});

test("a price that the player can't fully pay takes nothing", async () => {
  const costs = [gold(10_000), gold(10_001)];
  expect(() => pay(player, costs)).toThrow(`refused: ${Refusal.TooPoor}`);
  expect(() => pay(player, [gold(1), prop(Item.BreakStone)])).toThrow();
  expect(() => pay(player, [gold(-1)])).toThrow(RangeError);
  expect(await client.during(() => pay(player, [gold(20_000)]))).toMatchObject([
    ['onPropertyUpdate', { pro: [{ num: 0 }, {}, {}, {}] }],
  ]);
});

test('a reward is stored before it is shown', async () => {
  const goods = [diamonds(5), prop(Item.Spirit, 3), hero(2460105), diamonds(5)];
  const messages = await client.during(() => reward(player, RewardType.GET_ITEM, goods));
  expect(messages.map(([name]) => name)).toEqual([
    ...['onPropertyUpdate', 'onAddProp', 'onGetHero', 'onAddHeroMapResp_1250003', 'AddHeadResp', 'TotalPowerResp'],
    // The new hero counts for a task of the boot camp.
    'onSendTrainDataResp_1319050',
    'onAwardShowResp',
  ]);
  const awards = [diamonds(10), prop(Item.Spirit, 3), hero(2460105)].map((item, order) => ({
    item,
    content: '',
    order,
  }));
  expect(messages.at(-1)![1]).toEqual({ type: RewardType.GET_ITEM, awards });
});

test('experience raises the level, and each level gives its rewards', async () => {
  const need = [1, 2].map(level => tables.RoleUpCfg.get(level)!.exp);
  const messages = await client.during(() =>
    reward(player, RewardType.GET_ITEM, [give(RoleAttrEnum.Exp, need[0] + need[1] + 7)]),
  );
  expect(messages[0][1]).toMatchObject({ pro: expect.arrayContaining([{ id: RoleAttrEnum.Exp, num: 7 }]) });
  expect(messages[1]).toEqual(['onLevelUp', { level: 3, exp: 7 }]);
  const prizes = [2, 3].flatMap(level => tables.RewalevelCfg.get(level)!.reWard);
  const coins = prizes.reduce((sum, { attr, num }) => sum + (attr === RoleAttrEnum.Gold ? num : 0), 0);
  expect(messages[3][1]).toMatchObject({ type: RewardType.Role_LevelUp, awards: [{ item: gold(coins) }, {}] });
});
