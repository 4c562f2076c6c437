import { expect, test } from 'vitest';
import { TeamCopyData } from '#app/data/TeamCopyData';
import { ChatJumpUtils } from '#app/utils/ChatJumpUtils';
import type { TeamBattleSetView } from '#app/view/teamCopy/TeamBattleSetView';
import type { TeamHireItem } from '#app/view/teamCopy/TeamHireItem';
import type { TeamHireView } from '#app/view/teamCopy/TeamHireView';
import type { AView } from '#core/base/AView';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { GuideId } from '#enums/guide';
import { JumpType } from '#enums/JumpType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { HirerInfo } from '#formats/messages/teamDungeon';
import { saveFormation } from '../server/game/features/formation';
import { heroesOf } from '../server/game/features/heroes';
import { friendListsOf } from '../server/game/friends/friendLists';
import { reward } from '../server/game/goods';
import { roleOf } from '../server/game/role';
import { progressOf, todayOf } from '../server/game/teamDungeon/progress';
import { join, teamOfPlayer, teamsOf } from '../server/game/teamDungeon/teams';
import { tables } from '../server/tables';
import { Refusal } from '../server/tables/errors';
import { diamonds } from '../server/tables/give';
import { teamRefusals } from '../server/tables/teamDungeon';
import * as game from './quietGame';

game.useGame();

/** The copy that the sample player stands before. */
const NEXT = 20;
const PICK = 'TeamBattleSetView';

const shown = (target: game.Target) => game.sees(target, R.app.topLayer);
const ownTeam = () => teamOfPlayer(game.me())!;
const isReady = () => teamOfPlayer(game.me())?.members[0].isReady;
const openHall = () => game.openFunction(EFuncType.EMengDiGong);

/** The server's tick runs with its clock. */
async function wait(seconds: number): Promise<void> {
  for (let i = 0; i < seconds; i++) {
    await game.pass(1000);
    game.server.game.tick();
  }
  await game.pass(200);
}

async function createTeam(): Promise<void> {
  await openHall();
  await game.tap('创建队伍');
  await game.until(isReady);
}

async function hire(): Promise<void> {
  await game.tap('btn_call', 'TeamPlayer');
  await game.pass(1000);
  await game.doubleTap('btn_hire');
  await game.pass(500);
}

async function pickWithHired(): Promise<void> {
  await createTeam();
  await hire();
  await hire();
  await game.tap('挑战');
  await game.see(PICK);
}

let guests = 0;
const newGuest = () => game.joinAs(`guest${++guests}`);

/** Another connected player applies, is accepted and gets ready. */
async function admitGuest() {
  const guest = await newGuest();
  await guest.client.ask(ProtoDef.onApplyJoin, { teamId: ownTeam().id });
  await game.tap('接受', R.app.topLayer);
  await game.pass(200);
  await guest.client.ask(ProtoDef.onReady, { isReady: true });
  await game.pass(200);
  return guest;
}

test('alone with two hired: the pick is filled, the victory pays, and the team moves on without them', async () => {
  const [prize] = tables.TeamCfg.get(NEXT)!.reward;
  const before = game.owned(prize);
  await pickWithHired();
  expect(game.sent(ProtoDef.onTeamsInfo).slice(0, 2)).toMatchObject([{ copyId: 0 }, { copyId: NEXT }]);
  await game.tap('一键上阵');
  const [leader, second, third] = TeamCopyData.members.map(({ rid }) => rid);
  expect(game.sent(ProtoDef.onSelectHero).map(({ rid }) => rid)).toEqual([
    leader,
    leader,
    second,
    second,
    third,
    third,
  ]);
  await game.doubleTap('挑战', PICK);
  await game.skipBattle();
  await game.tap('btn_sure');
  await game.see('第21关');
  await game.until(isReady);
  expect([game.owned(prize) - before, game.textOf('lbl_rewardsLeft')]).toEqual([prize.num, '2']);
  expect([TeamCopyData.members.length, todayOf(game.me()).hires, game.toasts]).toEqual([1, 2, []]);

  await game.tap('排行');
  await game.see('最高关卡：20');
});

test.each([0, 3000])('a second tap on the key that fills the pick starts no fight: an answer after %i ms', async ms => {
  await pickWithHired();
  game.delay(ProtoDef.onSelectHero, ms);
  await game.tapEvery(333, 2, await game.placeOf('一键上阵'));
  expect(game.sent(ProtoDef.onTeamFight)).toEqual([]);
  await game.tap('挑战', PICK);
  expect([game.sent(ProtoDef.onSelectHero).length, game.sent(ProtoDef.onTeamFight).length]).toEqual([6, 1]);
});

test('hires beyond the free ones need the diamonds of both, and are paid with the victory', async () => {
  todayOf(game.me()).hires = 99;
  await game.setGoods(diamonds(39));
  await createTeam();
  await hire();
  await game.tap('btn_right');
  await game.tap('btn_call', 'TeamPlayer');
  await game.pass(1000);
  await game.tap('btn_hire');
  expect([game.sent(ProtoDef.onTeamHire).length, game.toasts[0]]).toEqual([1, '队伍中有雇佣的玩家，不能更换关卡']);

  await game.closeViews();
  await game.setGoods(diamonds(40));
  await openHall();
  await hire();
  await game.tap('挑战');
  await game.tap('一键上阵');
  expect(game.owned(diamonds(0))).toBe(40);
  await game.tap('挑战', PICK);
  await game.skipBattle();
  expect(game.owned(diamonds(0))).toBe(0);
});

test("a hire's hero shows its own details although the defence has gaps", async () => {
  const { player: friend } = await newGuest();
  const [first, second] = heroesOf(friend);
  saveFormation(friend, FormationType.ARENA_DEF, { heroIds: [0, first.id, 0, 0, second.id, 0], totemId: 0 });
  friendListsOf(game.me()).friends = [friend.rid];
  await createTeam();
  await game.tap('btn_call', 'TeamPlayer');
  const { list } = await game.see<TeamHireView>('TeamHireView');
  await game.until(() => list.array.length > 0);
  list.array = (list.array as HirerInfo[]).filter(({ hirerRid }) => hirerRid === friend.rid);
  await game.pass(500);
  const { box_heroes } = await game.see<TeamHireItem>('TeamHireItem');
  await game.tap(box_heroes.children[4]);
  await game.see('com_hero', 'OtherJJCHeroInfo');
  expect(game.sent(ProtoDef.onArenaGetHeroInfoReq_110010)).toEqual([{ rid: friend.rid, pos: 4 }]);
  await game.tap('img_close', 'OtherJJCHeroInfo');
  await game.miss('OtherJJCHeroInfo');
});

test('two connected players follow one pick; automatic play repeats it on the next copy', async () => {
  await createTeam();
  const bob = await admitGuest();
  const eve = await admitGuest();
  await game.tap('check_fight');
  await game.see('挑战(3)');
  const view = await game.see<TeamBattleSetView>(PICK);
  await game.tap('check_fight', PICK);

  const heroes = () => ownTeam().pick!.slots.map(slot => slot?.heroId);
  const [a, b, c, d, e, f] = heroes();
  await game.dragBetween(game.middleOf(view.hero1), game.middleOf(view.hero6));
  await game.tap(view.hero2);
  await game.dragBetween(game.middleOf(view.hero3), game.middleOf(view.hero2));
  await game.pass(200);
  expect(heroes()).toEqual([f, c, undefined, d, e, a]);
  await game.tap(view.row2.list_hero.getCell(3)!);
  expect(game.toasts).toEqual(['该玩家上阵达上限']);
  await game.tap(view.row1.list_hero.getCell(1)!);

  await bob.client.ask(ProtoDef.onSendTeamMsg, { content: '<color=ff0000>上吧' });
  await game.see('TeamChat1');
  await game.pass(3000);
  for (const place of ['TeamChat1', 'TeamNoticeItem']) expect(game.texts(place).join()).toContain('*color=ff0000*上吧');

  await game.tap('check_fight', PICK);
  await game.skipBattle();
  const { body: report } = await eve.client.next(ProtoDef.FightResult);
  expect(JSON.stringify(report)).toContain(JSON.stringify([game.me().rid, bob.player.rid, eve.player.rid]));
  expect(progressOf(bob.player).cleared).toBe(NEXT);
  // Another one replaces a hero whom Eve has given away.
  heroesOf(eve.player).find(({ id }) => id === e)!.id += 1_000_000;
  for (const { client } of [bob, eve]) await client.ask(ProtoDef.onReady, { isReady: true });
  await game.see(PICK, undefined, 30_000);
  await game.pass(500);
  expect([ownTeam().copyId, heroes()]).toEqual([NEXT + 1, [f, c, b, d, expect.any(Number), a]]);

  await eve.client.ask(ProtoDef.onLeaveTeam);
  await game.miss(PICK);
  expect([TeamCopyData.members.length, TeamCopyData.sHeros]).toEqual([2, null]);
});

test('as a member of computer players: applying, readying by itself, and watching the pick', async () => {
  await openHall();
  await game.doubleTap('申请入队');
  expect([game.sent(ProtoDef.onApplyJoin).length, game.sees('已申请')]).toEqual([1, true]);
  await wait(6);
  expect([game.sees('取消准备'), game.sees('btn_kick'), game.sees('btn_right')]).toEqual([true, false, false]);
  await game.tap('com_head', 'TeamPlayer');
  await game.see('FriendRoleInfoView');
  // An arena-style card has no social buttons.
  expect(game.sees('btn_add', 'FriendRoleInfoView')).toBe(false);
  game.tapAt({ x: 5, y: 5 });
  for (let i = 0; i < 12 && !game.sees(PICK); i++) await wait(1);
  const view = await game.see<TeamBattleSetView>(PICK);
  for (const target of [view.row1.list_hero.getCell(0)!, view.box_totemMask, view.btnBack!]) await game.tap(target);
  expect([game.toasts.length, game.topView(), game.sent(ProtoDef.onSelectHero)]).toEqual([3, PICK, []]);
  await wait(5);
  await game.skipBattle();
  expect(progressOf(game.me()).cleared).toBe(NEXT);
});

test.each([
  ['by the arrow', async () => game.tap((await game.see<AView>('TeamCopyView')).btnBack!)],
  [
    "to a shop, from an item's tip",
    async () => {
      await game.tap('ItemIcon', 'TeamCopyView');
      await game.tap('集市', 'ItemTips');
    },
  ],
  [
    "to the daily dungeons, from an item's tip in a window above the hall",
    async () => {
      await game.tap('成就');
      await game.tap(game.findAll('ItemIcon', 'TeamCopyReward')[1]);
      await game.tap('日常副本', 'ItemTips');
    },
  ],
])(
  'a member of computer players who leaves the hall %s is called into no fight until they come back',
  async (_, go) => {
    await openHall();
    await game.tap('申请入队');
    await wait(3);
    await go();
    await wait(30);
    expect([progressOf(game.me()).cleared, ownTeam().members.length]).toEqual([NEXT - 1, 3]);
    await game.closeViews();
    await openHall();
    await game.see('取消准备');
    for (let i = 0; i < 12 && !game.sees(PICK); i++) await wait(1);
    await game.see(PICK);
  },
);

test('a leader who plays automatically starts no fight from the shop, also when the team fills up meanwhile', async () => {
  await createTeam();
  await game.tap('check_fight');
  await admitGuest();
  await game.tap('ItemIcon', 'TeamCopyView');
  await game.tap('集市', 'ItemTips');
  await wait(2);
  await admitGuest();
  await wait(10);
  expect([game.topView(), ownTeam().members.map(({ isReady }) => isReady)]).toEqual([
    'ShopMainView',
    [false, true, true],
  ]);
  await game.tap((await game.see<AView>('ShopMainView')).btnBack!);
  await game.see(PICK);
});

test('on a slow line, too, the automatic start ends as soon as the leader opens the shop', async () => {
  await createTeam();
  await game.tap('check_fight');
  await hire();
  await hire();
  await game.see(/^挑战\(\d\)$/);
  game.delay(ProtoDef.onExistTeamView, 8000);
  await game.tap('ItemIcon', 'TeamCopyView');
  await game.tap('集市', 'ItemTips');
  await wait(10);
  expect([game.topView(), game.sent(ProtoDef.onEnterHeroSet)]).toEqual(['ShopMainView', []]);
});

test('a person who leads waits for a member who reads their mail', async () => {
  const { client, player } = await newGuest();
  await client.ask(ProtoDef.onCreateTeam, { copyId: NEXT });
  const team = teamOfPlayer(player)!;
  join(game.me(), team);
  join(game.server.game.find(1003)!, team);
  await client.ask(ProtoDef.onReady, { isReady: true });
  await game.see('取消准备');
  await game.tap((await game.see<AView>('TeamCopyView')).btnBack!);
  await game.tap('邮件');
  expect(await client.askUnchecked(ProtoDef.onEnterHeroSet)).toEqual({ error: teamRefusals.codes.NotReady });
  await game.closeViews();
  await game.tap('TeamIcon');
  await game.see('取消准备');
  await client.ask(ProtoDef.onEnterHeroSet);
  await game.see(PICK);
});

test('a tap that takes back the readiness begins no pick, when the lead is handed over meanwhile', async () => {
  const { client, player } = await newGuest();
  await client.ask(ProtoDef.onCreateTeam, { copyId: NEXT });
  const team = teamOfPlayer(player)!;
  join(game.me(), team);
  join(game.server.game.computers[30], team);
  await openHall();
  const place = await game.placeOf('取消准备');
  await client.ask(ProtoDef.onReady, { isReady: true });
  await client.ask(ProtoDef.onChangeLeader, { memberRid: game.me().rid });
  await game.see('挑战');
  expect(await game.tapBeforeAndAfterReading(place, ProtoDef.onEnterHeroSet)).toEqual([[], [{}]]);
});

test('an invitation opens the hall, a removal is told; outside it the icon leads back, and another fight asks to leave', async () => {
  const { client, player } = await newGuest();
  friendListsOf(player).friends.push(game.me().rid);
  await client.ask(ProtoDef.onCreateTeam, { copyId: 3 });
  for (const _ of [1, 2]) await client.ask(ProtoDef.onInviteJoin, { friendId: game.me().rid });
  await game.pass(200);
  expect(game.findAll('TeamInviteItem')).toHaveLength(1);
  await game.tap('接受');
  await game.see('第3关');
  // Also who has claimed no achievement yet can do so at once.
  await game.see('img_rewardRed');
  const ways = [
    async () => game.tap((await game.see<AView>('TeamCopyView')).btnBack!),
    () => game.openFunction(EFuncType.Bag),
  ];
  for (const leave of ways) {
    await leave();
    await game.see('组队中');
    await game.tap('TeamIcon');
    await game.see('取消准备');
  }

  await client.ask(ProtoDef.onKickOut, { rid: game.me().rid });
  await game.miss('取消准备');
  expect([TeamCopyData.isInTeam, game.toasts]).toEqual([false, ['你已离开队伍']]);
  await client.ask(ProtoDef.onInviteJoin, { friendId: game.me().rid });
  game.tapAt(await game.placeOf('接受'));
  await game.see('取消准备');

  await game.tap('btn_call', 'TeamPlayer');
  await game.see('只有队长可以雇佣玩家');
  await client.ask(ProtoDef.onChangeLeader, { memberRid: game.me().rid });
  await game.see('btn_hire');
  game.tapAt({ x: 5, y: 5 });
  await game.see('btn_kick');
  R.notifyView(EEvent.Battle_BattleSetView, { formationType: FormationType.TOWER_ATK });
  await game.tap('挑战', 'BattleSetView');
  await game.tap('确定');
  await game.pass(500);
  expect([TeamCopyData.isInTeam, teamOfPlayer(player)!.members.length]).toEqual([false, 1]);
});

test("toasts and rewards show in a hall that was opened from a rare hero's show", async () => {
  const { client, player } = await newGuest();
  friendListsOf(player).friends.push(game.me().rid);
  await client.ask(ProtoDef.onCreateTeam, { copyId: 3 });
  R.notifyView(EEvent.RewCallRareHero, { cardId: heroesOf(game.me())[0].cardId });
  await game.see('CallRareHeroShow');
  await client.ask(ProtoDef.onInviteJoin, { friendId: game.me().rid });
  await game.tap('接受');
  await game.see('第3关');
  reward(game.me(), RewardType.GET_ITEM, [diamonds(5)]);
  await game.see('AwardTips');
  await client.ask(ProtoDef.onKickOut, { rid: game.me().rid });
  await game.see('你已离开队伍');
});

test('who has won the last copy can go back to it where a server puts them behind it', async () => {
  const last = tables.TeamCfg.size;
  progressOf(game.me()).cleared = last;
  game.server.game.faults.inject('onTeamsInfo', { reply: { copyId: last + 1 }, times: 1 });
  await openHall();
  await game.pass(1000);
  await game.tap('btn_left');
  await game.see(`第${last}关`);
});

test('a player who loses the connection leaves the team, without an error message', async () => {
  const { client, player } = await newGuest();
  friendListsOf(player).friends.push(game.me().rid);
  await client.ask(ProtoDef.onCreateTeam, { copyId: 3 });
  await client.ask(ProtoDef.onInviteJoin, { friendId: game.me().rid });
  await game.pass(200);
  await game.tap('接受');
  await game.see('第3关');
  await game.reconnect();
  expect([TeamCopyData.isInTeam, game.toasts]).toEqual([false, []]);
});

test("a team that refused the player can't be joined for a while, also through its call in the chat", async () => {
  const { client, player } = await newGuest();
  await client.ask(ProtoDef.onCreateTeam, { copyId: NEXT });
  await openHall();
  await game.tap('申请入队');
  // The leader gets no reply to a refusal.
  await client.during(() => client.send(client.frame(ProtoDef.onAgreeApply, { rid: game.me().rid, isAgree: false })));
  await game.pass(7000);
  expect(game.findAll('TeamItemView').map(cell => game.textOf('lbl_name', cell))).not.toContain(roleOf(player).nick);

  await client.ask(ProtoDef.onTeamOneKeyCall);
  const link = `${JumpType.TeamCopy}_${teamOfPlayer(player)!.id}`;
  ChatJumpUtils.doJump(link);
  expect(game.toasts).toEqual(['这支队伍刚刚拒绝了你，请稍后再试']);
  await game.skipTime(60);
  ChatJumpUtils.doJump(link);
  await game.see('离开队伍');
});

test('the server also blocks a refused player for a while, unless the team invites them', async () => {
  await createTeam();
  const teamId = ownTeam().id;
  const { client, player } = await newGuest();
  const apply = () => client.askUnchecked(ProtoDef.onApplyJoin, { teamId });
  const follow = () => client.askUnchecked(ProtoDef.onAgreeInvite, { teamId, isAgree: true });
  await apply();
  await game.tap('拒绝', R.app.topLayer);
  await game.tap('喊话');
  await game.pass(200);
  const refused = { error: teamRefusals.codes.Refused };
  expect([await apply(), await follow()]).toEqual([refused, refused]);
  await game.skipTime(60);
  expect(await apply()).toMatchObject({ teamId });
  await game.tap('拒绝', R.app.topLayer);
  await game.pass(200);
  ownTeam().invited.push(player.rid);
  await follow();
  // The call may have brought others, too.
  expect(ownTeam().members).toContainEqual(expect.objectContaining({ rid: player.rid }));
});

test('a friend is invited once a minute; a call fills the team, and is free again after five seconds', async () => {
  await createTeam();
  await game.tap('btn_call', 'TeamPlayer');
  await game.pass(1000);
  await game.tap('HeroIcon', 'TeamHireItem');
  await game.see('英雄信息');
  expect(Number(game.textOf('lbl_atk'))).toBeGreaterThan(0);
  game.tapAt({ x: 5, y: 5 });
  await game.tap('邀请');
  await game.doubleTap('btn_invite');
  await wait(3);
  expect([game.sent(ProtoDef.onInviteJoin).length, TeamCopyData.members.length]).toEqual([1, 2]);
  game.tapAt({ x: 5, y: 5 });
  await game.doubleTap('喊话');
  expect(game.sent(ProtoDef.onTeamOneKeyCall)).toHaveLength(1);
  await game.see('喊话');
  await game.skipTime(60);
  await game.until(() => TeamCopyData.members.length === 3);
  // Whoever is sent away stays away.
  await game.tap('btn_kick');
  await wait(5);
  expect(TeamCopyData.members).toHaveLength(2);
});

test('a called team keeps its places for people who are online, for a minute', async () => {
  await createTeam();
  const { client } = await newGuest();
  await game.tap('喊话');
  await wait(40);
  expect(TeamCopyData.members).toHaveLength(1);
  await client.ask(ProtoDef.onAgreeInvite, { teamId: ownTeam().id, isAgree: true });
  await game.pass(200);
  expect(TeamCopyData.members).toHaveLength(2);
});

test('a reconnect keeps the copy that the player has turned to, and lists its teams', async () => {
  await openHall();
  await game.tap('btn_left');
  await game.pass(1000);
  await game.reconnect();
  await game.pass(1500);
  expect([game.textOf('lbl_copy'), game.sees('TeamItemView')]).toEqual([`第${NEXT - 1}关`, true]);
});

test('an achievement whose claim lost its answer is shown as claimed after the reconnect', async () => {
  await openHall();
  await game.tap('成就');
  await game.see('TeamCopyReward');
  const next = () => game.texts('TeamCopyReward').find(text => text.startsWith('通关第'));
  expect(next()).toBe('通关第1层');
  await game.loseAnswer(ProtoDef.onGetTeamReward, () => game.tap('btn_claim'));
  expect(next()).toBe('通关第3层');
});

test('before the hall has been told, no purchase seems used up, and achievements can be claimed as soon as it is', async () => {
  game.delay(ProtoDef.onTeamsInfo, 3000);
  await game.openFunction(EFuncType.EMengDiGong);
  await game.tap('btn_buy');
  expect(game.textOf('lbl_count', 'TeamBuyView')).toBe('');
  ViewMgr.history();
  await game.tap('成就');
  await game.pass(3000);
  await game.tap('btn_claim');
  await game.until(() => game.sent(ProtoDef.onGetTeamReward).length);
});

test('a hall that was opened anew after a lost purchase offers what is left', async () => {
  await openHall();
  await game.tap('btn_buy');
  await game.loseAnswer(ProtoDef.onBuyRewardTimes, () => game.tap('btn_buy', 'TeamBuyView').then(game.closeViews));
  // What the hall itself asks for comes later.
  game.delay(ProtoDef.onTeamsInfo, 5000);
  await openHall();
  await game.tap('btn_buy');
  expect(game.textOf('lbl_count', 'TeamBuyView')).toBe('2');
});

test('a purchase that was opened before the last one was answered does not sell more than is left', async () => {
  todayOf(game.me()).bought = 2;
  await openHall();
  game.delay(ProtoDef.onBuyRewardTimes, 1500);
  await game.tap('btn_buy');
  await game.tap('btn_buy', 'TeamBuyView');
  await game.tap('btn_buy');
  expect(game.textOf('lbl_count', 'TeamBuyView')).toBe('1');
  await game.pass(1500);
  expect(game.textOf('lbl_count', 'TeamBuyView')).toBe('0');
});

test("the purchase that is open at midnight offers the new day's clears", async () => {
  todayOf(game.me()).bought = 3;
  await openHall();
  await game.tap('btn_buy');
  expect(game.textOf('lbl_count', 'TeamBuyView')).toBe('0');
  await game.setTime('00:00');
  await game.pass(9000);
  expect(game.textOf('lbl_count', 'TeamBuyView')).toBe('3');
});

test('whoever leaves the hall before their team is created sees its icon', async () => {
  await openHall();
  game.delay(ProtoDef.onCreateTeam, 1000);
  await game.tap('创建队伍');
  await game.closeViews();
  await game.see('组队中');
});

test("a team that stays together over midnight sees the new day's rewards in the hall", async () => {
  todayOf(game.me()).rewarded = 3;
  await createTeam();
  expect(game.textOf('lbl_rewardsLeft')).toBe('0');
  await game.closeViews();
  await game.setTime('00:00');
  await game.pass(9000);
  await openHall();
  await game.until(() => game.textOf('lbl_rewardsLeft') === '3');
  expect(TeamCopyData.isInTeam).toBe(true);
});

test('a held arrow steps locally and asks once; a copy beyond the progress is locked', async () => {
  await openHall();
  const asked = game.sent(ProtoDef.onTeamsInfo).length;
  await game.hold('btn_left', 1400);
  expect(game.sent(ProtoDef.onTeamsInfo).slice(asked)).toMatchObject([{ copyId: NEXT - 2 }]);
  await game.pass(300);
  await game.hold('btn_right', 1700);
  expect([game.textOf('lbl_copy'), game.textOf('lbl_empty')]).toEqual(['第21关', '请先通过上一关']);
});

test('the pick ends after 300 seconds, and after a refused fight the leader can start again', async () => {
  await pickWithHired();
  await game.tap('一键上阵');
  game.refuseNext(ProtoDef.onTeamFight);
  await game.tap('挑战', PICK);
  await game.skipTime(TeamCopyData.selBeginTime + 298 - game.server.game.now);
  expect(game.topView()).toBe(PICK);
  await game.miss(PICK);
  await game.pass(300);
  expect([TeamCopyData.isFighting, ownTeam().pick]).toEqual([false, null]);
  await game.tap('挑战');
  await game.see(PICK);
});

test('a leader who goes from the pick to the bag ends it', async () => {
  await pickWithHired();
  await game.openFunction(EFuncType.Bag);
  expect(ownTeam().pick).toBeNull();
});

test('a member who goes from the pick to the bag is called into no other one until they come back', async () => {
  const { client, player } = await newGuest();
  await client.ask(ProtoDef.onCreateTeam, { copyId: NEXT });
  const team = teamOfPlayer(player)!;
  for (const rid of [game.me().rid, 1003]) join(game.server.game.find(rid)!, team);
  await client.ask(ProtoDef.onReady, { isReady: true });
  await game.see('取消准备');
  await client.ask(ProtoDef.onEnterHeroSet);
  await game.see(PICK);
  await game.openFunction(EFuncType.Bag);
  await game.pass(200);
  expect(team.members.map(({ isReady }) => isReady)).toEqual([true, false, true]);
  await game.tap('TeamIcon');
  await game.see('取消准备');
  expect(game.toasts).toEqual([]);
});

test.each([
  ['ends if somebody waits in it', true],
  ['goes on if only computer players do', false],
])('the pick of a leader who has been offline for 30 seconds %s', async (_, isWatched) => {
  const { client, player: leader } = await newGuest();
  await client.ask(ProtoDef.onCreateTeam, { copyId: NEXT });
  const team = teamOfPlayer(leader)!;
  for (const rid of [isWatched ? game.me().rid : 1003, 1008]) join(game.server.game.find(rid)!, team);
  for (const member of team.members) member.isReady = true;
  await client.ask(ProtoDef.onEnterHeroSet);

  const isPickingAfter = async (seconds: number) => {
    await wait(seconds);
    return [Boolean(team.pick), game.sees(PICK)];
  };
  leader.connection!.drop();
  expect(await isPickingAfter(29)).toEqual([true, isWatched]);
  await game.joinAs(leader.record.openId);
  expect(await isPickingAfter(40)).toEqual([true, isWatched]);
  leader.connection!.drop();
  expect(await isPickingAfter(29)).toEqual([true, isWatched]);
  expect(await isPickingAfter(4)).toEqual([!isWatched, false]);
  expect([teamOfPlayer(leader), TeamCopyData.isLeader]).toEqual([isWatched ? undefined : team, isWatched]);
});

test('a connection lost outside a pick ends the team, also while the hall is closed', async () => {
  await createTeam();
  await game.tap((await game.see<AView>('TeamCopyView')).btnBack!);
  await game.see('组队中');
  await game.reconnect();
  expect([TeamCopyData.isInTeam, shown('TeamIcon'), ownTeam()]).toEqual([false, false, undefined]);
  await createTeam();
  await game.reconnect();
  await game.tap('创建队伍');
  await game.until(isReady);
});

test('a connection lost in the pick returns into it; lost in the fight, the battle ends in the hall', async () => {
  await pickWithHired();
  await game.tap('一键上阵');
  await game.reconnect();
  await game.pass(6000);
  await game.tap('挑战', PICK);
  await game.pass(2000);
  await game.reconnect();
  await game.skipBattle();
  await game.tap('btn_sure');
  await game.see('创建队伍');
  expect([TeamCopyData.isFighting, TeamCopyData.maxCopyId]).toEqual([false, NEXT]);
});

test('a reconnect keeps what the leader changed in the pick that was filled for him', async () => {
  TeamCopyData.autoFight = true;
  await pickWithHired();
  const picked = () => game.sent(ProtoDef.onSelectHero).length;
  const before = picked();
  await game.reconnect();
  expect([before, picked()]).toEqual([6, 6]);
});

test('a hero whose placing was not answered is shown where the server has put him', async () => {
  await pickWithHired();
  const { row1 } = await game.see<TeamBattleSetView>(PICK);
  await game.loseAnswer(ProtoDef.onSelectHero, () => game.tap(row1.list_hero.getCell(0)!));
  const view = await game.see<TeamBattleSetView>(PICK);
  const placed = ownTeam().pick!.slots.map(Boolean);
  expect([placed.filter(Boolean).length, view.places.map((_, slot) => Boolean(view.heroAt(slot)))]).toEqual([
    1,
    placed,
  ]);
});

test('a pick that is missing after a reconnect is closed', async () => {
  await pickWithHired();
  teamsOf(game.server.game).splice(0);
  await game.reconnect();
  expect(game.topView()).toBe(PICK);
  await game.see('创建队伍');
  expect([game.sees(PICK), game.sent(ProtoDef.onLeaveTeam).length]).toEqual([false, 1]);
});

test('claiming the last achievement puts its red point out, and a rewarded clear is bought once', async () => {
  progressOf(game.me()).cleared = 2;
  await game.setGoods(diamonds(0));
  await openHall();
  await game.see('img_rewardRed');
  await game.tap('成就');
  await game.doubleTap('领取');
  await game.closeViews();
  await openHall();
  expect([game.owned(diamonds(0)), game.sees('img_rewardRed')]).toEqual([50, false]);
  await game.tap('btn_buy');
  await game.doubleTap('购买');
  await game.pass(300);
  expect([game.owned(diamonds(0)), game.textOf('lbl_rewardsLeft')]).toEqual([0, '4']);
});

test('logout leaves nothing on the top layer, and the stored switch stays', async () => {
  await createTeam();
  await game.tap('check_fight');
  const { client } = await newGuest();
  await client.ask(ProtoDef.onApplyJoin, { teamId: ownTeam().id });
  await game.see('TeamApplyItem');
  await game.enterAs();
  expect([shown('TeamApplyItem'), shown('TeamIcon')]).toEqual([false, false]);
  expect([TeamCopyData.isInTeam, TeamCopyData.autoFight]).toEqual([false, true]);
});

test('the guide leads into the hall', async () => {
  await game.resetGuide(GuideId.TeamCopy);
  await game.followGuide(GuideId.TeamCopy);
  expect(game.topView()).toBe('TeamCopyView');
});

test('the server refuses invalid requests', async () => {
  const { codes } = teamRefusals;
  await createTeam();
  const teamId = ownTeam().id;
  const { client: member, player } = await admitGuest();
  const { client: stranger } = await newGuest();
  const pick = { rid: player.rid, isHero: true, heroCode: 1, grid: 0 };
  const cases = [
    [stranger, ProtoDef.onCreateTeam, { copyId: NEXT + 1 }, codes.Locked],
    [stranger, ProtoDef.onAgreeInvite, { teamId, isAgree: true }, codes.NotInvited],
    [stranger, ProtoDef.onApplyJoin, { teamId: 1 }, Refusal.NoTeam],
    [stranger, ProtoDef.onReady, { isReady: true }, codes.NotInTeam],
    [stranger, ProtoDef.onGetTeamReward, { awardId: 14 }, Refusal.NotReached],
    [member, ProtoDef.onCreateTeam, { copyId: 1 }, codes.InTeam],
    [member, ProtoDef.onKickOut, { rid: game.me().rid }, Refusal.NoRight],
    [member, ProtoDef.onTeamHire, { hirerId: 1003 }, Refusal.NoRight],
    [member, ProtoDef.onSelectHero, pick, Refusal.NoRight],
    [member, ProtoDef.onTeamFight, {}, Refusal.NoRight],
    [member, ProtoDef.onInviteJoin, { friendId: 1001 }, Refusal.BadRequest],
  ] as const;
  for (const [client, id, body, error] of cases)
    expect(await client.askUnchecked(id, body), ProtoDef[id]).toEqual({ error });
});
