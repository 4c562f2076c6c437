import { expect, test } from 'vitest';
import type { BaseList } from '#app/components/base/BaseList';
import { BattleData } from '#app/data/BattleData';
import { JJCCrossData } from '#app/data/JJCCrossData';
import { JJCData } from '#app/data/JJCData';
import { JJCTeamData } from '#app/data/JJCTeamData';
import { JJCTimeData } from '#app/data/JJCTimeData';
import type { LadderMainView } from '#app/view/jjc/arena/LadderMainView';
import type { Invitee } from '#app/view/jjc/team/JJCTeamInviteListItem';
import { R } from '#core/R';
import { ViewMgr } from '#core/view/ViewMgr';
import { ChatType } from '#enums/chat';
import { EEvent } from '#enums/event/EEvent';
import { JumpType } from '#enums/JumpType';
import { ProtoDef } from '#enums/ProtoDef';
import { currentSeason } from '../server/game/arena/cross/season';
import { startingTeamsOf } from '../server/game/arena/teams';
import { standingOf } from '../server/game/features/ladder';
import { timedLadder } from '../server/game/features/timedArena';
import type { Player } from '../server/game/Player';
import { briefOf } from '../server/game/playerBrief';
import { admit, found, signUp, teamOf } from '../server/game/teamArena/teams';
import * as game from './quietGame';

// The player and a second connected person, against each other and side by side.

game.useGame();

async function enterArena(banner: string): Promise<void> {
  R.notifyView(EEvent.jjc_main);
  await game.pass(1200);
  await game.tap(banner);
  await game.pass(1000);
}

async function watchReplay(): Promise<void> {
  await game.tap('btn_replay');
  await game.see('BattleView');
  expect(BattleData.doingBattle?.isRecord).toBe(true);
}

test.each([
  ['arenaNode', JJCData, standingOf, ProtoDef.onArenaGetInfoReq_110001, ProtoDef.onArenaPkReq_110004],
  [
    'box_time',
    JJCTimeData,
    timedLadder.standings.of,
    ProtoDef.onTimeArenaGetInfoReq_363001,
    ProtoDef.onTimeArenaPkReq_363004,
  ],
] as const)(
  "%s: a rival's attack moves the points on the open screen, and can be watched",
  async (banner, data, of, INFO, FIGHT) => {
    const { client, player } = await game.joinAs(`rival ${banner}`);
    await enterArena(banner);
    await client.ask(INFO, {});
    const [own, rival] = [of(game.me()), of(player)];
    const [before, total] = [own.point, own.point + rival.point];
    rival.opponents = [game.me().rid];
    await client.ask(FIGHT, { target: game.me().rid });
    await game.until(() => data.arenaData?.point !== before);
    expect([own.point + rival.point, data.arenaData?.pkCountToday]).toEqual([total, 0]);
    expect((ViewMgr.view as LadderMainView).lbl_point.text).toBe(String(own.point));
    expect(game.sees('img_redpoint', 'btn_record')).toBe(true);
    await game.tap('记录');
    await game.see('btn_replay');
    expect(data.arenaRecords).toMatchObject([{ attackId: player.rid, point: own.point - before }]);
    await watchReplay();
  },
);

test("a rival's melee challenge shows on the open screen and in the log", async () => {
  const { client, player } = await game.joinAs('melee rival');
  await enterArena('box_cross');
  await game.tap('panel_melee');
  await game.see('role_1');
  await client.ask(ProtoDef.onArenaCrossPreMatchGetInfoReq_261005, {});
  currentSeason(game.server.game).entries[player.rid]!.opponents = [game.me().rid];
  const heroIds = startingTeamsOf(player).flatMap(team => team.heroIds);
  await client.ask(ProtoDef.onArenaCrossPreMatchFightReq_261004, { targetId: game.me().rid, heroIds, totemIds: [] });
  await game.until(() => JJCCrossData.meleeData!.winNum + JJCCrossData.meleeData!.lostNum === 1);
  expect(JJCCrossData.meleeData?.challengeNum).toBe(5);
  await game.tap('乱斗记录');
  await game.see('btn_replay');
  expect(game.textOf('lbl_left')).toBe(briefOf(player).nick);
  await watchReplay();
});

function signedUpTeam(captain: Player, name: string, comrades: number[]) {
  const team = found(captain, name, 0);
  for (const rid of comrades) admit(captain.game.find(rid)!, team);
  signUp(captain.game, team);
  return team;
}

test("a captain takes revenge on another person's team", async () => {
  const { client, player } = await game.joinAs('other captain');
  const own = signedUpTeam(game.me(), '守方', [1058, 1059]);
  const rival = signedUpTeam(player, '攻方', [1003, 1008]);
  await enterArena('box_team');
  rival.opponents = [own.id];
  // The two captains never meet.
  const members = [1003, 1008, player.rid];
  await client.ask(ProtoDef.onArenaTeamFightReq_1171032, { targetId: own.id, members });
  await game.see(`积分：${own.point}`);
  await game.tap('战斗记录');
  await game.tap('复仇');
  await game.see('JJCTeamTMembers');
  await game.tap('挑战', 'JJCTeamTInfo');
  await game.tap('出战');
  await game.see('BattleView');
  expect(rival.records.map(({ attackId }) => attackId)).toEqual([player.rid, game.me().rid]);
  expect(client.bodies(ProtoDef.onArenaTeamRankReq_1171001).at(-1)?.point).toBe(rival.point);
});

test('a guild member is invited, expelled, and in the end becomes captain', async () => {
  const { client, player } = await game.joinAs('guildmate');
  const team = found(game.me(), '同会小队', 9_999_999);
  const join = async () => {
    await client.ask(ProtoDef.onAgreeArenaTeamInviteReq_1171025, { teamId: team.id });
    await game.see('btn_kick');
  };
  const invite = async () => {
    await game.tap('img_add', 'seat_1');
    await game.tap('公会', 'list_tab');
    await game.pass(300);
    const [list] = game.findAll('list', 'JJCTeamInvite') as BaseList[];
    const index = (list.array as Invitee[]).findIndex(({ member }) => member.rid === player.rid);
    list.scrollTo(index);
    await game.pass(300);
    await game.tap('邀请', list.getCell(index)!);
    await game.pass(300);
    ViewMgr.history();
  };
  await enterArena('box_team');
  await game.tap('我的队伍');
  await invite();
  await join();
  await game.tap('踢出');
  await game.miss('btn_kick');
  expect(teamOf(player)).toBeUndefined();

  await invite();
  await join();
  await game.tap('转让队长');
  await game.see('准备');
  expect([team.captainId, JJCTeamData.checkIsLeader(), game.sees('btn_kick')]).toEqual([player.rid, false, false]);
});

test('a replay that is shared to the guild reaches its members', async () => {
  const { client } = await game.joinAs('guild viewer');
  R.notifyView(EEvent.VideoStudioMain);
  await game.see('VideoStudioListItemView');
  await game.pass(500);
  await game.tap('btn_share', game.findAll('VideoStudioListItemView')[0]);
  await game.tap('btn_guild');
  await game.miss('VideoStudioShareView');
  const [{ id, type }] = game.sent(ProtoDef.onReportShareReq_262009);
  const { type: channel, chatMsg } = client.bodies(ProtoDef.onChatGroup).at(-1)!;
  expect([channel, chatMsg?.templateFiters?.at(-1)]).toEqual([
    ChatType.Faction,
    `${JumpType.Video_Data}__${type}_${id}`,
  ]);
});

test('team members chat in the channel of their team, and only they receive it', async () => {
  const [comrade, stranger] = [await game.joinAs('talker'), await game.joinAs('stranger')];
  admit(comrade.player, found(game.me(), '夜话小队', 9_999_999));
  await game.pass(2000);
  R.notifyView(EEvent.chat_OpenChatView, { type: ChatType.Team });
  await game.pass(500);
  await game.tap('竞技队伍');
  await game.typeInto('input', '今晚开打');
  await game.tap('发送', 'ChatView');
  await game.see(/今晚开打/);
  const received = ({ client }: typeof comrade) =>
    JSON.stringify(client.bodies(ProtoDef.onChatGroup)).includes('今晚开打');
  await game.until(() => received(comrade));
  expect(received(stranger)).toBe(false);
});
