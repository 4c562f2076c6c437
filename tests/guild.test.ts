import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { ChatData } from '#app/data/ChatData';
import { GuildData } from '#app/data/GuildData';
import { HeroData } from '#app/data/HeroData';
import { getNameByCardId } from '#app/data/hero/cards';
import { getHeroPower } from '#app/data/hero/strength';
import { RoleData } from '#app/data/RoleData';
import { GuildModel } from '#app/model/GuildModel';
import { numberFormat } from '#app/utils/numbers';
import { takeFirst } from '#app/utils/records';
import type { GuildListView } from '#app/view/guild/GuildListView';
import type { GuildManageView } from '#app/view/guild/hall/GuildManageView';
import { lastSeenText } from '#app/view/guild/rows';
import { GameConst } from '#client/GameConst';
import { SDKUtils } from '#client/native/SDKUtils';
import { R } from '#core/R';
import { TimeUtils } from '#core/utils/TimeUtils';
import { ViewMgr } from '#core/view/ViewMgr';
import { ChatType } from '#enums/chat';
import { EEvent } from '#enums/event/EEvent';
import { GuideId } from '#enums/guide';
import { GuildListType, GuildPermiss, GuildPosition, GuildRedPointType as Red } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import type { GFactionList } from '#formats/messages/guild';
import { Channels, postAs } from '../server/game/chat';
import { heroesOf, powerOf } from '../server/game/features/heroes';
import { addLog, guildOf, guildsOf, ownGuild, postOf } from '../server/game/guild';
import { pushHall } from '../server/game/guild/hall';
import { removeMember } from '../server/game/guild/membership';
import { sampleGuilds } from '../server/game/guild/samples';
import { roleOf } from '../server/game/role';
import { COUPONS } from '../server/tables/coupons';
import { diamonds, gold, prop } from '../server/tables/give';
import { GuildLogText } from '../server/tables/guild';
import { Item } from '../server/tables/items';
import * as game from './quietGame';
import { changeRow } from './rows';

const NO_RIGHT = '你的职位没有这项权限';
const REFUSED = '你没有这项权限';
const { President, Official, Member } = GuildPosition;
const coins = (num: number) => prop(Item.GuildCoin, num);

// Each test starts with the sample guilds as they were. This runs before the next account enters.
let isFirstTest = true;
beforeEach(() => {
  if (!isFirstTest) guildsOf(game.server.game).splice(0, Infinity, ...sampleGuilds(game.server.game));
  isFirstTest = false;
});
game.useGame();

async function command(name: string, ...words: unknown[]): Promise<void> {
  game.server.game.commands.get(name)!(game.me(), ...words.map(String));
  await game.pass(200);
}

async function open(...path: string[]): Promise<void> {
  await game.tap('m_pFaction');
  for (const target of path) await game.tap(target);
}

async function leave(): Promise<void> {
  await open('公会大厅', 'btn_leave', '确定');
  await game.pass(500);
}

const rowOf = (name: string, cell: string) => game.findAll(cell).find(row => game.sees(name, row))!;
const redPlates = () =>
  game
    .findAll('GuildBuildName')
    .filter(plate => game.sees('img_red', plate))
    .map(plate => game.textOf(plate));

test('the hall shows the members by post, and an official answers the applications', async () => {
  await open();
  expect(redPlates()).toEqual(expect.arrayContaining(['公会大厅', '公会捐献']));
  await game.tap('公会大厅');
  expect(
    game
      .findAll('lbl_post')
      .map(label => game.textOf(label))
      .slice(0, 4),
  ).toEqual(['会长', '官员', '官员', '成员']);
  await game.tap('申请列表');
  const applicants = guildOf(game.me())!.applications.map(({ rid }) => game.server.game.find(rid)!);
  expect(game.findAll('GuildApplyItem').map(row => game.textOf('lbl_power', row))).toEqual(
    applicants.map(player => numberFormat(powerOf(player))),
  );
  await game.tap('同意');
  await game.tap('拒绝');
  await game.see('暂时没有人申请，去发一条招募吧');
  await game.tap('img_close');
  await game.see('成员：14/25');
  await game.closeViews();
  await game.pass(1000);
  expect(redPlates()).not.toContain('公会大厅');
});

test.each([
  [Member, 'btn_recruit', false],
  [Member, 'btn_notice', false],
  [Member, 'btn_settings', false],
  [Official, 'btn_notice', true],
  [Official, 'btn_settings', false],
  [Official, 'btn_dissolve', false],
  [President, 'btn_dissolve', true],
])('for post %d the button %s is allowed: %s', async (post, button, isAllowed) => {
  await command('guildPost', post);
  await open('公会大厅', '管理', button);
  expect(game.toasts).toEqual(isAllowed ? [] : [NO_RIGHT]);
  expect(game.topView() !== 'GuildTabPanel').toBe(isAllowed);
  expect(game.sent(ProtoDef.FRecruitReq)).toEqual([]);
});

test('the server refuses an answer to an application and a new flag from members without the right', async () => {
  await command('guildPost', Member);
  await open('公会大厅', '申请列表', '同意');
  const guild = ownGuild(game.me());
  expect([game.toasts, game.findAll('GuildApplyItem').length]).toEqual([[REFUSED], guild.applications.length]);

  // The post is lost while the settings are open.
  await command('guildPost', President);
  await game.tap('img_close');
  await game.tap('管理');
  await game.tap('btn_settings');
  await command('guildPost', Official);
  const { flagId } = guild;
  await game.tap('更换会旗');
  await game.tap(game.findAll('GuildIconItem').at(-1)!);
  await game.tap('确定', 'GuildSelectIconView');
  await game.tap('确定');
  await game.pass(500);
  expect([game.toasts, guild.flagId, game.topView()]).toEqual([[REFUSED, REFUSED], flagId, 'GuildTabPanel']);
});

test('without the right, the button that expels does nothing', async () => {
  await command('guildPost', President);
  changeRow('SociatyPostCfg', President, { [GuildPermiss.KickOut]: 0 });
  await open('公会大厅', '管理');
  await game.tap(rowOf('橘子汽水', 'GuildManageItem'));
  await game.tap('踢出公会');
  expect([game.toasts, game.topView()]).toEqual([[], 'GuildHandleView']);
});

test('the map asks for the hall and the red points, and only when it is first opened', async () => {
  const requests = [ProtoDef.FactionHallReq, ProtoDef.FactionRedPointReq, ProtoDef.SkillInfoReq] as const;
  const counts = () => requests.map(id => game.sent(id).length);
  // What the login asks for comes first.
  await game.pass(2000);
  const before = counts();
  await open();
  await game.tap('m_pBattle');
  await open();
  expect(counts().map((count, i) => count - before[i])).toEqual([1, 1, 0]);
});

test('a president demotes, expels and hands over, and has no rights afterwards', async () => {
  const cardOf = (name: string) => game.tap(rowOf(name, 'GuildManageItem'));
  const actions = () => game.findAll(/^(任命会长|升为官员|降为成员|踢出公会)$/).map(label => game.textOf(label));
  await open('公会大厅', '管理');
  await cardOf('橘子汽水');
  expect(actions()).toEqual([]);
  await game.tap('img_close');

  await command('guildPost', President);
  await cardOf('橘子汽水');
  expect(actions()).toEqual(['任命会长', '降为成员', '踢出公会']);
  await game.tap('降为成员');
  expect(postOf(game.server.game.find(1008)!)).toBe(Member);

  const [, first, second] = game.findAll('lbl_name', 'list').map(label => game.textOf(label));
  await cardOf(first);
  await game.tap('踢出公会');
  await game.tap('确定');
  await game.miss(first, 'list');
  await cardOf(second);
  await game.tap('任命会长');
  await game.tap('确定');
  expect([GuildData.getPosition(), postOf(game.me())]).toEqual([Member, Member]);
});

test.each(['踢出公会', '任命会长'])('a member who has left meanwhile is no longer listed after "%s"', async action => {
  await command('guildPost', President);
  await open('公会大厅', '管理');
  const name = '橘子汽水';
  removeMember(game.server.game.everybody().find(player => roleOf(player).nick === name)!, ownGuild(game.me()));
  await game.tap(rowOf(name, 'GuildManageItem'));
  await game.tap(action);
  await game.tap('确定');
  await game.miss(name, 'GuildManageItem');
  expect(game.toasts).toEqual(['对方已经离开']);
});

test('a hero on a member’s card opens with that member’s values', async () => {
  await open('公会大厅');
  await game.tap('com_head', rowOf('橘子汽水', 'GuildHomepageItem'));
  await game.tap('com_heroIcon_1');
  await game.see('英雄信息');
});

test('only valid guild settings are sent, and a new name shows everywhere', async () => {
  await command('guildPost', President);
  await game.setGoods(prop(Item.GuildRenameCard, 0), diamonds(500));
  await open('公会大厅', '管理', 'btn_settings', 'btn_rename');
  await game.typeInto('input_name', '新的名字');
  await game.doubleTap('btn_confirm', 'GuildChangeName');
  expect([RoleData.factionName, game.owned(diamonds(0))]).toEqual(['新的名字', 0]);

  await game.see('新的名字', 'GuildSettingView');
  for (const level of ['abc', '0', '999']) await game.typeInto('input_joinLevel', level);
  expect(game.toasts).toEqual(['请输入数字', '数字必须大于零', expect.stringMatching(/^最高可设置为/)]);
  await game.typeInto('input_autoLevel', '60');
  await game.tap('更换会旗');
  await game.tap(game.findAll('GuildIconItem')[4]);
  await game.tap('确定', 'GuildSelectIconView');
  await game.tap('确定');
  expect(ownGuild(game.me())).toMatchObject({ limitLevel: 20, autoJoin: true, autoJoinLv: 60, flagId: 5 });

  await game.tap('公告');
  await game.typeInto('input_text', '<b>八点集合');
  // On a phone, a tap beside the input closes the keyboard.
  await game.tap('m_pTitle', 'GuildInputTips');
  await game.tap('确定');
  await game.tap('主页');
  expect([game.sees('新的名字'), game.sees('<b>八点集合')]).toEqual([true, true]);
});

test('applicants who are admitted by a lower level stand in the list at once', async () => {
  await command('guildPost', President);
  await open('公会大厅', '管理', 'btn_settings');
  const { members } = ownGuild(game.me());
  const { length } = members;
  await game.typeInto('input_autoLevel', '1');
  await game.tap('btn_confirm', 'GuildSettingView');
  await game.pass(300);
  expect(members.length).toBeGreaterThan(length);
  const [page] = game.findAll('GuildManageView') as GuildManageView[];
  expect(page.list.array).toHaveLength(members.length);
});

test('the ticked admission outlasts a refused name and what others change', async () => {
  await command('guildPost', President);
  await game.setGoods(diamonds(500));
  await open('公会大厅', '管理', 'btn_settings', 'check_auto', 'btn_rename');
  await game.typeInto('input_name', '北境之盾');
  await game.tap('btn_confirm', 'GuildChangeName');
  await game.pass(1000);
  pushHall(game.server.game, ownGuild(game.me()));
  await game.pass(300);
  await game.tap('btn_confirm', 'GuildSettingView');
  await game.pass(300);
  expect([game.toasts, ownGuild(game.me()).autoJoin]).toEqual([['这个名字已经有人使用'], false]);
});

test('a rename card that arrives while the dialog is open becomes its price', async () => {
  await command('guildPost', President);
  await game.setGoods(prop(Item.GuildRenameCard, 0), diamonds(500));
  await open('公会大厅', '管理', 'btn_settings', 'btn_rename');
  await game.see('500', 'GuildChangeName');
  await game.setGoods(prop(Item.GuildRenameCard, 1));
  expect(game.sees('500', 'GuildChangeName')).toBe(false);
  await game.typeInto('input_name', '新的名字');
  await game.tap('btn_confirm', 'GuildChangeName');
  await game.miss('GuildChangeName');
  expect([game.owned(prop(Item.GuildRenameCard)), game.owned(diamonds(0))]).toEqual([0, 500]);
});

test('recruiting pauses for a minute, also across a closed hall', async () => {
  await open('公会大厅', '管理');
  await game.doubleTap('招募');
  await game.closeViews();
  await open('公会大厅', '管理');
  await game.see(/^招募\(5\d\)$/);
  expect([game.sent(ProtoDef.FRecruitReq).length, game.toasts]).toEqual([1, ['招募信息已发送']]);
  await game.skipTime(60);
  await game.see('招募');
});

test('a member impeaches an absent president and takes over a day later', async () => {
  await open('公会大厅', '管理');
  expect(game.sees('弹劾')).toBe(false);
  await command('guildAway');
  await game.tap('管理');
  await game.doubleTap('弹劾');
  await game.see(/^弹劾中/);
  expect(game.topView()).toBe('GuildTabPanel');
  await game.skipTime(86_400);
  expect([GuildData.getPosition(), game.sees(/^弹劾/), game.toasts]).toEqual([President, false, []]);
});

test('the record shows the newest line first, and names as plain text', async () => {
  addLog(game.server.game, ownGuild(game.me()), GuildLogText.Left, '<clk=1>%s');
  await open('公会大厅', '记录');
  expect(game.textOf(game.findAll('lbl_text', 'list')[0])).toBe('*clk=1*％s离开了公会');
});

test.each([
  ['主页', 'GuildHomepageItem'],
  ['管理', 'GuildManageItem'],
])('the page "%s" lists the members anew each time it is shown, and not in between', async (page, row) => {
  await open('公会大厅', page);
  const names = () => game.findAll('lbl_name', row).map(label => game.textOf(label));
  const before = names();
  const guild = ownGuild(game.me());
  for (const member of guild.members) member.awaySince = member.rid;
  removeMember(game.server.game.everybody().find(player => roleOf(player).nick === before.at(-1))!, guild);
  await game.pass(15_000);
  expect(names()).toEqual(before);
  await game.tap('记录');
  await game.tap(page);
  await game.pass(500);
  const sorted = [...guild.members].sort((a, b) => a.post - b.post || b.rid - a.rid);
  const nicks = sorted.map(({ rid }) => roleOf(game.server.game.find(rid)!).nick);
  expect(names()).toEqual(nicks.slice(0, names().length));
});

test.each([
  ['主页', 'GuildHomepageItem'],
  ['管理', 'GuildManageItem'],
])('a new post shows at once on the open page "%s"', async (page, row) => {
  await open('公会大厅', page);
  await game.pass(500);
  await command('guildPost', President);
  expect(game.textOf('lbl_post', game.findAll(row)[0])).toBe('会长');
  expect(game.textOf('lbl_name', game.findAll(row)[0])).toBe(roleOf(game.me()).nick);
});

test.each([
  [59, '刚刚离开'],
  [61 * 60, '1小时前'],
  [25 * 3600, '1天前'],
])('a member who left %d seconds ago reads %s', (seconds, text) => {
  expect(lastSeenText(TimeUtils.getServerTime() - seconds)).toBe(text);
});

test('being expelled closes every guild screen, and the next guild has nothing of the first', async () => {
  postAs(game.server.game.find(1003)!, Channels.Guild, '旧公会的秘密');
  await open('公会大厅', '管理', 'btn_recruit', 'btn_notice');
  await command('guildKick');
  expect([game.topView(), game.sees('HangUpView'), RoleData.factionName]).toEqual([undefined, true, '']);
  expect(GuildData.getRedPointByType(Red.GUILD_MAIN_ICON)).toBe(false);

  await game.tap('m_pFaction');
  await game.tap('btn_farRight');
  expect([game.textOf('lbl_page'), game.findAll('GuildListItem').length]).toEqual(['第二页', 3]);
  await game.tap('申请', rowOf('萌新互助会', 'GuildListItem'));
  await game.see('GuildMenu');
  expect([game.topView(), RoleData.factionName, GuildData.recruitCoolTime]).toEqual([undefined, '萌新互助会', 0]);
  expect(ChatData.logOf(ChatType.Faction)).toEqual([]);
  expect(redPlates()).toContain('公会捐献');
  expect(redPlates()).not.toContain('公会大厅');
  expect(game.toasts).toEqual(['招募信息已发送', '你已不在公会中，详情见邮件']);
});

test('a question from a former guild does nothing when it is answered in the next one', async () => {
  await open('公会大厅', 'btn_leave');
  await command('guildKick');
  await game.tap('确定');
  expect(game.sent(ProtoDef.QuitFactionReq)).toEqual([]);
});

test.each([
  [[Member, President], '解散后公会不能恢复，确定解散吗？'],
  [[President, Member], '确定离开公会吗？'],
  [[President, Member, President], null],
])('posts %j while the question is open: the player is then asked %s', async ([post, ...changes], question) => {
  await command('guildPost', post);
  await open('公会大厅', 'btn_leave');
  for (const later of changes) await command('guildPost', later);
  await game.tap('确定');
  expect([game.sent(ProtoDef.QuitFactionReq).length, game.sees(question ?? 'InfoDialog')]).toEqual([
    question ? 0 : 1,
    question !== null,
  ]);
  if (question) await game.tap('确定');
  expect([game.sent(ProtoDef.QuitFactionReq).length, GuildData.hasGuild()]).toEqual([1, false]);
});

test('a reconnect announces an expulsion whose push was lost', async () => {
  await open('公会捐献');
  removeMember(game.me(), ownGuild(game.me()));
  await game.reconnect();
  expect([game.topView(), GuildData.hasGuild()]).toEqual([undefined, false]);
});

test('after an expulsion, a reconnect asks for nothing of the former guild', async () => {
  await command('guildKick');
  const before = [...game.toasts];
  await game.reconnect();
  await game.pass(3000);
  expect(game.toasts).toEqual(before);
});

test('an application is marked, and accepted a little later', async () => {
  await leave();
  R.notifyView(EEvent.GuildDonateViewOpen);
  await game.see('北境之盾');
  await game.tap('申请', rowOf('北境之盾', 'GuildListItem'));
  expect([game.toasts, game.sees('申请', rowOf('北境之盾', 'GuildListItem'))]).toEqual([
    ['已向北境之盾提交申请'],
    false,
  ]);
  await game.skipTime(20);
  expect([RoleData.factionName, GuildData.getPosition(), game.topView()]).toEqual(['北境之盾', Member, undefined]);
  expect(game.sees('公会大厅')).toBe(true);
});

test('founding checks the form, pays once, and a lone president dissolves', async () => {
  await leave();
  await game.setGoods(diamonds(499));
  await open('创建', 'btn_create');
  expect(game.toasts).toEqual(['公会名称不能为空']);
  await game.typeInto('input_name', '沼地之家');
  await game.tap('btn_create');
  await game.tap('_confirm');
  expect([game.sent(ProtoDef.CreateFactionReq), game.topView()]).toEqual([[], 'ResItemTips']);
  ViewMgr.history();

  await game.setGoods(diamonds(1000));
  await game.tap('btn_create');
  await game.doubleTap('_confirm');
  await game.see('GuildMenu');
  expect(game.owned(diamonds(0))).toBe(500);
  expect(ownGuild(game.me())).toMatchObject({ name: '沼地之家', notice: '欢迎加入我们的公会！', flagId: 1 });
  await game.closeViews();
  await open('公会大厅', '解散公会', '确定');
  expect([guildOf(game.me()), GuildData.hasGuild()]).toEqual([undefined, false]);
});

test('one donation a day raises the guild, and opening the shrine puts its red point out until tomorrow', async () => {
  ownGuild(game.me()).exp = 3190;
  await game.setGoods(diamonds(100), coins(0));
  await open('公会捐献');
  await game.tap('btn_donate', 'box_2');
  await game.doubleTap('确定');
  await game.pass(2000);
  await game.closeViews();
  expect([game.owned(diamonds(0)), game.owned(coins(0)), GuildData.getGuildLevel()]).toEqual([50, 150, 7]);
  await open('公会捐献');
  await game.see('20/ 4400');
  await game.tap('btn_donate', 'box_1');
  expect([game.toasts.at(-1), game.sees('btn_donate', 'box_2')]).toEqual(['已经捐献', false]);
  await game.closeViews();
  await game.setTime('00:00');
  await game.until(() => redPlates().includes('公会捐献'));
});

test('guild skills unlock one after another, add the same power on both sides, and have no effect without a guild', async () => {
  const powers = () => {
    powerOf(game.me());
    const heroes = heroesOf(game.me());
    expect(heroes.map(({ id }) => getHeroPower(HeroData.getHeroById(id)))).toEqual(heroes.map(({ power }) => power));
    return heroes.reduce((sum, { power }) => sum + power, 0);
  };
  const plain = powers();
  await open('公会科技', '法师');
  await game.tap(game.findAll('GuildSkillIcon')[1]);
  await game.tap('升级');
  expect([game.toasts, game.sees('btn_reset')]).toEqual([['技能尚未解锁'], false]);
  await game.tap(game.findAll('GuildSkillIcon')[0]);
  for (let level = 0; level < 20; level++) await game.doubleTap('升级');
  expect(game.sent(ProtoDef.SkillUpReq)).toHaveLength(20);
  await game.see('法师·锋芒');
  await game.tap('img_job');
  await game.see('生命 +10.00%');
  const learned = powers();
  expect(learned).toBeGreaterThan(plain);

  await game.enterAs();
  expect(powers()).toBe(learned);
  await leave();
  expect(powers()).toBe(plain);
  await game.tap('m_pFaction');
  await game.tap('申请', rowOf('石楠骑士团', 'GuildListItem'));
  expect(powers()).toBe(learned);
  await game.tap('公会科技');
  await game.see('法师·锋芒');
});

test("a hero that is taken out of the tables does not stop its owner's power from being counted", async () => {
  await open('公会科技', '战士', 'btn_up');
  heroesOf(game.me())[0].cardId = 0;
  expect(powerOf(game.me())).toBeGreaterThan(0);
});

test('a reset returns the coins and half the gold, and only the first is free', async () => {
  await game.setGoods(diamonds(500), gold(10_000), coins(100));
  for (const left of [
    [500, 9000, 100],
    [0, 8000, 100],
  ]) {
    await open('公会科技', '战士', 'btn_up', 'btn_reset', '_confirm');
    await game.pass(2000);
    await game.closeViews();
    expect([diamonds(0), gold(0), coins(0)].map(game.owned)).toEqual(left);
  }
});

test('a treasury box opens once and then lists its claims; the red point goes with the last box', async () => {
  await open('Treasury');
  for (let i = 0; i < 2; i++) {
    await game.doubleTap('可领取');
    await game.pass(2000);
    await game.closeViews();
    await game.tap('Treasury');
  }
  expect([game.sent(ProtoDef.FBodBoxOpenReq).length, game.toasts]).toEqual([2, []]);
  await game.tap('已领取');
  await game.see('已领取：7/30');
  await game.closeViews();
  expect(game.sees('img_red', 'Treasury')).toBe(false);
});

test('the treasury sells three offers a day, the first with a coupon, and each leaves a box', async () => {
  await game.giveGoods(prop(COUPONS.treasury.id));
  await game.closeViews();
  const pay = vi.spyOn(SDKUtils, 'sendPay').mockImplementation(() => {});
  onTestFinished(() => pay.mockRestore());
  const prices = [];
  for (let i = 0; i < 3; i++) {
    await open('Treasury');
    prices.push(game.textOf('lbl_price'));
    await game.tap('btn_pay');
    const { order_id } = (await game.until(() => pay.mock.calls[i]))[0] as { order_id: string };
    await game.settle(order_id);
    await game.closeRewards();
    await game.closeViews();
  }
  expect(prices).toEqual(['￥25', '￥30', '￥30']);
  await open('Treasury', 'btn_pay');
  expect([game.toasts.at(-1), game.textOf('lbl_left')]).toEqual(['今日购买次数已用完', '今日还可购买0次']);
  expect(game.findAll(RoleData.nick, 'list')).toHaveLength(3);
});

test('the guild channel carries a line, and a recruitment link leads into a guild', async () => {
  R.notifyView(EEvent.chat_OpenChatView, { type: ChatType.Faction });
  await game.typeInto('input', '大家好');
  await game.tap('发送', 'ChatView');
  await game.see('大家好', 'ChatView');
  await game.closeViews();
  await leave();
  await command('recruit');
  R.notifyView(EEvent.chat_OpenChatView, { type: ChatType.Faction });
  await game.see(/石楠骑士团/, 'ChatView');
  await game.tap(
    'btn_join',
    game.findAll('ChatRecruitItem').find(line => game.sees(/石楠骑士团/, line)),
  );
  await game.see('GuildMenu');
  expect([game.topView(), RoleData.factionName]).toEqual([undefined, '石楠骑士团']);
});

test('the calls of computer guilds leave the players without a guild to the guilds of people', async () => {
  const count = () => guildsOf(game.me().game).flatMap(({ members }) => members).length;
  const before = count();
  await command('recruit');
  for (let i = 0; i < 4; i++) await game.skipTime(20);
  expect(count()).toBe(before);
});

test('below its level the guild’s button says when it opens', async () => {
  await leave();
  await game.setLevel(21);
  await game.closeViews();
  await open();
  expect([game.toasts.at(-1), game.sees('GuildListView')]).toEqual(['角色达到22级后开启', false]);
});

test('a tap does not apply to the guild that has moved up where another has gone', async () => {
  await leave();
  await open();
  await game.see('GuildListView');
  const place = game.middleOf(game.findAll('申请', rowOf('北境之盾', 'GuildListItem'))[0]);
  await game.pass(1000);
  takeFirst(guildsOf(game.server.game), ({ name }) => name === '北境之盾');
  GuildModel.ReqFactionList(GuildListType.Joinable);
  await game.until(() => !game.sees('北境之盾'));
  expect(await game.tapBeforeAndAfterReading(place, ProtoDef.JoinFactionReq)).toEqual([[], [expect.anything()]]);
});

test('the guild list shows its last page when the page before the player is gone', async () => {
  await leave();
  await open();
  const [row] = await game.see<GuildListView>('GuildListView').then(({ list }) => list.array as GFactionList[]);
  const receive = (count: number) => R.notifyView(EEvent.UpdateGuildList, { type: 1, list: Array(count).fill(row) });
  const shown = () => game.findAll('GuildListItem').length;
  receive(7);
  await game.tap('btn_right');
  expect(shown()).toBe(2);
  receive(5);
  await game.pass(100);
  expect(shown()).toBe(5);
});

test('the guide leads to the guild list', async () => {
  await leave();
  await game.resetGuide(GuideId.Guild);
  expect(await game.followGuide(GuideId.Guild)).toEqual([1850, 1855, 1860]);
  await game.see('GuildListView');
});

test('a build without payments has no treasury, and no red point that only the treasury puts out', async () => {
  const isPay = vi.spyOn(GameConst, 'isPay').mockReturnValue(false);
  onTestFinished(() => isPay.mockRestore());
  await open();
  await game.see('GuildRank');
  expect(game.sees('Treasury')).toBe(false);
  // The boxes that members on other builds have bought are flagged all the same.
  GuildData.setGuildRedPoint({ types: [Red.GUILD_BOD_BOX] });
  expect(GuildData.getRedPointByType(Red.GUILD_MAIN_ICON)).toBe(false);
  GuildData.setGuildRedPoint({ types: [] });
  expect(GuildData.getRedPointByType(Red.GUILD_BOD_BOX)).toBe(false);
});

test('the treasury marks the guild until it has been opened that day, also for a player without a guild', async () => {
  const isMarked = () => GuildData.getRedPointByType(Red.GUILD_MAIN_ICON);
  await leave();
  await game.enterAs();
  expect([GuildData.hasGuild(), isMarked()]).toEqual([false, true]);
  await game.setLevel(21);
  expect(isMarked()).toBe(false);
});

test('a shared hero appears in the guild channel, and nowhere else', async () => {
  const linesOf = (type: ChatType) => ChatData.logOf(type).length;
  const [guild, world] = [ChatType.Faction, ChatType.World].map(linesOf);
  const [{ id, cardId }] = heroesOf(game.me());
  R.notifyView(EEvent.HeroShareView, { id, cardId });
  await game.tap('btn_guild');
  await game.miss('HeroShareView');
  expect([ChatType.Faction, ChatType.World].map(linesOf)).toEqual([guild + 1, world]);
  R.notifyView(EEvent.chat_OpenChatView, { type: ChatType.Faction });
  await game.see(new RegExp(getNameByCardId(cardId)), 'ChatView');
});
