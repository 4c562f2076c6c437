import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import type { ChatComp } from '#app/components/chat/ChatComp';
import type { MainChatItem } from '#app/components/chat/MainChatItem';
import { ChatData } from '#app/data/ChatData';
import { ItemData } from '#app/data/ItemData';
import { ScreenShow, ShowPhase } from '#app/manager/ScreenShow';
import { FriendModel } from '#app/model/FriendModel';
import { ItemModel } from '#app/model/ItemModel';
import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { MineModel } from '#app/model/MineModel';
import { ShopModel } from '#app/model/ShopModel';
import { TeamCopyModel } from '#app/model/TeamCopyModel';
import { ChatJumpUtils } from '#app/utils/ChatJumpUtils';
import type { ChatView } from '#app/view/chat/ChatView';
import type { ChatItem } from '#app/view/chat/lines/ChatItem';
import { claimLookOf } from '#app/view/chat/lines/claims';
import type { NoticeComp } from '#app/view/notice/NoticeComp';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { type Image, type Point, touch } from '#engine';
import { BattleType } from '#enums/battle';
import { ChatType, GiftTarget } from '#enums/chat';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { LuckySummon } from '#enums/friends';
import { GuildPosition } from '#enums/guild';
import { JumpType } from '#enums/JumpType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import type { GChatMsg } from '#formats/messages/chat';
import { announce, Channels, postAs, segment, template, whisper } from '../server/game/chat';
import { partnersOf } from '../server/game/chat/post';
import { scheduleNotice } from '../server/game/features/notices';
import { campOf, fight, sendFight } from '../server/game/fight';
import { friendsOf, shareLuck } from '../server/game/friends';
import { friendListsOf } from '../server/game/friends/friendLists';
import { goodNewsOf } from '../server/game/friends/goodNews';
import { countOf, reward } from '../server/game/goods';
import { findGuild, type Guild, guildsOf, ownGuild, presidentOf } from '../server/game/guild';
import { enrol } from '../server/game/guild/guilds';
import { apply, expel, postRecruitment, removeMember } from '../server/game/guild/membership';
import { mailboxOf } from '../server/game/mail';
import { saveOffer } from '../server/game/mines/guards';
import * as mineTeams from '../server/game/mines/teams';
import type { Player } from '../server/game/Player';
import { roleOf } from '../server/game/role';
import * as arenaTeams from '../server/game/teamArena/teams';
import { teamOfPlayer as dungeonTeamOf } from '../server/game/teamDungeon/teams';
import { tables } from '../server/tables';
import { chatRefusals, Template } from '../server/tables/chat';
import { COUPONS } from '../server/tables/coupons';
import { friendRefusals } from '../server/tables/friends';
import { diamonds, gold, prop } from '../server/tables/give';
import { GuildMail } from '../server/tables/guild';
import { Item } from '../server/tables/items';
import { click } from './click';
import { countLiveObjects } from './countLiveObjects';
import { bestHeroes, wait } from './mineWar';
import { CONNECTION_ENDED } from './quiet/errors';
import { TestSocket } from './quiet/TestSocket';
import { skip } from './quiet/time';
import * as game from './quietGame';
import { changeRow } from './rows';

game.useGame();

/** Ends the conversation with which the sample player begins. */
beforeEach(() => {
  partnersOf(game.me()).rids = [];
  for (const { rid } of ChatData.chatFriend ?? []) ChatData.removeChatFriend(rid);
});

const { World, Team, System } = ChatType;
const COUPON = prop(COUPONS.diamonds30.id);

async function openChat(type: ChatType): Promise<ChatView> {
  // The logs come 1.5 s after the entry.
  await game.pass(2000);
  R.notifyView(EEvent.chat_OpenChatView, { type });
  const view = await game.see<ChatView>('ChatView');
  await game.pass(400);
  return view;
}

async function say(text: string): Promise<void> {
  await game.typeInto('input', text);
  await game.tap('btn_send', 'ChatView');
  await game.pass(200);
}

async function join(account: string, nick: string) {
  const other = await game.joinAs(account);
  roleOf(other.player).nick = nick;
  return other;
}

const computer = (index: number) => game.server.game.computers[index];
const lastLine = () => game.findAll('ChatItem').at(-1) as ChatItem;
const redTabs = () => game.findAll('ChatBtnItem').flatMap(tab => (game.sees('img_red', tab) ? game.texts(tab) : []));

test('two players talk, mention, befriend, gift and block each other', async () => {
  const { client, player: bob } = await join('bob', '阿波');
  await client.ask(ProtoDef.QuitFactionReq, {});
  const { rid } = game.me();
  const view = await openChat(World);

  await client.ask(ProtoDef.onChatGroup, { type: World, chatData: '<color=ff0000>有人吗</color>', monitor: 1 });
  await game.see('*color=ff0000*有人吗*/color*', 'ChatView');
  await game.hold('head', 600, lastLine());
  await game.until(() => view.input.text === '@阿波 ');
  await say('@阿波 我在');
  expect(client.bodies(ProtoDef.onChatRemind)).toMatchObject([{ chatMsg: { chatData: '@阿波 我在', role: { rid } } }]);

  await client.ask(ProtoDef.onChatPrivate, { targetId: rid, chatData: '加个好友吧' });
  await game.until(() => redTabs().includes('私聊'));
  await game.tap('私聊', 'list_tabs');
  await game.tap('阿波', 'list_partners');
  await game.see('加个好友吧', 'ChatView');
  expect(redTabs()).toEqual([]);
  await game.tap('btn_gift');
  expect(game.toasts).toEqual(['只能给好友或公会成员赠送']);

  await client.ask(ProtoDef.onFriendApplyReq, { fid: rid });
  await game.pass(200);
  FriendModel.sendMsg(ProtoDef.onFriendAddReq, { fid: bob.rid });
  await game.giveGoods(COUPON);
  await game.tap('btn_gift');
  await game.tap('SendPropItem');
  await game.tap('赠送');
  await game.tap('确定', 'InfoDialog');
  await game.see(/送你一张/, 'ChatView');
  const [, , , code] = client.bodies(ProtoDef.onChatPrivate).at(-1)!.chatMsg.templateFiters![0].split('_');
  await client.ask(ProtoDef.onGetSendProp, { propCode: Number(code) });
  await game.see(/阿波收下了/, 'ChatView');
  expect([game.owned(COUPON), countOf(bob, COUPON.attr, COUPON.id)]).toEqual([0, 1]);

  await client.ask(ProtoDef.onBlackFriendReq, { fid: rid, serverId: bob.record.serverId });
  await say('还在吗');
  expect(game.toasts.at(-1)).toBe('对方拒绝了你的消息');
  expect(await client.ask(ProtoDef.onChatPrivate, { targetId: rid, chatData: '在' })).toEqual({
    error: friendRefusals.codes.BlockedByYou,
  });
  FriendModel.sendMsg(ProtoDef.onBlackFriendReq, { fid: bob.rid, serverId: bob.record.serverId });
  await game.tap('世界', 'list_tabs');
  postAs(bob, Channels.World, '听不见');
  await game.pass(300);
  expect(game.sees('听不见')).toBe(false);
});

test('the choice of gifts follows what comes and goes while the card of one is open', async () => {
  const other = prop(COUPONS.growthFund.id, 1);
  await game.giveGoods(COUPON);
  R.notifyView(EEvent.SendPropView, { type: GiftTarget.Guild });
  await game.tap('SendPropItem');
  await game.giveGoods(other);
  await game.setGoods({ ...COUPON, num: 0 });
  game.tapAt({ x: 4, y: 4 });
  await game.miss('ItemTips');
  await game.pass(500);
  expect(game.findAll('SendPropItem').map(item => game.textOf(item))).toEqual([
    expect.stringContaining(COUPONS.growthFund.name),
  ]);
});

test('props that stack can be given, too', async () => {
  const tickets = prop(Item.HighTicket, 2);
  changeRow('PropCfg', tickets.id, { canSend: 1 });
  await game.giveGoods(tickets);
  R.notifyView(EEvent.SendPropView, { type: GiftTarget.Guild });
  await game.tap('SendPropItem');
  await game.tap('赠送');
  await game.tap('确定', 'InfoDialog');
  const { propCode } = ItemData.props.find(({ propId }) => propId === tickets.id)!;
  expect(game.sent(ProtoDef.onSendProp)).toEqual([{ type: GiftTarget.Guild, propCode }]);
});

test('a gift to the guild offers itself to nobody once it is taken, and never to its giver', async () => {
  await game.giveGoods(COUPON);
  const { client, player: friend } = await join('friend', '会友');
  const guild = ownGuild(game.me());
  await client.ask(ProtoDef.QuitFactionReq);
  enrol(guild, friend, GuildPosition.Member);
  await openChat(ChatType.Faction);
  const { propCode } = ItemData.getProp(false).find(({ propId }) => propId === COUPON.id)!;
  ItemModel.sendMsg(ProtoDef.onSendProp, { type: GiftTarget.Guild, propCode: propCode });
  await game.pass(300);
  const gift = lastLine();
  expect([game.textOf(gift), gift.btn_claim.visible]).toEqual([expect.stringContaining('先到先得'), false]);
  const [code] = Object.values(gift.data!.msg.templateFiters!).map(segment => Number(segment.split('_')[3]));
  await client.ask(ProtoDef.onGetSendProp, { propCode: code });
  await game.pass(300);
  expect([gift.btn_claim.visible, gift.btn_claim.src]).toEqual([true, expect.stringContaining('com_got')]);
});

test.each([
  ['own', 60, null],
  ['own', -60, 'com_overTime'],
  ["another player's", 60, 'com_get'],
  ["another player's", -60, 'com_overTime'],
])('%s gift that expires in %i seconds shows %s', (whose, seconds, look) => {
  const rid = whose === 'own' ? game.me().rid : computer(0).rid;
  const coupon = segment.coupon(COUPON.id, 1, game.server.game.now + seconds, rid);
  expect(claimLookOf({ templateId: Template.GiftToGuild, templateFiters: [coupon], role: { rid } } as GChatMsg)).toBe(
    look,
  );
});

test('a coupon counts as claimed only when the server says so', async () => {
  const { client, player: bob } = await join('giver', '送礼人');
  vi.spyOn(game.server.game.relations!, 'areFriends').mockReturnValueOnce(true);
  reward(bob, RewardType.GET_ITEM, [COUPON]);
  const { propCode } =
    client.bodies(ProtoDef.onAddProp).at(-1)?.list[0] ?? (await client.next(ProtoDef.onAddProp)).body.list[0];
  await client.ask(ProtoDef.onSendProp, { type: 2, propCode, rid: game.me().rid });
  await openChat(ChatType.Friend);
  await game.tap('送礼人', 'list_partners');

  game.refuseNext(ProtoDef.onGetSendProp, chatRefusals.codes.GiftGone);
  await game.tap('btn_claim');
  await game.pass(300);
  const gift = lastLine();
  expect([gift.btn_claim.src, game.owned(COUPON)]).toEqual([expect.stringContaining('com_get'), 0]);
  await game.doubleTap('btn_claim');
  await game.until(() => game.owned(COUPON) === 1);
  expect([gift.btn_claim.src, game.sent(ProtoDef.onGetSendProp).length]).toEqual([
    expect.stringContaining('com_got'),
    2,
  ]);
  await game.see('来自送礼人的礼物');
});

test('on a slow line each coupon can be given, and leaves the list of those to give', async () => {
  for (const coupon of [COUPON, COUPON, COUPON]) await game.giveGoods(coupon);
  const codes = ItemData.getProp(false).flatMap(({ propId, propCode }) => (propId === COUPON.id ? [propCode] : []));
  game.delay(ProtoDef.onSendProp, 2000);
  for (const code of codes.slice(1)) ItemModel.sendProp(GiftTarget.Partner, code, friendsOf(game.me())[0].rid);
  R.notifyView(EEvent.SendPropView, { type: GiftTarget.Guild });
  await game.see('SendPropItem');
  expect(game.findAll('SendPropItem')).toHaveLength(3);
  await game.pass(3000);
  expect([game.findAll('SendPropItem').length, game.owned(COUPON)]).toEqual([1, 1]);
});

test('on a slow line, giving the same coupon to a second friend is refused, not ignored', async () => {
  await game.giveGoods(COUPON);
  const { propCode } = ItemData.getProp(false).find(({ propId }) => propId === COUPON.id)!;
  game.delay(ProtoDef.onSendProp, 2000);
  for (const { rid } of friendsOf(game.me()).slice(0, 2)) ItemModel.sendProp(GiftTarget.Partner, propCode, rid);
  await game.pass(3000);
  expect(game.toasts).toEqual(['赠送成功', '道具不足']);
});

test('the conversation follows who wrote last, but not while the input holds text', async () => {
  const [first, second] = [computer(0), computer(1)];
  for (const sender of [first, second]) whisper(sender, game.me(), '你好');
  const view = await openChat(ChatType.Friend);
  await game.tap(roleOf(first).nick, 'list_partners');
  whisper(second, game.me(), '换我');
  await game.see('换我', 'ChatView');
  expect(game.findAll('换我', 'ChatView')).toHaveLength(1);

  await game.typeInto('input', '悄悄话');
  whisper(first, game.me(), '插一句');
  await game.until(() => game.sees('img_red', 'list_partners'));
  await game.tap('发送', 'ChatView');
  expect(game.sent(ProtoDef.onChatPrivate)).toEqual([{ targetId: second.rid, chatData: '悄悄话' }]);
  await game.until(() => ChatData.getFriendLog(second.rid).length === 4);

  await game.tap('删除对话');
  await game.see('ChatFriendListItem');
  expect([view.box_send.visible, game.texts('list_partners')]).toEqual([false, ['添加私聊', roleOf(first).nick]]);
  await game.enterAs();
  await game.until(() => ChatData.chatFriend?.length);
  expect(ChatData.chatFriend!.map(({ rid }) => rid)).toEqual([first.rid]);
});

test.each(['input', '删除对话'])(
  'a tap on %s does not count for a conversation that has just come up',
  async target => {
    const [first, second] = [computer(0), computer(1)];
    for (const sender of [first, second]) whisper(sender, game.me(), '你好');
    const view = await openChat(ChatType.Friend);
    await game.tap(roleOf(first).nick, 'list_partners');
    const place = await game.placeOf(game.findAll(target, 'ChatView')[0]);
    whisper(second, game.me(), '在吗');
    await game.until(() => view.privateChat.partner?.rid === second.rid);
    game.tapQuickly(place);
    expect([view.input.focused, ChatData.chatFriend?.length]).toEqual([false, 2]);
  },
);

test('a tap on a partner does not open the one who has just moved there', async () => {
  const [first, second, writer] = [computer(0), computer(1), computer(2)];
  for (const sender of [first, second, writer]) whisper(sender, game.me(), '你好');
  const view = await openChat(ChatType.Friend);
  const place = await game.placeOf(game.findAll(roleOf(second).nick, 'list_partners')[0]);
  whisper(writer, game.me(), '在吗');
  await game.until(() => view.privateChat.partner?.rid === writer.rid);
  game.tapQuickly(place);
  expect(view.privateChat.partner?.rid).toBe(writer.rid);
});

test('what was typed for one friend is not said to another, and waits', async () => {
  const [first, second] = [computer(0), computer(1)];
  for (const sender of [first, second]) whisper(sender, game.me(), '你好');
  await openChat(ChatType.Friend);
  await game.tap(roleOf(first).nick, 'list_partners');
  await game.typeInto('input', '只跟你说');
  await game.tap(roleOf(second).nick, 'list_partners');
  await game.tap('btn_send', 'ChatView');
  expect([game.sent(ProtoDef.onChatPrivate), game.toasts]).toEqual([[], ['请输入要发送的内容']]);
  await game.tap(roleOf(first).nick, 'list_partners');
  await game.tap('btn_send', 'ChatView');
  expect(game.sent(ProtoDef.onChatPrivate)).toEqual([{ targetId: first.rid, chatData: '只跟你说' }]);
  await game.see('只跟你说', 'MessageArea');
  expect(game.texts('list_partners')).toEqual(['添加私聊', roleOf(first).nick, roleOf(second).nick]);
});

test.each(['input', 'btn_em'])('the conversation stays for who has just tapped %s', async target => {
  const [first, second] = [computer(0), computer(1)];
  for (const sender of [first, second]) whisper(sender, game.me(), '你好');
  await openChat(ChatType.Friend);
  await game.tap(roleOf(first).nick, 'list_partners');
  await game.tap(target, 'ChatView');
  whisper(second, game.me(), '在吗');
  await game.pass(500);
  await say('只跟你说');
  expect(game.sent(ProtoDef.onChatPrivate)).toEqual([{ targetId: first.rid, chatData: '只跟你说' }]);
});

test('a private line that came while the player was away is marked after the login', async () => {
  const { client } = await join('early', '早起鸟');
  const { rid } = game.me();
  await game.logOut();
  await client.ask(ProtoDef.onChatPrivate, { targetId: rid, chatData: '你还在吗' });
  await game.enterAs();
  await game.tap('chat_friend');
  expect(game.texts('list_partners')).toContain('早起鸟');
  await game.see('你还在吗', 'ChatView');
  expect(redTabs()).toEqual([]);

  await game.enterAs();
  expect(Object.keys(ChatData.friendNewMsgMap)).toEqual([]);
});

test('a reconnect keeps the open conversation, and the friend picker', async () => {
  const [first, second] = [computer(0), computer(1)];
  for (const sender of [first, second]) whisper(sender, game.me(), '你好');
  const view = await openChat(ChatType.Friend);
  await game.tap(roleOf(first).nick, 'list_partners');
  await game.reconnect();
  expect(view.privateChat.partner?.rid).toBe(first.rid);
  await game.tap('添加私聊');
  await game.reconnect();
  expect(game.sees('ChatFriendsView')).toBe(true);
});

test('private lines written while the connection was down appear, with red points', async () => {
  const [open, known, stranger] = [computer(0), computer(1), computer(2)];
  for (const sender of [open, known]) whisper(sender, game.me(), '你好');
  await openChat(ChatType.Friend);
  await game.tap(roleOf(open).nick, 'list_partners');
  game.server.game.drop();
  for (const sender of [open, known, stranger]) whisper(sender, game.me(), '断线了吗');
  await game.until(() => game.me().connection);
  await game.pass(1000);
  game.takeErrors(CONNECTION_ENDED);
  expect(game.sees(/断线了吗/, 'ChatView')).toBe(true);
  expect(Object.keys(ChatData.friendNewMsgMap).map(Number)).toEqual([known.rid, stranger.rid]);
  expect(game.findAll('img_red', 'list_partners')).toHaveLength(2);
});

test.each([
  ['while the connection is down', (): void => game.server.game.drop()],
  [
    'before the server has answered',
    (): void => game.server.game.faults.inject('onChatGroup', { drop: true, times: 1 }),
  ],
  ['and the server refuses it', (): void => game.refuseNext(ProtoDef.onChatGroup)],
])('a line that is sent %s stays in the input, and can be sent again at once', async (_, prevent) => {
  const view = await openChat(ChatType.World);
  prevent();
  await game.pass(100);
  await say('有人在吗');
  await game.until(() => view.input.text);
  game.takeErrors(CONNECTION_ENDED);
  expect([view.input.text, game.toasts.length > 0, ChatData.getCD(World)]).toEqual(['有人在吗', true, 0]);
});

test.each([
  ['world', World, ProtoDef.onChatGroup],
  ['private', ChatType.Friend, ProtoDef.onChatPrivate],
])('a line in %s chat whose answer was lost stands there once, between those said meanwhile', async (_, type, id) => {
  const partner = computer(0);
  const sayTo = (text: string) =>
    type === World ? postAs(partner, Channels.World, text) : whisper(partner, game.me(), text);
  sayTo('第一句');
  const view = await openChat(type);
  if (type === ChatType.Friend) await game.tap(roleOf(partner).nick, 'list_partners');
  await game.loseAnswer(id, async () => {
    await say('第二句');
    game.server.game.moveClock('+1s');
    sayTo('第三句');
  });
  await game.pass(1000);
  sayTo('第四句');
  await game.pass(200);
  const said = game.texts('ChatView').filter(text => /^第.句$/.test(text));
  expect([said.join(''), view.input.text, game.toasts.join()]).toEqual([
    '第一句第二句第三句第四句',
    '',
    expect.not.stringContaining('消息未发出'),
  ]);
  expect(partner.rid in ChatData.friendNewMsgMap).toBe(false);
});

test.each([
  ['who then reads another channel', ChatType.Server, () => game.tap('世界', 'list_tabs')],
  [
    'while many others speak',
    World,
    async () => {
      for (let i = 0; i < 60; i++) postAs(computer(i % 5), Channels.World, `闲聊${i}`);
    },
  ],
])('a line whose answer was lost is not called unsent to a player %s', async (_, type, meanwhile) => {
  const view = await openChat(type);
  await game.typeInto('input', '有人在吗');
  await game.loseAnswer(ProtoDef.onChatGroup, async () => {
    view.input.emit('enter');
    await game.pass(200);
    await meanwhile();
  });
  await game.pass(1000);
  expect([view.input.text, game.toasts.join()]).toEqual(['', expect.not.stringContaining('消息未发出')]);
});

test('a lost private line comes back, also after an answer to another one, but not into another conversation', async () => {
  const partner = computer(0);
  whisper(partner, game.me(), '你好');
  const view = await openChat(World);
  for (const isLeft of [false, true]) {
    game.toasts.length = 0;
    await game.tap('世界', 'list_tabs');
    game.delay(ProtoDef.onChatGroup, 3000);
    game.delay(ProtoDef.onChatPrivate, Infinity);
    await say('有人在吗');
    await game.tap('私聊', 'list_tabs');
    await game.tap(roleOf(partner).nick, 'list_partners');
    await say('悄悄话');
    await game.pass(2000);
    if (isLeft) await game.tap('世界', 'list_tabs');
    await game.reconnect();
    await game.until(() => game.toasts.some(text => text.startsWith('消息未发出')));
    expect(view.input.text).toBe(isLeft ? '' : '悄悄话');
    // It waits for its partner.
    await game.tap('私聊', 'list_tabs');
    expect(view.input.text).toBe('悄悄话');
    await game.pass(30_000);
  }
});

test("an operator's command is not called unsent", async () => {
  const view = await openChat(World);
  await say('@thReward 1');
  await game.pass(15_000);
  expect([view.input.text, game.toasts.join()]).toEqual(['', expect.not.stringContaining('消息未发出')]);
});

test("an operator's command whose answer was lost is not called unsent, and stays in the input", async () => {
  const view = await openChat(World);
  await game.loseAnswer(ProtoDef.onChatGroup, () => say('@thReward 1'));
  await game.pass(1000);
  expect([view.input.text, game.toasts]).toEqual(['@thReward 1', [expect.stringContaining('可能已经生效')]]);
});

test('a lost line that begins with a mention is called unsent: it is no command', async () => {
  const view = await openChat(World);
  postAs(computer(2), Channels.World, '点我');
  await game.see('点我', 'ChatView');
  await game.hold('head', 600, lastLine());
  await game.until(() => view.input.text === '@鲸落无声 ');
  game.delay(ProtoDef.onChatGroup, Infinity);
  await game.tap('btn_send', 'ChatView');
  await game.reconnect();
  await game.until(() => game.toasts.some(text => text.startsWith('消息未发出')));
});

test('what the device did not hear before its connection ended is read in the open conversation', async () => {
  const partner = computer(0);
  whisper(partner, game.me(), '你好');
  await openChat(ChatType.Friend);
  await game.tap(roleOf(partner).nick, 'list_partners');
  TestSocket.isDeaf = true;
  whisper(partner, game.me(), '在隧道里吗');
  await game.pass(200);
  game.server.game.drop();
  TestSocket.isDeaf = false;
  await game.see('在隧道里吗', 'ChatView');
  game.takeErrors(CONNECTION_ENDED);
  expect(partner.rid in ChatData.friendNewMsgMap).toBe(false);
});

test('a line stays sent when another request is refused', async () => {
  const view = await openChat(World);
  await game.typeInto('input', '在');
  game.refuseNext(ProtoDef.onShopFreeUpShopReq);
  ShopModel.ShopFreeUpShopReq(1);
  view.input.emit('enter');
  await game.pass(200);
  expect([view.input.text, game.sees('在', 'ChatView'), ChatData.getCD(World) > 0]).toEqual(['', true, true]);
});

test('a draft is kept per conversation while the picker is open, and deleted with the conversation', async () => {
  const [first, second] = [computer(0), computer(1)];
  for (const sender of [first, second]) whisper(sender, game.me(), '你好');
  const view = await openChat(ChatType.Friend);
  await game.tap(roleOf(first).nick, 'list_partners');
  await game.typeInto('input', '悄悄话');
  await game.tap('添加私聊');
  whisper(second, game.me(), '插一句');
  await game.pass(300);
  expect(view.privateChat.partner?.rid).toBe(first.rid);

  await game.tap('删除对话');
  expect(view.input.text).toBe('');
});

test('a share of luck that begins a conversation shows in it, and is claimed once', async () => {
  const { player: bob } = await join('lucky', '欧皇');
  friendListsOf(bob).friends.push(game.me().rid);
  shareLuck(bob, LuckySummon.Senior, 1160105);
  await openChat(ChatType.Friend);
  await game.tap('欧皇', 'list_partners');
  await game.see(/分你一份欧气/, 'ChatView');
  const [share] = game.findAll('btn_claim') as Image[];
  await game.doubleTap(share);
  await game.until(() => share.src.includes('com_ogot'));
  const claimed = () => goodNewsOf(game.me()).filter(({ state }) => state).length;
  expect([claimed(), game.sent(ProtoDef.RecFriendOuQiResp).length]).toEqual([1, 1]);

  await game.closeRewards();
  shareLuck(bob, LuckySummon.Senior, 1160105);
  await game.pass(300);
  const next = () => game.findAll('btn_claim').at(-1) as Image;
  // The claim leaves a second after the tap.
  await game.loseAnswer(ProtoDef.RecFriendOuQiResp, () => game.tap(next()).then(() => game.pass(1000)));
  await game.tap(next());
  await game.until(() => next().src.includes('com_ogot'));
  expect(claimed()).toBe(2);
});

test('holding a mention scrolls to its line, also when the log has lost it, and back', async () => {
  const { client } = await join('caller', '喊话人');
  await client.ask(ProtoDef.onChatGroup, { type: World, chatData: '快来看', monitor: 1, rids: [game.me().rid] });
  await game.skipTime(5);
  for (let i = 0; i < 60; i++) {
    postAs(computer(i % 5), Channels.World, `闲聊${i}`);
    await game.skipTime(1);
  }
  await game.enterAs();
  await openChat(World);
  expect([game.sees('闲聊59', 'ChatView'), game.sees('快来看', 'ChatView')]).toEqual([true, false]);
  expect(game.sent(ProtoDef.onGetChatRemind).at(-1)).toEqual({ type: World, remove: true });
  const back = game.reconnect();
  postAs(computer(0), Channels.World, '闲聊60');
  await back;
  await game.see('闲聊60', 'ChatView');
  await game.tap('喊话人@我', 'ChatView');
  await game.see('快来看', 'ChatView');

  R.notifyView(EEvent.chat_scrollToMsg, ChatData.logOf(World)[20]);
  await game.tap('回到最新消息');
  await game.see('闲聊59', 'ChatView');

  // A new line scrolls the area to its end: then there is nothing to go back to.
  R.notifyView(EEvent.chat_scrollToMsg, ChatData.logOf(World)[20]);
  await game.see('回到最新消息');
  await say('我也在');
  await game.miss('回到最新消息');
});

test('an expulsion takes the open window out of the guild’s channel', async () => {
  postAs(computer(2), Channels.Guild, '旧公会的秘密');
  await openChat(ChatType.Faction);
  await game.see('旧公会的秘密', 'ChatView');
  expel(game.me(), ownGuild(game.me()), GuildMail.Expelled);
  await game.pass(500);
  expect([game.sees('旧公会的秘密'), game.sees('btn_send', 'ChatView')]).toEqual([false, false]);
});

test.each([
  ['an expulsion', () => expel(game.me(), ownGuild(game.me()), GuildMail.Expelled)],
  ['a look at the world channel', () => openChat(World)],
])('what was typed for the guild on the main screen is not said to everybody after %s', async (_, change) => {
  await openChat(ChatType.Faction);
  await game.closeViews();
  const { m_pInput: input } = R.app.menu!.childNamed('chatcomp') as ChatComp;
  input.focus();
  input.edit('只跟公会说');
  await change();
  await game.closeViews();
  expect([input.text, input.focused, input.prompt]).toEqual(['', false, '在世界频道发言']);
});

test('a tap on the lower edge of the strip opens the chat', async () => {
  const { m_pContent: panel } = R.app.menu!.childNamed('chatcomp') as ChatComp;
  game.tapAt(panel.toStage(400, panel.height + 6));
  await game.see('ChatView');
});

test('the chat window and the strip below it show the same wait', async () => {
  const { sendText } = R.app.menu!.childNamed('chatcomp') as ChatComp;
  await game.pass(450);
  const { btn_send } = await openChat(World);
  await say('你好');
  for (let i = 0; i < 30; i++) {
    await game.pass(100);
    expect(btn_send.text).toBe(sendText.text);
  }
});

test('a mention stays behind in the guild where it was made', async () => {
  const player = game.me();
  const { client } = await join('mate', '旧会友');
  await client.ask(ProtoDef.onChatGroup, { type: ChatType.Faction, chatData: '在吗', rids: [player.rid] });
  await game.logOut();
  removeMember(player, ownGuild(player));
  apply(player, findGuild(game.server.game, 8)!);
  await game.enterAs();
  await openChat(ChatType.Faction);
  expect([game.sees('btn_send', 'ChatView'), game.sees('旧会友@我')]).toEqual([true, false]);
});

test('the past lines of a blocked computer player stay hidden after the next login', async () => {
  const [blocked, other] = [computer(1), computer(2)];
  for (const player of [blocked, other]) postAs(player, Channels.World, `past line of ${player.rid}`);
  friendListsOf(game.me()).blocked.push(blocked.rid);
  await game.enterAs();
  await openChat(World);
  expect(game.texts('ChatView').filter(text => text.startsWith('past line'))).toEqual([`past line of ${other.rid}`]);
});

test('a mention does not go out again with one of a player whose name only begins alike', async () => {
  await openChat(World);
  const rids: number[] = [];
  for (const nick of ['旅人', '旅人2']) {
    const { player } = await join(nick, nick);
    postAs(player, Channels.World, '你好');
    await game.pass(11_000);
    await game.hold('head', 600, lastLine());
    await game.pass(200);
    await game.tap('btn_send', 'ChatView');
    rids.push(player.rid);
  }
  expect(game.sent(ProtoDef.onChatGroup).map(line => line.rids)).toEqual(rids.map(rid => [rid]));
});

test('a mention is cut as a whole, and a refused check does not block the next', async () => {
  const view = await openChat(World);
  postAs(computer(2), Channels.World, '点我');
  await game.see('点我', 'ChatView');
  game.refuseNext(ProtoDef.onGetPlayerInfo);
  await game.hold('head', 600, lastLine());
  await game.pass(200);
  view.input.edit('喂喂');
  await game.hold('head', 600, lastLine());
  await game.until(() => view.input.text === '喂喂@鲸落无声 ');
  view.input.edit('喂@鲸落无声 ');
  expect(view.input.text).toBe('喂@鲸落无声 ');
  view.input.edit('喂@鲸落无声');
  expect(view.input.text).toBe('喂');
  // Typed by hand, it is no mention.
  view.input.edit('喂@鲸落无声 ');
  await game.tap('发送', 'ChatView');
  await say('再来');
  expect([game.sent(ProtoDef.onChatGroup), game.toasts.at(-1)]).toMatchObject([
    [{ chatData: '喂@鲸落无声 ', rids: [] }],
    '发言太快了，请稍后再试',
  ]);
});

test('other channels light their tabs, unless their recruitment is muted; a recruit line joins by its id', async () => {
  await openChat(System);
  await game.tap('btn_gear');
  await game.tap('check', game.findAll('ChatRedSetItem')[0]);
  await game.pass(200);
  const mine = template(Template.MineRecruit, '14_a_b_77', segment.text('1万'));
  postAs(computer(0), Channels.GuildRecruit, template(Template.GuildRecruit, '0_甲', '0_1', segment.guild(3)));
  postAs(computer(0), Channels.TeamRecruit, mine);
  postAs(computer(0), Channels.CrossServer, '跨服你好');
  await game.pass(200);
  expect(redTabs()).toEqual(['跨服', '组队']);

  await game.tap('跨服', 'list_tabs');
  await game.see(/^\[S\d+\]北境孤星$/, 'ChatView');
  await game.tap('组队', 'list_tabs');
  await game.see(/矿洞队伍【a_b】/, 'ChatView');
  const joined = vi.spyOn(ChatJumpUtils, 'doJump').mockImplementationOnce(() => {});
  await game.tap('加入');
  expect([joined.mock.calls, redTabs()]).toEqual([[[`${JumpType.MineTeam}_77`]], []]);
  expect(game.sent(ProtoDef.onChatServerIn)).toEqual([{ iden: true }, { iden: false }]);

  await game.tap('地宫队伍');
  await game.tap('img_sendMask');
  expect([game.toasts.at(-1), ChatData.getChannelRed(Team)]).toEqual(['你还没有加入地宫队伍', false]);
});

test.each([
  {
    mode: 'dungeon',
    words: /地宫第/,
    tab: '地宫队伍',
    teamOf: dungeonTeamOf,
    channel: Channels.DungeonTeam,
    leave: () => TeamCopyModel.leaveTeam(),
  },
  {
    mode: 'mine',
    words: /矿洞队伍【/,
    tab: '矿洞队伍',
    teamOf: mineTeams.teamOfPlayer,
    channel: Channels.MineTeam,
    leave: () => MineModel.ReqLeaveTeam(),
  },
  {
    mode: 'arena',
    words: /竞技队伍【/,
    tab: '竞技队伍',
    teamOf: arenaTeams.teamOf,
    channel: Channels.ArenaTeam,
    leave: () => JJCTeamModel.LeaveArenaTeamReq_1171006(),
  },
])('a call for the $mode leads into a team, whose lines go with it', async ({ words, tab, teamOf, channel, leave }) => {
  saveOffer(game.me(), { heroIds: bestHeroes(game.me()).slice(0, 6), totemId: 0 });
  game.server.game.commands.get('recruit')!(game.me());
  await openChat(Team);
  await game.see(words, 'ChatView');
  await game.tap(
    'btn_join',
    game.findAll('ChatRecruitItem').findLast(line => game.sees(words, line)),
  );
  await wait(6);
  expect(teamOf(game.me())).toBeDefined();
  const { input, img_sendMask } = await openChat(Team);
  await game.tap(tab, 'list_subTabs');
  postAs(game.me(), channel, '队里的话');
  await game.see('队里的话', 'ChatView');
  await game.typeInto('input', '只跟队友说');
  leave();
  await game.until(() => !teamOf(game.me()));
  await game.pass(500);
  const said = ChatData.logOf(Team, channel.subtype);
  expect([said, game.sees('队里的话', 'ChatView'), input.text, img_sendMask.visible]).toEqual([[], false, '', true]);
});

const joinMineTeam = (player: Player, leader: Player) => {
  const former = mineTeams.teamOfPlayer(player);
  if (former) mineTeams.leave(player, former);
  mineTeams.join(player, mineTeams.foundTeam(leader, '新队', 0));
};
const joinArenaTeam = (player: Player, captain: Player) => {
  const former = arenaTeams.teamOf(player);
  if (former) arenaTeams.release(player.game, former, [player.rid]);
  arenaTeams.admit(player, arenaTeams.found(captain, '新队', 0));
};

test.each([
  ['矿洞队伍', Channels.MineTeam, joinMineTeam],
  ['竞技队伍', Channels.ArenaTeam, joinArenaTeam],
])('%s: new members can write at once, and not what was meant for their former team', async (tab, channel, join) => {
  const { input, img_sendMask } = await openChat(Team);
  await game.tap(tab, 'list_subTabs');
  expect(img_sendMask.visible).toBe(true);
  join(game.me(), computer(40));
  await game.pass(500);
  if (game.topView() !== 'ChatView') ViewMgr.history();
  expect(img_sendMask.visible).toBe(false);
  postAs(game.me(), channel, '队里的话');
  await game.see('队里的话', 'ChatView');
  await game.typeInto('input', '只跟队友说');
  game.server.game.drop();
  await game.reconnect();
  expect([input.text, game.sees('队里的话', 'ChatView')]).toEqual(['只跟队友说', true]);
  game.server.game.drop();
  await game.until(() => !game.me().connection);
  join(game.me(), computer(41));
  await game.reconnect();
  expect([input.text, game.sees('队里的话', 'ChatView')]).toEqual(['', false]);
});

test('a call that moves up under the finger is not followed, while other taps count', async () => {
  removeMember(game.me(), ownGuild(game.me()));
  await game.enterAs();
  const guilds = guildsOf(game.server.game);
  for (const guild of guilds) postRecruitment(presidentOf(game.server.game, guild), guild);
  await openChat(ChatType.Faction);
  const button = game.findAll('btn_join').sort((a, b) => game.middleOf(a).y - game.middleOf(b).y)[1];
  const place = game.middleOf(button);
  const callAndTap = async (placeOf: () => Point) => {
    const { y } = game.middleOf(button);
    postRecruitment(presidentOf(game.server.game, guilds[3]), guilds[3]);
    await game.until(() => game.middleOf(button).y < y);
    game.tapQuickly(placeOf());
    await game.pass(500);
  };
  await callAndTap(() => game.middleOf((button.parent as ChatItem).head));
  expect(game.topView()).toBe('RoleInfoView');
  ViewMgr.history();
  await game.pass(500);
  await callAndTap(() => place);
  expect(game.sent(ProtoDef.JoinFactionReq)).toEqual([]);
  game.tapAt(place);
  await game.pass(500);
  expect(game.sent(ProtoDef.JoinFactionReq)).toHaveLength(1);
});

test('in the strip, a call that moves up is not followed either, and beside its link the chat opens', async () => {
  removeMember(game.me(), ownGuild(game.me()));
  await game.enterAs();
  await game.pass(2000);
  const [first, second, third] = guildsOf(game.server.game);
  const call = (guild: Guild) => postRecruitment(presidentOf(game.server.game, guild), guild);
  const { m_pChatContent: lines } = R.app.menu!.childNamed('chatcomp') as ChatComp;
  call(first);
  call(second);
  await game.pass(1000);
  const { lbl_content } = lines.children.at(-1) as MainChatItem;
  const place = lbl_content.toStage(lbl_content.contentWidth - 20, lbl_content.height / 2);
  const callAndTap = async (guild: Guild, x: number) => {
    const { numChildren } = lines;
    call(guild);
    await game.until(() => lines.numChildren > numChildren);
    await game.pass(50);
    touch.down(x, place.y);
    // A slow finger.
    await game.pass(300);
    touch.up(x, place.y);
    await game.pass(500);
  };
  await callAndTap(second, place.x - 200);
  expect(game.topView()).toBe('ChatView');
  await game.closeViews();
  await callAndTap(third, place.x);
  expect(game.sent(ProtoDef.JoinFactionReq)).toEqual([]);
  game.tapAt(place);
  await game.pass(500);
  expect(game.sent(ProtoDef.JoinFactionReq)).toEqual([{ id: third.id }]);
});

test('a tap on a head counts though a full channel receives a line meanwhile', async () => {
  const kept = vi.spyOn(ChatData, 'MaxChatNum', 'get').mockReturnValue(12);
  onTestFinished(() => kept.mockRestore());
  await openChat(World);
  for (let i = 0; i < 12; i++) postAs(computer(i), Channels.World, `第${i}条`);
  await game.see('第11条', 'ChatView');
  await game.pass(500);
  const { x, y } = game.middleOf(lastLine().head);
  touch.down(x, y);
  postAs(computer(12), Channels.World, '新的');
  await game.pass(100);
  touch.up(x, y);
  await game.see(roleOf(computer(11)).nick, 'RoleInfoView');
});

test('the cross-server channel goes on after a reconnect, without doubling its lines', async () => {
  postAs(computer(0), Channels.CrossServer, '断线前');
  await openChat(ChatType.Server);
  await game.see('断线前', 'ChatView');
  await game.reconnect();
  postAs(computer(1), Channels.CrossServer, '断线后');
  await game.see('断线后', 'ChatView');
  const said = ChatData.logOf(ChatType.Server).map(({ msg }) => msg.chatData);
  expect(said.filter(words => words?.startsWith('断线'))).toEqual(['断线前', '断线后']);

  await game.closeViews();
  await game.reconnect();
  expect(game.sent(ProtoDef.onChatServerIn).at(-1)).toEqual({ iden: false });
});

test('the emoticon picker stays while the player scrolls through it, and goes when they scroll the lines', async () => {
  const view = await openChat(World);
  for (let i = 0; i < 20; i++) postAs(computer(0), Channels.World, `第${i}条`);
  await game.tap('btn_em');
  await game.drag('list_em', 0, -150);
  expect(game.sees('EmoticonView')).toBe(true);
  await game.drag(view.messages, 0, 200);
  expect(game.sees('EmoticonView')).toBe(false);
  // Also a thumb that slides on the button closes it.
  await game.tap('btn_em');
  expect(game.sees('EmoticonView')).toBe(true);
  await game.drag('btn_em', 21, 0);
  expect(game.sees('EmoticonView')).toBe(false);
});

test('a full channel reuses its lines', async () => {
  await openChat(World);
  const nodesAfter = async (count: number) => {
    for (let i = 0; i < count; i++) postAs(computer(0), Channels.World, `第${i}条`);
    await game.see(`第${count - 1}条`, 'ChatView');
    return countLiveObjects().nodes;
  };
  const full = await nodesAfter(120);
  expect(await nodesAfter(150)).toBe(full);
});

test('notices scroll by their level, repeat, and echo into the world channel', async () => {
  await game.pass(2000);
  scheduleNotice(game.server.game, '乙', { level: 5 });
  scheduleNotice(game.server.game, '甲', { level: 2, playTimes: 2, playInterval: 40 });
  await game.pass(3000);
  announce(computer(0), template(Template.QuizFirst, segment.role(computer(0))));
  const played: string[] = [];
  for (let second = 0; second < 55; second++) {
    await game.pass(1000);
    const [text] = game.findAll('MainMarquee').flatMap(bar => (bar as NoticeComp).label.text || []);
    if (text && text !== played.at(-1)) played.push(text);
  }
  expect(played).toEqual(['甲', '乙', expect.stringMatching(/^<color=#\w+>北境孤星<\/color>第一个/), '甲']);
  const echoes = ChatData.logOf(World).filter(line => line.isNotice);
  expect([echoes.map(({ msg }) => msg.chatData), game.sees('MainMarquee')]).toEqual([['甲', '乙', '甲'], false]);
});

test('a notice that has to make way again and again comes to its end', async () => {
  scheduleNotice(game.server.game, '甲'.repeat(40));
  await game.see('MainMarquee');
  for (let draw = 0; draw < 6; draw++) {
    await game.pass(7000);
    ScreenShow.enter('draw', ShowPhase.Revealed);
    await game.pass(2000);
    expect(game.sees('MainMarquee')).toBe(false);
    ScreenShow.end('draw');
  }
  await game.pass(5000);
  expect(game.sees('MainMarquee')).toBe(false);
});

test('a notice plays once, through the beginning of a battle and during it, and makes way for the result', async () => {
  const shown = () => game.findAll('MainMarquee').map(bar => (bar as NoticeComp).label.text);
  const long = '甲'.repeat(40);
  scheduleNotice(game.server.game, long);
  await game.until(() => shown().includes(long));
  const enemy = campOf(computer(0), FormationType.ARENA_DEF);
  sendFight(game.me(), fight(game.me(), { type: BattleType.Main, formation: FormationType.THRESHOLD_ATK, enemy }));
  await game.see('img_skip');
  expect(shown()).toEqual([long]);
  scheduleNotice(game.server.game, '乙');
  await game.until(() => shown().includes('乙'), 30_000);
  expect(game.sees('BattleView')).toBe(true);
  await game.skipBattle();
  await game.pass(1000);
  expect([game.topView(), game.sees('MainMarquee')]).toEqual(['BattleResult', false]);
  await game.closeViews();
  await game.until(() => shown().includes('乙'));
  await game.pass(15_000);
  expect([game.sees('MainMarquee'), ChatData.logOf(World).filter(line => line.isNotice)]).toEqual([
    false,
    [expect.anything(), expect.anything()],
  ]);
});

test('a reconnect does not double the plays of a notice', async () => {
  scheduleNotice(game.server.game, '甲', { playTimes: 2, playInterval: 40 });
  await game.pass(15_000);
  await game.reconnect();
  await game.pass(60_000);
  expect(ChatData.logOf(World).filter(line => line.isNotice)).toHaveLength(2);
});

test('the quiz: countdown, question, right answer, result and reward', async () => {
  const view = await openChat(World);
  await game.setTime('20:25');
  await game.see(/5分钟后开始/);
  await game.setTime('20:30');
  await game.see(/^第1\/10题/);
  // The running question comes again. Its answer stays secret.
  await game.reconnect();
  const { realAnswer, answer1 } = tables.LimAnsCfg.get(ChatData.topicId)!;
  await say(realAnswer.slice(0, 1).toLowerCase() || answer1);
  await game.see('已答对：1/10');
  expect([game.sees('img_right'), view.input.prompt]).toEqual([true, '输入你的答案']);
  await game.see(/^第2\/10题/, undefined, 35_000);
  expect(game.toasts).toEqual([expect.stringContaining(realAnswer || answer1)]);
  await say('不知道');

  await game.skipTime(300);
  await game.miss('quizQuestion');
  expect(view.input.prompt).toBe('长按头像可以@对方');
  await game.see('你答对了1题，抢答成功1题');
  expect(mailboxOf(game.me()).mails.at(-1)!.awards).toEqual([gold(100_000), diamonds(50)]);
});

test('a quiz that ends during a lost connection does not leave its question behind', async () => {
  const view = await openChat(World);
  await game.setTime('20:30');
  await game.see(/^第1\/10题/);
  game.server.game.drop();
  skip(360_000);
  await game.miss('quizQuestion');
  expect(view.input.prompt).toBe('长按头像可以@对方');
  game.takeErrors(CONNECTION_ENDED);
});

test('the chat, opened during the entrance of a small window, leaves its way out', async () => {
  await game.openFunction(EFuncType.FZ_ZhaoHuan);
  await game.pass(2000);
  click(game.findAll('btn_rule')[0]);
  await game.see('GameRulesView');
  await game.tap('chatBtn');
  await game.see('ChatView');
  await game.pass(1000);
  click(ViewMgr.mask);
  await game.miss('ChatView');
  await game.pass(1000);
  click(ViewMgr.mask);
  await game.miss('GameRulesView');
});

test('the chat button does not lie above a dialog that has to be answered', async () => {
  await game.openFunction(EFuncType.FZ_ZhaoHuan);
  expect(game.sees('chatBtn')).toBe(true);
  R.notifyView(EEvent.Tips, { content: '账号在别处登录', insists: true });
  await game.see('账号在别处登录');
  expect(game.sees('chatBtn')).toBe(false);
  await game.tap('确定');
  expect(game.sees('chatBtn')).toBe(true);
});
