import { expect, test, vi } from 'vitest';
import { getHeroIdByCardId } from '#app/data/hero/cards';
import { getDiscussData } from '#app/data/hero/comments';
import { YuanZhengData } from '#app/data/YuanZhengData';
import { HeroModel } from '#app/model/HeroModel';
import { R } from '#core/R';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { kingsOf } from '../server/game/arena/cross/season';
import { TEMPLE, timesOf, WORLD_BOSS } from '../server/game/features/clocks';
import { guildOf, ownGuild } from '../server/game/guild';
import { stagesOf } from '../server/game/guild/adventure';
import { showActivity } from './activityKinds/kindCase';
import * as game from './quietGame';

// The player goes on while the answers to earlier taps are on their way.

game.useGame();

/** All answers take this long, in their order. */
function answerAfter(ms: number): void {
  game.delay('all', ms);
  game.delay(ProtoDef.onHeartbeat, ms);
}

const EDITOR = 'BattleSetView';
const closeTop = () => game.tapAt({ x: 4, y: 4 });

test.each([
  {
    name: 'the next fight in a daily dungeon',
    fights: () => game.sent(ProtoDef.onDailyFightReq),
    screen: EFuncType.Daily,
    first: () => game.tap('btn_fight', 'DailyMainView'),
    second: () => game.tap('btn_fight', 'DailyMainView'),
  },
  {
    name: 'an attack in the arena',
    fights: () => game.sent(ProtoDef.onArenaPkReq_110004),
    screen: EFuncType.JJC,
    first: () => game.tap('btn_defence'),
    second: async () => {
      await game.tap('挑战', 'JJCArenaMainView2');
      await game.tap('btn_fight', game.findAll('JJCArenaMatchListItemView2')[0]);
    },
  },
])('the late answer to a closed line-up does not start $name', async ({ fights, screen, first, second }) => {
  // The line-ups are known from then on.
  for (const open of [second, first]) {
    await game.openFunction(screen);
    await open();
    await game.see('BattleSetItem', EDITOR);
    await game.closeViews();
  }
  await game.openFunction(screen);
  answerAfter(3000);
  await first();
  await game.tap('btnFight', EDITOR);
  closeTop();
  await game.miss(EDITOR);
  await second();
  await game.pass(4000);
  expect([game.sent(ProtoDef.onFormationSave).length, fights(), game.topView()]).toEqual([1, [], EDITOR]);
  await game.tap('btnFight', EDITOR);
  await game.until(() => fights().length === 1);
});

test.each([
  {
    name: 'the world boss',
    enter: async () => {
      await game.setTime(timesOf(WORLD_BOSS, game.server.game.now).opens + 1);
      await game.openFunction(EFuncType.WorldBoss);
      await game.tap('进入', 'card1');
      await game.tap('确定');
    },
    button: 'btn_bigFight',
  },
  {
    name: "the guild's adventure",
    enter: async () => {
      R.notifyView(EEvent.GuildRiskViewOpen);
      await game.see('GuildRiskView');
      await game.pass(1000);
      await game.tap(`m_Boss${((stagesOf(game.server.game, ownGuild(game.me())).length - 1) % 5) + 1}`);
      await game.see('GuildRiskFight');
    },
    button: 'btn_fight',
  },
  { name: 'a daily dungeon', enter: () => game.openFunction(EFuncType.Daily), button: 'btn_fight' },
])(
  'no line-up opens for the next fight, which may cost more, while one is on its way: $name',
  async ({ enter, button }) => {
    await enter();
    await game.tap(button);
    await game.see('BattleSetItem', EDITOR);
    answerAfter(1000);
    await game.tap('btnFight', EDITOR);
    await game.miss(EDITOR);
    await game.tap(button);
    expect(game.sees(EDITOR)).toBe(false);
    await game.skipBattle();
  },
);

test('after a refused line-up, the next tap starts the fight', async () => {
  await game.openFunction(EFuncType.Daily);
  await game.tap('btn_fight', 'DailyMainView');
  await game.see('BattleSetItem', EDITOR);
  answerAfter(1500);
  game.refuseNext(ProtoDef.onFormationSave);
  await game.tap('btnFight', EDITOR);
  await game.until(() => game.toasts.length);
  await game.tap('btnFight', EDITOR);
  await game.until(() => game.sent(ProtoDef.onDailyFightReq).length === 1);
});

test('an attempt that was bought on the tower does not begin a fight on a level that was opened meanwhile', async () => {
  await game.openFunction(EFuncType.EternityTower);
  answerAfter(3000);
  for (const target of ['btn_add', '确定']) await game.tap(target);
  R.notifyView(EEvent.TowerEternityInfo, { lv: 6 });
  await game.until(() => game.toasts.length);
  await game.pass(1000);
  expect([game.sent(ProtoDef.TowerEternityBuy).length, game.topView()]).toEqual([1, 'TowerEternityInfoView']);
});

test("the team dungeon's hall stays at the copy to which the player has turned", async () => {
  answerAfter(1300);
  await game.openFunction(EFuncType.EMengDiGong);
  await game.see('第20关');
  await game.pass(1000);
  await game.tap('btn_left', 'TeamCopyView');
  const seen = new Set<string>();
  for (let i = 0; i < 30; i++) {
    await game.pass(300);
    seen.add(game.textOf('lbl_copy'));
  }
  expect([[...seen], game.sees('TeamItemView')]).toEqual([['第19关'], true]);
});

test('the choice of a hero to lend stays open when the list of lent heroes comes late', async () => {
  answerAfter(1500);
  R.notifyView(EEvent.FetterAll);
  await game.pass(800);
  for (const target of ['我的外援', 'btn_add']) await game.tap(target);
  await game.pass(3000);
  await game.tap('FetterSelectListItem');
  await game.tap('设置');
  await game.miss('FetterSelect');
  await game.see('替换', 'FetterMyAid');
});

test('a temple that was left after a refusal does not open again', async () => {
  await game.setTime(timesOf(TEMPLE, game.server.game.now).opens + 1);
  await game.openFunction(EFuncType.Dungeon);
  await game.see('DungeonHeroItem');
  for (const hero of game.findAll('DungeonHeroItem').slice(0, 4)) await game.tap(hero);
  await game.tap('保存');
  await game.closeRewards();
  answerAfter(1500);
  game.refuseNext(ProtoDef.DungeonFightReq);
  await game.tap('挑战', 'DungeonMainView');
  // The temple is asked for again when a heartbeat has followed the refusal.
  await game.until(() => game.sent(ProtoDef.DungeonEnterInfoReq).length === 3);
  await game.closeViews();
  await game.pass(3000);
  expect(game.sees('DungeonMainView')).toBe(false);
});

test('a season of kings that the player has left again is not shown when it arrives', async () => {
  const { seasons } = kingsOf(game.server.game);
  seasons.push(seasons[0]);
  R.notifyView(EEvent.jjc_cross_king_rank);
  await game.see('item_1');
  const latest = game.textOf('lbl_title');
  await game.tap('btn_left');
  answerAfter(3000);
  for (const arrow of ['btn_left', 'btn_right']) await game.tap(arrow);
  await game.pass(4000);
  expect([game.textOf('lbl_title'), game.sent(ProtoDef.onArenaGetKing4Req_261012).length]).toEqual([latest, 3]);
});

test('an applicant gets one answer, and the next one does not wait for it', async () => {
  const [first, second] = guildOf(game.me())!.applications.map(({ rid }) => rid);
  for (const target of ['m_pFaction', '公会大厅', '申请列表']) await game.tap(target);
  answerAfter(3000);
  const rows = game.findAll('GuildApplyItem');
  for (const button of ['同意', '同意', '拒绝']) await game.tap(button, rows[0]);
  await game.tap('拒绝', rows[1]);
  await game.pass(3000);
  expect(game.sent(ProtoDef.CheckJoinFactionReq).map(({ target }) => target)).toEqual([first, second]);
  expect([game.toasts, game.findAll('GuildApplyItem')]).toEqual([[], []]);
});

test.each([
  ['answered', () => {}, ['好看', '很强']],
  ['refused', () => game.refuseNext(ProtoDef.onDisscussionAddReq_263004), [undefined, '很强']],
])('of two comments under way, the first of which is %s, each stands under its own hero', async (_, prepare, own) => {
  const heroIds = [1160110, 2160110].map(getHeroIdByCardId);
  heroIds.forEach(HeroModel.DisscussionGetListReq_263003);
  await game.pass(100);
  prepare();
  for (const [i, text] of ['好看', '很强'].entries()) HeroModel.DisscussionAddReq_263004(heroIds[i], text);
  await game.pass(100);
  const comments = heroIds.map(id => getDiscussData(id)!.info.topTimes.find(({ rid }) => rid === game.me().rid));
  expect(comments.map(comment => comment?.commont)).toEqual(own);
});

test('a comment whose answer was lost stands on its board after the reconnect, also if the board was known before', async () => {
  HeroModel.DisscussionGetListReq_263003(getHeroIdByCardId(1160110));
  await game.pass(100);
  R.notifyView(EEvent.HeroDiscussView, { cardId: 1160110, type: 0, openDiscuss: true });
  await game.typeInto('m_pInput', '我的第一位英雄');
  await game.loseAnswer(ProtoDef.onDisscussionAddReq_263004, () => game.tap('m_pSend', 'HeroDiscussView'));
  expect(game.sees('我的第一位英雄', 'HeroDiscussView')).toBe(true);
});

test('the expedition begins with the difficulty that was sent', async () => {
  const shown = vi.spyOn(YuanZhengData, 'updateDegree');
  await game.openFunction(EFuncType.YuanZheng);
  await game.pass(1000);
  answerAfter(3000);
  for (const target of ['btn_sure', 'card2', 'btn_sure']) await game.tap(target, 'YuanZhengDiffView');
  await game.pass(3000);
  expect(shown.mock.calls).toEqual([[1]]);
});

test.each([
  ["the prayer's log", () => game.openFunction(EFuncType.WarSPiritPray), 'btn_log', /获得了/],
  ['the list of prizes under the cards', () => showActivity(6223001), 'img_rule', /^钻石x/],
])('%s fills when its data come, if it was opened before', async (_, open, button, content) => {
  answerAfter(2000);
  await open();
  await game.tap(button);
  expect(game.sees(content, game.topView())).toBe(false);
  await game.see(content, game.topView());
});

test('no empty line-up opens for the team arena before the saved one has come', async () => {
  answerAfter(3000);
  R.notifyView(EEvent.jjc_main);
  await game.tap('box_team');
  expect([game.toasts, game.topView()]).toEqual([[], 'JJCMainView']);
  await game.pass(3000);
  await game.tap('box_team');
  await game.see('JJCTeamMain');
});

test('a fight is not refused for lack of heroes before the saved line-up has come', async () => {
  await game.openFunction(EFuncType.Daily);
  answerAfter(2000);
  await game.tap('btn_fight', 'DailyMainView');
  await game.tap('btnFight', EDITOR);
  expect([game.toasts, game.topView()]).toEqual([[], EDITOR]);
});

test('when the saved line-up was refused, a tap on the fight asks for it again', async () => {
  await game.openFunction(EFuncType.Daily);
  game.refuseNext(ProtoDef.onFormationReq);
  await game.tap('btn_fight', 'DailyMainView');
  await game.tap('btnFight', EDITOR);
  await game.see('BattleSetItem', EDITOR);
  await game.tap('btnFight', EDITOR);
  await game.until(() => game.sent(ProtoDef.onDailyFightReq).length === 1);
});

test.each<[name: string, open: () => unknown, view: string, guess: string | RegExp]>([
  ['the bounty board', () => game.openFunction(EFuncType.XuanShang), 'XuanShangView', '0'],
  ['the boss challenge', () => showActivity(6210001), 'ActView6210', /^0\//],
  ['the honour roll', () => R.notifyView(EEvent.GuildBattleHonurOpen), 'GuildBattleHonourView', '虚位以待'],
  ['the treasure hunt', () => R.notifyView(EEvent.GuildExploreBossListOpen), 'GuildExploreBossList', 'img_ship'],
  ['the first purchase', () => R.notifyView(EEvent.FirstChargeView, { chargeType: 1 }), 'FirstChargeView', 'img_on0'],
])('%s shows no guess until the server has answered', async (_, open, view, guess) => {
  answerAfter(2000);
  await open();
  await game.see(view);
  await game.pass(500);
  const early = game.sees(guess, view);
  await game.pass(4000);
  expect([early, game.sees(guess, view)]).toEqual([false, false]);
});
