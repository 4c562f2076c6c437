import { expect, test, vi } from 'vitest';
import { Model3D } from '#app/components/model/Model3D';
import { BattleData } from '#app/data/BattleData';
import { getModelId } from '#app/data/hero/cards';
import { JJCCrossData } from '#app/data/JJCCrossData';
import { RoleData } from '#app/data/RoleData';
import type { JJCCrossKingRankView } from '#app/view/jjc/cross/JJCCrossKingRankView';
import type { JJCCrossKingView } from '#app/view/jjc/cross/JJCCrossKingView';
import type { JJCCrossMainView } from '#app/view/jjc/cross/JJCCrossMainView';
import type { JJCCrossMeleeRole } from '#app/view/jjc/cross/JJCCrossMeleeRole';
import type { JJCCrossRecordView } from '#app/view/jjc/cross/JJCCrossRecordView';
import type { JJCCrossRoleInfoView } from '#app/view/jjc/cross/JJCCrossRoleInfoView';
import { MatchSource } from '#app/view/jjc/cross/matchResult';
import type { JJCBattleSetView } from '#app/view/jjc/formation/JJCBattleSetView';
import { C, rowsOf } from '#core/config/C';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { JJCCrossType, JJCCrossState as State, winnerOf } from '#enums/arenas';
import { EEvent } from '#enums/event/EEvent';
import { ProtoDef } from '#enums/ProtoDef';
import { currentSeason, kingsOf, WEEK } from '../server/game/arena/cross/season';
import { startingTeamsOf } from '../server/game/arena/teams';
import { isDueInMelee } from '../server/game/features/crossArena';
import { mailboxOf } from '../server/game/mail';
import { CROSS_MAILS, crossRefusals } from '../server/tables/crossArena';
import { Refusal } from '../server/tables/errors';
import { prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import * as game from './quietGame';

game.useGame();

const FIGHT = ProtoDef.onArenaCrossPreMatchFightReq_261004;
const DEPLOY = ProtoDef.onArenaCrossDeployFormation3v3Req_261008;
const tickets = (count: number) => prop(Item.ArenaTicket, count);
const shown = <View>(name: string) => game.findAll(name)[0] as View;
const editor = () => shown<JJCBattleSetView>('JJCBattleSetView');

/** Moves the clock on to a phase, unless it runs already. */
async function reach(state: State): Promise<void> {
  const { now } = game.server.game;
  if (WEEK.at(now).name !== state) await game.skipTime(WEEK.next(state, now).begins - now + 1);
}

async function openMain(state: State): Promise<JJCCrossMainView> {
  await game.closeViews();
  await reach(state);
  R.notifyView(EEvent.jjc_main);
  await game.pass(1200);
  await game.tap('box_cross');
  await game.pass(800);
  return shown('JJCCrossMainView');
}

async function openMelee(): Promise<void> {
  await openMain(State.PREMATCH_B);
  await game.tap('panel_melee');
  await game.see('role_1');
}

async function fight(): Promise<void> {
  await game.tap('role_1');
  await game.tap('btn_fight', 'JJCCrossRoleInfoView');
  await game.doubleTap('挑战', 'JJCBattleSetView');
  await skipSeries();
}

async function skipSeries(): Promise<void> {
  await game.see('BattleView');
  while (!game.sees('BattleResult')) {
    await game.tap('img_skip');
    await game.pass(3000);
  }
  await game.see('确定');
}

test('a melee fight moves both scores, renews the screen and is watched again from the log', async () => {
  await openMelee();
  const before = JJCCrossData.meleeData!.point;
  await fight();
  const { point, winNum, lostNum, challengeNum } = JJCCrossData.meleeData!;
  expect(game.textOf('lbl_myScore')).toBe(String(point));
  expect([point > before, winNum + lostNum, challengeNum, game.sent(FIGHT).length]).toEqual([winNum === 1, 1, 4, 1]);
  await game.tap('确定');
  await game.tap('乱斗记录');
  await game.tap('btn_replay');
  await game.see('BattleView');
  expect(BattleData.doingBattle?.isRecord).toBe(true);
  await game.see(/^1\/[23]场$/);
  await skipSeries();
  await game.tap('确定');
  await game.see('JJCCrossMeleeRevengeView');
});

test('after a melee fight whose answer was lost, neither the editor nor the card of the opponent stays', async () => {
  await openMelee();
  await game.tap('role_1');
  await game.tap('btn_fight', 'JJCCrossRoleInfoView');
  await game.loseAnswer(FIGHT, () => game.tap('挑战', 'JJCBattleSetView'));
  expect(['JJCBattleSetView', 'JJCCrossRoleInfoView'].filter(view => game.sees(view))).toEqual([]);
});

test('a melee fight whose line-up was left before its answer closes the card of the opponent, and opens no other', async () => {
  await openMelee();
  await game.tap('role_1');
  await game.tap('btn_fight', 'JJCCrossRoleInfoView');
  game.delay(FIGHT, 3000);
  await game.tap('挑战', 'JJCBattleSetView');
  await game.tap(editor().btnBack!);
  await game.tap('btn_fight', 'JJCCrossRoleInfoView');
  await game.see('BattleView');
  expect(['JJCBattleSetView', 'JJCCrossRoleInfoView'].filter(view => game.sees(view))).toEqual([]);
});

test('the first attack starts from the defence, also where a server names an attack without heroes', async () => {
  await openMelee();
  JJCCrossData.formation_atk = { formations: [] };
  await game.tap('role_1');
  await game.tap('btn_fight', 'JJCCrossRoleInfoView');
  await game.tap('挑战', 'JJCBattleSetView');
  expect(game.sent(FIGHT)).toHaveLength(1);
});

test('each challenge but the free ones costs a ticket; without one no red point shows, and more are offered', async () => {
  // By the client's rule, and by the server's flag, which counts after a login.
  const isRed = () => [JJCCrossData.checkJJCCrossShowRed(), isDueInMelee(game.me())];
  await game.setGoods(tickets(1));
  await openMelee();
  for (let i = 0; i < 6; i++) {
    expect([game.owned(tickets(0)), ...isRed()]).toEqual([1, true, true]);
    await fight();
    await game.tap('确定');
  }
  await game.tap('role_1');
  expect([game.toasts.at(-1), game.textOf('lbl_num', 'com_tickets'), ...isRed()]).toEqual([
    '今日挑战次数已用完',
    '0',
    false,
    false,
  ]);
  await game.tap('img_add', 'com_tickets');
  await game.see('ItemBuyTips');
});

test('on a slow line, right after the last free challenge the next one shows its ticket', async () => {
  await game.setGoods(tickets(1));
  await openMelee();
  JJCCrossData.meleeData!.challengeNum = 1;
  game.delay(ProtoDef.onArenaCrossPreMatchGetInfoReq_261005, Infinity);
  await fight();
  await game.tap('确定');
  await game.tap('role_1');
  expect(game.textOf('btn_fight', 'JJCCrossRoleInfoView')).toBe('挑战 1');
});

test('an opponent stands as the hero of the head or of the card that the server names', async () => {
  await openMelee();
  const load = vi.spyOn(Model3D.prototype, 'load');
  const [figure] = game.findAll('JJCCrossMeleeRole') as JJCCrossMeleeRole[];
  const { headId, mateId } = rowsOf(C.CharIconCfg)[0];
  for (const modelId of [headId, mateId]) figure.show({ ...figure.shown!, modelId });
  const { model } = C.HeroCfg[mateId]!;
  expect(load.mock.calls.map(([id]) => id)).toEqual([model, model]);
});

test('whoever wears a head has a figure', () => {
  expect(rowsOf(C.CharIconCfg).filter(({ headId }) => !getModelId(headId))).toEqual([]);
});

test("an opponent's third team stays secret", async () => {
  await openMelee();
  await game.tap('role_2');
  await game.pass(500);
  const { team_1, team_2, team_3 } = shown<JJCCrossRoleInfoView>('JJCCrossRoleInfoView');
  const levels = [team_1, team_2, team_3].map(({ icons }) => icons.filter(icon => icon.m_pLv.text).length);
  expect([levels, team_3.icons.every(icon => icon.img_empty.visible)]).toEqual([[6, 6, 0], true]);
});

test('swapping teams also swaps their totems, and saving a defence pauses the change button', async () => {
  await openMelee();
  const [first, second, third] = startingTeamsOf(game.me());
  await game.tap('更换阵容');
  await game.tap('btn_team_1');
  await game.tap('btn_team_3');
  await game.tap('保存');
  await game.see('更换阵容(10)');
  expect(currentSeason(game.server.game).entries[RoleData.rid]!.teams).toEqual([third, second, first]);
  await game.pass(10_000);
  await game.see('更换阵容');
});

test('a defence that is saved while the player leaves the melee is the one that opens next', async () => {
  await openMelee();
  await game.tap('更换阵容');
  await game.tap('btn_team_1');
  await game.tap('btn_team_3');
  const { heroIds } = editor() as unknown as { heroIds: number[] };
  game.delay('all', 1000);
  await game.tap('保存');
  ViewMgr.history();
  await game.pass(3000);
  game.delay('all', 0);
  await game.tap('panel_melee');
  await game.tap('更换阵容');
  expect(editor()).toMatchObject({ heroIds });
});

test('the server refuses invalid requests', async () => {
  await reach(State.PREMATCH_B);
  const { client, player: cheat } = await game.joinAs('cheat');
  const heroIds = startingTeamsOf(cheat).flatMap(team => team.heroIds);
  const teams = { heroIds, totemIds: [0, 0, 0] };
  const { NoOpponent, NoMelee, SignUpOver } = crossRefusals.codes;
  const answers = [
    await client.ask(FIGHT, { ...teams, targetId: cheat.rid }),
    await client.ask(DEPLOY, { ...teams, heroIds: [...heroIds.slice(0, 17), heroIds[0]], type: 0 }),
    await client.ask(DEPLOY, { ...teams, heroIds: [...heroIds.slice(0, 12), 0, 0, 0, 0, 0, 0], type: 0 }),
    await client.ask(ProtoDef.onArenaGetAthleteFormation3V3Req_261010, { rid: 1001, type: 1 }),
    await client.ask(ProtoDef.onCrossArenaReportReq_261016, { reportId: 1 }),
  ];
  await reach(State.PREMATCH_E);
  answers.push(await client.ask(FIGHT, { ...teams, targetId: 1001 }), await client.ask(DEPLOY, { ...teams, type: 0 }));
  const { BadRequest, NoHero, NoReplay } = Refusal;
  expect(answers).toEqual(
    [NoOpponent, BadRequest, NoHero, BadRequest, NoReplay, NoMelee, SignUpOver].map(error => ({ error })),
  );
});

test('a player below the level can not sign up, and so has no melee', async () => {
  await game.setLevel(40);
  await openMain(State.APPLY_B);
  await game.tap('panel_melee');
  expect([game.toasts.at(-1), JJCCrossData.checkJJCCrossShowRed()]).toEqual(['50级解锁', false]);
  await openMain(State.PREMATCH_B);
  await game.see('未报名');
  await game.tap('panel_melee');
  expect([game.toasts.at(-1), JJCCrossData.checkJJCCrossShowRed()]).toEqual(['你没有报名本届跨服赛', false]);
});

test('a whole season: sign-up, melee, a group, the king bracket, mails and new kings', async () => {
  const panelsOf = ({ panel_melee, panel_diamond, panel_king }: JJCCrossMainView) =>
    [panel_melee, panel_diamond, panel_king].map(
      ({ lbl_des, img_red, img_picture }) =>
        lbl_des.text + (img_red.visible ? '!' : '') + (img_picture.gray ? ' (gray)' : ''),
    );
  const [WAITS, RUNS, OVER] = ['距开启', '激战中，距结束!', '已结束 (gray)'];

  expect(panelsOf(await openMain(State.APPLY_B))).toEqual(['距报名结束', WAITS, WAITS]);
  const pastSeasons = kingsOf(game.server.game).seasons.length;
  expect(JJCCrossData.checkJJCCrossShowRed()).toBe(true);
  await game.tap('panel_melee');
  await game.pass(500);
  for (const cell of game.findAll('JJCBattleSetItem').slice(0, 3)) await game.tap(cell);
  await game.tap('保存');
  expect(game.toasts.at(-1)).toBe('三支队伍都需要至少一名英雄');
  await game.dragOnto(editor().places[1], editor().places[6]);
  await game.dragOnto(editor().places[2], editor().places[17]);
  await game.tap('保存');
  await game.see('img_signed');
  expect(JJCCrossData.checkJJCCrossShowRed()).toBe(false);

  expect(panelsOf(await openMain(State.APPLY_E))).toEqual(['距乱斗开始', WAITS, WAITS]);
  await game.enterAs(game.me().record.openId);
  await openMain(State.APPLY_E);
  await game.see('img_signed');
  expect(panelsOf(await openMain(State.PREMATCH_B))).toEqual([RUNS, WAITS, WAITS]);
  await game.tap('panel_melee');
  await game.tap('乱斗排行');
  await game.see(/^第\d+名$/);
  expect(panelsOf(await openMain(State.PREMATCH_E))).toEqual([OVER, WAITS, WAITS]);
  await game.tap('panel_diamond');
  expect(game.toasts.at(-1)).toBe('钻石赛尚未开启');

  for (let state = State.STONE_8_4_B; state <= State.KING_2_1_E; state++) {
    const isKing = state >= State.KING_8_4_B;
    const running = (from: State, to: State) => (state < from ? WAITS : state <= to ? RUNS : OVER);
    expect(panelsOf(await openMain(state))).toEqual([
      OVER,
      running(State.STONE_8_4_B, State.STONE_2_1_B),
      running(State.KING_8_4_B, State.KING_2_1_B),
    ]);
    await game.see('你已晋级钻石赛');
    await game.tap(isKing ? 'panel_king' : 'panel_diamond');
    if (!isKing) await game.tap(`高级钻石赛${JJCCrossData.groupId}组`);
    await game.see(isKing ? '第4场' : /^我在第\d场$/);
    const { btn_A, btn_left, btn_final, card_winner } = shown<JJCCrossKingView>('JJCCrossKingView');
    const roundsOver = Math.floor((state - (isKing ? State.STONE_2_1_E : State.PREMATCH_E)) / 2);
    expect([btn_A, btn_left, btn_final].filter(button => !button.gray)).toHaveLength(roundsOver);
    expect(card_winner.visible).toBe(roundsOver === 3);
  }

  const champion = shown<JJCCrossKingView>('JJCCrossKingView').card_winner.getData()!;
  await game.tap('btn_final');
  await game.tap('btn_replay_2');
  await game.skipBattle();
  await game.tap('确定');
  const mails = mailboxOf(game.me()).mails.map(({ tid }) => tid);
  expect([CROSS_MAILS.Melee, CROSS_MAILS.Promotion].map(id => mails.filter(tid => tid === id).length)).toEqual([1, 1]);

  await openMain(State.APPLY_B);
  await game.see('报名');
  await game.tap('历届王者');
  await game.see(`第${pastSeasons + 1}届王者`);
  expect([shown<JJCCrossKingRankView>('JJCCrossKingRankView').item_1.shown!.rid, game.sees('btn_right')]).toEqual([
    champion.rid,
    false,
  ]);
});

test('a screen that stays open into the next season no longer says that the player is among its kings', async () => {
  const isMine = vi.spyOn(RoleData, 'checkIsMy').mockReturnValue(true);
  await openMain(State.KING_8_4_B);
  isMine.mockRestore();
  expect(game.sees('你已晋级王者赛')).toBe(true);
  await reach(State.APPLY_B);
  await game.see('报名');
  expect(game.sees('你已晋级王者赛')).toBe(false);
});

test('a reconnect keeps the season of kings that the player has turned to', async () => {
  await openMain(State.APPLY_B);
  await game.tap('历届王者');
  await game.pass(1000);
  const latest = game.textOf('lbl_title', 'JJCCrossKingRankView');
  await game.tap('btn_left', 'JJCCrossKingRankView');
  await game.pass(500);
  const chosen = game.textOf('lbl_title', 'JJCCrossKingRankView');
  await game.reconnect();
  expect([chosen === latest, game.textOf('lbl_title', 'JJCCrossKingRankView')]).toEqual([false, chosen]);
});

test('a reconnect keeps the diamond group that is open, though the kings come in the same message', async () => {
  await openMain(State.KING_8_4_B);
  await game.tap('panel_diamond');
  await game.tap('高级钻石赛2组');
  await game.see('第4场');
  const before = game.texts();
  await game.reconnect();
  expect(game.texts()).toEqual(before);
});

test('a bracket leaves out rounds of another kind', async () => {
  await openMain(State.STONE_8_4_B);
  await game.tap('panel_diamond');
  await game.tap('高级钻石赛2组');
  await game.see('第4场');
  const pair = { a: 1, b: 2, win: [], reportId: [] };
  const groupInfos = [
    { type: JJCCrossType.STONE_8_4, pairs: [pair, pair] },
    { type: JJCCrossType.KING_8_4, pairs: [] },
  ];
  game.me().push(ProtoDef.onArenaCrossGetGroupInfoReq_261001, { id: 2, viewInfos: { users: [], groupInfos } });
  await game.miss('第4场');
});

test('the first countdown that runs out hides, stops the others, and asks for nothing', async () => {
  const { panel_melee, panel_diamond } = await openMain(State.APPLY_E);
  expect(panel_melee.lbl_time.text).toMatch(/^00天00:59:\d\d$/);
  const asked = () => game.sent(ProtoDef.onArenaGetTimeInfoReq_261014).length;
  const before = asked();
  await reach(State.PREMATCH_B);
  await game.pass(500);
  const stopped = panel_diamond.lbl_time.text;
  await game.pass(5000);
  expect([panel_melee.lbl_time.visible, panel_diamond.lbl_time.visible, panel_diamond.lbl_time.text]).toEqual([
    false,
    true,
    stopped,
  ]);
  expect(asked()).toBe(before);
});

test.each([
  [-2, ['本周休赛', '即将开启', '即将开启']],
  [17, ['即将开启', '即将开启', '即将开启']],
])('in state %i every panel is closed', async (state, texts) => {
  const { panel_melee, panel_diamond, panel_king } = await openMain(State.PREMATCH_B);
  const panels = [panel_melee, panel_diamond, panel_king];
  game.me().push(ProtoDef.onArenaGetTimeInfoReq_261014, { state, items: [] });
  await game.miss('btn_sign');
  for (const panel of panels) await game.tap(panel);
  expect(panels.map(({ lbl_des }) => lbl_des.text)).toEqual(texts);
  expect(panels.some(({ lbl_time, img_picture }) => lbl_time.visible || !img_picture.gray)).toBe(false);
  expect(game.toasts).toEqual(['赛事未开启', '钻石赛尚未开启', '王者赛尚未开启']);
});

test('a logout clears the phase and the kings', async () => {
  await openMain(State.PREMATCH_B);
  await game.tap('历届王者');
  await game.see('item_1');
  await game.logOut();
  expect([JJCCrossData.matchState, JJCCrossData.matchTime, JJCCrossData.kingData.size]).toEqual([0, null, 0]);
});

test('the console moves the clock to a phase, and a reset leaves no kings', async () => {
  const { commands } = game.server.game;
  commands.get('arenaState1')!(game.me(), String(State.APPLY_E));
  expect(WEEK.at(game.server.game.now).name).toBe(State.APPLY_E);
  const { seasons } = kingsOf(game.server.game);
  commands.get('arenaResetData1')!(game.me());
  R.notifyView(EEvent.jjc_cross_king_rank);
  await game.see('虚位以待');
  expect(['item_1', 'btn_left', 'btn_right'].filter(name => game.sees(name))).toEqual([]);
  kingsOf(game.server.game).seasons = seasons;
});

test('seasons are fetched once, and one without kings shows no figure', async () => {
  R.notifyView(EEvent.jjc_cross_king_rank);
  await game.tap('item_1');
  await game.see('参赛阵容');
  await game.tap('关闭');
  kingsOf(game.server.game).seasons[JJCCrossData.maxKingPhase - 2] = [];
  await game.tap('btn_left');
  await game.miss('item_1');
  await game.tap('btn_right');
  await game.see('item_4');
  expect(game.sent(ProtoDef.onArenaGetKing4Req_261012)).toHaveLength(2);
});

test('when the kings were refused, the button of their list asks for them again', async () => {
  game.refuseNext(ProtoDef.onArenaGetKing4Req_261012);
  R.notifyView(EEvent.jjc_cross_king_rank);
  await game.tap('btn_more');
  await game.see('item_1');
  await game.tap('btn_more');
  await game.see('JJCCrossKingRankMoreView');
});

test('a fight that was not played has no winner and no replay', async () => {
  const pairsInfo = { a: 1, b: 2, win: [1, 1], reportId: [7, 8] };
  R.notifyView(EEvent.jjc_cross_recod, { pairsInfo, type: MatchSource.Bracket });
  await game.see('第三轮');
  const { img_right_2, img_right_3, btn_replay_2, btn_replay_3 } = shown<JJCCrossRecordView>('JJCCrossRecordView');
  expect([img_right_2.visible, img_right_3.visible, btn_replay_2.mouseEnabled, btn_replay_3.mouseEnabled]).toEqual([
    true,
    false,
    true,
    false,
  ]);
});

test.each([
  [[], 0],
  [[1, 2], 2],
  [[2, 1, 1], 1],
])('the fights won by %j give the match to %i', (win, winner) => {
  expect(winnerOf({ a: 1, b: 2, win })).toBe(winner);
});
