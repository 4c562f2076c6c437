import { expect, it } from 'vitest';
import type { ItemBox } from '#core/component/ItemBox';
import { DailyType } from '#enums/daily';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { PeriodGoal, TaskState } from '#enums/tasks';
import { heroesOf } from '../server/game/features/heroes';
import { friendsOf } from '../server/game/friends';
import { receive } from '../server/game/goods';
import { tables } from '../server/tables';
import { diamonds, gold, hero, prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { TO_NORMAL_SUMMON } from '../server/tables/jumps';
import * as game from './quietGame';

// What the tables of all kinds of tasks promise: the way to a goal, and that reaching it counts.

game.useGame();

/** A node that only the jump's own screen shows. */
const SCREENS: Record<string, string | undefined> = {
  [EEvent.HangUpView]: 'HangUpView',
  [EEvent.HeroBag]: 'HeroBag2',
  [EEvent.DailyTasksMain]: '完成5个日常任务',
  [EEvent.SignMain]: 'SignMainView',
  [EEvent.MatrixView]: 'MatrixView',
  [TO_NORMAL_SUMMON]: '免费2次',
  [EEvent.MidaOpen]: 'MidaTouchView',
  [EEvent.ShopMain]: 'ShopMainView',
  [EEvent.HangUpFastView]: 'FastExpView',
  [EEvent.TowerMain]: 'TowerSelectView',
  [EEvent.jjc_arena_main]: 'JJCArenaMainView2',
  [EEvent.Daily_Main]: 'DailyMainView',
  [EEvent.GuildDonateViewOpen]: 'GuildDonateView',
  [EEvent.EYuanZhengMain]: 'YuanZhengMainView',
  [EEvent.StrongerView]: 'StrongerView',
  [EEvent.Friend_Main]: '一键收送',
  [EEvent.Fountain_FountainView]: '许愿1次',
  [EEvent.HeroResolveView]: 'HeroResolveView',
  [EEvent.HeroComView]: 'HeroComView',
  [EEvent.Equip_ComposeMain]: 'EquipCompose',
};

const periodTasks = [...tables.ActiveTaskCfg.values()].filter(({ typeId }) => typeId !== PeriodGoal.AllDone);
/** The day's login is done before anybody can see it. */
const isAlwaysDone = ({ typeId, num }: (typeof periodTasks)[number]) => typeId === PeriodGoal.Login && num[0] === 1;

it.each([
  ['任务', 'DailyTasksItem', periodTasks.filter(row => !isAlwaysDone(row)).map(row => [row, row.getPath[0]] as const)],
  ['成就', 'AchievementListItem', [...tables.AchieveCfg.values()].map(row => [row, row.getPath] as const)],
  ['训练营', 'BootCampListItem', [...tables.TrainingCampCfg.values()].map(row => [row, row.getPath] as const)],
  ['七日目标', 'QiriTaskItem', [...tables.SevenTargetTaskCfg.values()].map(row => [row, row.goTo[0]] as const)],
])('opens the screen behind each "go" button of %s', async (button, cellName, rows) => {
  for (const [jump, row] of new Map(rows.map(([row, jump]) => [jump, row]))) {
    await game.tap(button);
    if (jump === Number(EEvent.DailyTasksMain)) await game.tap('周常任务');
    await game.pass(1000);
    const cell = game.findAll(cellName).find(each => (each as ItemBox).index === 0) as ItemBox<object>;
    cell.updateCell({ id: row.id, row, num: 0, state: TaskState.Open });
    await game.tap('前往', cell);
    await game.pass(2000);
    const screen = SCREENS[String(jump)] ?? `a screen that SCREENS lacks, of jump ${jump}`;
    expect(game.sees(screen), `${row.id} leads to ${screen}`).toBe(true);
    // A page of the main menu lies beneath all windows.
    if (/^(HangUpView|HeroBag2)$/.test(screen)) expect(game.topView(), `${row.id}`).toBeUndefined();
    await game.closeViews();
    await game.tap('主城');
  }
});

const MODES = { campaign: { isPass: true }, tower: { cleared: tables.TowInfCfg.size } };

it.each([
  ['in the middle of the game', {}, []],
  ['who has finished every mode', MODES, ['挑战1次无尽之塔']],
])('a player %s can do each daily and weekly task that is listed', async (_, finished, missing) => {
  const { client, player } = await game.joinAs(`busy${missing.length}`);
  await client.ask(ProtoDef.TowerDataReq);
  for (const [mode, state] of Object.entries(finished)) Object.assign(player.record.kept[mode] as object, state);
  const recipe = [...tables.EquipSmeltCfg.values()][0];
  const cheapHero = [...tables.HeroCfg.values()].find(({ star }) => star === 3)!;
  receive(player, [diamonds(9000), gold(9_000_000), hero(cheapHero.cardId), ...recipe.cost]);
  receive(
    player,
    [Item.CommonTicket, Item.HighTicket, Item.LuckCoin].map(id => prop(id)),
  );
  const spare = heroesOf(player).at(-1)!;
  const { opponents = [] } = await client.ask(ProtoDef.onArenaGetInfoReq_110001);
  const { msgShop = [] } = await client.ask(ProtoDef.onShopDataReq, { type: 1 });
  await client.ask(ProtoDef.onExploreChooseDegreeReq, { degree: 1 });
  const requests = [
    [ProtoDef.SignInResp, { day: 12 }],
    [ProtoDef.onHangUpGiveCoin, {}],
    [ProtoDef.SummonNormalHero, { count: 1 }],
    [ProtoDef.SummonHighHero, { count: 1 }],
    [ProtoDef.FreeRecResp, {}],
    [ProtoDef.AdventureBuyResp, {}],
    [ProtoDef.onGiveLoveReq, { fid: friendsOf(player)[0].rid }],
    [ProtoDef.TowerBattle, {}],
    [ProtoDef.onDailyFightReq, { tid: [...tables.DailyCfg.values()].find(({ type }) => type === DailyType.Gold)!.id }],
    [ProtoDef.onFountainTurn, { type: 1, luckType: 1 }],
    [ProtoDef.onHeroDecompose, { heroIds: [spare.id] }],
    [ProtoDef.onShopBuyGoodsReq, { id: msgShop[0].msgGoods![0].id, num: 1 }],
    [ProtoDef.onEquipCompose, { equip: { equipId: recipe.equipId, num: 1 } }],
    [ProtoDef.onArenaPkReq_110004, { target: opponents[0].id }],
    [ProtoDef.DonateReq, { type: 1 }],
    [ProtoDef.onExploreFightReq, { heroIds: [heroesOf(player)[0].id] }],
    [ProtoDef.RecActiveTaskRewResp, { id: periodTasks.find(isAlwaysDone)!.id }],
  ] as const;
  // Some are answered by pushes alone, and a finished mode refuses its own.
  await client.during(() => {
    for (const [id, body] of requests) client.send(client.frame(id, body));
  });

  const { msgActiveData = [] } = await client.ask(ProtoDef.ActiveDataResp);
  const listed = msgActiveData.flatMap(({ msgActiveTask }) => msgActiveTask);
  const undone = periodTasks.filter(({ id }) => listed.some(task => task.id === id && !task.num));
  expect(undone.map(({ name }) => name)).toEqual([]);
  const unlisted = periodTasks.filter(({ id }) => !listed.some(task => task.id === id));
  expect(unlisted.map(({ name }) => name)).toEqual(missing);
});
