import { describe, expect, test } from 'vitest';
import { GuildData } from '#app/data/GuildData';
import { GuildExploreData } from '#app/data/guild/GuildExploreData';
import { GuildRiskData } from '#app/data/guild/GuildRiskData';
import { GuildTaskData } from '#app/data/guild/GuildTaskData';
import { GuildBossModel } from '#app/model/GuildBossModel';
import { GuildModel } from '#app/model/GuildModel';
import type { GuildTaskView } from '#app/view/guild/task/GuildTaskView';
import { R } from '#core/R';
import { ScreenUpdate } from '#core/view/ScreenUpdate';
import { ViewMgr } from '#core/view/ViewMgr';
import { EEvent } from '#enums/event/EEvent';
import { GuildPosition, GuildRedPointType } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import type { FTreasure } from '#formats/messages/guildBosses';
import { heroesOf, removeHeroes } from '../server/game/features/heroes';
import { ownGuild } from '../server/game/guild';
import { stagesOf } from '../server/game/guild/adventure';
import { enrol } from '../server/game/guild/guilds';
import { mailboxOf } from '../server/game/mail';
import { actionTotal, PlayerAction } from '../server/game/playerActions';
import { roleOf } from '../server/game/role';
import { HOUR } from '../server/game/time/calendar';
import { Refusal } from '../server/tables/errors';
import { diamonds } from '../server/tables/give';
import { BossMail, bossRefusals, guildCoins } from '../server/tables/guildBosses';
import * as game from './quietGame';

game.useGame();

async function open(notification: EEvent, view: string): Promise<void> {
  await game.until(() => GuildData.getGuildDetail() !== undefined);
  R.notifyView(notification);
  await game.see(view);
  await game.pass(1000);
}

/** From the formation editor to the screen that opened it. */
async function fightItOut(): Promise<void> {
  await game.tap('挑战', 'BattleSetView');
  await game.skipBattle();
  await game.tap('btn_sure', 'BattleResult');
  await game.pass(1500);
}

const mailsOf = (tid: number) => mailboxOf(game.me()).mails.filter(mail => mail.tid === tid);
const isRed = (type: GuildRedPointType): boolean => GuildData.getRedPointByType(type);

describe('the adventure', () => {
  const stages = () => stagesOf(game.server.game, ownGuild(game.me()));
  const openRoad = () => open(EEvent.GuildRiskViewOpen, 'GuildRiskView');

  async function openLivingBoss(): Promise<void> {
    await openRoad();
    await game.tap(`m_Boss${((stages().length - 1) % 5) + 1}`);
    await game.see(/今日剩余挑战次数/);
  }

  test('each boss answers a tap by its state, and the arrows stop at the current chapter', async () => {
    await openRoad();
    expect([game.textOf('lbl_title'), game.sees('btn_right')]).toEqual(['第二章', false]);
    await game.tap('m_Boss5');
    expect(game.toasts).toEqual(['请先通过前一关']);
    await game.tap('btn_left');
    expect([game.textOf('lbl_title'), game.sees('btn_left'), game.sees('img_rightRed')]).toEqual([
      '第一章',
      false,
      true,
    ]);
    await game.tap('m_Boss1');
    await game.see('GuildHurtRankItem');
    expect(game.textOf('lbl_rank', 'box_own')).toBe('我的排名：未上榜');
    ViewMgr.history();
    R.notifyView(EEvent.UpdateRiskChapter);
    await game.see('第二章');
  });

  test('two fights are free, the third costs diamonds, and the damage enters the ranking', async () => {
    await game.setGoods(diamonds(25), guildCoins(0));
    await openLivingBoss();
    const prices = [];
    for (let i = 0; i < 3; i++) {
      prices.push(game.textOf('lbl_num', 'btn_fight'));
      await game.tap('btn_fight');
      await fightItOut();
    }
    expect(prices).toEqual(['0', '0', '20']);
    expect(game.textOf('lbl_count')).toBe('今日剩余挑战次数：2/5');
    expect(game.textOf('lbl_rank', 'box_own')).toMatch(/我的排名：\d/);
    expect([game.owned(diamonds(0)), game.owned(guildCoins(0))]).toEqual([5, 3 * 70]);
    await game.tap('btn_fight');
    expect(game.sees('BattleSetView')).toBe(false);
  });

  test('a box is claimed once, and a living boss shows locked ones without asking', async () => {
    await openRoad();
    await game.tap('box5');
    await game.tap('未解锁');
    expect(game.sent(ProtoDef.onRiskBossBoxReq_128054)).toEqual([]);
    await game.closeViews();

    await openRoad();
    await game.tap('box1');
    const boxes = stages()[5].boxes.length;
    await game.doubleTap('未领取');
    await game.see('AwardTips');
    expect([stages()[5].boxes.length, GuildRiskData.getBoxState(6)]).toEqual([boxes + 1, 2]);
  });

  test('the make-up claim pays the lowest bands of the missed stages together, once', async () => {
    await game.setGoods(diamonds(60), guildCoins(0));
    await openRoad();
    await game.tap('补领奖励');
    const [shown] = GuildRiskData.getRepairRewards();
    await game.tap('确定', 'GuildRepairTips');
    await game.tap('确定', 'AwardTips');
    expect(shown).toEqual(guildCoins(0.4 * (600 + 650)));
    expect([game.owned(diamonds(0)), game.owned(shown), game.sees('btn_repair')]).toEqual([10, shown.num, false]);
  });

  test('a boss that is added once all others are dead can be fought', async () => {
    stages().pop();
    await openLivingBoss();
    await game.tap('btn_fight');
    await game.see('BattleSetView');
  });

  test('a kill mails the rewards, greys the fight and opens the next stage', async () => {
    const killed = stages().length;
    stages()[killed - 1].hp = 1;
    await openLivingBoss();
    expect(game.sees('1 %')).toBe(true);
    await game.tap('挑战');
    await fightItOut();
    await game.tap('挑战');
    expect(game.toasts).toEqual(['首领已被击败']);
    expect([mailsOf(BossMail.RiskKiller).length, mailsOf(BossMail.RiskRank).length]).toEqual([1, 1]);
    ViewMgr.history();
    await game.pass(500);
    expect(GuildRiskData.getRiskInfo(killed)).toMatchObject({ type: 2, isRepair: false, boxType: 1 });
    expect(GuildRiskData.getRiskInfo(killed + 1)?.type).toBe(1);
  });
});

describe('the treasure hunt', () => {
  const openHunt = () => open(EEvent.GuildExploreBossListOpen, 'GuildExploreBossList');
  const firstRow = () => game.findAll('GuildExploreBossItem')[0];

  async function search(): Promise<void> {
    await game.tap('探索');
    await game.pass(2500);
  }

  async function sweep(): Promise<void> {
    await game.tap('挑战', firstRow());
    await game.tap('扫荡', 'BattleSetView');
    await game.tap('btn_sure', 'GuildExploreSweep');
  }

  test('a search lists the own boss first; a sweep kills it and uses only the fatigue that it needs', async () => {
    await openHunt();
    expect(isRed(GuildRedPointType.GUILD_TREASURE)).toBe(true);
    await search();
    expect([game.sees('我的发现', firstRow()), isRed(GuildRedPointType.GUILD_TREASURE)]).toEqual([true, false]);
    await search();
    expect(game.sent(ProtoDef.TreasureSearchReq)).toHaveLength(1);

    await sweep();
    await game.see(/本轮总伤害：\d+/);
    await game.tap('确定', 'BattleAwardTips');
    expect(game.sent(ProtoDef.TreasureBossFightReq)).toEqual([{ rid: game.me().rid, isSweep: true, sweepCount: 10 }]);
    expect([game.sees('我的发现'), mailsOf(BossMail.HuntFinder).length]).toEqual([false, 1]);
    expect(actionTotal(game.me(), PlayerAction.Win)).toBe(1);
    expect(game.textOf('lbl_fatigue')).toMatch(/^[1-9] \/ 10$/);
  });

  test('a boss that another member finds is listed when the hunt is opened again', async () => {
    await openHunt();
    const { client, player } = await game.joinAs('friend');
    await client.ask(ProtoDef.QuitFactionReq);
    enrol(ownGuild(game.me()), player, GuildPosition.Member);
    await client.ask(ProtoDef.TreasureSearchReq);
    await game.pass(15_000);
    const isListed = () => game.sees(`发现者：${roleOf(player).nick}`);
    const before = isListed();
    await game.closeViews();
    await openHunt();
    expect([before, isListed()]).toEqual([false, true]);
  });

  test('a member who has given all of their heroes away finds a living boss', async () => {
    const { client, player } = await game.joinAs('friend');
    removeHeroes(player, heroesOf(player));
    await client.ask(ProtoDef.TreasureSearchReq);
    const { treasure } = (await client.ask(ProtoDef.TreasureInfoReq)) as { treasure: FTreasure[] };
    expect(treasure.find(({ rid }) => rid === player.rid)?.hp).toBe(100);
  });

  test('a refused search brings the list back, and a refused sweep does not block the next fight', async () => {
    await openHunt();
    game.refuseNext(ProtoDef.TreasureSearchReq);
    await search();
    game.refuseNext(ProtoDef.TreasureBossFightReq);
    await sweep();
    await game.tap('挑战', firstRow());
    await fightItOut();
    expect(game.textOf('lbl_fatigue')).toBe('9 / 10');
  });

  test('the push of a boss finds it by finder and kind', async () => {
    const boss = (rid: number, hp: number) => ({ rid, bossId: 41, name: '', hp });
    const own = game.me().rid;
    const info = { fatigue: 1, fatigueTime: 0, searchTime: 0, bossId: 41, treasure: [boss(1, 80), boss(own, 50)] };
    GuildExploreData.setExploreInfo(info);
    GuildExploreData.updateExploreInfo(boss(2, 10));
    GuildExploreData.updateExploreInfo(boss(own, 0));
    expect(info).toMatchObject({ bossId: 0, treasure: [boss(1, 80)] });
  });
});

describe('the mission', () => {
  test('three fights a day enter the ranking, which is paid by mail', async () => {
    await open(EEvent.GuildTaskViewOpen, 'GuildTaskView');
    for (let i = 0; i < 3; i++) {
      await game.tap('挑战');
      await fightItOut();
    }
    await game.tap('挑战');
    expect([game.toasts, isRed(GuildRedPointType.GUILD_MISSION)]).toEqual([['今日已挑战'], false]);
    await game.tap('btn_rank');
    await game.see('GuildTaskRankItem');
    expect(game.textOf('GuildTaskRankView')).toMatch(/我的排名： \d/);
    await game.closeViews();
    await game.setTime('00:00');
    expect([mailsOf(BossMail.MissionRank).length, isRed(GuildRedPointType.GUILD_MISSION)]).toEqual([1, true]);
  });

  test('the fight against a fallen boss is refused by the server', async () => {
    await open(EEvent.GuildTaskViewOpen, 'GuildTaskView');
    GuildTaskData.getTaskInfo()!.hp = 0;
    R.notifyView(EEvent.UpdateGuildTaskInfo);
    expect((await game.see<GuildTaskView>('GuildTaskView')).btn_fight.gray).toBe(true);
    game.refuseNext(ProtoDef.MissionBossFightReq, bossRefusals.codes.Dead);
    await game.tap('挑战');
    await game.tap('挑战', 'BattleSetView');
    await game.miss('BattleSetView');
    expect([game.topView(), game.toasts]).toEqual(['GuildTaskView', ['首领已被击败']]);
  });
});

test('the mission stays closed when its update arrives late', async () => {
  await open(EEvent.GuildTaskViewOpen, 'GuildTaskView');
  game.delay(ProtoDef.MissionInfoReq, 3000);
  ScreenUpdate.start();
  await game.closeViews();
  await game.pass(5000);
  expect(game.topView()).toBeUndefined();
  game.delay(ProtoDef.MissionInfoReq, 0);
});

test('each point of fatigue shows as soon as it is back, and the hunt’s ranking is paid weekly', async () => {
  await open(EEvent.GuildExploreBossListOpen, 'GuildExploreBossList');
  for (const left of [9, 8]) {
    await game.tap('挑战', game.findAll('GuildExploreBossItem')[0]);
    await fightItOut();
    expect(game.textOf('lbl_fatigue')).toBe(`${left} / 10`);
  }
  expect(game.textOf('lbl_fatigueTime')).toMatch(/^03:5\d:\d\d后体力回满$/);
  await game.skipTime(2 * HOUR);
  await game.see('9 / 10');
  await game.skipTime(2 * HOUR);
  await game.see('10 / 10');
  expect(game.sees('lbl_fatigueTime')).toBe(false);
  // Also to who looks at something else, and leaves the guild on the next morning.
  await game.closeViews();
  await game.setTime('sun 23:30');
  GuildBossModel.ReqTreasureSearch();
  await game.pass(500);
  await game.setTime('mon 00:00');
  expect(mailsOf(BossMail.HuntRank)).toHaveLength(1);
});

test('the server refuses invalid requests', async () => {
  const { client, player } = await game.joinAs('cheat');
  const living = stagesOf(player.game, ownGuild(player)).length;
  const { treasure } = (await client.ask(ProtoDef.TreasureInfoReq)) as { treasure: { rid: number }[] };
  const sweep = { rid: treasure[0].rid, isSweep: true };
  const { Dead, NoFatigue } = bossRefusals.codes;
  const cases: [ProtoDef, object, Refusal][] = [
    [ProtoDef.RiskBossFightReq, { id: 1 }, Dead],
    [ProtoDef.RiskBossFightReq, { id: living + 1 }, Refusal.NotReached],
    [ProtoDef.onRewardRiskBossBoxReq_128055, { riskId: living }, Refusal.NotReached],
    [ProtoDef.onRewardRiskBossBoxReq_128055, { riskId: 1 }, Refusal.Received],
    [ProtoDef.TreasureBossFightReq, { rid: player.rid }, Dead],
    [ProtoDef.TreasureBossFightReq, { ...sweep, sweepCount: -1 }, Refusal.BadRequest],
    [ProtoDef.TreasureBossFightReq, { ...sweep, sweepCount: 11 }, NoFatigue],
  ];
  for (const [id, body, error] of cases) expect([id, await client.askUnchecked(id, body)]).toEqual([id, { error }]);

  await client.ask(ProtoDef.QuitFactionReq);
  for (const id of [ProtoDef.RiskInfoReq_128023, ProtoDef.TreasureSearchReq, ProtoDef.MissionBossFightReq])
    expect(await client.askUnchecked(id, {})).toEqual({ error: Refusal.NoGuild });
});

test('a new guild has nothing of the former one, and its mission waits for the first kill', async () => {
  await open(EEvent.GuildRiskViewOpen, 'GuildRiskView');
  await game.tap(`m_Boss${((stagesOf(game.server.game, ownGuild(game.me())).length - 1) % 5) + 1}`);
  const asked = game.sent(ProtoDef.RiskInfoReq_128023).length;
  GuildModel.ReqQuitFaction();
  await game.miss('GuildRiskView');
  expect([GuildRiskData.IGRiskDic.size, game.sent(ProtoDef.RiskInfoReq_128023).length]).toEqual([0, asked]);

  await game.giveGoods(diamonds(500));
  GuildModel.ReqCreateFaction('新的公会', 1, '欢迎');
  await game.pass(1500);
  R.notifyView(EEvent.GuildTaskViewOpen);
  expect(game.toasts.at(-1)).toBe('击败冒险第1关的首领后，公会任务才会开启');
  await open(EEvent.GuildRiskViewOpen, 'GuildRiskView');
  await game.tap('m_Boss1');
  await game.tap('挑战');
  await fightItOut();
  await game.closeViews();
  // The sample player had stage 1's rewards in the former guild.
  expect([mailsOf(BossMail.RiskRank), GuildRiskData.getBoxState(1)]).toEqual([[], 2]);
  R.notifyView(EEvent.GuildRiskBoxReward, { riskId: 1 });
  await game.tap('未领取');
  expect(game.sent(ProtoDef.onRewardRiskBossBoxReq_128055)).toEqual([]);
  await game.closeViews();
  await open(EEvent.GuildTaskViewOpen, 'GuildTaskView');
});
