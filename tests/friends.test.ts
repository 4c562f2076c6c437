import { expect, test } from 'vitest';
import { ChatData } from '#app/data/ChatData';
import { FriendData } from '#app/data/FriendData';
import { HangUpData } from '#app/data/HangUpData';
import { RedPointData } from '#app/data/RedPointData';
import { FriendModel } from '#app/model/FriendModel';
import type { FriendInfoListItemView } from '#app/view/friend/FriendInfoListItemView';
import { LEADER_CARD, type RoleCard } from '#app/view/friend/FriendRoleInfoView';
import { R } from '#core/R';
import { type Label, touch } from '#engine';
import { BattleType } from '#enums/battle';
import { ChatType } from '#enums/chat';
import { HeadClickType } from '#enums/common';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { ALL_APPLICANTS, LuckySummon } from '#enums/friends';
import { ProtoDef } from '#enums/ProtoDef';
import type { MsgFriendInfo, MsgRoleInfo } from '#formats/messages/friends';
import { frontierOf } from '../server/game/features/campaign';
import { powerOf } from '../server/game/features/heroes';
import { lastReportOf } from '../server/game/fight';
import { areFriends, friendsOf, shareLuck } from '../server/game/friends';
import { friendListsOf, roleInfoOf } from '../server/game/friends/friendLists';
import { goodNewsOf } from '../server/game/friends/goodNews';
import type { Player } from '../server/game/Player';
import { roleOf } from '../server/game/role';
import { DAY } from '../server/game/time/calendar';
import { Refusal } from '../server/tables/errors';
import { friendRefusals } from '../server/tables/friends';
import { prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import * as game from './quietGame';

game.useGame();

const { codes } = friendRefusals;
const HEARTS = prop(Item.Heart, 0);
/** What the sample player may take. */
const DAILY_HEARTS = 20;
const STRANGER = 1005;
const HERO_CARD = 1160105;

const computer = (rid: number): Player => game.server.game.find(rid)!;

const rowOf = (player: Player, cell: string) => game.findAll(cell).find(row => game.sees(roleOf(player).nick, row))!;

async function openTab(caption?: string): Promise<void> {
  await game.openFunction(EFuncType.Friend_Parent);
  await game.pass(1000);
  if (caption) await game.tap(caption, 'list_tab');
  await game.pass(300);
}

async function openCard(player: Player, type: RoleCard['type'] = HeadClickType.Normal, isHire = false): Promise<void> {
  R.notifyView(EEvent.Friend_RoleInfo, { roleInfo: { ...roleInfoOf(player), isHire }, type });
  await game.see('FriendRoleInfoView');
  await game.pass(500);
}

async function search(text: string): Promise<void> {
  await game.typeInto('input_name', text);
  await game.tap('查找');
  await game.pass(300);
}

test('two players befriend, give hearts to and block each other', async () => {
  const { client, player: bob } = await game.joinAs('bob');
  const fid = game.me().rid;
  roleOf(bob).nick = '阿波';
  await openTab('添加');
  await game.tap('申请', rowOf(bob, 'FriendRecommandListItemView'));
  await game.pass(300);
  await search(roleOf(bob).nick);
  expect(game.textOf('lbl_text', 'btn_apply')).toBe('已申请');
  await client.ask(ProtoDef.onFriendAddReq, { fid });
  await game.until(() => FriendData.isFriend(bob.rid));

  await client.ask(ProtoDef.onGiveLoveReq, { fid });
  await game.setGoods(HEARTS);
  await game.tap('好友', 'list_tab');
  const row = rowOf(bob, 'FriendInfoListItemView');
  await game.doubleTap('领取', row);
  await game.tap('赠送', row);
  await game.pass(300);
  expect([game.textOf('lbl_hearts'), game.textOf('lbl_heartsLeft')]).toEqual([
    '1',
    `今日还可领取爱心： ${DAILY_HEARTS - 1}`,
  ]);
  expect(await client.ask(ProtoDef.onReceiveLoveReq, { fid })).toMatchObject({ loveNum: DAILY_HEARTS - 1 });

  await game.tap('com_head', row);
  await game.tap('btn_block');
  await game.see(/是你的好友/);
  await game.tap('确定');
  await game.miss('FriendRoleInfoView');
  await game.until(() => FriendData.isBlackList(bob.rid));
  expect([areFriends(bob, game.me()), FriendData.isFriend(bob.rid)]).toEqual([false, false]);
  expect(await client.ask(ProtoDef.onFriendApplyReq, { fid })).toEqual({ error: codes.BlockedByOther });

  await game.enterAs();
  await game.until(() => FriendData.isBlackList(bob.rid));
  await openTab('添加');
  await game.tap('黑名单');
  // Players of other servers are marked.
  expect(game.textOf('lbl_name', 'FriendBlackListItemView')).toBe('阿波');
  await game.tap('移除');
  await game.see('黑名单是空的');
});

test("blocking a cross-server line's sender names the sender's server", async () => {
  const role = { rid: 77_000_001, nick: 'Ada', level: 50, head: 0, headFrame: 0, serverId: 77 };
  R.notifyView(EEvent.chat_OpenChatView, { type: ChatType.Server });
  await game.pass(500);
  game.me().push(ProtoDef.onChatGroup, { type: ChatType.Server, chatMsg: { role, chatData: 'hello', time: 0 } });
  await game.see('hello');
  await game.pass(500);
  await game.tap('head', 'ChatItem');
  await game.tap('btn_block');
  await game.tap('确定');
  expect(game.sent(ProtoDef.onBlackFriendReq)).toEqual([{ fid: role.rid, serverId: 77 }]);
});

test('the one-key button gives and takes all hearts; computer friends give back, and midnight renews them', async () => {
  await game.setGoods(HEARTS);
  await openTab();
  expect(RedPointData.check(EFuncType.Friend)).toBe(1);
  await game.doubleTap('一键收送');
  await game.pass(1500);
  expect([game.owned(HEARTS), RedPointData.check(EFuncType.Friend)]).toEqual([5, 0]);
  await game.pass(6000);
  await game.tap('一键收送');
  await game.pass(1500);
  expect([game.owned(HEARTS), FriendData.getLoveNum()]).toEqual([8, DAILY_HEARTS - 8]);
  await game.setTime('00:00');
  await game.pass(2500);
  expect([FriendData.getLoveNum(), RedPointData.check(EFuncType.Friend)]).toEqual([DAILY_HEARTS, 1]);
});

test('a deletion is announced by its reply, not by the tap, a refusal or the other side', async () => {
  await openTab();
  await game.tap('删除好友');
  game.refuseNext(ProtoDef.onDelFriendReq);
  for (const count of [':8/50', ':7/50']) {
    expect(game.toasts).not.toContain('已删除');
    await game.tap('删除');
    await game.tap('确定');
    await game.pass(500);
    expect(game.textOf('lbl_count')).toBe(count);
  }
  game.me().push(ProtoDef.onSendDelFriendReq, { fid: friendsOf(game.me())[0].rid });
  await game.see(':6/50');
  expect([game.toasts.filter(text => text === '已删除').length, game.sees('btn_cancel')]).toEqual([1, true]);
});

test('the search refuses invalid names, and still suggests players during the refresh cooldown', async () => {
  await openTab('添加');
  const shown = FriendData.getRecommandList().find(({ rid }) => computer(rid).isComputer)!;
  for (const text of [' ', String(game.me().rid), shown.name, '查无此人']) await search(text);
  expect(game.toasts).toEqual(['请输入玩家名字或编号', '不能查找自己', '该玩家已存在查找列表中', '没有找到这名玩家']);

  await search(String(STRANGER));
  await game.tap('btn_apply');
  await game.tap('黑名单');
  await game.tap('喜闻');
  await game.tap('添加');
  await game.see('暂时没有可以添加的玩家');
  expect([game.sent(ProtoDef.onFriendRecUpReq).length, game.sees('lbl_wait')]).toEqual([1, true]);
  await game.miss('lbl_wait');
  expect(FriendData.isFriend(STRANGER)).toBe(true);
});

test('the refresh button goes on waiting while the window is closed', async () => {
  await openTab('添加');
  await game.closeViews();
  await openTab('添加');
  expect(game.sees('lbl_wait')).toBe(true);
  await game.miss('lbl_wait');
  await game.tap('btn_refresh');
  expect([game.sent(ProtoDef.onFriendRecUpReq).length, game.toasts]).toEqual([2, []]);
});

test('a jump opens the applications, where one is refused and the rest accepted', async () => {
  R.notifyView(EEvent.Friend_Main, { funType: EFuncType.Friend_add });
  await game.tap('btn_refuse');
  await game.see('好友申请： 1');
  await game.tap('全部同意');
  await game.see('还没有收到申请');
  await game.pass(1500);
  expect([friendsOf(game.me()).length, RedPointData.check(EFuncType.Friend_add)]).toEqual([9, 0]);
});

/** The friends in sight, from the top. */
const shownFriends = (): MsgFriendInfo[] =>
  game.findAll('FriendInfoListItemView').map(cell => (cell as FriendInfoListItemView).itemData!.friend);

/** The server tells of a friend who has left or has a new level. */
function report(friend: MsgFriendInfo, change: Partial<MsgRoleInfo>): void {
  const msgRoleInfo = { ...friend.msgRoleInfo, ...change };
  game.me().push(ProtoDef.onSendFriendInfoTurnResp, { msgFriendInfo: { ...friend, msgRoleInfo } });
}

const sentHearts = (): number[] => game.sent(ProtoDef.onGiveLoveReq).map(({ fid }) => fid);

test.each([
  { what: 'one above leaves', scroll: 0, change: () => report(shownFriends()[0], { lineTime: 1 }) },
  {
    what: 'the list gets shorter and scrolls back',
    scroll: 1000,
    change: () => game.me().push(ProtoDef.onSendDelFriendReq, { fid: shownFriends().at(-1)!.msgRoleInfo.rid }),
  },
])('a tap does not meet another friend when $what', async ({ scroll, change }) => {
  await openTab();
  const place = game.middleOf(game.findAll('btn_give')[1]);
  touch.move(place.x, place.y);
  touch.wheel(0, scroll);
  await game.pass(500);
  change();
  await game.pass(100);
  game.tapQuickly(place);
  expect(sentHearts()).toEqual([]);
  await game.pass(500);
  game.tapQuickly(place);
  expect(sentHearts()).toHaveLength(1);
});

test('quick taps down the list all count while the order stays', async () => {
  await openTab();
  const friends = shownFriends();
  const places = game.findAll('btn_give').map(game.middleOf);
  const changes = [
    () => report(friends[0], { level: friends[0].msgRoleInfo.level + 1 }),
    () => FriendModel.FriendDataReq(),
    () => {},
  ];
  for (const [i, change] of changes.entries()) {
    game.tapQuickly(places[i]);
    change();
    await game.pass(200);
  }
  expect(sentHearts()).toEqual(friends.slice(0, changes.length).map(({ msgRoleInfo }) => msgRoleInfo.rid));
});

test.each([
  ['好友', 'btn_give', ProtoDef.onGiveLoveReq],
  ['好友', 'btn_take', ProtoDef.onReceiveLoveReq],
  ['添加', 'btn_apply', ProtoDef.onFriendApplyReq],
  ['申请', 'btn_accept', ProtoDef.onFriendAddReq],
  ['申请', 'btn_refuse', ProtoDef.onDelFriendApplyReq],
  ['喜闻', 'btn_gift', ProtoDef.onOuQiRecReq],
] as const)('on a slow line each player who is tapped counts, and once: %s, %s', async (tab, button, id) => {
  await openTab(tab);
  game.delay(id, 3000);
  const [first, second] = game.findAll(button);
  for (const node of [first, second, second]) await game.tap(node);
  expect(game.sent(id)).toHaveLength(2);
});

test('a friendly fight goes from the formation editor to the result', async () => {
  await openTab();
  await game.tap('btn_fight');
  await game.tap('挑战', 'BattleSetView');
  await game.skipBattle();
  await game.see('BattleResult');
  expect(lastReportOf(game.me()).f).toBe(BattleType.FRIEND_FRIGHT);
});

test('a shared piece of luck shows names as plain text, is claimed once, and expires', async () => {
  const { client, player: bob } = await game.joinAs('lucky');
  roleOf(bob).nick = '<br>Z%s';
  friendListsOf(bob).friends.push(game.me().rid);
  await openTab('喜闻');
  shareLuck(bob, LuckySummon.Senior, HERO_CARD);
  await game.see(/^\*br\*Z％s在高级召唤中召唤出[^%]+，/);
  await game.doubleTap('btn_gift');
  await game.until(() => FriendData.OuQiData!.some(({ state }) => state));
  const claimed = goodNewsOf(game.me()).filter(({ state }) => state);
  expect([claimed.length, game.sent(ProtoDef.onOuQiRecReq).length]).toEqual([1, 1]);
  // The chat line with the same share offers it no longer.
  expect([...FriendData.recOuQi]).toEqual([claimed[0].lineId]);

  const [first, second] = goodNewsOf(bob);
  await client.ask(ProtoDef.onOuQiRecReq, { id: first.id });
  expect(await client.ask(ProtoDef.onOuQiRecReq, { id: first.id })).toEqual({ error: Refusal.Received });
  await game.skipTime(DAY);
  expect(await client.ask(ProtoDef.onOuQiRecReq, { id: second.id })).toEqual({ error: codes.LuckExpired });
  expect(RedPointData.check(EFuncType.OuQi)).toBe(0);
});

test.each([
  ['a stranger', () => openCard(computer(STRANGER)), 'btn_chat btn_block btn_add lbl_id lbl_guild'],
  ['a friend', () => openCard(friendsOf(game.me())[0]), 'btn_chat btn_block lbl_id lbl_guild'],
  ['a chat partner', () => openCard(computer(STRANGER), HeadClickType.CFriend), 'btn_block btn_add lbl_id lbl_guild'],
  ['the player', () => openCard(game.me()), 'lbl_id lbl_guild'],
  ['an arena opponent', () => openCard(computer(STRANGER), HeadClickType.JJC), ''],
  ['a team member', () => openCard(computer(STRANGER), LEADER_CARD), 'btn_handOver'],
  ['a hired member', () => openCard(computer(STRANGER), LEADER_CARD, true), ''],
])("the player card of %s has its own buttons, and opens the player's heroes", async (_, open, expected) => {
  await open();
  const parts = ['btn_chat', 'btn_block', 'btn_add', 'btn_handOver', 'lbl_id', 'lbl_guild'];
  expect(parts.filter(name => game.sees(name, 'FriendRoleInfoView')).join(' ')).toBe(expected);
  await game.tap('com_heroIcon_0');
  await game.see('JJCRoleInfoView');
  expect(Number(game.textOf('lbl_hp'))).toBeGreaterThan(0);
});

test('the card ignores a late reply about another player', async () => {
  await openCard(computer(STRANGER));
  const head = { nick: '', level: 1, head: 1, headFrame: 0, mainLineId: 0, isApply: false };
  const late = { ...head, rid: 1006, factionName: '别的公会', power: 7, formationInfo: [] };
  R.notifyView(EEvent.Role_101015, late);
  R.notifyView(EEvent.jjc_110009, late);
  const power = await game.see('lbl_power');
  expect(power).toMatchObject({ text: String(powerOf(computer(STRANGER))) });
  expect(game.textOf('lbl_guild')).toBe('公会：星河旅团');
  await game.tap('com_heroIcon_0');
  await game.see('JJCRoleInfoView');
});

test('a card over another one, as from the chat, shows its own heroes, and closes alone', async () => {
  const powerOfFirstHero = async (rid: number) => {
    await openCard(computer(rid));
    await game.tap('com_heroIcon_0', game.findAll('RoleInfoView').at(-1));
    await game.see('JJCRoleInfoView');
    await game.pass(500);
    const power = game.textOf('lbl_power', 'JJCRoleInfoView');
    await game.tap('img_close', 'JJCRoleInfoView');
    return power;
  };
  const power = await powerOfFirstHero(STRANGER);
  await game.closeViews();
  expect(await powerOfFirstHero(1007)).not.toBe(power);
  expect(await powerOfFirstHero(STRANGER)).toBe(power);
  await game.tap('img_close', game.findAll('RoleInfoView').at(-1));
  await game.pass(500);
  expect(game.textOf('lbl_id')).toBe('ID:1007');
});

test("the window of a hero keeps that hero's powers while a card above it shows another one", async () => {
  R.notifyView(EEvent.team_JJCHeroView, { cardId: HERO_CARD, level: 1, rid: STRANGER, pos: 0 });
  const power = (await game.see('lbl_power', 'OtherJJCHeroInfo')) as Label;
  const { text } = power;
  await openCard(computer(1007));
  await game.tap('com_heroIcon_0');
  await game.see('JJCRoleInfoView');
  expect(power.text).toBe(text);
});

test('the own card names the stage that other players see on it', async () => {
  const { client } = await game.joinAs('onlooker');
  await openCard(game.me());
  const { mainLineId } = await client.ask(ProtoDef.onOtherPlayerInfoReq, { rid: game.me().rid });
  expect(game.textOf('lbl_stage')).toBe(`战役进度：${HangUpData.getPassString(mainLineId).join('-')}`);
});

test('the card opens a private chat only with somebody who has not blocked the player', async () => {
  const { client, player: bob } = await game.joinAs('shy');
  const fid = game.me().rid;
  await client.ask(ProtoDef.onBlackFriendReq, { fid });
  await openCard(bob);
  await game.tap('私聊');
  await game.until(() => game.toasts.includes('对方拒绝了你的消息'));
  await client.ask(ProtoDef.onDelBlackFriendReq, { fid });
  await game.tap('私聊');
  await game.miss('FriendRoleInfoView');
  expect(ChatData.chatFriendExist(bob.rid)).toBe(true);
});

test('the server refuses invalid requests', async () => {
  const { client, player } = await game.joinAs('cheat');
  const [friend] = friendsOf(player).filter(({ rid }) => rid % 2 === 0);
  await client.ask(ProtoDef.onGiveLoveReq, { fid: friend.rid });
  const cases = [
    [ProtoDef.onGiveLoveReq, friend.rid, codes.HeartGiven],
    [ProtoDef.onReceiveLoveReq, friend.rid, codes.NoHeart],
    [ProtoDef.onGiveLoveReq, STRANGER, codes.NotFriend],
    [ProtoDef.onFriendBattleReq, STRANGER, codes.NotFriend],
    [ProtoDef.onFriendAddReq, STRANGER, codes.NoApplication],
    [ProtoDef.onFriendApplyReq, friend.rid, codes.AlreadyFriend],
    [ProtoDef.onFriendApplyReq, player.rid, Refusal.BadRequest],
    [ProtoDef.onBlackFriendReq, 5, codes.NoSuchPlayer],
    [ProtoDef.RecFriendOuQiResp, friend.rid, codes.LuckExpired],
  ] as const;
  for (const [id, fid, error] of cases) expect(await client.ask(id, { fid }), ProtoDef[id]).toEqual({ error });
});

test('the server keeps the limits of friends and of hearts', async () => {
  const { client, player } = await game.joinAs('popular');
  const { applicants, friends } = friendListsOf(player);
  const known = [...applicants, ...friends];
  applicants.push(...game.server.game.computers.map(({ rid }) => rid).filter(rid => !known.includes(rid)));
  await client.ask(ProtoDef.onFriendAddReq, { fid: ALL_APPLICANTS });
  expect([friends.length, applicants.length]).toEqual([50, 10]);
  expect(await client.ask(ProtoDef.onFriendAddReq, { fid: applicants[0] })).toEqual({ error: codes.OwnListFull });

  await game.skipTime(DAY);
  const { msgFriendInfo } = await client.ask(ProtoDef.onAllFriendGiveReceiveReq);
  expect(msgFriendInfo.filter(({ receive }) => receive === 2)).toHaveLength(DAILY_HEARTS);
  const fid = msgFriendInfo.find(({ receive }) => receive === 1)!.msgRoleInfo.rid;
  expect(await client.ask(ProtoDef.onReceiveLoveReq, { fid })).toEqual({ error: codes.HeartLimit });
});

test('a chapter of the campaign shows friends and guild members only', async () => {
  const { client, player } = await game.joinAs('walker');
  const [friend] = friendsOf(player);
  const chapId = Math.floor(frontierOf(friend) / 100) % 100;
  const shown = async () =>
    (await client.ask(ProtoDef.ThresholdChapListResp, { chapId })).list.find(({ rid }) => rid === friend.rid);
  expect(await shown()).toMatchObject({ relationship: 3 });
  await client.ask(ProtoDef.onDelFriendReq, { fid: friend.rid });
  expect(await shown()).toMatchObject({ relationship: 2 });
  await client.ask(ProtoDef.QuitFactionReq, {});
  expect(await shown()).toBeUndefined();
});

test('new friend data lead from the black list back to the search, a reconnect does not', async () => {
  await openTab('添加');
  await game.tap('黑名单');
  await game.reconnect();
  await game.pass(1000);
  expect(game.sees('黑名单是空的')).toBe(true);
  FriendModel.FriendDataReq();
  await game.miss('黑名单是空的');
});
