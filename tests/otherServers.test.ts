import { expect, onTestFinished, test, vi } from 'vitest';
import { ActivityData } from '#app/data/ActivityData';
import { BattleSetData } from '#app/data/BattleSetData';
import { ChatData } from '#app/data/ChatData';
import { DailyTasksData } from '#app/data/DailyTasksData';
import { DungeonData } from '#app/data/DungeonData';
import { GuideData } from '#app/data/GuideData';
import { LuckyQueData } from '#app/data/LuckyQueData';
import { RoleData } from '#app/data/RoleData';
import { ActivityModel } from '#app/model/ActivityModel';
import { FormationModel } from '#app/model/FormationModel';
import { GuideControll } from '#app/view/guide/GuideControll';
import { LoadCtrl } from '#client/LoadCtrl';
import { R } from '#core/R';
import { timers } from '#engine';
import { EActivityType } from '#enums/activity';
import { ChatType } from '#enums/chat';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { GuideId } from '#enums/guide';
import { ProtoDef } from '#enums/ProtoDef';
import { Player } from '../server/game/Player';
import { Refusal } from '../server/tables/errors';
import { showActivity } from './activityKinds/kindCase';
import { CONNECTION_ENDED } from './quiet/errors';
import * as game from './quietGame';

// Other servers order their messages differently, and decide differently, than the local one.

game.useGame();

test('a role that comes after the login reply still fills the main screen', async () => {
  await game.logOut();
  const { push } = Player.prototype;
  const late = vi.spyOn(Player.prototype, 'push').mockImplementation(function (this: Player, id, body) {
    if (id === ProtoDef.onRoleInfo) timers.once(300, this, () => push.call(this, id, body as never));
    else push.call(this, id, body as never);
  });
  onTestFinished(() => late.mockRestore());
  await game.enterGame();
  expect([game.textOf('m_pNameLbl'), game.textOf('m_pVipLv')]).toEqual([RoleData.nick, '5']);
  expect(game.sees('lbl_power')).toBe(true);
});

test.each([
  ['the reason and the end of a ban', { result: 3, forbidTime: 4_000_000_000, remark: '外挂' }, /外挂封禁时间：\n2096/],
  ['nothing about a ban that is over', { result: 3, forbidTime: 1, remark: '外挂' }, /^$/],
  ['nothing about a missing role', { result: 2 }, /^$/],
])('a refused login leads back to the start screen, which tells %s', async (_, reply, text) => {
  await game.logOut();
  game.server.game.faults.inject('onLogin', { reply, times: 1 });
  LoadCtrl.view!.onLogin();
  await game.pass(3000);
  game.expectError(/^角色/);
  game.takeErrors(CONNECTION_ENDED);
  expect(game.sees('btn_sure', 'node_server')).toBe(true);
  expect(game.texts('TipsView').join()).toMatch(text);
});

test('a server without an address is reported like one that cannot be reached', async () => {
  await game.logOut();
  const { host: _, ...server } = LoadCtrl.serverData!.server;
  game.server.faults.inject('user.login', { reply: { server }, times: 1 });
  LoadCtrl.isChangeUser = true;
  LoadCtrl.view!.onLogin();
  // Its attempts to connect take 11 s.
  await game.pass(12_000);
  expect(game.texts('TipsView')).toContain('连接已断开，请重新登录');
  await game.tap('确定', 'TipsView');
  game.expectError(/^onConnectedError/);
  game.takeErrors(CONNECTION_ENDED);
});

test('the score of the quiz is what the server says', async () => {
  const player = game.me();
  player.push(ProtoDef.onTopicQuizInfo, {
    topicId: 1,
    currNum: 3,
    answerNum: [],
    endTime: 0,
    answer: 2,
    answerIntegral: 50,
  });
  player.push(ProtoDef.onBroadcastAnswerResp_1160004, { topicId: 1, answer: 2 });
  await game.pass(100);
  expect(LuckyQueData.data).toMatchObject({ rightAnswer: 2, answerIntegral: 50 });
});

const CAMPAIGN = FormationType.THRESHOLD_ATK;
const team = () => BattleSetData.getBattleTeamData(CAMPAIGN).team;

test.each([
  ['is refused as any request may be', () => game.refuseNext(ProtoDef.onFormationSave)],
  ['gets no reply', () => game.delay(ProtoDef.onFormationSave, Infinity)],
])('a formation save that %s keeps the former line-up', async (_, fail) => {
  const former = [...team()];
  R.notifyView(EEvent.Battle_BattleSetView, { formationType: CAMPAIGN });
  await game.tap('hero1', 'BattleSetView');
  fail();
  await game.tap('挑战', 'BattleSetView');
  expect(game.sent(ProtoDef.onFormationSave)[0].heroIds).not.toEqual(former);
  await game.pass(11_000);
  expect([team(), game.topView()]).toEqual([former, 'BattleSetView']);
});

test('an error for another request does not undo a save that is accepted later', async () => {
  const wanted = [...team()].reverse();
  game.delay(ProtoDef.onFormationSave, 500);
  FormationModel.singleSave(CAMPAIGN, wanted);
  BattleSetData.setBattleSetData(CAMPAIGN, wanted);
  game.me().push(ProtoDef.onErrorResq, { error: Refusal.Failed });
  await game.pass(1000);
  expect(team()).toEqual(wanted);
});

test('an error for a request in the background does not end the guide', async () => {
  vi.spyOn(GuideData, 'isCanGuide').mockReturnValue(true);
  GuideControll.toGuide(GuideId.Totem);
  for (let step = 0; step < 2; step++) {
    await game.until(game.isAsking);
    game.delay('all', 1000);
    await game.obeyGuide();
  }
  game.me().push(ProtoDef.onErrorResq, { error: Refusal.Failed });
  await game.pass(100);
  expect(GuideControll.isGuideStep(GuideId.Totem)).toBe(true);
  game.delay('all', 0);
});

test('a server may have no daily and weekly tasks for the player', async () => {
  game.me().push(ProtoDef.ActiveDataResp, { msgActiveData: [] });
  await game.pass(100);
  expect(DailyTasksData.isRedPoint()).toBe(DailyTasksData.showRed);
});

test('a supply of the temple whose list of buffs is empty takes none away', () => {
  const buff = { property: 1, value: 1 };
  const rest = { useGrid: 0, curLevel: 2, monsterHero: [] };
  DungeonData.setDungeonInfo({ ...rest, templeBuffs: [buff] } as never);
  DungeonData.updateHeroInfo({ ...rest, isEnermy: true, event: [], pokers: [], templeBuffs: [] });
  expect(DungeonData.getInfo()?.templeBuffs).toEqual([buff]);
});

test('a red flag that the server repeats after each request asks for the state once', async () => {
  const isCharge = (id: number) => ActivityData.getBusActCfg(id)?.type === EActivityType.AccumulativeCharge;
  const { activityId } = ActivityData.getActivityList().find(activity => isCharge(activity.activityId))!;
  const flag = (num: number) => game.me().push(ProtoDef.RedPointResp, { activityId, num });
  ActivityModel.RequestActivityData(activityId);
  for (const num of [0, 1, 1, 1]) flag(num);
  await game.pass(100);
  expect(game.sent(ProtoDef.InfoResp)).toHaveLength(2);
});

test('a shop keeps its goods when the server marks another one that the player has seen', async () => {
  const [SEEN, SHOWN] = [6011001, 6011002];
  await showActivity(SEEN);
  await showActivity(SHOWN);
  for (const num of [0, 1]) game.me().push(ProtoDef.RedPointResp, { activityId: SEEN, num });
  await game.pass(500);
  expect(game.sees('btn_buy')).toBe(true);
});

test('a system line shows and counts as read, whatever sub-channel the server names', async () => {
  R.notifyView(EEvent.chat_OpenChatView, { type: ChatType.System });
  await game.see('ChatView');
  const chatMsg = { chatData: '今晚八点维护', time: 1 };
  game.me().push(ProtoDef.onChatGroup, { type: ChatType.System, subtype: 1, chatMsg });
  await game.see('[系统]今晚八点维护', 'ChatView');
  expect(ChatData.getChannelRed(ChatType.System)).toBe(false);
});
