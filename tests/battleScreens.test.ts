import { expect, test } from 'vitest';
import { BattleStudio } from '#app/battle/play/BattleStudio';
import { ShopCtrl } from '#app/controllers/ShopCtrl';
import { BattleData } from '#app/data/BattleData';
import { BattleSetData } from '#app/data/BattleSetData';
import { BattleModel } from '#app/model/BattleModel';
import { BattleView } from '#app/view/battle/BattleView';
import { LoadResView } from '#app/view/battle/load/LoadResView';
import { C } from '#core/config/C';
import { RequestGuard } from '#core/net/RequestGuard';
import { ServiceBuilder } from '#core/net/ServiceBuilder';
import { R } from '#core/R';
import { SoundUtils } from '#core/utils/SoundUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { Handler } from '#engine';
import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { PropType } from '#enums/ItemEnums';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { SoundIds } from '#enums/sound';
import { type Battle, fight, sendFight } from '../server/game/fight';
import { showReward } from '../server/game/goods';
import { gold, prop } from '../server/tables/give';
import * as game from './quietGame';
import { campOf } from './sampleFights';

game.useGame();

const WEAK = campOf(2, 1);
const INVINCIBLE = { seats: WEAK.seats.map(seat => ({ ...seat, attributes: { 101: 1e9, 105: 1, 106: 1e7, 107: 1 } })) };
const battleOf = (type: BattleType, enemy = WEAK): Battle =>
  fight(game.me(), { type, formation: FormationType.THRESHOLD_ATK, enemy });

test('after a lost stage, "英雄升级" leads to the heroes', async () => {
  await game.openFunction(EFuncType.ThresHold);
  sendFight(game.me(), battleOf(BattleType.Main, INVINCIBLE));
  await game.skipBattle();
  await game.tap('英雄升级');
  await game.pass(3000);
  expect([game.topView(), game.sees('HangUpView'), game.sees('BagTemplateView')]).toEqual([undefined, false, true]);
});

test('a lost boss fight shows the damage that the server counted', async () => {
  const battle = battleOf(BattleType.WORLD_BOSS, INVINCIBLE);
  sendFight(game.me(), battle);
  await game.skipBattle();
  expect([battle.isWon, game.sees(`本轮总伤害：${battle.damage}`)]).toEqual([false, true]);
  await game.tap('确定');
});

test('of several battles that wait, each result shows its own prize', async () => {
  const amounts = [1111, 0, 3333];
  for (const amount of amounts)
    sendFight(game.me(), battleOf(BattleType.Main), [RewardType.THRESHOLD_Pass, [gold(amount)]]);
  for (const amount of amounts) {
    await game.skipBattle();
    expect(['1111', '3333'].filter(text => game.sees(text))).toEqual(amount ? [String(amount)] : []);
    await game.tap('btn_sure');
  }
  await game.pass(3000);
  expect(game.topView()).toBeUndefined();
});

test('a prize leads from its result to a place where the next fight begins at once', async () => {
  sendFight(game.me(), battleOf(BattleType.DAILY_GOLD_COPY), [RewardType.THRESHOLD_Pass, [gold(5)]]);
  await game.skipBattle();
  await game.tap('SpAwardItem');
  await game.tap('日常副本');
  await game.tap('btn_fight', 'DailyMainView');
  await game.tap('btnFight');
  await game.skipBattle();
  await game.tap('btn_oneSure');
  await game.pass(3000);
  expect([game.topView(), BattleData.battleNum]).toEqual(['DailyMainView', 0]);
});

test('a prize that its result has shown is not shown again after its card has led to the campaign', async () => {
  sendFight(game.me(), battleOf(BattleType.Main), [RewardType.THRESHOLD_Pass, [gold(5)]]);
  await game.skipBattle();
  await game.tap('SpAwardItem');
  await game.tap('战役');
  await game.pass(2000);
  expect([game.topView(), game.sees('HangUpView')]).toEqual([undefined, true]);
});

test("a look at a prize's hero leads back to the result", async () => {
  const piece = Object.values(C.PropCfg).find(row => row?.type === PropType.HeroPiece)!;
  sendFight(game.me(), battleOf(BattleType.DAILY_HERO_COPY), [RewardType.THRESHOLD_Pass, [prop(piece.id)]]);
  await game.skipBattle();
  await game.tap('SpAwardItem');
  await game.tap('预览');
  await game.until(() => game.topView() === 'HeroTujianPreview');
  await game.tap(ViewMgr.view!.btnBack!);
  await game.pass(500);
  expect(game.topView()).toBe('BattleResult');
});

test('a screen that was asked for before a skipped battle does not hide its result', async () => {
  BattleSetData.saveBattleSkip(BattleType.ARENA_DEFENCE1, true);
  game.delay(ProtoDef.onShopDataReq, 300);
  ShopCtrl.OpenShop();
  sendFight(game.me(), battleOf(BattleType.ARENA_DEFENCE1));
  await game.pass(2000);
  expect([game.topView(), game.sees('ShopMainView')]).toEqual(['BattleResult', true]);
  await game.tap('确定');
  await game.pass(500);
  expect(game.topView()).toBe('ShopMainView');
});

test('a screen that takes the place of a result keeps its music', async () => {
  sendFight(game.me(), battleOf(BattleType.DAILY_GOLD_COPY));
  await game.skipBattle();
  R.notifyView(EEvent.jjc_main);
  await game.pass(1000);
  expect([game.topView(), SoundUtils.curBgId]).toEqual(['JJCMainView', SoundIds.Music_Arena]);
});

test("the next battle's prize, which arrives before its report, is not dropped with a result", async () => {
  sendFight(game.me(), battleOf(BattleType.DAILY_GOLD_COPY), [RewardType.THRESHOLD_Pass, [gold(5)]]);
  await game.skipBattle();
  showReward(game.me(), RewardType.THRESHOLD_Pass, [gold(7777)]);
  await game.pass(500);
  await game.tap('确定');
  await game.see('7777');
});

test('a battle screen that is closed while it loads opens its curtain', async () => {
  sendFight(game.me(), battleOf(BattleType.Main));
  ViewMgr.addHandler = new Handler(null, () => ViewMgr.close(true));
  await game.until(() => LoadResView.loadView?.isShow);
  await game.pass(5000);
  expect([game.topView(), game.sees('LoadResView')]).toEqual([undefined, false]);
  await game.tap('背包');
});

test('the map from the console is that of the next battle only', async () => {
  R.notifyView(EEvent.Demo_GMView);
  await game.pass(1000);
  await game.typeInto('txt_scene', '105');
  await game.tap('btn_battle');
  await game.skipBattle();
  expect([BattleStudio.battleView!.img_bg.src, BattleView.GMSceneMapId]).toEqual([
    expect.stringContaining('lake.jpg'),
    0,
  ]);
  await game.closeViews();
});

test('a bare success in place of a report is logged, and the next battle is shown', async () => {
  ServiceBuilder.notifyProtoHandler(ProtoDef.FightResult);
  game.expectError(/a battle without rounds/);
  sendFight(game.me(), battleOf(BattleType.Main));
  await game.skipBattle();
  expect(game.topView()).toBe('BattleResult');
});

test('after a replay that came like a fight, the next one can be watched at once', async () => {
  const replays = [
    ProtoDef.onCrossArenaReportReq_261016,
    ProtoDef.onCrossArenaPreMatchReportReq_261020,
    ProtoDef.onTimeArenaGetFightReportReq_363008,
    ProtoDef.onArenaTeamFightReportReq_1171033,
  ] as const;
  for (const id of replays) {
    game.server.game.answers.set(id, () => null);
    BattleModel.sendMsg(id, { reportId: 1 });
  }
  sendFight(game.me(), battleOf(BattleType.ARENA_TEAM));
  await game.skipBattle();
  expect(replays.filter(id => RequestGuard.isWaiting(id))).toEqual([]);
});

test('invitations stay in view over a result', async () => {
  const invitation = { rid: 1, nick: 'a friend', teamId: 1, friendId: 1 };
  game.me().push(ProtoDef.onInviteJoin, { ...invitation, copyId: 1 });
  game.me().push(ProtoDef.MInviteJoinReq, { ...invitation, isSave: true });
  await game.pass(500);
  const shown = () => ['teamInvite', 'MineInviteDialog'].map(name => game.sees(name));
  expect(shown()).toEqual([true, true]);
  sendFight(game.me(), battleOf(BattleType.Main));
  await game.skipBattle();
  expect([game.topView(), ...shown()]).toEqual(['BattleResult', true, true]);
});
