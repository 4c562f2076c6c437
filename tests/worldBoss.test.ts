import { beforeEach, expect, test } from 'vitest';
import type { ComButton } from '#app/components/extend/ComButton';
import { WorldBossData } from '#app/data/WorldBossData';
import { ButtonState } from '#enums/ComEnums';
import { EFuncType } from '#enums/EFuncType';
import { GuideId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { BOSS_TICKET } from '#enums/worldBoss';
import { timesOf, WORLD_BOSS } from '../server/game/features/clocks';
import { heroesOf } from '../server/game/features/heroes';
import { lastReportOf } from '../server/game/fight';
import { mailboxOf } from '../server/game/mail';
import { roleOf } from '../server/game/role';
import { gold, prop } from '../server/tables/give';
import { bossRefusals, RANK_MAIL } from '../server/tables/worldBoss';
import { CONNECTION_ENDED } from './quiet/errors';
import * as game from './quietGame';

game.useGame();

const times = () => timesOf(WORLD_BOSS, game.server.game.now);
const HARD = 11;
const TICKET = prop(BOSS_TICKET);

beforeEach(() => game.setTime(times().opens + 1));

async function openCards(): Promise<void> {
  await game.openFunction(EFuncType.WorldBoss);
  await game.pass(1000);
}

async function enterRoom(card = 'card3'): Promise<void> {
  await openCards();
  await game.tap('进入', card);
  await game.tap('确定');
  await game.see('WorldBossRoomView');
}

async function attack(): Promise<void> {
  await game.tap('btn_bigFight');
  await game.doubleTap('挑战', 'BattleSetView');
  await game.skipBattle();
  await game.tap('btn_sure');
}

test('three attacks are free and pay by damage; a fourth needs a ticket; the place is paid by mail', async () => {
  await game.setGoods({ ...TICKET, num: 0 });
  const before = game.owned(gold(0));
  await enterRoom('card1');
  const hurt: number[] = [];
  for (let i = 0; i < 3; i++) {
    await attack();
    hurt.push(WorldBossData.getDataById(1)!.bossRanks.find(({ rid }) => rid === game.me().rid)!.hurt);
  }
  // The same team does about the same damage each time.
  expect([hurt[1] > 1.5 * hurt[0], hurt[2] > 2.5 * hurt[0]]).toEqual([true, true]);
  expect([game.textOf('lbl_times'), game.owned(gold(0)) > before]).toEqual(['0/3', true]);
  await game.tap('btn_fight');
  await game.tap('购买');
  await game.until(() => game.owned(TICKET) === 1);
  await game.closeViews();

  await openCards();
  await game.tap('进入', 'card1');
  await attack();
  expect([game.owned(TICKET), game.sent(ProtoDef.onSelectBossReq_1201005).length]).toEqual([0, 1]);
  await game.setTime(times().closes);
  await game.pass(1500);
  expect(mailboxOf(game.me()).mails.filter(({ tid }) => tid === RANK_MAIL)).toHaveLength(1);
  await game.tap('排行奖励');
  await game.see('1', 'lbl_rank');
});

test('the room shows an attack whose answer was lost', async () => {
  await enterRoom('card1');
  game.server.game.faults.inject('onAttackBossReq', { lose: true, times: 1 });
  await game.tap('btn_bigFight');
  await game.tap('挑战', 'BattleSetView');
  await game.until(() => game.textOf('lbl_times', 'WorldBossRoomView') === '2/3', 30_000);
  game.takeErrors(CONNECTION_ENDED);
  expect(game.textOf('lbl_rank1', 'WorldBossRoomView')).toBe(roleOf(game.me()).nick);
});

test('a defeated team is still paid for its damage', async () => {
  for (const hero of heroesOf(game.me())) hero.level = 1;
  const before = game.owned(gold(0));
  await enterRoom();
  await attack();
  await game.see('AwardTips');
  expect([lastReportOf(game.me()).a.w, game.owned(gold(0)) - before]).toEqual([false, 54_000]);
});

test("another player's attack changes the ranking and not the player's attempts", async () => {
  await enterRoom('card1');
  const { client, player } = await game.joinAs('bob');
  await client.ask(ProtoDef.onSelectBossReq_1201005, { bossId: 1 });
  await client.ask(ProtoDef.onAttackBossReq, { bossId: 1 });
  await game.pass(500);
  expect([game.textOf('lbl_rank1'), game.textOf('lbl_times')]).toEqual([roleOf(player).nick, '3/3']);
  expect(await client.ask(ProtoDef.onAttackBossReq, { bossId: HARD })).toEqual({ error: bossRefusals.codes.OtherBoss });
  expect(await client.ask(ProtoDef.onSelectBossReq_1201005, { bossId: HARD })).toEqual({
    error: bossRefusals.codes.OtherBoss,
  });
});

test('the details list ranks and rewards, and a double tap plays a replay once', async () => {
  await enterRoom();
  await game.tap('排行奖励');
  await game.see('WorldBossRankListItemView');
  expect([game.textOf('lbl_rank', game.findAll('我的排名：')[0].parent!), game.sees('4 - 10')]).toEqual([
    '未上榜',
    false,
  ]);
  await game.tap('tab_reward');
  await game.see('4 - 10');
  await game.tap('tab_rank');
  game.delay(ProtoDef.onWatchBattleReq, 300);
  await game.doubleTap(game.findAll('btn_video')[0]);
  await game.see('BattleView');
  expect(game.sent(ProtoDef.onWatchBattleReq)).toHaveLength(1);
});

test('when the period ends no fight starts, the cards show a preview, and the next period has a new choice', async () => {
  await enterRoom();
  expect(game.sent(ProtoDef.onQuitBossReq_1201006)).toEqual([]);
  await game.setTime(times().closes);
  await game.see('已结束');
  await game.tap('btn_bigFight');
  await game.closeViews();
  expect(game.sent(ProtoDef.onQuitBossReq_1201006)).toHaveLength(1);
  await openCards();
  await game.see(/^距开启 01:59/);
  await game.tap('进入', 'card3');
  expect(game.toasts).toEqual(['首领已经离开', '世界首领尚未开放']);
  await game.closeViews();
  await game.setTime(times().opens);
  await enterRoom('card1');
});

test('open cards stay as they are when a period ends or begins', async () => {
  const enter = async () => {
    await game.tap('btn_enter', 'card3');
    return [game.toasts.at(-1), (game.findAll('btn_enter', 'card3')[0] as ComButton).currentState];
  };
  await game.setTime(times().closes - 5);
  await openCards();
  await game.pass(8000);
  expect(await enter()).toEqual(['世界首领尚未开放', ButtonState.GraySmall]);
  await game.closeViews();
  await game.setTime(times().opens - 5);
  await openCards();
  await game.pass(8000);
  expect([...(await enter()), game.textOf('lbl_openTime')]).toEqual([
    '世界首领尚未开放',
    ButtonState.GraySmall,
    '距开启 00:00:00',
  ]);
  expect(game.sent(ProtoDef.onBossInfoReq)).toHaveLength(1);
});

test('a boss chosen in an earlier period does not lock the new ones', async () => {
  const boss = { bossId: 99, maxHp: 1, curHp: 1, leftTimes: 0, isSelect: true, bossRanks: [] };
  WorldBossData.setData({ bossInfos: [boss], openTimeType: 1 });
  await enterRoom('card2');
  expect(WorldBossData.getDataById(99)).toEqual(boss);
});

test.each([
  [10 ** 10, 1],
  [10 ** 10 - 10 ** 8, 0.99],
  [10 ** 8 + 1, 0.02],
  [0, 0.01],
  [2 * 10 ** 10, 1],
])('health %i fills %f of the bar', (health, share) => {
  expect(WorldBossData.getBlood(health)).toBe(share);
});

test('the guide leads to the cards', async () => {
  await game.resetGuide(GuideId.WorldBoss);
  await game.followGuide(GuideId.WorldBoss);
  expect(game.topView()).toBe('WorldBossMainView');
});
