import { beforeEach, expect, onTestFinished, test } from 'vitest';
import { MineData } from '#app/data/MineData';
import { MineTeamData } from '#app/data/MineTeamData';
import { MineModel } from '#app/model/MineModel';
import { ChatJumpUtils } from '#app/utils/ChatJumpUtils';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { JumpType } from '#enums/JumpType';
import { ProtoDef } from '#enums/ProtoDef';
import { RewardType } from '#enums/RewardType';
import { findHero, heroesOf, powerOf, removeHeroes } from '../server/game/features/heroes';
import { reward } from '../server/game/goods';
import { mailboxOf } from '../server/game/mail';
import { openComputerTeams, raid } from '../server/game/mines/computers';
import { fieldOf, holdingAt, holdingsOf } from '../server/game/mines/field';
import { offerOf, powerOfSquad, saveOffer } from '../server/game/mines/guards';
import { TEAM } from '../server/game/mines/modes';
import { activeRivalsOf } from '../server/game/mines/sides';
import { endTeam, enterMap } from '../server/game/mines/teamMap';
import { apply, foundTeam, invite, join, leave, type Team, teamOfPlayer } from '../server/game/mines/teams';
import type { Player } from '../server/game/Player';
import { actionTotal, PlayerAction } from '../server/game/playerActions';
import { Refusal } from '../server/tables/errors';
import { prop } from '../server/tables/give';
import { Item } from '../server/tables/items';
import { mineRefusals } from '../server/tables/mine';
import { bestHeroes, finishBattle, heldMines, MAP, openEntry, placeHeroes, resetMines, tapMine, wait } from './mineWar';
import * as game from './quietGame';

game.useGame();
beforeEach(resetMines);

const ROOM = 'MineTeamInfoView';
const HALL = 'MineTeamHall';
const IRON = 2107;
const HOUR = 3600;
const { codes } = mineRefusals;

const onTop = (target: game.Target) => game.sees(target, R.app.topLayer);
const openViews = () => ViewMgr.openViews.map(view => view.constructor.name);
const offerBest = (player: Player) => saveOffer(player, { heroIds: bestHeroes(player).slice(0, 6), totemId: 0 });

async function saveLineUp(): Promise<void> {
  await placeHeroes(6);
  await game.tap('保存');
  await game.tap('确定');
}

async function openHall(): Promise<void> {
  offerBest(game.me());
  await openEntry();
  await game.tap('card_team');
  await game.see('MIneTeamHallListItem');
}

/** A team of these players, filled up with computer players. The first one leads. */
function makeTeam(...people: Player[]): Team {
  const free = game.server.game.computers.filter(computer => !teamOfPlayer(computer));
  const [leader, ...mates] = [...people, ...free.slice(20)].slice(0, 3);
  for (const player of people) offerBest(player);
  const team = foundTeam(leader, '试验队', 0);
  for (const mate of mates) join(mate, team);
  return team;
}

async function enterAsLeader(...mates: Player[]): Promise<void> {
  await openEntry();
  enterMap(game.server.game, makeTeam(game.me(), ...mates));
  await game.see(MAP);
  await game.pass(300);
}

/** Two free heroes of each member. */
async function pickHeroes(): Promise<void> {
  await game.see('MineTLeaderHeroItem');
  await game.pass(400);
  for (const row of game.findAll('MineTLeaderBatItem'))
    for (const cell of game.findAll('MineTLeaderHeroItem', row).slice(0, 2)) await game.tap(cell);
}

async function fightWithoutTotem(): Promise<void> {
  await pickHeroes();
  await game.tap('挑战', 'MineTLeaderBatSet');
  await game.tap('确定');
  await finishBattle();
}

async function occupy(slot: number): Promise<void> {
  await tapMine(slot);
  await game.tap('占领');
  await fightWithoutTotem();
}

test('from the first line-up to the map: create, accept an applicant, invite a friend, enter', async () => {
  await openEntry();
  await game.tap('card_team');
  await placeHeroes(5);
  await game.tap('保存');
  expect(game.toasts).toEqual(['需要上阵6名英雄']);
  await game.tap(game.findAll('BattleSetItem')[5]);
  await game.tap('保存');
  await game.tap('确定');
  await game.tap('创建', HALL);
  await game.doubleTap('创建', 'MineTeamCreate');
  await game.see(ROOM);
  expect([openViews(), game.sent(ProtoDef.onFormationSave)]).toEqual([['MineEnterView', ROOM], []]);

  await game.tap('招募');
  await game.see(/^招募\(\d+\)$/);
  await wait(4);
  expect(game.sees('img_redpoint', 'btn_ready')).toBe(true);
  await game.tap('申请');
  await game.tap('btn_accept');
  await game.pass(500);
  // Another computer player may have applied meanwhile.
  if (game.sees('MineTeamApply')) await game.tap('btn_refuse');
  await game.miss('MineTeamApply');
  await game.tap('呼朋唤友');
  await game.tap('btn_invite', 'MineInviteFriendItem');
  await game.see(/^00:0[01]:\d\d$/);
  await wait(4);
  ViewMgr.history();
  await game.doubleTap('进入矿区');
  await game.see(MAP);
  await game.pass(500);
  expect([openViews(), onTop('TeamIcon'), MineTeamData.memberList.length]).toEqual([['MineEnterView', MAP], false, 3]);
});

test('the leader takes two heroes of each member and one totem; all people share the output', async () => {
  const { client, player: mate } = await game.joinAs('mate');
  await enterAsLeader(mate);
  await tapMine(7);
  await game.tap('占领');
  await game.tap('挑战', 'MineTLeaderBatSet');
  await pickHeroes();
  await game.tap('hero6');
  await game.tap(game.findAll('MineTLeaderHeroItem')[2]);
  await game.tap('挑战', 'MineTLeaderBatSet');
  expect(game.toasts).toEqual(['请选择出战的英雄', '这名队员的出战英雄已达上限', '需要上阵6名英雄']);
  await game.tap(game.findAll('MineTLeaderHeroItem').at(-1)!);
  await game.dragOnto('hero1', 'hero6');
  await game.tap('btn_totem');
  await game.tap('选择');
  await game.tap('确定');
  await game.tap('挑战', 'MineTLeaderBatSet');
  await finishBattle();
  const [{ heroIds, totemRid }] = game.sent(ProtoDef.MineTeamOccupyReq);
  expect([heldMines(), heroIds[5], totemRid]).toEqual([
    [IRON],
    bestHeroes(game.me())[0],
    MineTeamData.memberList[2].rid,
  ]);

  await game.skipTime(HOUR);
  const before = game.owned(prop(Item.MineCoin));
  await game.tap('m_MineCar_7');
  await game.pass(300);
  expect(game.owned(prop(Item.MineCoin)) - before).toBe(24);
  expect(JSON.stringify(client.bodies(ProtoDef.onAwardShowResp).at(-1))).toContain(
    JSON.stringify(prop(Item.MineCoin, 24)),
  );
});

test('the team still fights when a mate has spent a hero whom the leader sees', async () => {
  const { player: mate } = await game.joinAs('spender');
  await enterAsLeader(mate);
  removeHeroes(mate, [findHero(mate, offerOf(mate).heroIds[0])]);
  await occupy(7);
  expect(heldMines()).toEqual([IRON]);
});

test('a robbed team takes revenge, and gives a mine up when it holds three', async () => {
  await enterAsLeader();
  await occupy(7);
  const holding = holdingAt(game.server.game, TEAM, IRON)!;
  holding.guards.length = 1;
  raid(game.server.game, TEAM, holding, 3);
  await game.pass(500);
  expect([heldMines(), game.sees('ARedPoint', 'btn_records')]).toEqual([[], true]);

  holdingAt(game.server.game, TEAM, IRON)!.guards.length = 1;
  await game.tap('记录');
  await game.tap('复仇');
  await game.tap('黑铁矿', 'MineRevengeView');
  await game.tap('btn_revenge', 'MineRevengeView');
  await fightWithoutTotem();
  expect([heldMines(), game.sees('已复仇')]).toEqual([[IRON], true]);
  ViewMgr.history();

  await occupy(5);
  await occupy(4);
  await tapMine(2);
  await game.tap('占领');
  await game.tap('黑铁矿', 'MineGiveUpView');
  await game.tap('放弃');
  await game.miss('MineGiveUpView');
  expect(heldMines()).toEqual([2104, 2105]);
});

test("a second player's team robs the mine, and the revenge counts for every person of the team", async () => {
  const { player: mate } = await game.joinAs('avenger');
  const { client, player: robber } = await game.joinAs('robber');
  await enterAsLeader(mate);
  await occupy(7);
  const robbers = makeTeam(robber);
  const weakenGuards = () => holdingAt(game.server.game, TEAM, IRON)!.guards.splice(1);
  enterMap(game.server.game, robbers);
  weakenGuards();
  await game.skipTime(HOUR);
  const heroIds = robbers.members.flatMap(rid => offerOf(game.server.game.find(rid)!).heroIds.slice(0, 2));
  const reply = await client.ask(ProtoDef.MineTeamOccupyReq, { temId: IRON, heroIds, totemRid: -1 });
  await game.pass(500);
  expect(reply).toMatchObject({ isOccupy: true });
  expect([heldMines(), game.sees('神秘玩家队', 'm_MineItem_7')]).toEqual([[], true]);
  expect(JSON.stringify(mailboxOf(mate).mails)).toContain('矿脉失守');

  weakenGuards();
  await game.tap('记录');
  await game.see(/队伍的.*黑铁矿.*被抢走了/);
  await game.tap('复仇');
  await game.tap('btn_revenge', 'MineRevengeView');
  await fightWithoutTotem();
  expect([heldMines(), game.sees('已复仇')]).toEqual([[IRON], true]);
  expect(client.bodies(ProtoDef.MineTeamSendBeRobbedResp)).toMatchObject([{ log: { win: true, revenge: 0 } }]);
  expect([game.me(), mate].map(player => actionTotal(player, PlayerAction.Win, BattleType.MINE_WAR))).toEqual([2, 2]);
});

test('no rival mine is held under the name of a member of a team', async () => {
  const { game: server } = game.server;
  const holders = () =>
    fieldOf(server, TEAM).flatMap(({ sideId }) => server.computers.filter(({ rid }) => rid === sideId));
  // The hall's teams are made of those nearest to the visitor in power, and a holder is nearest to itself.
  openComputerTeams(holders()[0]);
  expect(holders().filter(teamOfPlayer)).toEqual([]);

  const [rival] = activeRivalsOf(server, TEAM).find(
    side => !holdingsOf(side).length && !teamOfPlayer(side.members[0]),
  )!.members;
  await enterAsLeader(rival);
  await occupy(7);
  const holding = holdingAt(server, TEAM, IRON)!;
  holding.guards.length = 1;
  raid(server, TEAM, holding, powerOf(rival) / powerOfSquad(server, holding));
  await game.pass(300);
  expect([heldMines(), game.sees('神秘玩家队', 'm_MineItem_7')]).toEqual([[], true]);
});

test.each<[what: string, goOn: (team: Team) => void, shown: string | undefined]>([
  ['opens the room', () => {}, ROOM],
  ['opens the map, if the leader has entered it', team => enterMap(game.server.game, team), MAP],
  ['opens nothing, if the team has ended', team => endTeam(game.server.game, team), undefined],
])('joining during a battle elsewhere %s, after the battle', async (_, goOn, shown) => {
  const { player: leader } = await game.joinAs('leader');
  const team = makeTeam(leader);
  await game.tap('战役');
  await game.tap('btn_fight', 'HangUpView');
  await game.tap('挑战', 'HangUpSureView');
  await game.tap('btnFight', 'BattleSetView');
  await game.see('BattleView');
  offerBest(game.me());
  leave(game.server.game.find(team.members[2])!, team);
  join(game.me(), team);
  goOn(team);
  // The team's output.
  reward(game.me(), RewardType.GET_ITEM, [prop(Item.MineCoin, 24)]);
  await game.pass(2000);
  expect(game.topView()).toBe('BattleView');
  await game.skipBattle();
  expect(game.topView()).toBe('BattleResult');
  ViewMgr.history();
  await game.see('24', 'AwardTips');
  ViewMgr.history();
  await game.pass(2000);
  expect(game.topView()).toBe(shown);
});

test("an invitation that is accepted over a rare hero's show opens the room at once", async () => {
  const { player: leader } = await game.joinAs('leader');
  offerBest(leader);
  offerBest(game.me());
  R.notifyView(EEvent.RewCallRareHero, { cardId: heroesOf(game.me())[0].cardId });
  await game.see('CallRareHeroShow');
  invite(leader, game.me(), foundTeam(leader, '试验队', 0));
  await game.tap('btn_agree');
  await game.pass(1000);
  expect(openViews()).toEqual(['CallRareHeroShow', ROOM]);
});

test('a leader who enters the map while the member fights elsewhere shows no icon over the battle, and no room after it', async () => {
  const { player: leader } = await game.joinAs('leader');
  offerBest(game.me());
  const team = makeTeam(leader, game.me());
  await game.see(ROOM);
  await game.openFunction(EFuncType.Daily);
  await game.tap('挑战');
  await game.tap('挑战', 'BattleSetView');
  await game.see('BattleView');
  enterMap(game.server.game, team);
  await game.pass(1000);
  expect([game.topView(), onTop('TeamIcon')]).toEqual(['BattleView', false]);
  await game.skipBattle();
  await game.tap('确定');
  await game.see(MAP);
  await game.pass(500);
  expect([openViews(), onTop('TeamIcon')]).toEqual([['DailyMainView', MAP], false]);
});

test('a team that has ended during a lost connection is dropped, with its map', async () => {
  await enterAsLeader();
  game.server.game.drop();
  await game.until(() => !game.me().connection);
  endTeam(game.server.game, teamOfPlayer(game.me())!);
  await game.until(() => !MineTeamData.isTeamMine(), 30_000);
  await game.reconnect();
  expect(openViews()).not.toContain(MAP);
});

test('after a team has ended during a lost connection, recruit links work again', async () => {
  await enterAsLeader();
  ViewMgr.history();
  await game.pass(500);
  await game.closeViews();
  game.server.game.drop();
  endTeam(game.server.game, teamOfPlayer(game.me())!);
  await game.reconnect();
  ChatJumpUtils.doJump(`${JumpType.MineTeam}_${openComputerTeams(game.me())[0].id}`);
  await game.see(HALL);
});

test('a recruit link to a player whose team is on the map leads there, and back', async () => {
  const { player: leader } = await game.joinAs('leader');
  const team = makeTeam(leader, game.me());
  await game.see(ROOM);
  enterMap(game.server.game, team);
  await game.see(MAP);
  ViewMgr.history();
  await game.pass(500);
  ChatJumpUtils.doJump(`${JumpType.MineTeam}_${openComputerTeams(game.me())[0].id}`);
  await game.see(MAP);
  await game.pass(500);
  ViewMgr.history();
  await game.pass(1000);
  expect(openViews()).toEqual(['MineEnterView']);
});

test.each(['room', 'icon'])(
  'a member whom the leader has taken to the map during a lost connection follows from the %s',
  async from => {
    const { player: leader } = await game.joinAs('leader');
    offerBest(game.me());
    await openEntry();
    const team = makeTeam(leader, game.me());
    await game.see(ROOM);
    if (from === 'icon') await game.closeViews();
    game.server.game.drop();
    await game.until(() => !game.me().connection);
    enterMap(game.server.game, team);
    await game.reconnect();
    if (from === 'icon') await game.tap('TeamIcon', R.app.topLayer);
    await game.see(MAP);
    await game.pass(500);
    expect([game.topView(), onTop('TeamIcon')]).toEqual([MAP, false]);
  },
);

test.each(['founded', 'joined'])('a team that was %s during a lost connection closes the hall', async how => {
  await openHall();
  if (how === 'founded') {
    await game.tap('创建', HALL);
    await game.loseAnswer(ProtoDef.MCreateTeamReq, () => game.tap('创建', 'MineTeamCreate'));
  } else {
    game.server.game.drop();
    await game.until(() => !game.me().connection);
    makeTeam(game.me());
    await game.reconnect();
  }
  await game.miss(HALL);
  expect(openViews()).toEqual(['MineEnterView']);
  await game.tap('card_team');
  await game.see(ROOM);
});

test('after a reconnect the open map shows what happened meanwhile, once its windows have closed', async () => {
  await enterAsLeader();
  await occupy(7);
  await tapMine(7);
  await game.see('收取');
  const { game: server } = game.server;
  server.drop();
  await game.until(() => !game.me().connection);
  const holding = holdingAt(server, TEAM, IRON)!;
  holding.guards.length = 1;
  raid(server, TEAM, holding, 3);
  await game.reconnect();
  expect(game.topView()).toBe('MineInfoView');
  ViewMgr.history();
  await game.pass(500);
  expect([heldMines(), game.sees('神秘玩家队', 'm_MineItem_7')]).toEqual([[], true]);
});

test('after a lost answer a team is not asked for a second mine to give up', async () => {
  await enterAsLeader();
  for (const slot of [7, 5, 4]) await occupy(slot);
  await tapMine(2);
  await game.tap('占领');
  await game.tap('黑铁矿', 'MineGiveUpView');
  await game.loseAnswer(ProtoDef.MineTeamLeaveReq, () => game.tap('放弃'));
  expect([heldMines(), game.topView()]).toEqual([[2104, 2105], 'MineOccupyView']);
});

test.each(['申请', '呼朋唤友'])('a team that ends at midnight closes the window behind %s', async button => {
  offerBest(game.me());
  foundTeam(game.me(), '试验队', 0);
  await openEntry();
  await game.tap('card_team');
  await game.tap(button);
  await game.pass(500);
  await game.setTime('00:00');
  await wait(1);
  expect(openViews()).toEqual(['MineEnterView', HALL]);
});

test('a team that ends while its map is open closes the map, and its stock comes by mail', async () => {
  await enterAsLeader();
  await occupy(7);
  await tapMine(7);
  await game.see('收取');
  await game.setTime('00:00');
  await wait(1);
  expect([MineTeamData.isTeamMine(), onTop('TeamIcon'), game.toasts.at(-1)]).toEqual([false, false, '矿洞队伍已解散']);
  expect(openViews()).toEqual(['MineEnterView', HALL]);
  expect(mailboxOf(game.me()).mails.filter(mail => JSON.stringify(mail).includes('团队矿区结算'))).toHaveLength(1);
});

test('an applicant is accepted by a computer leader, gets ready, and may only watch on the map', async () => {
  await openHall();
  await game.tap('btn_search');
  await game.typeInto('input_search', '挖到宝就跑');
  await game.tap('btn_search');
  await game.see('已申请');
  expect(game.toasts).toEqual(['id不能为空', '申请成功']);
  await wait(4);
  await game.tapEvery(333, 2, await game.placeOf('准备'));
  await wait(4);
  await game.see(MAP);
  await wait(16);
  expect(heldMines()).toHaveLength(1);
  await game.until(() => game.topView() !== MAP);
  // The member's share of the victory.
  ViewMgr.history();
  await tapMine(1);
  await game.see('神秘玩家队', 'MineInfoView');
  await game.tap('占领');
  expect(game.toasts.slice(-2)).toEqual(['矿区的行动由队长安排', '只有队长才能操作']);
});

test('chat lines fly over the map as plain text, and light the arrow until the drawer opens', async () => {
  const { client, player } = await game.joinAs('talker');
  await enterAsLeader(player);
  await client.ask(ProtoDef.MineTeamChatReq, { text: '<clk=1>来[img]x[/img]' });
  await game.see(/:\*clk=1\*来imgximg/, 'MineBarrageComp');
  await game.see('ARedPoint', 'btn_arrow');
  await game.doubleTap('btn_arrow');
  await game.pass(800);
  expect([MineTeamData.chatCompOpen, game.sees('ARedPoint', 'btn_arrow')]).toEqual([true, false]);
  await game.typeInto('input_text', '<好>');
  await game.tap('发送');
  await game.see(/\*好\*/, 'MineChatListComp');

  await client.ask(ProtoDef.MineTeamRefreshMapReq, {});
  await game.tap('查找');
  await game.tap('队伍配置');
  ViewMgr.history();
  await game.pass(500);
  expect(game.findAll('box_red', 'MineChatTabItem')[0].numChildren).toBe(1);
  await game.tap('前往');
  await game.see('第2矿区');
});

test('a new line-up replaces the guards, and a new leader controls the mines', async () => {
  await enterAsLeader();
  await occupy(7);
  const [gone] = MineData.getOccupyList()[0].heroList;
  await game.tap('更换阵容');
  await game.tap('hero1');
  await game.tap('保存');
  expect(game.toasts.at(-1)).toBe('需要上阵6名英雄');
  await game.tap(game.findAll('BattleSetItem')[7]);
  await game.tap('保存');
  await game.until(() => !MineData.getHeroOccupying(gone));
  expect(MineData.getOccupyList()[0].heroList).toHaveLength(6);

  await game.tap('队伍配置');
  await game.tap('转让队长');
  await game.tap('确定');
  await game.miss('转让队长');
  expect(MineData.getMapMineData(IRON)?.rid).toBe(MineTeamData.memberList[1].rid);
});

test('a new leader is told of the next application; a removed member is told, too', async () => {
  const { client, player: leader } = await game.joinAs('leader');
  const { rid } = game.me();
  for (const player of [leader, game.me()]) offerBest(player);
  const team = foundTeam(leader, '试验队', 0);
  await openEntry();
  join(game.me(), team);
  apply(game.server.game.computers[40], team);
  await game.see(ROOM);
  const asked = game.sent(ProtoDef.onMTShowTeamReq_1259012).length;
  await client.ask(ProtoDef.MSetLeaderReq, { rid });
  await game.see('申请');
  expect([game.sees('img_redpoint', 'btn_ready'), game.sent(ProtoDef.onMTShowTeamReq_1259012).length]).toEqual([
    false,
    asked,
  ]);
  apply(game.server.game.computers[41], team);
  await game.until(() => game.sees('img_redpoint', 'btn_ready'));
  await game.tap('转让队长');
  await game.tap('确定');
  await game.see('准备');
  await client.ask(ProtoDef.MKickOutReq, { rid });
  await game.miss(ROOM);
  expect(game.toasts).toEqual(['你已离开矿洞队伍']);
});

test('a tap that meets another member, who moves up for one who leaves, removes nobody', async () => {
  const team = makeTeam(game.me());
  await openEntry();
  await game.tap('card_team');
  await game.see('btn_kick');
  await game.pass(1000);
  const place = game.middleOf(game.findAll('btn_kick')[0]);
  leave(game.server.game.find(team.members[1])!, team);
  await game.pass(100);
  game.tapQuickly(place);
  await game.pass(500);
  expect(game.topView()).toBe(ROOM);
  game.tapQuickly(place);
  await game.see('是否踢出队伍?');
});

test('a tap that calls for members leads no team onto the map, when the last one joins meanwhile', async () => {
  const team = makeTeam(game.me());
  const last = game.server.game.find(team.members[2])!;
  leave(last, team);
  await openEntry();
  await game.tap('card_team');
  const place = await game.placeOf('招募');
  join(last, team);
  await game.see('进入矿区');
  expect(await game.tapBeforeAndAfterReading(place, ProtoDef.MineTeamDataReq)).toEqual([[], [{}]]);
});

test('a tap that meets a new applicant answers nobody', async () => {
  const team = makeTeam(game.me());
  leave(game.server.game.find(team.members[2])!, team);
  const [first, second] = game.server.game.computers.slice(40);
  await openEntry();
  await game.tap('card_team');
  apply(first, team);
  await game.tap('申请');
  const place = await game.placeOf('btn_refuse');
  apply(second, team);
  await game.until(() => game.findAll('btn_refuse').length === 2);
  expect(await game.tapBeforeAndAfterReading(place, ProtoDef.onMTApplyTeamDisposeReq_1259017)).toMatchObject([
    [],
    [{ rid: second.rid }],
  ]);
});

test('whom the leader has refused or removed does not apply again, but others do', async () => {
  const team = makeTeam(game.me());
  for (const rid of team.members.slice(1)) leave(game.server.game.find(rid)!, team);
  await openEntry();
  await game.tap('card_team');
  const applicants = new Set<number>();
  for (let i = 0; i < 4; i++) {
    await game.until(() => team.applicants.length > 0);
    applicants.add(team.applicants[0]);
    await game.tap('申请');
    await game.tap(i % 2 ? 'btn_refuse' : 'btn_accept');
    await game.miss('MineTeamApply');
    if (i % 2) continue;
    await game.tap('btn_kick');
    await game.tap('确定');
    await game.miss('btn_kick');
  }
  expect(applicants.size).toBe(4);
});

test('a refused application shows that the team has left the hall', async () => {
  await openHall();
  endTeam(game.server.game, openComputerTeams(game.me())[0]);
  const teams = game.findAll('MIneTeamHallListItem').length;
  // Without line-ups, the other computer players found no team in its place.
  const offers = game.server.game.computers.map(offerOf).map(offer => ({ offer, heroIds: offer.heroIds }));
  for (const { offer } of offers) offer.heroIds = [];
  onTestFinished(() => {
    for (const { offer, heroIds } of offers) offer.heroIds = heroIds;
  });
  await game.tap('btn_apply');
  await game.until(() => game.findAll('MIneTeamHallListItem').length === teams - 1);
  expect(game.toasts).toEqual(['队伍已解散或已进入矿区']);
});

test.each([
  ['is accepted', '同意', true],
  ['is refused', '拒绝', false],
  ['is accepted, but the editor is dismissed', '同意', false],
])('without a line-up, an invitation that %s', async (_, answer, joins) => {
  const [team] = openComputerTeams(game.me());
  await openEntry();
  invite(game.server.game.find(team.members[0])!, game.me(), team);
  await game.tap(answer, R.app.topLayer);
  if (!joins) {
    await game.pass(500);
    if (answer === '同意') game.tapAt({ x: 5, y: 5 });
    await game.tap('card_team');
  }
  await saveLineUp();
  await game.see(joins ? ROOM : HALL);
  await game.pass(500);
  expect([openViews().length, game.sent(ProtoDef.MJoinReq)]).toEqual([2, joins ? [{ teamId: team.id }] : []]);
});

test.each([
  [
    'was left for another page',
    async () => {
      ViewMgr.close();
      await openEntry();
      await game.tap('card_team');
      await saveLineUp();
    },
  ],
  [
    'was saved, but without an answer',
    async () => {
      await game.loseAnswer(ProtoDef.MSaveFightInfoReq, saveLineUp);
      await game.tap('card_team');
      await game.tap('设置阵容');
      await game.tap('保存');
      await game.tap('确定');
    },
  ],
])('after an invitation whose line-up %s, a later line-up joins no team', async (_, saveAnother) => {
  const [team] = openComputerTeams(game.me());
  await openEntry();
  invite(game.server.game.find(team.members[0])!, game.me(), team);
  await game.tap('同意', R.app.topLayer);
  await game.see('BattleSetView');
  await saveAnother();
  await game.see(HALL);
  await game.pass(1000);
  expect(game.sent(ProtoDef.MJoinReq)).toEqual([]);
});

test.each([
  [
    'an accepted invitation',
    ProtoDef.MJoinReq,
    async (team: Team) => {
      invite(game.server.game.find(team.members[0])!, game.me(), team);
      await game.tap('同意', R.app.topLayer);
    },
  ],
  [
    'a recruit link',
    ProtoDef.onMTApplyTeamReq_1259016,
    async ({ id }: Team) => ChatJumpUtils.doJump(`${JumpType.MineTeam}_${id}`),
  ],
] as const)(
  '%s waits for the line-up, also if the entry screen gets no answer meanwhile',
  async (_, request, begin) => {
    const [team] = openComputerTeams(game.me());
    await openEntry();
    await begin(team);
    await game.see('BattleSetView');
    game.delay(ProtoDef.MineTeamInfoReq, Infinity);
    await game.reconnect();
    await game.pass(12_000);
    await saveLineUp();
    await game.see(ROOM);
    expect(game.sent(request)).toEqual([{ teamId: team.id }]);
  },
);

test.each([ProtoDef.MineTeamInfoReq, ProtoDef.onMTAllTeamReq_1259013])(
  'a recruit link whose way to the hall was not answered (%i) applies to no team after a reconnect',
  async id => {
    offerBest(game.me());
    // That of the arena is none that the link waits for.
    R.notifyView(EEvent.Battle_BattleSetView, { formationType: FormationType.ARENA_ATK });
    game.delay(id, Infinity);
    ChatJumpUtils.doJump(`${JumpType.MineTeam}_${openComputerTeams(game.me())[0].id}`);
    await game.pass(12_000);
    game.delay(id, 0);
    await game.reconnect();
    await game.pass(2000);
    expect(game.sent(ProtoDef.onMTApplyTeamReq_1259016)).toEqual([]);
  },
);

test('a line-up in the making outlasts a reconnect and an accepted invitation, which replaces a recruit link', async () => {
  const [team, recruiting] = openComputerTeams(game.me());
  ChatJumpUtils.doJump(`${JumpType.MineTeam}_${recruiting.id}`);
  await placeHeroes(6);
  await game.tap('保存');
  await game.reconnect();
  await game.tap('取消');
  R.notifyView(EEvent.chat_OpenChatView);
  await game.see('ChatView');
  invite(game.server.game.find(team.members[0])!, game.me(), team);
  await game.tap('同意', R.app.topLayer);
  await game.tap('保存');
  await game.tap('确定');
  await game.see(ROOM);
  for (const _ of [ROOM, 'ChatView']) ViewMgr.history();
  await game.pass(1000);
  expect([openViews(), game.toasts]).toEqual([['MineEnterView'], []]);
});

test('who changes the line-up while a team accepts them returns to that team', async () => {
  await openHall();
  await game.tap('设置阵容');
  join(game.me(), openComputerTeams(game.me())[0]);
  await game.see(ROOM);
  ViewMgr.history();
  await game.tap('保存');
  await game.tap('确定');
  await game.see(ROOM);
  expect(openViews()).toEqual(['MineEnterView', ROOM]);
});

test('a team that arrives closes the single map, stays, and rules that map out until it is left', async () => {
  offerBest(game.me());
  const [team] = openComputerTeams(game.me());
  await openEntry();
  await game.tap('card_single');
  await game.see('第1矿区');
  invite(game.server.game.find(team.members[0])!, game.me(), team);
  await game.tap('同意', R.app.topLayer);
  await game.see(ROOM);
  expect(openViews()).toEqual(['MineEnterView', ROOM]);
  await game.tap('退出队伍');
  await game.tap('取消');
  await game.tap('img_close', ROOM);
  await game.tap('取消');
  await game.tap('img_wh', ROOM);
  await game.see('GameRulesView');
  ViewMgr.history();
  await game.tap('img_close', ROOM);
  await game.pass(300);
  expect(onTop('TeamIcon')).toBe(true);
  await game.tap('card_single');
  await game.tap('退出队伍');
  expect(game.toasts).toEqual(['您已加入队伍']);
  await game.tap('确定');
  await game.pass(300);
  expect([MineTeamData.isTeamMine(), onTop('TeamIcon')]).toEqual([false, false]);
});

test("the team's pushes leave the single map alone, but light its records", async () => {
  await enterAsLeader();
  await occupy(7);
  await occupy(5);
  ViewMgr.history();
  await game.tap('card_single');
  await game.see('第1矿区');
  const holding = holdingAt(game.server.game, TEAM, IRON)!;
  holding.guards.length = 1;
  raid(game.server.game, TEAM, holding, 3);
  await game.pass(500);
  expect([heldMines(), game.sees('ARedPoint', 'btn_records')]).toEqual([[], true]);
});

test('after a new login the single map stays open when a member leaves the team', async () => {
  const team = makeTeam(game.me());
  await game.enterAs();
  await openEntry();
  await game.tap('card_single');
  await game.see('第1矿区');
  leave(game.server.game.find(team.members[1])!, team);
  await game.pass(500);
  expect(game.sees(MAP)).toBe(true);
});

test('a recruit link leads through the line-up to one hall, and applies', async () => {
  const [team] = openComputerTeams(game.me());
  const follow = () => ChatJumpUtils.doJump(`${JumpType.MineTeam}_${team.id}`);
  follow();
  await saveLineUp();
  await game.see('已申请');
  follow();
  expect([openViews(), game.toasts]).toEqual([
    ['MineEnterView', HALL],
    ['申请成功', '您已向队伍发出申请'],
  ]);

  const { id } = foundTeam(game.server.game.find(1016)!, '新队伍', 0);
  // A team that is newer than the list.
  ChatJumpUtils.doJump(`${JumpType.MineTeam}_${id}`);
  await game.pass(500);
  expect([game.findAll('已申请').length, game.toasts.length]).toEqual([1, 2]);
  await game.tap('刷新');
  await game.until(() => game.findAll('已申请').length === 2);

  await game.tap('com_head_0');
  await game.tap('HeroIcon', 'MineTeamRoleInfo');
  expect(Number(game.textOf('lbl_hp'))).toBeGreaterThan(0);
  MineModel.ReqTeamSaveFightInfo([1], 0);
  await game.until(() => game.toasts.includes('布阵失败'));
});

test('the server refuses invalid requests', async () => {
  const leader = await game.joinAs('leader');
  const member = await game.joinAs('member');
  const outsider = await game.joinAs('outsider');
  const team = makeTeam(leader.player, member.player);
  offerBest(outsider.player);
  const check = async (cases: [typeof leader, ProtoDef, object, number][]) => {
    for (const [{ client }, id, body, error] of cases)
      expect(await client.askUnchecked(id, body), ProtoDef[id]).toEqual({ error });
  };
  await check([
    [leader, ProtoDef.MineTeamDataReq, {}, codes.NotReady],
    [leader, ProtoDef.MCreateTeamReq, { teamName: '又一队' }, codes.InTeam],
    [leader, ProtoDef.MSetLeaderReq, { rid: outsider.player.rid }, Refusal.Gone],
    [leader, ProtoDef.MKickOutReq, { rid: outsider.player.rid }, Refusal.Gone],
    [leader, ProtoDef.onMTApplyTeamDisposeReq_1259017, { rid: outsider.player.rid, isJoin: true }, Refusal.Gone],
    [member, ProtoDef.MKickOutReq, { rid: leader.player.rid }, Refusal.NoRight],
    [member, ProtoDef.onMTDissolveTeamReq_1259015, {}, Refusal.NoRight],
    [outsider, ProtoDef.MJoinReq, { teamId: team.id }, codes.NotInvited],
    [outsider, ProtoDef.onMTApplyTeamReq_1259016, { teamId: team.id }, Refusal.Full],
    [outsider, ProtoDef.MineTeamChatReq, { text: '你好' }, Refusal.NoTeam],
  ]);
  enterMap(game.server.game, team);
  const ownSix = { temId: IRON, heroIds: offerOf(leader.player).heroIds, totemRid: -1 };
  await check([
    [leader, ProtoDef.MineTeamOccupyReq, ownSix, Refusal.BadRequest],
    [member, ProtoDef.MineTeamOccupyReq, ownSix, Refusal.NoRight],
    [member, ProtoDef.MineTeamGetRewReq, { temId: IRON }, Refusal.NoRight],
    [member, ProtoDef.MLeaveTeamReq, {}, codes.OnMap],
    [member, ProtoDef.MineTeamUpdFightInfoReq, { heroCode: ownSix.heroIds }, Refusal.BadRequest],
  ]);
});

test('a logout in the team room leaves neither team nor icon nor invitation behind', async () => {
  await openHall();
  await game.tap('创建', HALL);
  await game.tap('创建', 'MineTeamCreate');
  await game.see(ROOM);
  const [other] = openComputerTeams(game.me());
  invite(game.server.game.find(other.members[0])!, game.me(), other);
  await game.see('同意', R.app.topLayer);
  await game.logOut();
  await game.enterAs('another');
  expect([MineTeamData.isTeamMine(), MineTeamData.realTeamInfo, onTop('TeamIcon'), onTop('同意')]).toEqual([
    false,
    null,
    false,
    false,
  ]);
});
