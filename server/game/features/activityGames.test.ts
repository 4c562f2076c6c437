import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { EActTaskStatus } from '#enums/activityGames';
import { BattleType } from '#enums/battle';
import { ProtoDef } from '#enums/ProtoDef';
import { RoleAttrEnum } from '#enums/RoleAttrEnum';
import { Server } from '../../Server';
import { tables } from '../../tables';
import { Act, ActProp } from '../../tables/activityProps';
import { Refusal } from '../../tables/errors';
import { equipId } from '../../tables/gearIds';
import { diamonds, give, prop } from '../../tables/give';
import { Item } from '../../tables/items';
import { refusals as payments } from '../../tables/payments';
import { refusals as stars } from '../../tables/stars';
import { droppingSeconds } from '../activityDrops';
import { openActivity } from '../activityPeriods';
import { countOf, receive, take } from '../goods';
import type { Player } from '../Player';
import { recordFight } from '../playerActions';
import { TestClient } from '../TestClient';
import { HOUR } from '../time/calendar';
import { heroesOf } from './heroes';

/** Of the class suit's recipe. */
const LAST_PIECE = give(RoleAttrEnum.Equip, 1, equipId(4, 6));
const SHOP = 6011001;
const FORGE = 6202001;
const LOTTERY = 6209001;
const SANCTUARY = 6012001;

let server: Server;
let client: TestClient;
let player: Player;
let accounts = 0;

beforeAll(async () => {
  server = await Server.start();
  server.game.moveClock('10:00');
});
afterAll(() => server.stop());
beforeEach(async () => {
  client = await TestClient.enter(server, `player${accounts++}`);
  player = server.game
    .everybody()
    .filter(({ connection }) => connection)
    .at(-1)!;
  for (const id of [Act.Boss, Act.Cards, FORGE, LOTTERY, SANCTUARY]) openActivity(player, id);
});

test.each<[string, ProtoDef, object, Refusal]>([
  ['a negative count', ProtoDef.BuyShopActiReq, { activityId: SHOP, id: 101, num: -1 }, Refusal.BadRequest],
  ['more than the cap', ProtoDef.BuyShopActiReq, { activityId: SHOP, id: 101, num: 11 }, Refusal.SoldOut],
  ["another shop's goods", ProtoDef.BuyShopActiReq, { activityId: SHOP, id: 201, num: 1 }, Refusal.BadRequest],
  [
    'a closed exchange',
    ProtoDef.BuyConvertActiReq,
    { activityId: Act.Exchange, id: 105, num: 1 },
    payments.codes.Ended,
  ],
  ['no suit', ProtoDef.GrayDwarfExchangeReq, { activityId: FORGE, id: 103, select: -1 }, Refusal.BadRequest],
  ['no equipment', ProtoDef.GrayDwarfExchangeReq, { activityId: FORGE, id: 103, select: 0 }, Refusal.TooPoor],
  ['an unreached tier', ProtoDef.onPointsAwardReq_1213003, { activityId: Act.Boss, id: 101 }, Refusal.NotReached],
  ['a throw without dice', ProtoDef.onFishRiskThrowReq_1360003, { aid: Act.Dice }, Refusal.TooPoor],
  ["a task's later repeat", ProtoDef.onFishRiskTaskRewardReq_1360004, { aid: Act.Dice, tid: 102 }, Refusal.BadRequest],
  ['an unfinished task', ProtoDef.onFishRiskTaskRewardReq_1360004, { aid: Act.Dice, tid: 108 }, Refusal.NotReached],
  [
    'a flip before the choice',
    ProtoDef.onLuckTreasureDrawReq_1361005,
    { aid: Act.Cards, local: 1 },
    Refusal.BadRequest,
  ],
  ["a later turn's prize", ProtoDef.onLuckTreasureSelectReq_1361003, { aid: Act.Cards, tid: 107 }, Refusal.NotReached],
  [
    'a small prize as the big one',
    ProtoDef.onLuckTreasureSelectReq_1361003,
    { aid: Act.Cards, tid: 110 },
    Refusal.BadRequest,
  ],
  ['five draws', ProtoDef.LotteryDraw, { activityId: LOTTERY, num: 5 }, Refusal.BadRequest],
])('refuses %s', async (_, id, body, error) => {
  take(
    player,
    [prop(ActProp.Dice), LAST_PIECE].map(item => ({ ...item, num: countOf(player, item.attr, item.id) })),
  );
  expect(await client.askUnchecked(id, body)).toEqual({ error });
});

test('the sanctuary refuses a hero given twice, a wrong one, and a second exchange', async () => {
  const idsOf = (cardId: number) => heroesOf(player).flatMap(hero => (hero.cardId === cardId ? hero.id : []));
  const [first, second] = idsOf(1060105);
  const offer = (...heroCode: number[]) =>
    client.ask(ProtoDef.SanctuaryExchangeReq, { activityId: SANCTUARY, id: 101, heroCode });
  expect(await offer(first, first)).toEqual({ error: Refusal.BadRequest });
  expect(await offer(first, idsOf(1060106)[0])).toEqual({ error: stars.codes.WrongMaterials });
  expect(await offer(first, second)).toMatchObject({ id: 101 });
  expect(await offer(...idsOf(1160105))).toEqual({ error: Refusal.Received });
});

test('on the last floor of the endless tower its tasks end: the finished one can be claimed, the next is not listed', async () => {
  const task = [...tables.FishRiskTaskCfg.values()].find(({ value }) => value.detail === BattleType.Tower)!;
  const listed = async () => {
    const { tasks = [] } = await client.ask(ProtoDef.onFishRiskTaskReq_1360001, { aid: Act.Dice });
    return tasks.filter(({ templateId }) => tables.FishRiskTaskCfg.get(templateId)!.typeId === task.typeId);
  };
  expect(await listed()).toHaveLength(1);
  recordFight(player, BattleType.Tower, true, task.showNum[0]);
  server.game.commands.get('tower')!(player, String(tables.TowInfCfg.size));
  expect(await listed()).toMatchObject([{ templateId: task.id, rewardStatus: EActTaskStatus.Done }]);
  await client.ask(ProtoDef.onFishRiskTaskRewardReq_1360004, { aid: Act.Dice, tid: task.id });
  expect(await listed()).toEqual([]);
});

test('a throw moves by its points, counts the end cell, and never stops there', async () => {
  receive(player, [prop(ActProp.Dice, 60)]);
  let position = 0;
  for (let i = 0; i < 60; i++) {
    const reply = await client.ask(ProtoDef.onFishRiskThrowReq_1360003, { aid: Act.Dice });
    const reached = position + (reply as { point: number }).point;
    position = reached > 21 ? reached - 21 : reached;
    expect(reply).toMatchObject({ local: position, isReset: reached > 21 });
    expect(position).not.toBe(21);
  }
});

test('the lottery pays its extra prize when the bar fills, and not before', async () => {
  const before = countOf(player, diamonds(0).attr);
  const gains: number[] = [];
  receive(player, [prop(Item.LotteryTicket, 110)]);
  for (let i = 0; i < 11; i++) {
    await client.ask(ProtoDef.LotteryDraw, { activityId: LOTTERY, num: 10 });
    gains.push(countOf(player, diamonds(0).attr) - before);
  }
  expect(gains.slice(-3)).toEqual([0, 500, 500]);
});

test('idle time earns drops only while their activity runs, and not on the last day of the drop exchange', () => {
  const hours = (activityId: number) => Math.round(droppingSeconds(player, activityId, 8 * HOUR) / HOUR);
  expect([hours(Act.Drop), hours(Act.Exchange)]).toEqual([8, 0]);
  server.game.moveClock('+5d');
  server.game.moveClock('03:00');
  expect(hours(Act.Drop)).toBe(5);
});
