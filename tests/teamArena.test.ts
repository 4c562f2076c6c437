import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { BattleData } from '#app/data/BattleData';
import { BattleSetData } from '#app/data/BattleSetData';
import { JJCTeamData } from '#app/data/JJCTeamData';
import { JJCTeamModel } from '#app/model/JJCTeamModel';
import { AUtils } from '#app/utils/AUtils';
import { ChatJumpUtils } from '#app/utils/ChatJumpUtils';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { clock } from '#engine';
import { BattleType } from '#enums/battle';
import { EFuncType } from '#enums/EFuncType';
import { EEvent } from '#enums/event/EEvent';
import { FormationType } from '#enums/formation';
import { JumpType } from '#enums/JumpType';
import { RankRewardType } from '#enums/ladder';
import { ProtoDef } from '#enums/ProtoDef';
import { TeamInfoKind } from '#enums/teamArena';
import { formationOf, savedFormation } from '../server/game/features/formation';
import { heroesOf, powerOf } from '../server/game/features/heroes';
import { friendsOf } from '../server/game/friends';
import { isOpen } from '../server/game/functions';
import { mailboxOf } from '../server/game/mail';
import type { Player } from '../server/game/Player';
import { roleOf } from '../server/game/role';
import { foundComputerTeams } from '../server/game/teamArena/computers';
import {
  admit,
  apply,
  arenaOf,
  found,
  handOver,
  invite,
  release,
  shownTeam,
  signUp,
  type Team,
  teamOf,
} from '../server/game/teamArena/teams';
import { Refusal } from '../server/tables/errors';
import { TEAM_MAILS, teamArenaRefusals } from '../server/tables/teamArena';
import * as game from './quietGame';

game.useGame();

const FIGHT = ProtoDef.onArenaTeamFightReq_1171032;
const APPLY = ProtoDef.onArenaTeamApplyReq_1171014;
/** Computer players without a team. */
const COMRADES = [1003, 1008];
const { codes } = teamArenaRefusals;

const server = () => game.server.game;
const myTeam = () => teamOf(game.me())!;
const teamNamed = (name: string) => arenaOf(server()).teams.find(team => team.name === name)!;
const first = (target: string, within?: string) => game.findAll(target, within)[0];

beforeEach(() => {
  Object.assign(arenaOf(server()), { teams: [], hasComputerTeams: false });
  foundComputerTeams(server());
});

async function openHub(): Promise<void> {
  R.notifyView(EEvent.jjc_main);
  await game.pass(1200);
}

async function openArena(): Promise<void> {
  await openHub();
  await game.tap('box_team');
  await game.see('JJCTeamRankListItem');
  await game.pass(800);
}

const tapMainButton = () => game.tap('btn_fight', 'JJCTeamMain');

function signedUpTeam(captain: Player = game.me(), others = COMRADES): Team {
  const team = found(captain, '试剑小队', 0);
  for (const rid of others) admit(server().find(rid)!, team);
  signUp(server(), team);
  return team;
}

async function openOpponent(): Promise<void> {
  await tapMainButton();
  await game.see('JJCTeamCOListItem');
  await game.tap(first('JJCTeamCOListItem'));
  await game.see('JJCTeamTMembers');
}

/** Takes the heroes of the defence away, on the server. */
function dropDefence(player = game.me()): void {
  const defenders = formationOf(player, FormationType.ARENA_TEAM).heroIds;
  for (const hero of heroesOf(player)) if (defenders.includes(hero.id)) hero.id += 1_000_000;
}

test('a team is founded, filled by an invitation and an application, and signed up', async () => {
  await openArena();
  expect([game.textOf('lbl_myRank'), game.sees('lbl_myPoint')]).toEqual(['我的排名：未上榜', false]);
  await tapMainButton();
  await game.tap('创建', 'JJCTeamHall');
  await game.doubleTap('创建', 'JJCTeamCreate');
  await game.see('JJCTeamMyTeam');
  expect([game.sees('JJCTeamHall'), game.sees('JJCTeamCreate'), myTeam().needPower]).toEqual([false, false, 0]);

  await game.tap('img_add', 'seat_1');
  await game.see('JJCTeamInviteListItem');
  await game.tap('邀请', first('JJCTeamInviteListItem'));
  ViewMgr.history();
  await game.until(() => myTeam().members.length === 2 && JJCTeamData.haveApply);
  expect(game.sees('img_redpoint', 'btn_ready')).toBe(true);
  // Whoever closes the team has seen the application.
  ViewMgr.history();
  await game.pass(500);
  expect([game.topView(), JJCTeamData.haveApply, game.sees('img_redpoint')]).toEqual(['JJCTeamMain', false, false]);
  await tapMainButton();
  await game.tap('申请');
  await game.tap('btn_accept');
  await game.miss('JJCTeamApply');
  await game.until(() => myTeam().ready.length === 2);
  await game.pass(200);
  expect(game.sees('img_redpoint', 'btn_ready')).toBe(true);

  await game.tap('报名');
  await game.tap('确定');
  await game.miss('JJCTeamMyTeam');
  await game.see('选择对手');
  expect(game.textOf('lbl_myPoint')).toBe(`积分：${myTeam().point}`);
});

test('a friend without a defence is offered with the power of their heroes, but adds none to a team', async () => {
  const [friend] = friendsOf(game.me());
  const defence = savedFormation(friend, FormationType.ARENA_TEAM)!;
  const { heroIds } = defence;
  onTestFinished(() => void Object.assign(defence, { heroIds }));
  defence.heroIds = [];
  const team = found(game.me(), '试剑小队', 0);
  await openArena();
  await tapMainButton();
  await game.tap('img_add', 'seat_1');
  await game.see('JJCTeamInviteListItem');
  const rows = game.findAll('JJCTeamInviteListItem').map(row => game.texts(row));
  const power = AUtils.numberFormat(powerOf(friend));
  expect(rows).toContainEqual(expect.arrayContaining([roleOf(friend).nick, power]));
  admit(friend, team);
  expect(shownTeam(server(), team).members[1].power).toBe(0);
});

test('a captain who accepts the player during a lost connection closes the hall and the window above it', async () => {
  await openArena();
  await tapMainButton();
  await game.tap('创建', 'JJCTeamHall');
  await game.see('JJCTeamCreate');
  server().drop();
  await game.until(() => !game.me().connection);
  admit(game.me(), found(server().find(COMRADES[0])!, '试剑小队', 0));
  await game.reconnect();
  await game.miss('JJCTeamHall');
  expect(game.sees('JJCTeamCreate')).toBe(false);
});

test('a new applicant is listed first', async () => {
  const team = found(game.me(), '试剑小队', 0);
  const players = COMRADES.map(rid => server().find(rid)!);
  apply(players[0], team);
  await openArena();
  await tapMainButton();
  await game.tap('申请');
  await game.see('btn_accept');
  apply(players[1], team);
  await game.pass(500);
  const names = game.findAll('lbl_name', 'JJCTeamApplyListItem').map(label => game.textOf(label));
  expect(names).toEqual(players.toReversed().map(player => roleOf(player).nick));
});

test('a late answer to a refusal does not close the list of applicants that was opened again', async () => {
  const team = found(game.me(), '试剑小队', 0);
  for (const rid of COMRADES) apply(server().find(rid)!, team);
  await openArena();
  await tapMainButton();
  await game.tap('申请');
  await game.see('btn_refuse');
  game.delay('all', 1200);
  await game.tap('btn_refuse');
  ViewMgr.history();
  await game.tap('申请');
  await game.see('JJCTeamApplyListItem');
});

test('on a slow line, each player whom the captain invites or refuses counts', async () => {
  const team = found(game.me(), '试剑小队', 0);
  for (const rid of COMRADES) apply(server().find(rid)!, team);
  await openArena();
  await tapMainButton();
  for (const [opener, button, id] of [
    ['img_add', 'btn_invite', ProtoDef.onInviteJoinTeamReq_1171009],
    ['btn_ready', 'btn_refuse', ProtoDef.onArenaTeamRefuseApplyReq_1171013],
  ] as const) {
    await game.tap(opener);
    await game.see(button);
    game.delay(id, 3000);
    for (const node of game.findAll(button).slice(0, 2)) await game.tap(node);
    expect(game.sent(id)).toHaveLength(2);
    ViewMgr.history();
  }
});

test('whom the captain has refused or removed does not apply again', async () => {
  const team = found(game.me(), '试剑小队', 0);
  const free = server().computers.filter(player => isOpen(player, EFuncType.JJC_TEAM) && !teamOf(player));
  await openArena();
  await tapMainButton();
  for (let i = 0; i < free.length; i++) {
    await game.until(() => team.applicants.length);
    const [applicant] = team.applicants;
    if (i) JJCTeamModel.ArenaTeamRefuseApplyReq_1171013(applicant);
    else {
      admit(server().find(applicant)!, team);
      release(server(), team, [applicant]);
    }
    await game.until(() => !team.applicants.length);
  }
  await game.pass(10_000);
  expect(team.applicants).toEqual([]);
});

test('the captain orders the members and fights once; the result and the record show the points', async () => {
  const team = signedUpTeam();
  const before = team.point;
  await openArena();
  await openOpponent();
  expect(game.sees('JJCTeamChooseOpponent')).toBe(false);
  await game.tap('挑战', 'JJCTeamTInfo');
  for (const position of [1, 1, 0, 2]) await game.tap(`btn_team_${position}`);
  await game.tap('跳过战斗');
  await game.doubleTap('出战');
  await game.see('lbl_myScore');
  const order = [COMRADES[1], COMRADES[0], game.me().rid];
  expect([game.sent(FIGHT).map(({ members }) => members), team.members]).toEqual([[order], order]);
  expect(team.point).not.toBe(before);
  expect([game.textOf('lbl_myScore'), JJCTeamData.baseData?.challengeNum]).toEqual([String(team.point), 4]);

  await game.tap('确定');
  await game.closeViews();
  await openArena();
  await game.tap('战斗记录');
  await game.see(/^01:59:\d\d$/);
  await game.doubleTap('btn_replay');
  await game.until(() => BattleData.doingBattle?.isRecord);
  expect(BattleData.battleNum).toBe(team.records[0].reportIds.length);
  for (const _ of team.records[0].reportIds) {
    // A battle that others follow must not be closed behind its curtain.
    await game.pass(3000);
    await game.skipBattle();
  }
  await game.see('BattleResult');
  BattleSetData.saveBattleSkip(BattleType.ARENA_TEAM, false);
});

test('a member whose heroes are all gone loses, and the others still fight', async () => {
  const { player } = await game.joinAs('mate');
  const team = signedUpTeam(game.me(), [player.rid, COMRADES[0]]);
  dropDefence(player);
  await openArena();
  await openOpponent();
  await game.tap('挑战', 'JJCTeamTInfo');
  await game.tap('跳过战斗');
  await game.tap('出战');
  await game.see('lbl_myScore');
  expect([game.toasts, team.records.length]).toEqual([[], 1]);
  BattleSetData.saveBattleSkip(BattleType.ARENA_TEAM, false);
});

test.each([
  { orders: [2, undefined, 1], fighting: [1, 2, 0] },
  { orders: [0, 1, undefined], fighting: [0, 1, 2] },
  { orders: [0, 0, 0], fighting: [0, 1, 2] },
])('with the orders $orders, every member has a place', async ({ orders, fighting }) => {
  signedUpTeam();
  await openArena();
  const members = JJCTeamData.myTeamInfo!.team.members;
  for (const [i, order] of orders.entries()) members[i].order = order;
  await openOpponent();
  await game.tap('挑战', 'JJCTeamTInfo');
  await game.tap('出战');
  expect(game.sent(FIGHT).map(({ members }) => members)).toEqual([fighting.map(i => members[i].rid)]);
});

test('without challenges no fight starts, and the next one is restored while the popup is open', async () => {
  signedUpTeam().restedAt = server().now + 8 * 3600 + 12;
  await openArena();
  await openOpponent();
  await game.tap('挑战', 'JJCTeamTInfo');
  expect(game.toasts).toEqual(['进攻次数已用完']);
  ViewMgr.history();
  await game.pass(15_000);
  expect(game.textOf('lbl_count')).toBe('1');
});

test('the time to the next challenge goes on while the page sleeps', async () => {
  signedUpTeam().restedAt = server().now + 1800;
  await openArena();
  await game.tap('战斗记录');
  await game.see(/^00:29:\d\d$/);
  // A device that sleeps stops its timers.
  vi.advanceTimersByTime(600_000);
  clock.tick(60_000);
  await game.pass(1000);
  expect(game.textOf('lbl_clock')).toMatch(/^00:19:/);
});

test("the team popup ignores line-ups of other teams, and refuses a member's revenge", async () => {
  const team = signedUpTeam();
  handOver(server(), team, COMRADES[0]);
  await openArena();
  game.delay(ProtoDef.onArenaTeamOpponentDataReq_1171031, 2000);
  JJCTeamModel.ArenaTeamOpponentDataReq_1171031(team.id);
  await game.pass(1000);
  const teamRank = { team: shownTeam(server(), teamNamed('破晓之刃')) };
  R.notifyView(EEvent.jjc_team_tInfo, { type: TeamInfoKind.Fight, teamRank });
  await game.pass(1500);
  expect([game.sees('JJCTeamTInfo'), game.sees('JJCTeamTMembers')]).toEqual([true, false]);
  await game.see('JJCTeamTMembers');
  await game.tap('挑战', 'JJCTeamTInfo');
  expect(game.toasts).toEqual(['只有队长可以选择对手']);
});

test('a search applies to a listed team; once the member is ready, a computer captain hands over', async () => {
  await openArena();
  await tapMainButton();
  await game.see('JJCTeamHallListItem');
  await game.tap('btn_search');
  for (const words of ['没有这队', String(teamNamed('萌新互助').id)]) {
    await game.typeInto('input_search', words);
    await game.tap('btn_search');
  }
  await game.see('JJCTeamMyTeam');
  expect(game.toasts).toEqual(['id不能为空', '队伍不存在', '申请已发送', '成功加入队伍']);
  expect([game.sees('btn_recruit'), game.sees('btn_kick')]).toEqual([false, false]);
  await game.tapEvery(333, 2, await game.placeOf('准备'));
  await game.see('报名');
  expect(game.sees('btn_kick', 'seat_0')).toBe(false);
});

test('an invitation shows its team, its members and their heroes, and can be accepted', async () => {
  await openArena();
  await tapMainButton();
  await game.see('img_redpoint');
  await game.tap('邀请');
  await game.tap('head', 'JJCTeamApplyListItem');
  await game.tap('head_0');
  await game.see('box_heroes');
  const [hero] = first('box_heroes').children;
  await game.tap(hero);
  await game.see('JJCTeamHeroInfo');
  await game.tap(hero);
  expect(game.sent(ProtoDef.onArenaTeamHeroReq_1171028)).toHaveLength(1);
  expect(Number(game.textOf('lbl_hp'))).toBeGreaterThan(0);
  ViewMgr.history();
  ViewMgr.history();
  await game.tap('btn_accept');
  await game.see('JJCTeamMyTeam');
  expect([myTeam().name, game.sees('JJCTeamHall'), JJCTeamData.haveInvite]).toEqual(['就差你了', false, false]);
});

test.each([
  ['an invitation', () => invite(game.me(), found(server().find(COMRADES[0])!, '剑', 0))],
  ['an application', () => apply(server().find(COMRADES[0])!, found(game.me(), '剑', 0))],
])('%s that arrives in the city is marked on the whole way to it', async (_, send) => {
  send();
  await openHub();
  expect(game.sees('img_teamRed')).toBe(true);
  await game.tap('box_team');
  await game.see('JJCTeamRankListItem');
  await game.pass(800);
  expect(game.sees('img_redpoint', 'btn_fight')).toBe(true);
  await tapMainButton();
  await game.pass(800);
  expect(game.sees('img_redpoint', game.topView())).toBe(true);
});

test('an invitation that arrives in the hub is still marked behind it', async () => {
  await openHub();
  invite(game.me(), found(server().find(COMRADES[0])!, '剑', 0));
  await game.see('img_teamRed');
  await game.tap('box_team');
  await game.see('img_redpoint', 'btn_fight');
});

test('the popup stays when another person leaves, and closes when the team is disbanded', async () => {
  const { client, player } = await game.joinAs('comrade');
  admit(player, found(game.me(), '试剑小队', 9_999_999));
  apply(server().find(COMRADES[0])!, myTeam());
  await openArena();
  await tapMainButton();
  await game.see('btn_kick');
  await client.ask(ProtoDef.onLeaveArenaTeamReq_1171006, {});
  await game.miss('btn_kick');
  expect([game.sees('JJCTeamMyTeam'), JJCTeamData.haveApply, game.toasts]).toEqual([true, true, []]);
  await game.tap('解散队伍');
  await game.tap('确定');
  await game.miss('JJCTeamMyTeam');
  expect([game.toasts, game.sees('组队大厅')]).toEqual([['队伍已解散'], true]);
});

test.each<[what: string, goOn: (team: Team) => void, shown: string]>([
  ['the popup after it', () => {}, 'JJCTeamMyTeam'],
  ['nothing, if the team was disbanded', team => release(server(), team, team.members), 'DailyMainView'],
  ['nothing, if the team has signed up', team => signUp(server(), team), 'DailyMainView'],
])('a captain who accepts the player during a battle elsewhere opens %s', async (_, goOn, shown) => {
  await openArena();
  await tapMainButton();
  await game.tap('创建', 'JJCTeamHall');
  await game.see('JJCTeamCreate');
  await game.openFunction(EFuncType.Daily);
  await game.tap('挑战');
  await game.tap('挑战', 'BattleSetView');
  await game.see('BattleView');
  const team = found(server().find(COMRADES[0])!, '试剑小队', 0);
  admit(game.me(), team);
  goOn(team);
  await game.pass(500);
  expect(game.topView()).toBe('BattleView');
  await game.skipBattle();
  await game.tap('确定');
  await game.pass(1000);
  expect(game.topView()).toBe(shown);
});

/** Puts the player into another one's team, and taps the button to leave it, which asks to confirm. */
async function tapLeave() {
  const { client, player } = await game.joinAs('captain');
  const team = found(player, '试剑小队', 9_999_999);
  admit(game.me(), team);
  await openArena();
  await tapMainButton();
  await game.tap('离开队伍');
  const becomeCaptain = () => client.ask(ProtoDef.onTransferArenaTeamReq_1171015, { memberId: game.me().rid });
  return { team, becomeCaptain };
}

test('a member who has become captain while asked to confirm leaving is asked again', async () => {
  const { team, becomeCaptain } = await tapLeave();
  await becomeCaptain();
  await game.tap('确定');
  expect([team.members.length, game.sees('确定解散队伍吗？')]).toEqual([2, true]);
  await game.tap('确定');
  expect([team.members, game.toasts.at(-1)]).toEqual([[], '队伍已解散']);
});

test('a member who becomes captain while their request to leave is on its way does not disband the team', async () => {
  const { team, becomeCaptain } = await tapLeave();
  game.delay(ProtoDef.onLeaveArenaTeamReq_1171006, 1000);
  await game.tap('确定');
  await becomeCaptain();
  await game.until(() => game.toasts.at(-1) === '你没有这项权限');
  expect([team.members.length, game.sees('解散队伍')]).toEqual([2, true]);
});

test('a recruitment reaches the chat once a minute, and its countdown survives the popup', async () => {
  const { client } = await game.joinAs('reader');
  const team = found(game.me(), '<b>剑_', 9_999_999);
  await openArena();
  await tapMainButton();
  await game.tap('招募');
  await game.pass(10_000);
  ViewMgr.history();
  await tapMainButton();
  await game.see(/^招募\((49|50)\)$/);
  JJCTeamModel.ArenaTeamRecruitReq_1171034();
  expect(game.toasts).toEqual(['招募信息已发送', '操作过于频密，请稍候再试']);
  const lines = client.bodies(ProtoDef.onChatGroup).flatMap(({ chatMsg }) => chatMsg?.templateFiters ?? []);
  expect(lines).toContain(`${JumpType.JJCTeam}_＜b＞剑＿_${team.id}`);
});

const followLink = (team: string) => ChatJumpUtils.doJump(`${JumpType.JJCTeam}_${teamNamed(team).id}`);

test.each([
  ['applies at once with a defence', false],
  ['asks for a defence first', true],
])('a recruit link %s', async (_, hasNoDefence) => {
  if (hasNoDefence) dropDefence();
  const { id } = teamNamed('萌新互助');
  teamNamed('萌新互助').needPower = 0;
  ChatJumpUtils.doJump(`${JumpType.JJCTeam}_${id}`);
  if (hasNoDefence) {
    await game.see('BattleSetItem');
    expect(game.sent(APPLY)).toEqual([]);
    await game.tap(game.findAll('BattleSetItem')[8]);
    await game.tap('保存');
  }
  await game.until(() => JJCTeamData.checkHaveTeam());
  ChatJumpUtils.doJump(`${JumpType.JJCTeam}_${id}`);
  expect([game.sent(APPLY), game.toasts.at(-1)]).toEqual([[{ teamId: id }], '您已加入队伍，不能申请加入队伍']);
});

const saveDefence = async () => {
  await game.tap(game.findAll('BattleSetItem')[8]);
  await game.tap('保存');
};

test.each([
  ['a reconnect', () => game.reconnect()],
  [
    'a connection that breaks twice',
    async () => {
      game.delay(ProtoDef.onArenaTeamCampReq_1171020, 3000);
      await game.reconnect();
      await game.reconnect();
    },
  ],
  [
    'a reconnect while the player chooses a totem',
    async () => {
      await game.tap('lbl_des', 'BattleSetView');
      await game.see('TotemSelectView');
      await game.reconnect();
      await game.pass(2000);
      ViewMgr.history();
    },
  ],
  ['another link', async () => followLink('萌新互助')],
])('a first defence in the making, which a recruit link has asked for, outlasts %s', async (_, meanwhile) => {
  dropDefence();
  await openHub();
  followLink('稳扎稳打');
  await game.see('BattleSetItem');
  await game.tap(game.findAll('BattleSetItem')[8]);
  await meanwhile();
  await game.pass(2000);
  await game.tap('保存');
  await game.miss('BattleSetView');
  await game.pass(1000);
  expect(game.sent(APPLY)).toHaveLength(1);
});

test.each([
  ['left', async () => ViewMgr.close()],
  ['saved without an answer', () => game.loseAnswer(ProtoDef.onUpdateArenaTeamCampReq_1171021, saveDefence)],
])('after a recruit link whose defence was %s, the hub applies to no team', async (_, end) => {
  dropDefence();
  followLink('萌新互助');
  await game.see('BattleSetItem');
  await end();
  await openHub();
  await game.tap('box_team');
  await game.pass(1000);
  if (game.sees('BattleSetItem')) await saveDefence();
  await game.see('JJCTeamMain');
  expect(game.sent(APPLY)).toEqual([]);
});

test('a recruit link applies to no team if the defence is known only after a reconnect', async () => {
  game.delay(ProtoDef.onArenaTeamCampReq_1171020, Infinity);
  await openHub();
  // That of another arena is none that the link waits for.
  R.notifyView(EEvent.Battle_BattleSetView, { formationType: FormationType.ARENA_ATK });
  followLink('萌新互助');
  await game.pass(12_000);
  game.delay(ProtoDef.onArenaTeamCampReq_1171020, 0);
  await game.reconnect();
  await game.pass(2000);
  expect([JJCTeamData.checkHaveFormation(), game.sent(APPLY)]).toEqual([true, []]);
});

test("an invitation lights the hub's banner; leaving the hub drops a waiting application", async () => {
  await openHub();
  expect(game.sees('img_teamRed')).toBe(false);
  invite(game.me(), teamNamed('萌新互助'));
  await game.see('img_teamRed');
  JJCTeamData.recruitTeamId = teamNamed('萌新互助').id;
  await game.closeViews();
  expect(JJCTeamData.recruitTeamId).toBe(0);
});

test('the hub asks for a defence before the first visit', async () => {
  dropDefence();
  await openHub();
  await game.tap('box_team');
  await game.see('BattleSetItem');
  await game.tap(game.findAll('BattleSetItem')[8]);
  await game.tap('保存');
  await game.see('JJCTeamMain');
  expect(formationOf(game.me(), FormationType.ARENA_TEAM).heroIds.filter(Boolean)).toHaveLength(1);
});

test('the hub asks for a defence also when the server has told of none', async () => {
  game.refuseNext(ProtoDef.onArenaTeamCampReq_1171020);
  await openHub();
  await game.tap('box_team');
  await game.see('BattleSetView');
});

test('the hub asks again when the server has refused to tell anything', async () => {
  game.refuseNext(ProtoDef.onArenaTeamCampReq_1171020);
  game.refuseNext(ProtoDef.onArenaTeamDataResp_1171005);
  await openHub();
  for (const _ of [1, 2]) {
    await game.tap('box_team');
    await game.pass(500);
  }
  expect(game.topView()).toBe('JJCTeamMain');
});

test('the server refuses invalid requests', async () => {
  const { client, player } = await game.joinAs('rulebreaker');
  const refusalOf = async (id: ProtoDef, body: object) => (await client.askUnchecked(id, body)).error;
  const CREATE = ProtoDef.onCreateArenaTeamReq_1171004;
  const best = teamNamed('破晓之刃').id;
  teamNamed('稳扎稳打').needPower = 9_999_999;
  const whileFree: [ProtoDef, object, number][] = [
    [CREATE, { name: ' ' }, codes.BadName],
    [CREATE, { name: '破晓之刃' }, codes.NameTaken],
    [CREATE, { name: '新队', needPower: -1 }, Refusal.BadRequest],
    [APPLY, { teamId: best }, codes.TeamFull],
    [APPLY, { teamId: teamNamed('稳扎稳打').id }, codes.TooWeak],
    [ProtoDef.onAgreeArenaTeamInviteReq_1171025, { teamId: teamNamed('稳扎稳打').id }, Refusal.Gone],
    [ProtoDef.onUpdateArenaTeamCampReq_1171021, { heroIds: [-5] }, Refusal.BadRequest],
    [FIGHT, { targetId: best }, codes.NoTeam],
  ];
  for (const [id, body, reason] of whileFree) expect([id, await refusalOf(id, body)]).toEqual([id, reason]);

  const team = signedUpTeam(player);
  team.opponents = [best];
  const members = [...team.members];
  const signedUp: [ProtoDef, object, number][] = [
    [CREATE, { name: '新队' }, codes.InTeam],
    [ProtoDef.onKickOutTeamMemberReq_1171010, { memberId: COMRADES[0] }, codes.SignedUp],
    [ProtoDef.onLeaveArenaTeamReq_1171006, {}, codes.SignedUp],
    [FIGHT, { targetId: team.id, members }, codes.NoOpponent],
    [FIGHT, { targetId: best, members: [player.rid, player.rid, COMRADES[0]] }, Refusal.BadRequest],
    [ProtoDef.onArenaTeamFightReportReq_1171033, { reportId: 1 }, Refusal.NoReplay],
  ];
  for (const [id, body, reason] of signedUp) expect([id, await refusalOf(id, body)]).toEqual([id, reason]);
  team.restedAt = server().now + 10 * 3600;
  expect(await refusalOf(FIGHT, { targetId: best, members })).toBe(codes.NoChallenges);
  team.captainId = COMRADES[0];
  expect(await refusalOf(FIGHT, { targetId: best, members })).toBe(codes.NotCaptain);
});

// Last: it leaves the shared clock between two seasons.
test('a team is attacked at noon and paid in the evening; the season pays, disbands it and closes the hub', async () => {
  const team = signedUpTeam();
  const mails = (type: RankRewardType) => mailboxOf(game.me()).mails.filter(({ tid }) => tid === TEAM_MAILS[type]);
  await openArena();
  await game.setTime('21:01');
  expect([team.records.length, mails(RankRewardType.Daily).length]).toEqual([1, 1]);
  await openOpponent();
  await game.setTime('sun 22:01');
  await game.until(() => game.topView() === 'JJCTeamMain');
  expect([mails(RankRewardType.Season).length, JJCTeamData.checkHaveTeam()]).toEqual([1, false]);
  // The screen, left open, has the times of the next season by now.
  await game.until(() => JJCTeamData.baseData!.beginTime > server().now);
  await game.pass(1000);
  expect(game.textOf('lbl_time', 'JJCTeamMain')).toBe('赛季已结束');
  await game.closeViews();
  await openHub();
  await game.tap('box_team');
  expect([first('box_team').gray, game.toasts.at(-1), game.topView()]).toEqual([
    true,
    '组队赛每周一08:00开始新的赛季',
    'JJCMainView',
  ]);
});
