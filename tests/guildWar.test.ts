import { expect, test } from 'vitest';
import { GuildData } from '#app/data/GuildData';
import { GuildWarData } from '#app/data/guild/GuildWarData';
import { GuildModel } from '#app/model/GuildModel';
import { GuildWarModel } from '#app/model/GuildWarModel';
import { R } from '#core/R';
import type { Label } from '#engine';
import { EEvent } from '#enums/event/EEvent';
import { GuildLevel, GuildMatchRise, GuildPosition, GuildRedPointType, GuildTeamType } from '#enums/guild';
import { ProtoDef } from '#enums/ProtoDef';
import { EVideo } from '#enums/replays';
import { findMember, guildsOf, ownGuild } from '../server/game/guild';
import { groupRanking, leagueOf, warOf } from '../server/game/guild/warSeason';
import { mailboxOf } from '../server/game/mail';
import { recentReplays } from '../server/game/replayGallery';
import { roleOf } from '../server/game/role';
import { DAY } from '../server/game/time/calendar';
import { Refusal } from '../server/tables/errors';
import { diamonds } from '../server/tables/give';
import { warRefusals } from '../server/tables/guildWar';
import * as game from './quietGame';

game.useGame();

const war = () => warOf(game.server.game);
const isRed = (type: GuildRedPointType): boolean => GuildData.getRedPointByType(type);

async function openWar(view = 'GuildBattleMainView'): Promise<void> {
  R.notifyView(EEvent.GuildBattleMainViewOpen);
  await game.see(view);
  await game.pass(500);
}

async function attackFirstEnemy(): Promise<void> {
  await game.tap(game.findAll('btn_fight')[0]);
  await game.tap('挑战', 'BattleSetView');
  await game.skipBattle();
  await game.tap('btn_sure', 'BattleResult');
  await game.pass(1500);
  // The reward for a lost attack has a window of its own.
  if (game.topView() === 'AwardTips') await game.tap('确定');
}

async function foundGuild(name: string): Promise<void> {
  await game.giveGoods(diamonds(500));
  GuildModel.ReqQuitFaction();
  await game.pass(500);
  GuildModel.ReqCreateFaction(name, 1, '欢迎');
  await game.pass(1500);
}

test('a whole war: application, six rounds, the end, rewards and the honour roll', async () => {
  await game.setTime('mon 09:00');
  expect(isRed(GuildRedPointType.GUILD_BATTLE_APPLY)).toBe(true);
  await openWar('GuildBattleApplyView');
  expect(game.textOf('lbl_time')).toMatch(/^报名剩余：22:59:/);
  await game.tap('报名');
  await game.tap('已报名');
  expect([game.toasts, isRed(GuildRedPointType.GUILD_BATTLE_APPLY)]).toEqual([['公会已经报名了'], false]);
  await game.closeViews();

  await game.setTime('tue 08:00');
  expect(isRed(GuildRedPointType.GUILD_BATTLE_RED)).toBe(true);
  await openWar();
  const { season } = war();
  await attackFirstEnemy();
  await attackFirstEnemy();
  await game.tap(game.findAll('btn_fight')[0]);
  expect([game.toasts.at(-1), game.textOf('lbl_attacks')]).toEqual(['进攻次数已用完', '我的进攻次数：0']);
  expect(isRed(GuildRedPointType.GUILD_BATTLE_RED)).toBe(false);
  expect(GuildWarData.getRoleBattleInfo()!.point).toBeGreaterThanOrEqual(2);
  const { point } = GuildWarData.getTeamInfo(GuildTeamType.Myself)!;
  await game.tap('levelRank');
  await game.tap('进入');
  await game.see(`${point}`, game.findAll('GuildMatchRankItem')[0]);
  await game.tap('img_close', 'GuildMatchRankView');
  await game.tap('img_close', 'GuildTabPanel');
  expect(recentReplays(game.server.game).filter(({ type }) => type === EVideo.Sociaty)).toHaveLength(2);

  const rivals = new Set<number>();
  for (let round = 1; round < 6; round++) {
    expect(game.textOf('lbl_round')).toBe(`第${round}/6轮比赛`);
    rivals.add(GuildWarData.getTeamInfo(GuildTeamType.Enemy)!.faction.id);
    await game.setTime('22:00');
    await game.see('距下一轮开战');
    expect([game.textOf('lbl_time'), game.sees('btn_fight'), game.sees('已击败')]).toEqual([
      '本轮已结束',
      false,
      false,
    ]);
    await game.setTime('08:00');
    await game.see('我的进攻次数：2');
  }
  expect(rivals.size).toBe(3);

  const seasonMails = () => mailboxOf(game.me()).mails.filter(({ fiters }) => fiters[0] === '王者').length;
  const mailsBefore = seasonMails();
  await game.setTime('sun 20:00');
  await game.see(`第${season}届争霸 已结束`);
  expect(game.findAll('GuildButton').map(({ name }) => name)).toEqual(['RankReward', 'King']);
  expect(seasonMails()).toBe(mailsBefore + 1);

  await game.tap('King');
  await game.see('第四届争霸');
  expect([game.sees('btn_right'), game.sees(/^会长:/)]).toEqual([false, true]);
  for (let i = 0; i < 3; i++) await game.tap('btn_left');
  expect([game.textOf('lbl_season'), game.sees('btn_left'), game.sees('btn_right')]).toEqual([
    '第一届争霸',
    false,
    true,
  ]);
});

test('the open application asks for nothing when its time is up; the battlefield asks for its next phase', async () => {
  const asked = () => game.sent(ProtoDef.BattleInfoReq_128033).length;
  await game.setTime('tue 07:59');
  await game.skipTime(45);
  await game.pass(5000);
  await openWar('GuildBattleApplyView');
  await game.tap('报名');
  await game.pass(10_000);
  expect([asked(), game.textOf('lbl_time'), game.topView()]).toEqual([1, '', 'GuildBattleApplyView']);
  // The first round has begun meanwhile, and its screen takes the window's place.
  await game.reconnect();
  await game.until(() => game.topView() === 'GuildBattleMainView');
  expect(game.sees('GuildBattleApplyView')).toBe(false);
  await game.setTime('tue 22:00');
  await game.see('lbl_nextTime');
});

test('the battlefield asks on until a server that is late has ended the round', async () => {
  await game.setTime('wed 21:59');
  await openWar();
  const reply = { ...GuildWarData.getBattleInfo()! };
  game.server.game.faults.inject('BattleInfoReq_128033', { reply, times: 5 });
  await game.setTime('22:00');
  await game.see('距下一轮开战');
});

test("members who joined during the round can't fight, and ordinary members can't apply", async () => {
  await game.setTime('wed 09:00');
  await game.enterAs('latecomer');
  await openWar();
  await game.tap(game.findAll('btn_fight')[0]);
  expect(game.toasts).toEqual(['非出战成员不可挑战']);
  await game.closeViews();

  findMember(ownGuild(game.me()), game.me().rid)!.post = GuildPosition.Member;
  await game.setTime('mon 09:00');
  await openWar('GuildBattleApplyView');
  await game.tap('报名');
  expect([game.toasts.length, game.sent(ProtoDef.BattleApplyReq)]).toEqual([2, []]);
});

test('an enemy who comes up under the finger is not attacked', async () => {
  await game.setTime('wed 09:00');
  await openWar();
  const place = game.middleOf(game.findAll('btn_fight')[1]);
  await game.pass(1000);
  const { id } = ownGuild(game.me());
  const match = war().matches.find(teams => teams.some(({ guildId }) => guildId === id))!;
  const { fighters } = match.find(({ guildId }) => guildId !== id)!;
  fighters.at(-1)!.point = 50;
  GuildWarModel.ReqBattleInfo();
  await game.until(() => game.sees('积分 50'));
  game.tapQuickly(place);
  await game.pass(1000);
  expect(game.topView()).toBe('GuildBattleMainView');
  game.tapAt(place);
  await game.see('BattleSetView');
});

test('a member opens one box of each league up to the guild’s own', async () => {
  await game.setTime('mon 09:00');
  war().leagues[ownGuild(game.me()).id] = GuildLevel.Platinum;
  // Too low to fight in the war.
  await game.setLevel(22);
  await game.setTime('tue 09:00');
  await openWar();
  await game.tap('LevelBox');
  const closedBox = () => game.findAll('img_box')[0].parent!;
  const openOne = async () => {
    await game.doubleTap(closedBox());
    await game.tap('确定', 'AwardTips');
  };
  await game.see('所在联赛：铂金');
  await openOne();
  await game.tap(closedBox());
  await game.tap('guildTab_2');
  await game.tap(closedBox());
  expect(game.toasts).toEqual(['今天已经打开过这种宝箱了', '公会的联赛等级不够，不能打开这种宝箱']);
  expect(isRed(GuildRedPointType.GUILD_BATTLE_BOX)).toBe(true);
  await game.tap('guildTab_0');
  await openOne();
  expect(game.sent(ProtoDef.BattleBoxOpenReq).map(({ type }) => type)).toEqual([3, 2]);
  expect(isRed(GuildRedPointType.GUILD_BATTLE_BOX)).toBe(false);
});

test('a league’s late reply is kept, and drawn only on its own tab', async () => {
  await game.setTime('mon 09:00');
  war().leagues[ownGuild(game.me()).id] = GuildLevel.King;
  await game.setTime('tue 09:00');
  // Screens that are open when a day begins repeat their requests a little later.
  await game.pass(5000);
  await openWar();
  await game.tap('RankReward');
  await game.see('[S12]羽毛与灯笼', 'GuildKingRankView');
  game.delay(ProtoDef.BattleRankReq, 2000);
  await game.tap('guildTab_0');
  await game.tap('guildTab_3');
  await game.pass(3000);
  expect(game.sees('[S12]羽毛与灯笼', 'GuildKingRankView')).toBe(true);
  await game.tap('guildTab_0');
  expect(game.sees('[S12]羽毛与灯笼', 'GuildKingRankView')).toBe(false);
  expect(game.sent(ProtoDef.BattleRankReq)).toEqual([{ getGgrade: 4 }, { getGgrade: 1 }]);
  await game.closeViews();

  await openWar();
  await game.tap('levelRank');
  await game.tap('进入');
  await game.see('当前状态：王者组');
});

test('the log shows a player’s name as plain text', async () => {
  await game.setTime('tue 08:00');
  roleOf(game.me()).nick = '<br>[5]';
  await openWar();
  await attackFirstEnemy();
  await game.tap('BattleInfo');
  const line = await game.see<Label>('lbl_text', game.findAll('GuildBattleInfoItem')[0]);
  expect(line.text).toContain('br');
  expect(line.text).not.toContain('<br>');
});

test('the server refuses invalid requests', async () => {
  const { client, player } = await game.joinAs('cheat');
  const refusalOf = async (id: ProtoDef, body: object) => (await client.askUnchecked(id, body)).error;
  await game.setTime('tue 08:00');
  const match = war().matches.find(teams => teams.some(({ guildId }) => guildId === ownGuild(player).id))!;
  const [beaten, tired] = match.find(({ guildId }) => guildId !== ownGuild(player).id)!.fighters;
  beaten.isBeaten = true;
  tired.defences = 5;
  const { Beaten, NoDefences, NotFighting } = warRefusals.codes;
  const cases: [ProtoDef, object, Refusal][] = [
    [ProtoDef.BattleApplyReq, {}, Refusal.NotOpen],
    [ProtoDef.BattleFightReq, { rid: game.me().rid }, Refusal.BadRequest],
    [ProtoDef.BattleFightReq, { rid: beaten.rid }, Beaten],
    [ProtoDef.BattleFightReq, { rid: tired.rid }, NoDefences],
    [ProtoDef.BattleBoxOpenReq, { post: 1, type: 1 }, Refusal.BadRequest],
    [ProtoDef.BattleBoxOpenReq, { post: 999, type: 2 }, Refusal.BadRequest],
    [ProtoDef.BattleHonourReq, { stage: 999 }, Refusal.BadRequest],
  ];
  for (const [id, body, error] of cases) expect([id, await refusalOf(id, body)]).toEqual([id, error]);
  await game.setTime('22:00');
  expect(await refusalOf(ProtoDef.BattleFightReq, { rid: tired.rid })).toBe(NotFighting);
  findMember(ownGuild(player), player.rid)!.post = GuildPosition.Member;
  await game.setTime('mon 09:00');
  expect(await refusalOf(ProtoDef.BattleApplyReq, {})).toBe(Refusal.NoRight);
});

test('a battlefield that was closed while its update was on its way stays closed', async () => {
  await game.setTime('wed 09:00');
  await openWar();
  game.delay(ProtoDef.BattleInfoReq_128033, 3000);
  await game.tap('tab_own');
  await game.closeViews();
  await game.pass(5000);
  expect(game.sees('GuildBattleMainView')).toBe(false);
  game.delay(ProtoDef.BattleInfoReq_128033, 0);
});

test('a new guild does not take part in the running season, and has a round without an opponent in the next', async () => {
  await game.setTime('wed 09:00');
  await foundGuild('新的公会');
  await openWar('GuildBattleApplyView');
  expect(game.textOf('btn_apply')).toBe('未参赛');
  await game.closeViews();

  await game.setTime('mon 09:00');
  await openWar('GuildBattleApplyView');
  await game.tap('报名');
  // The open window makes way for the first round.
  await game.setTime('tue 08:00');
  await game.see('GuildBattleMainView', undefined, 15_000);
  expect(game.sees('GuildBattleApplyView')).toBe(false);
  let byes = 0;
  for (let round = 1; round <= 5; round++) {
    await game.see(`第${round}/6轮比赛`);
    if (game.sees('本轮轮空') && game.sees('还没有对战成员')) byes++;
    await game.setTime('+1d');
  }
  expect([byes, GuildWarData.grade]).toEqual([1, GuildLevel.Bronze]);
});

test('guilds are promoted and relegated as their group shows, and one that is alone in its league still fights', async () => {
  const { Bronze, Silver, Platinum, King } = GuildLevel;
  await game.setTime('mon 09:00');
  war().leagues = { 1: Platinum, 2: Platinum, 3: Platinum, 4: Platinum, 5: King, 6: Silver, 7: Silver, 8: Bronze };
  await game.setTime('sun 19:00');
  const changes = new Map([
    [GuildMatchRise.UpLevel, 1],
    [GuildMatchRise.KeepLevel, 0],
    [GuildMatchRise.ReduceLevel, -1],
  ]);
  expect(war().groups.map(({ league }) => league)).toEqual([King, Platinum, Silver, Bronze]);
  for (const lone of [5, 8]) expect(war().logs[lone].attk).not.toEqual([]);

  await game.setTime('sun 20:00');
  for (const { id, league } of war().groups) {
    const ranking = groupRanking(war(), id);
    const marked = ranking.map((_, i) => league + changes.get(GuildWarData.getMatchRiseFlog(league, i + 1) as number)!);
    expect(ranking.map(({ faction }) => leagueOf(war(), faction.id))).toEqual(marked);
  }
  expect(Object.values(war().leagues).sort()).toEqual([
    Silver,
    Silver,
    Silver,
    Platinum,
    Platinum,
    Platinum,
    King,
    King,
  ]);
});

test('with a single guild the season does not open', async () => {
  await game.setTime('mon 09:00');
  const others = guildsOf(game.server.game).splice(1);
  await game.setTime('tue 09:00');
  await openWar('GuildBattleApplyView');
  guildsOf(game.server.game).push(...others);
  expect([game.textOf('lbl_des'), game.sees('btn_apply')]).toEqual(['活动未开启', false]);
  expect(game.textOf('lbl_time')).toMatch(/^距报名开始：134:59:/);
});

test('after weeks without anybody there, each prize in the mail bears the date of its war', async () => {
  await game.setTime('mon 09:00');
  war();
  const { mails } = mailboxOf(game.me());
  const before = mails.length;
  await game.skipTime(21 * DAY);
  war();
  const [first, ...others] = mails.slice(before).map(({ sendTime }) => sendTime);
  expect(others).toEqual([first + 7 * DAY, first + 14 * DAY]);
});
